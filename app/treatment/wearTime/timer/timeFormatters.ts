import { twoDigits } from '@/localization/formatters';

/** For whole seconds of at least 0. The hours go on past 24. */
export const formatNumberToTime = (value: number | string) => {
  const total = Number(value);
  return {
    hours: twoDigits(Math.floor(total / 3600)),
    minutes: twoDigits(Math.floor((total % 3600) / 60)),
    seconds: twoDigits(total % 60),
  };
};

/** "05h 12m 33s"; dashes where the wear is not known. */
export const wearText = (wear: number | undefined) => {
  if (wear === undefined || Number.isNaN(wear)) return '--h --m --s';
  const { hours, minutes, seconds } = formatNumberToTime(Math.max(0, wear));
  return `${hours}h ${minutes}m ${seconds}s`;
};
