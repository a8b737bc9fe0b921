import { render, renderHook } from '@testing-library/react-native';

import { StatusBar, useStatusBarOptions } from './StatusBar';

test("an iPhone's screens draw the bar as whoever came last wants it", () => {
  const { result } = renderHook(() => useStatusBarOptions());
  const screen = render(<StatusBar barStyle="light-content" />);
  const video = render(<StatusBar hidden />);
  expect(result.current).toEqual({ statusBarStyle: 'light', statusBarHidden: true });
  video.unmount();
  screen.rerender(<StatusBar barStyle="dark-content" />);
  expect(result.current).toEqual({ statusBarStyle: 'dark', statusBarHidden: false });
});
