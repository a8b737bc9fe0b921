import dayjs from 'dayjs';

/** Midday, so that the date is the same in every market. */
export const noon = (daysFromToday: number) =>
  dayjs().add(daysFromToday, 'day').startOf('day').hour(12).toISOString();

export const at = (daysFromToday: number, time: string) => {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  return dayjs().add(daysFromToday, 'day').startOf('day').hour(hour).minute(minute).toISOString();
};

export const dateOnly = (daysFromToday: number) =>
  dayjs().add(daysFromToday, 'day').format('YYYY-MM-DD');
