import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { translations } from '@/localization/translations';
import { pictureSize } from '@/platform/camera/pictureSize';

import { CustomCompareImage } from './CustomCompareImage';

jest.mock('@/platform/camera/pictureSize', () => ({ pictureSize: jest.fn() }));
const sizeAnswer = jest.mocked(pictureSize);

const after = { uri: 'https://pictures.example/after.jpg' };
const layout = (width: number) => ({ nativeEvent: { layout: { width, height: 0, x: 0, y: 0 } } });
const touch = (pageX: number, pageY: number, locationX = 0) => ({
  nativeEvent: { pageX, pageY, locationX },
});

const open = async (props: Partial<Parameters<typeof CustomCompareImage>[0]> = {}) => {
  render(<CustomCompareImage before={after} after={after} {...props} />);
  const frame = screen.root;
  await act(async () => fireEvent(frame, 'layout', layout(200)));
  return frame;
};
const share = () => screen.getByTestId('compare-image').props['aria-valuenow'];

beforeEach(() => {
  jest.useFakeTimers();
  sizeAnswer.mockReset().mockResolvedValue({ width: 400, height: 300 });
});
afterEach(() => jest.useRealTimers());

test('the picture after sets the height, and the captions go after two seconds', async () => {
  await open();

  const { height } = StyleSheet.flatten(screen.getByTestId('compare-image').props.style);
  expect(height).toBe(150);
  expect(share()).toBe(50);
  expect(screen.getByText(translations.before)).toBeTruthy();
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.queryByText(translations.before)).toBeNull();
});

test.each(['responderRelease', 'responderTerminate'])(
  'the page stands still during a sideways drag and scrolls again after %s',
  async (end) => {
    const setEnableScroll = jest.fn();
    await open({ setEnableScroll });
    const comparer = screen.getByTestId('compare-image');

    fireEvent(comparer, 'responderGrant', touch(130, 50, 100));
    fireEvent(comparer, 'responderMove', touch(80, 60));
    fireEvent(comparer, 'responderMove', touch(90, 140));
    expect(setEnableScroll.mock.calls).toEqual([[false], [true]]);
    fireEvent(comparer, 'responderMove', touch(-500, 60));
    fireEvent(comparer, end, touch(-500, 60));

    expect(setEnableScroll).toHaveBeenLastCalledWith(true);
    expect(share()).toBe(0);
  },
);

test('the line stays where it is when the page moves, and returns to the middle of a new width', async () => {
  const frame = await open();
  fireEvent(screen.getByTestId('compare-image'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });

  fireEvent(frame, 'layout', layout(200));
  expect(share()).toBe(55);
  fireEvent(frame, 'layout', layout(300));
  expect(share()).toBe(50);
});

test('a picture that cannot be loaded can be tried again', async () => {
  sizeAnswer.mockRejectedValueOnce(new Error('offline'));
  await open();

  await act(async () => fireEvent.press(screen.getByText(translations.try_again)));

  expect(screen.getByTestId('compare-image')).toBeTruthy();
});
