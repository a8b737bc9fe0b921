const labels = (first: number, last: number): readonly string[] =>
  Array.from({ length: last - first + 1 }, (_, index) => String(first + index).padStart(2, '0'));

export const Hours12 = labels(1, 12);
/** A 12-hour clock from noon or midnight on. */
export const HoursFrom12 = ['12', ...labels(1, 11)];
export const Hours24 = labels(0, 23);
export const Min = labels(0, 59);
/** For an hour wheel that stands at "00": a duration can't be zero. */
export const MinForZeroHr = labels(1, 59);
export const MinX10 = ['00', '10', '20', '30', '40', '50'] as const;
export const MinX30 = ['00', '30'] as const;

export const am = 'am';
export const pm = 'pm';
export const AmPm = [am, pm] as const;
export const AMPM = ['AM', 'PM'] as const;

export const MINUTE_FORMATS = {
  '10_MINUTE_FORMAT': MinX10,
  '30_MINUTE_FORMAT': MinX30,
  DEFAULT: Min,
} as const;

export type MinuteFormat = keyof typeof MINUTE_FORMATS;

/** How likely, how satisfied: from not at all to absolutely. */
export const ratingScale = ['0', '1', '2', '3', '4', '5', '6', '7', '8', '9', '10'] as const;
