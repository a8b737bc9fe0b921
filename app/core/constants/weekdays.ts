// Calendars show these whatever the language is.

/** By weekday number, with Sunday 0. */
export const dayNames = [
  'Sunday',
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
] as const;
export const dayNamesShort = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'] as const;
export const dayNamesShorter = ['S', 'M', 'T', 'W', 'T', 'F', 'S'] as const;
export const weekShortNames = dayNamesShorter;

export const isoWeekShortNames = ['M', 'T', 'W', 'T', 'F', 'S', 'S'] as const;
export const weekNames = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'] as const;

/** The `id` is the ISO weekday number. */
export const weekObject = [
  { id: 1, symbol: 'M', name: 'Monday' },
  { id: 2, symbol: 'T', name: 'Tuesday' },
  { id: 3, symbol: 'W', name: 'Wednesday' },
  { id: 4, symbol: 'T', name: 'Thursday' },
  { id: 5, symbol: 'F', name: 'Friday' },
  { id: 6, symbol: 'S', name: 'Saturday' },
  { id: 7, symbol: 'S', name: 'Sunday' },
] as const;
