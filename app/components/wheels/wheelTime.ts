import type { Dayjs } from '@/localization/dayjs';
import { twoDigits } from '@/localization/formatters';

/** A time of day on the 12-hour clock; "am" and "pm" are the same in every language. */
export type WheelTime = { hr: string; min: string; ampm: 'am' | 'pm' };

export const DEFAULT_WHEEL_TIME: WheelTime = { hr: '10', min: '00', ampm: 'am' };

export const wheelTimeOf = (moment: Dayjs): WheelTime => ({
  hr: twoDigits(moment.hour() % 12 || 12),
  min: twoDigits(moment.minute()),
  ampm: moment.hour() < 12 ? 'am' : 'pm',
});

/** 0 to 23 */
export const hourOf = ({ hr, ampm }: WheelTime) => (Number(hr) % 12) + (ampm === 'pm' ? 12 : 0);

/** "15:45" */
export const clockTextOf = (time: WheelTime) => `${twoDigits(hourOf(time))}:${time.min}`;

/** "03:45 pm" */
export const formatTime = ({ hr, min, ampm }: WheelTime) => `${hr}:${min} ${ampm}`;

/** The other way round; nothing for any other text. */
export const readWheelText = (text = ''): WheelTime | undefined => {
  const [, hr, min, half] = /^(0[1-9]|1[0-2]):([0-5]\d) (am|pm)$/.exec(text) ?? [];
  return hr && min ? { hr, min, ampm: half === 'pm' ? 'pm' : 'am' } : undefined;
};
