import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, Suspense, use } from 'react';
import type { ReactNode } from 'react';
import { AccessibilityInfo, Platform, ScrollView, Text } from 'react-native';

import { Carousel } from './Carousel';
import type { CarouselHandle } from './Carousel';

test('pages are drawn ahead of quick swipes, and only the page at rest counts as turned to', () => {
  const turnedTo = jest.fn();
  render(
    <Carousel
      data={['a', 'b', 'c', 'd', 'e', 'f', 'g']}
      width={100}
      onSnapToItem={turnedTo}
      renderItem={(page) => <Text>{page}</Text>}
    />,
  );
  const scrollTo = (x: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { x, y: 0 } },
    });
  const drawn = () =>
    screen.getAllByText(/./, { includeHiddenElements: true }).map(({ props }) => props.children);

  [60, 130, 190, 270].forEach(scrollTo);
  expect(drawn()).toEqual(['b', 'c', 'd', 'e', 'f']);
  expect(turnedTo).not.toHaveBeenCalled();
  scrollTo(300);
  expect(turnedTo.mock.calls).toEqual([[3]]);
});

test('each of several quick turns counts, up to the last page', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  const carousel = createRef<CarouselHandle>();
  render(
    <Carousel
      ref={carousel}
      data={['a', 'b', 'c']}
      width={100}
      renderItem={(page) => <Text>{page}</Text>}
    />,
  );
  act(() => [1, 1, 1, -1].forEach((step) => carousel.current?.turnBy(step)));
  expect(scrollTo.mock.calls.map(([place]) => place)).toMatchObject([
    { x: 100 },
    { x: 200 },
    { x: 100 },
  ]);
});

test('the page in view stays in view where a tablet is turned or the screen is split', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  const draw = (width: number) => (
    <Carousel data={['a', 'b', 'c']} width={width} firstItem={1} renderItem={() => null} />
  );
  const layOut = (width: number) =>
    screen.UNSAFE_getByType(ScrollView).props.onContentSizeChange(3 * width, 100);
  render(draw(100));
  layOut(100);
  const contentOffset = { x: 200, y: 0 };
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset } });
  screen.rerender(draw(160));
  layOut(160);
  layOut(160);
  expect(scrollTo.mock.calls.map(([place]) => place)).toMatchObject([{ x: 100 }, { x: 320 }]);
});

test('Android puts the page in view in its place again once it has laid out the others', () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  render(<Carousel data={['a', 'b', 'c']} width={100} firstItem={2} renderItem={() => null} />);
  screen.UNSAFE_getByType(ScrollView).props.onContentSizeChange(300, 100);
  scrollTo.mockClear();
  jest.advanceTimersByTime(20);
  expect(scrollTo.mock.calls).toEqual([[{ x: 200, y: 0, animated: false }]]);
});

test('a page that is asked for just before the pages turn by themselves is the one that comes', () => {
  jest.useFakeTimers();
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  const carousel = createRef<CarouselHandle>();
  render(
    <Carousel
      ref={carousel}
      data={['a', 'b', 'c']}
      width={100}
      autoplay={{ delay: 0, interval: 3000 }}
      renderItem={(page) => <Text>{page}</Text>}
    />,
  );
  act(() => jest.advanceTimersByTime(2900));
  act(() => carousel.current?.snapToItem(2));
  act(() => jest.advanceTimersByTime(200));
  expect(scrollTo.mock.calls).toEqual([[expect.objectContaining({ x: 200 })]]);
  jest.useRealTimers();
});

test('a page counts as turned to where its screen was covered, and so frozen, on the way there', async () => {
  const turnedTo = jest.fn();
  const never = new Promise(() => {});
  const Screen = ({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) => {
    if (isFrozen) use(never);
    return children;
  };
  const draw = (isFrozen: boolean) => (
    <Suspense>
      <Screen isFrozen={isFrozen}>
        <Carousel data={['a', 'b']} width={100} onSnapToItem={turnedTo} renderItem={() => null} />
      </Screen>
    </Suspense>
  );
  render(draw(false));
  const scroller = screen.UNSAFE_getByType(ScrollView);
  await act(async () => screen.rerender(draw(true)));
  const arrival = { nativeEvent: { contentOffset: { x: 100, y: 0 } } };
  await act(async () => fireEvent.scroll(scroller, arrival));
  expect(turnedTo.mock.calls).toEqual([[1]]);
});

test.each([
  [false, 1],
  [true, 0],
])('with a screen reader on (%s) the pages turn by themselves %i times', async (isOn, turns) => {
  jest.useFakeTimers();
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(isOn);
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  render(
    <Carousel
      data={['a', 'b']}
      width={100}
      autoplay={{ delay: 0, interval: 3000 }}
      renderItem={(page) => <Text>{page}</Text>}
    />,
  );
  await act(async () => undefined);
  act(() => jest.advanceTimersByTime(3000));
  expect(scrollTo).toHaveBeenCalledTimes(turns);
  jest.useRealTimers();
});
