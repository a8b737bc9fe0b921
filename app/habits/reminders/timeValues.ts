import { am, pm } from '@/core/constants/timeLists';
import dayjs from '@/localization/dayjs';
import { formatTime } from '@/localization/formatters';

/** A time as the wheels show it. */
export type TimeValue = { hr: string; min: string; ampm: typeof am | typeof pm };

const STORED_FORMAT = 'HH:mm';

/** Today at a time from the profile; nothing where none is set. */
export const readStoredTime = (text: string | null | undefined) => {
  const time = text ? dayjs(text, STORED_FORMAT) : undefined;
  return time?.isValid() ? time.toDate() : undefined;
};

export const storedTimeOf = (date: Date) => dayjs(date).format(STORED_FORMAT);

export const timeValueOf = (date: Date): TimeValue => {
  const label = formatTime(date);
  return { hr: label.slice(0, 2), min: label.slice(3, 5), ampm: label.endsWith(pm) ? pm : am };
};

export const todayAt = ({ hr, min, ampm }: TimeValue) => {
  const date = new Date();
  date.setHours((Number(hr) % 12) + (ampm === pm ? 12 : 0), Number(min), 0, 0);
  return date;
};

export const labelOf = ({ hr, min, ampm }: TimeValue) => `${hr}:${min} ${ampm}`;
