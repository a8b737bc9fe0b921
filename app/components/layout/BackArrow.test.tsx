import { fireEvent, render, screen } from '@testing-library/react-native';

import { BackArrow } from './BackArrow';

test('two quick taps are one, also where a busy phone has drawn nothing new yet', () => {
  const goBack = jest.fn();
  render(<BackArrow onPress={goBack} />);
  fireEvent.press(screen.getByTestId('Back Icon'));
  fireEvent.press(screen.getByTestId('Back Icon'));
  expect(goBack).toHaveBeenCalledTimes(1);
});
