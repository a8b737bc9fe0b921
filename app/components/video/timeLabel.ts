import { twoDigits } from '@/localization/formatters';

/** "01:05"; the minutes go on above 99. */
export const getMinutesFromSeconds = (time: number) => {
  const seconds = Math.ceil(time);
  return [Math.floor(seconds / 60), seconds % 60].map(twoDigits).join(':');
};
