import { captionOf, comparisonQuery, openingPhoto, referrerOf } from './photoRules';

test.each([
  [{ clubbed_ids: ['B', 'C'] }, undefined, 'treatmentIds=B%2CC&type=reference%2Cfinal'],
  [{ clubbed_ids: ['B', 'C'] }, ['A', 'B', 'C'], 'treatmentIds=A%2CC&type=reference%2Cfinal'],
  [{ clubbed_ids: ['B', 'C'], final_image: 'after.jpg' }, ['A'], 'treatmentIds=A&type=reference'],
  [{}, undefined, undefined],
])('%j in the journey %j is compared by %s', (treatment, journeyIds, query) =>
  expect(comparisonQuery(treatment, journeyIds)).toBe(query),
);

test.each([
  [{ crmCode: 'CRM-1', email: 'ann@example.com' }, 'CRM-1'],
  [{ email: 'ann@example.com' }, 'ann*example.com'],
  [{}, undefined],
])('%j shares as %s', (user, referrer) => expect(referrerOf(user)).toBe(referrer));

test.each([
  ['SET-12', 'Aligner #12 | 05 March 2024'],
  ['SET null', '05 March 2024'],
  ['LUM 2', 'Lum stage #2 | 05 March 2024'],
  ['Retainer', 'Retainer | 05 March 2024'],
  [undefined, '05 March 2024'],
])('a photo named %s is captioned "%s"', (name, caption) =>
  expect(captionOf({ id: 1, name, date_of_upload: '2024-03-05T12:00' })).toBe(caption),
);

test.each([
  [5, 0, 1],
  [9, 2, 0],
  [0, 2, 2],
  [0, 7, 2],
])('asked for aligner %d while at photo %d, the journal opens at %d', (aligner, active, index) => {
  const photos = [4, 5, 5].map((each, id) => ({ id, aligner: each }));
  expect(openingPhoto(photos, aligner, active)).toBe(index);
});
