import type { Person } from './people';
import { coursesOf } from './treatments';

/** What a person has bought, the newest order first. Retainers and care come with a finished treatment. */
export const purchasesOf = (person: Person, currency: string, price: number) => {
  const courses = coursesOf(person);
  const treatment = courses[0]?.treatment;
  if (!treatment) return [];
  const order = (payment_date: unknown, ...items: object[]) => ({ currency, payment_date, items });
  const aligners = order(treatment.aligner_ordered_date, {
    tags: ['Aligner'],
    name: 'Aligner treatment',
    price,
    quantity: 1,
  });
  const ended = courses.at(-1)?.treatment.offboarding_date;
  if (!ended) return [aligners];

  const retainers = (tag: string, pairs: number) => ({
    tags: [tag],
    name: 'Retainers',
    price: (pairs * price) / 20,
    pair_count: pairs,
    quantity: 1,
  });
  return [
    order(ended, retainers('DorvikRetainerV0', 1), retainers('DorvikRetainer', 2)),
    order(
      treatment.start_date,
      { tags: ['DorvikWhitening'], name: 'Whitening pen', price: price / 50, quantity: 3 },
      { name: 'Travel pouch', price: price / 200, quantity: 1 },
    ),
    aligners,
  ];
};
