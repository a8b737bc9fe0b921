import { render, screen } from '@testing-library/react-native';

import { AlignerIcon } from '@/components/icons/AlignerIcon';
import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { ClockIcon } from '@/components/icons/ClockIcon';
import { Colors } from '@/core/constants/Colors';

import { ActivityRing } from './ActivityRing';
import { getCount } from './ringFills';

test.each([
  [11, 22, 0.5],
  [21.95, 22, 1],
  [24, 22, 1.09],
  [44, 22, 1],
  [55, 22, 1.5],
  [-1, 22, 0],
  [3, 0, 0],
  [undefined, 10, 0],
])('%s of %s fills a ring to %s', (value, target, fill) => {
  expect(getCount(value, target)).toBe(fill);
});

test('a day whose wear is not known looks other than one without any', () => {
  const tracks = [undefined, 0].map((wearTime) => {
    render(<ActivityRing wearTime={wearTime} daysWorn={0} alignerCount={0} progressSummary />);
    return JSON.stringify(screen.toJSON());
  });
  expect(tracks[0]).not.toBe(tracks[1]);
});

test('an icon turns white once its ring is full, as the inner one is throughout a LumStage', () => {
  render(<ActivityRing wearTime={1} daysWorn={0.99} alignerCount={0} isLumstage />);
  const colors = [ClockIcon, CalendarIcon, AlignerIcon].map(
    (icon) => screen.UNSAFE_getByType(icon).props.color,
  );
  expect(colors).toEqual([Colors.WHITE, Colors.JAGUAR, Colors.WHITE]);
});
