import { act, fireEvent, render, screen } from '@testing-library/react-native';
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

test.each([
  ['cannot be had', () => Promise.reject(new Error('No connection')), 5000],
  ['never comes', () => new Promise<never>(() => {}), 65_000],
])('code that %s is asked for again, and then people are told', async (_, answer, wait) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn(answer);
  const Lost = lazyScreen(load, 'Page');
  render(
    <ErrorBoundary>
      <Lost />
    </ErrorBoundary>,
  );
  await act(() => jest.advanceTimersByTimeAsync(wait));
  expect(load).toHaveBeenCalledTimes(4);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await act(() => jest.advanceTimersByTimeAsync(wait));
  expect(load).toHaveBeenCalledTimes(8);
});
