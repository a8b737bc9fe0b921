import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ErrorBoundary } from './ErrorBoundary';
import { lazyScreen, preloadScreen, screenIsLoaded } from './lazyScreen';
import type { ScreenProps } from '@/core/navigation/ScreenProps';

jest.mock('@/core/logging/developerConsole');

const props = {} as ScreenProps;
const Page = () => <Text>Here</Text>;

test('a screen shows as soon as its code has come, and at once when that was before', async () => {
  const Late = lazyScreen(async () => Page);
  const { unmount } = render(<Late {...props} />);
  expect(screen.queryByText('Here')).toBeNull();
  await act(screenIsLoaded);
  screen.getByText('Here');
  unmount();

  const Early = lazyScreen(async () => Page);
  await preloadScreen(Early);
  render(<Early {...props} />);
  screen.getByText('Here');
});

test('code that cannot be had is asked for again, and then people are told', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn().mockRejectedValue(new Error('No connection'));
  const Lost = lazyScreen(load);
  render(
    <ErrorBoundary>
      <Lost {...props} />
    </ErrorBoundary>,
  );
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(load).toHaveBeenCalledTimes(4);
  screen.getByRole('button', { name: 'Try again' });
});
