import { fireEvent, render, screen } from '@testing-library/react-native';

import { ReviewsPagination } from './ReviewsPagination';

test.each([
  // current, last: where first and previous, the numbers, and next and last lead
  [1, 10, [1, 2, 3, 2, 10]],
  [2, 10, [1, 1, 1, 2, 3, 3, 10]],
  [5, 10, [1, 4, 4, 5, 6, 6, 10]],
  [9, 10, [1, 8, 8, 9, 10, 10, 10]],
  [10, 10, [1, 9, 8, 9, 10]],
  [3, 3, [1, 2, 3]],
  [2, 2, [1, 2]],
  [1, 0, []],
])('on page %i of %i the buttons lead to %j', (currentPage, lastPage, targets) => {
  const fetchReviews = jest.fn();
  render(<ReviewsPagination {...{ currentPage, lastPage, fetchReviews }} />);
  screen.queryAllByRole('button').forEach((button) => fireEvent.press(button));
  expect(fetchReviews.mock.calls.flat()).toEqual(targets);
});
