export const PAD = '_';

/** How many aligners show on each side of the current one, whose slot has this index. */
export const REACH = 3;

/** The aligners around the one at `index`, with pads where the list has ended. */
export const generateResultArray = (list: readonly number[], index: number) =>
  Array.from({ length: 2 * REACH + 1 }, (_, slot) => list[index - REACH + slot] ?? PAD);

export const transformAlignerArray = (current: number, total: number) =>
  generateResultArray(
    Array.from({ length: total }, (_, index) => index + 1),
    current - 1,
  );
