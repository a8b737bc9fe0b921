import { hourOf, wheelTimeOf } from '@/components/wheels/wheelTime';
import type { WheelTime } from '@/components/wheels/wheelTime';
import dayjs, { englishDate } from '@/localization/dayjs';

const STORED_FORMAT = 'HH:mm';

/** Today at a time from the profile; nothing where none is set. */
export const readStoredTime = (text: string | null | undefined) => {
  const time = text ? dayjs(text, STORED_FORMAT) : undefined;
  return time?.isValid() ? time.toDate() : undefined;
};

export const storedTimeOf = (date: Date) => englishDate(date, STORED_FORMAT);

export const timeValueOf = (date: Date) => wheelTimeOf(dayjs(date));

export const todayAt = (time: WheelTime) => {
  const date = new Date();
  date.setHours(hourOf(time), Number(time.min), 0, 0);
  return date;
};
