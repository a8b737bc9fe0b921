import { scrimOpacity } from './BlurGround.android';

test.each([
  [-5, 0.75],
  [5, 0.8],
  [16, 0.91],
  [40, 0.92],
])('a blur of %i is a veil of %f on Android', (amount, opacity) => {
  expect(scrimOpacity(amount)).toBeCloseTo(opacity);
});
