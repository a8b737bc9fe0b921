import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';

import { SwipeButton } from './SwipeButton';
import type { SwipeButtonProps } from './swipeButtonProps';

// On the test's phone the end lies 5 before the rail's, so at 300.
const RAIL = 305;
const THUMB = 50;
const END = 300;

const calls: string[] = [];
const note = (name: string) => () => void calls.push(name);

const drawRail = async (props: Partial<SwipeButtonProps> = {}) => {
  render(
    <SwipeButton
      title="Swipe"
      height={THUMB}
      onSwipeStart={note('start')}
      onSwipeSuccess={note('success')}
      onSwipeFail={note('fail')}
      setDisableScroll={(isDisabled) => void calls.push(isDisabled ? 'hold page' : 'free page')}
      {...props}
    />,
  );
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: RAIL } } });
  // The phone answers whether a screen reader is on.
  await act(async () => undefined);
};

const touch = (name: string, pageX: number) =>
  fireEvent(screen.getByTestId('swipe-thumb'), name, { nativeEvent: { pageX } });
const dragTo = (position: number, end = 'responderRelease') => {
  touch('responderGrant', 0);
  touch('responderMove', position - THUMB);
  touch(end, position - THUMB);
};

beforeEach(() => {
  jest.useFakeTimers();
  calls.length = 0;
});
afterEach(() => jest.useRealTimers());

test.each([
  [209, ['fail']],
  [210, ['free page', 'success']],
  [END, ['free page', 'success']],
  [END + 80, ['free page', 'success']],
])('a release at %i of 300 ends in %j', async (position, outcome) => {
  await drawRail();
  dragTo(position);
  expect(calls).toEqual(['start', 'hold page', 'free page', ...outcome]);
});

test('the rail keeps its first width until the phone is folded or turned', async () => {
  const layOut = (width: number) =>
    fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width } } });
  const inWindow = (width: number) => (
    <SafeAreaFrameContext.Provider value={{ x: 0, y: 0, width, height: 800 }}>
      <SwipeButton title="Swipe" height={THUMB} onSwipeSuccess={note('success')} />
    </SafeAreaFrameContext.Provider>
  );
  render(inWindow(700));
  layOut(RAIL);
  layOut(RAIL / 2);
  dragTo(END / 2);
  expect(calls).toEqual([]);
  screen.rerender(inWindow(350));
  layOut(RAIL / 2);
  dragTo(END / 2);
  expect(calls).toEqual(['success']);
  await act(async () => undefined);
});

test('a touch that is taken away confirms nothing and frees the page', async () => {
  await drawRail();
  dragTo(END, 'responderTerminate');
  expect(calls).toEqual(['start', 'hold page', 'free page', 'fail']);
});

test('a rail that goes away under the finger frees the page', async () => {
  await drawRail();
  touch('responderGrant', 0);
  touch('responderMove', END / 2);
  screen.unmount();
  expect(calls).toEqual(['start', 'hold page', 'free page']);
});

test.each([{ isLoading: true }, { disabled: true }])(
  'with %j a drag does nothing',
  async (props) => {
    await drawRail(props);
    dragTo(END);
    expect(calls).toEqual([]);
  },
);

test('after a success touches are ignored until the thumb is put back', async () => {
  let reset = () => undefined as void;
  await drawRail({ disableResetOnTap: true, forceReset: (routine) => (reset = routine) });
  dragTo(END);
  dragTo(END);
  expect(calls.filter((call) => call === 'success')).toHaveLength(1);

  act(() => reset());
  dragTo(END);
  expect(calls.filter((call) => call === 'success')).toHaveLength(2);
});

test('arrow keys take the thumb to the end, and a key that is held down confirms once', async () => {
  jest.replaceProperty(Platform, 'OS', 'web');
  await drawRail();
  const key = (name: string) =>
    fireEvent(screen.getByTestId('swipe-thumb'), 'keyDown', {
      nativeEvent: { key: name },
      preventDefault: jest.fn(),
    });
  key('ArrowLeft');
  expect(calls).toEqual([]);
  for (let press = 0; press < 12; press++) key('ArrowRight');
  expect(calls).toEqual(['start', 'free page', 'success']);
  jest.restoreAllMocks();
});

test.each(['click', 'accessibilityTap'])(
  'without a drag a switch, a voice or a key confirms once, by "%s", and a tap does not',
  async (choice) => {
    await drawRail();
    const thumb = screen.getByRole('button', { name: 'Swipe' });
    dragTo(THUMB);
    expect(calls.splice(0)).not.toContain('success');
    fireEvent(thumb, choice);
    fireEvent(thumb, choice);
    expect(calls).toEqual(['free page', 'success']);
  },
);

test('with a screen reader it is a button', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  await drawRail();
  fireEvent.press(await screen.findByLabelText('Swipe. Double-tap to activate'));
  expect(calls).toEqual(['success']);

  await drawRail({ disabled: true });
  fireEvent.press(await screen.findByLabelText('Swipe. Disabled'));
  expect(calls).toEqual(['success']);
});
