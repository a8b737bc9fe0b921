import { Hours24, Min, MinForZeroHr } from '@/core/constants/timeLists';

import { formatNumberToTime } from '../timer/timeFormatters';

/** "plus" adds wear time, "minus" takes it away. */
export type EditMode = 'plus' | 'minus';

/** As the wheels show it. */
export type Duration = { readonly hr: string; readonly min: string };

/** The seconds of a day with the aligners in and out. */
export type DayBalance = { readonly worn: number; readonly paused: number };

export const NO_DURATION: Duration = { hr: '00', min: '00' };

/** No more can be added than was paused, and no more taken away than was worn. */
export const boundOf = ({ worn, paused }: DayBalance, mode: EditMode) =>
  mode === 'plus' ? paused : worn;

export const secondsOf = ({ hr, min }: Duration) => Number(hr) * 3600 + Number(min) * 60;

/** The server keeps the paused time, so more wear is less of that. */
export const pauseChangeOf = (duration: Duration, mode: EditMode) =>
  mode === 'plus' ? -secondsOf(duration) : secondsOf(duration);

export const hoursWithin = (bound: number) =>
  [...Hours24, '24'].slice(0, Math.floor(bound / 3600) + 1);

/** No minute at all is offered only where there is nothing else. */
export const getMinutesListForHour = (hour: string, bound: number): readonly string[] => {
  const { hours, minutes } = formatNumberToTime(bound);
  const all = hour === '00' ? MinForZeroHr : Min;
  const within = hour === hours ? all.filter((minute) => minute <= minutes) : all;
  return within.length > 0 ? within : ['00'];
};

/** An hour or a minute that the bound does not allow gives way to the first that it does. */
export const resolveDurationForHour = (wanted: Duration, bound: number): Duration => {
  const hr = hoursWithin(bound).includes(wanted.hr) ? wanted.hr : '00';
  const minutes = getMinutesListForHour(hr, bound);
  return { hr, min: minutes.includes(wanted.min) ? wanted.min : (minutes[0] ?? '00') };
};
