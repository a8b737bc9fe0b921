import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList, Platform } from 'react-native';

import { logEvent } from '@/core/analytics/analytics';

import { ThumbnailStrip } from './ThumbnailStrip';

jest.mock('@/core/analytics/analytics');

const photos = [1, 2, 3, 4].map((id) => ({ id }));
const release = jest.fn();

const Strip = () => {
  const [centred, setCentred] = useState(3);
  return (
    <ThumbnailStrip
      photos={photos}
      sourceOf={() => undefined}
      labelOf={({ id }) => `photo ${id}`}
      tagOf={() => ''}
      centred={centred}
      onCentre={setCentred}
      onDragStart={release}
    />
  );
};

const scroll = (event: string, x: number) =>
  fireEvent(screen.UNSAFE_getByType(FlatList), event, {
    nativeEvent: { contentOffset: { x, y: 0 } },
  });
const expectCentred = (id: number) =>
  expect(screen.getByRole('button', { name: new RegExp(`photo ${id}`) })).toBeSelected();

afterEach(() => {
  jest.clearAllMocks();
  jest.restoreAllMocks();
});

test.each([
  ['ios', 'momentumScrollEnd', 2],
  ['android', 'scrollEndDrag', 4],
] as const)(
  'on %s a drag ends with %s, and only one that moved is logged',
  (system, end, meanwhile) => {
    jest.replaceProperty(Platform, 'OS', system);
    render(<Strip />);

    scroll('scrollBeginDrag', 186);
    expect(release).toHaveBeenCalledTimes(1);
    scroll('scroll', 70);
    expectCentred(meanwhile);
    scroll(end, 31);
    expectCentred(2);

    scroll('scrollBeginDrag', 62);
    scroll(end, 80);
    fireEvent.press(screen.getByRole('button', { name: /photo 3/ }));
    expectCentred(3);
    expect(logEvent).toHaveBeenCalledTimes(1);
    expect(release).toHaveBeenCalledTimes(2);
  },
);
