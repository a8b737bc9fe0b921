import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Logger } from '@/core/logging/Logger';
import { translations } from '@/localization/translations';

import { ErrorBoundary } from './ErrorBoundary';

let isBroken = true;
const Page = () => {
  if (isBroken) throw new Error('no such treatment');
  return <Text>Your treatment</Text>;
};

test('a page that cannot be drawn is reported and leaves a way back', () => {
  const report = jest.spyOn(Logger, 'error').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <ErrorBoundary>
      <Page />
    </ErrorBoundary>,
  );
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'no such treatment' }),
    expect.anything(),
  );

  isBroken = false;
  fireEvent.press(screen.getByRole('button', { name: translations.try_again }));
  expect(screen.getByText('Your treatment')).toBeOnTheScreen();
});
