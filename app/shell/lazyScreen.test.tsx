import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ErrorBoundary } from './ErrorBoundary';
import { lazyScreen, preloadScreen, screenIsLoaded } from './lazyScreen';

jest.mock('@/core/logging/developerConsole');

const Page = () => <Text>Here</Text>;

test('a screen shows as soon as its code has come, and at once when that was before', async () => {
  const Late = lazyScreen(async () => ({ Page }), 'Page');
  const { unmount } = render(<Late />);
  expect(screen.queryByText('Here')).toBeNull();
  await act(screenIsLoaded);
  screen.getByText('Here');
  unmount();

  const Early = lazyScreen(async () => ({ Page }), 'Page');
  await preloadScreen(Early);
  render(<Early />);
  screen.getByText('Here');
});

test('code that cannot be had is asked for again, and then people are told', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn().mockRejectedValue(new Error('No connection'));
  const Lost = lazyScreen(load, 'Page');
  render(
    <ErrorBoundary>
      <Lost />
    </ErrorBoundary>,
  );
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(load).toHaveBeenCalledTimes(4);
  screen.getByRole('button', { name: 'Try again' });
});
