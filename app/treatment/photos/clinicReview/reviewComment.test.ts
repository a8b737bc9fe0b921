import { reviewComment } from './reviewComment';

test.each([
  ['satisfied', ' ', 'satisfied'],
  ['satisfied', ' Thanks ', 'satisfied-Thanks'],
  ['not satisfied', ' \n', undefined],
  [undefined, 'Thanks', undefined],
] as const)('%s with %j sends %s', (feeling, typed, sent) => {
  expect(reviewComment(feeling, typed)).toBe(sent);
});
