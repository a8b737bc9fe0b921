import { destinationOf, detailOf, mapPurchasedProducts } from './purchasedProducts';

const productOf = (item: object) => {
  const [product] = mapPurchasedProducts([{ items: [item] }]);
  if (!product) throw new Error('The item was dropped');
  return product;
};

describe('purchased products', () => {
  it('keeps the known kinds in the order of the reply, each with the date of its order', () => {
    const products = mapPurchasedProducts([
      {
        payment_date: '2024-03-02T12:00:00',
        items: [
          { tags: ['Aligner', 'DorvikWhitening'] },
          { tags: ['Toothbrush', 'DorvikRetainerCase'] },
          { name: 'Untagged' },
          { tags: ['DorvikWhitening', 'DorvikRetainerV0'] },
        ],
      },
      { payment_date: '2024-01-01T12:00:00' },
      { items: [{ tags: ['Aligner'] }, { tags: ['DorvikRetainer'] }] },
    ]);
    expect(products.map(({ product_type, payment_date }) => [product_type, payment_date])).toEqual([
      ['WHITENING', '2nd March 2024'],
      ['RETAINER', '2nd March 2024'],
      ['ALIGNER', ''],
      ['RETAINER', ''],
    ]);
  });

  it.each([undefined, { error: true }, 'Bad gateway', [null]])('finds none in %j', (reply) => {
    expect(mapPurchasedProducts(reply)).toEqual([]);
  });

  it.each([
    [{ tags: ['DorvikRetainer'], pair_count: 2, quantity: 1 }, '2 pairs'],
    [{ tags: ['DorvikRetainer'], pair_count: 0, quantity: 1 }, '1 pair'],
    [{ tags: ['DorvikWhitening'], quantity: 3 }, '3 items'],
    [{ tags: ['DorvikWhitening'] }, ''],
    [{ tags: ['DorvikRetainer', 'Aligner'], pair_count: 2 }, 'Invisible braces'],
    [{ tags: ['Aligner', 'Retainer'], quantity: 1 }, '1 item'],
  ])('describes %j as "%s"', (item, detail) => {
    expect(detailOf(productOf(item))).toBe(detail);
  });

  it.each([
    ['DorvikRetainerV0', 'RetainerJourney'],
    ['DorvikRetainer', 'SkyTrail'],
    ['Aligner', 'SkyTrail'],
    ['DorvikWhitening', undefined],
  ])('leads a patient, and nobody else, from %s to %s', (tag, destination) => {
    const product = productOf({ tags: [tag] });
    expect(destinationOf(product, ['CUSTOMER', 'PATIENT'])).toBe(destination);
    expect(destinationOf(product, ['CUSTOMER'])).toBeUndefined();
  });
});
