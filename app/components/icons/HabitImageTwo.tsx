/*
 * Draws a 21-day calendar of seven columns and three rows. A fixed list holds each day's centre,
 * and the day's index picks its look: a ticked disc, an empty circle or the star.
 */
import { Circle, G, Path } from 'react-native-svg';

import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { star } from './shapes';

/**
 * Days count from 0. Day 13 has column 6 and row 1, so its centre is x = 32 + 6 * 36 = 248, y = 32
 * + 38 = 70.
 */
const days = Array.from({ length: 21 }, (_, day) => ({
  day,
  x: 32 + (day % 7) * 36,
  y: 32 + Math.floor(day / 7) * 38,
}));
const DAYS_DONE = 14;
/**
 * Must stay the last index of days, length minus one: a later day would match no branch and draw
 * nothing.
 */
const LAST_DAY = 20;

/** Three weeks, day by day: two are done, a star waits at the end. */
export const HabitImageTwo = (props: IconProps) => (
  <Icon viewBox="0 0 280 140" size={280} {...props}>
    {days.map(({ day, x, y }) => (
      <G key={day} transform={`translate(${x} ${y})`}>
        {day < DAYS_DONE && (
          <>
            <Circle r={14} fill={Colors.LIGHT_BLUE} stroke="none" />
            <Path d="M-5.5 .5L-1.5 4.5L6-4" stroke={Colors.WHITE} strokeWidth={2.5} />
          </>
        )}
        {day >= DAYS_DONE && day < LAST_DAY && (
          <Circle r={13} fill={Colors.WHITE} stroke={Colors.SKY_BLUE} strokeWidth={2} />
        )}
        {day === LAST_DAY && (
          <Path
            d={star}
            transform="translate(-18 -19) scale(1.5)"
            fill={Colors.SUNGLOW}
            stroke={Colors.SUNGLOW}
            strokeWidth={1.75}
          />
        )}
      </G>
    ))}
  </Icon>
);
