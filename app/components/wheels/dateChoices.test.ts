import { dateChoices, withDatePart } from './dateChoices';

const bounds = { earliest: new Date(2024, 10, 20, 15), latest: new Date(2025, 2, 5, 9) };

test.each([
  ['month', 1, new Date(2025, 0, 31, 8), {}, new Date(2025, 1, 28, 8)],
  ['year', 2025, new Date(2024, 1, 29), {}, new Date(2025, 1, 28)],
  ['month', 2, new Date(2025, 0, 31), bounds, bounds.latest],
  ['year', 2024, new Date(2025, 0, 3), bounds, bounds.earliest],
  ['day', 20, new Date(2024, 10, 25), bounds, new Date(2024, 10, 20)],
] as const)(
  'with the %s %i, %s becomes a day that exists and is allowed',
  (part, value, date, within, expected) => {
    expect(withDatePart(date, part, value, within)).toEqual(expected);
  },
);

test('only days within the bounds can be chosen', () => {
  expect(dateChoices(new Date(2025, 2, 1), bounds)).toEqual({
    year: [2024, 2025],
    month: [0, 1, 2],
    day: [1, 2, 3, 4, 5],
  });
  expect(dateChoices(new Date(2024, 10, 30), bounds)).toMatchObject({
    month: [10, 11],
    day: [20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30],
  });
});
