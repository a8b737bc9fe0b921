import { Hr22InSec } from '@/core/constants/limits';

/** A ring's fill: 1 is a full turn. Past the target it stays in its second turn. */
export const getCount = (value: number | undefined, target: number | undefined) => {
  if (!value || !target || value < 0 || target < 0) return 0;
  const fill = value < target ? value / target : 1 + (value % target) / target;
  return Number(fill.toFixed(2));
};

/** Nothing where the wear is not known. */
export const wearFill = (seconds: number | undefined) =>
  seconds === undefined ? undefined : getCount(seconds, Hr22InSec);
