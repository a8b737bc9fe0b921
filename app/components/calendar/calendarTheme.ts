import { CALENDAR_THEME } from '@/core/constants/calendarLook';
import type { CalendarTheme } from '@/core/constants/calendarLook';
import { Colors } from '@/core/constants/Colors';

export type MonthTheme = Required<CalendarTheme> & {
  readonly arrowColor: string;
  readonly dayColor: string;
  readonly todayColor: string;
  /** A disc under today's number, where it is not selected. */
  readonly todayBackgroundColor: string;
  readonly disabledDayColor: string;
  readonly selectedBackgroundColor: string;
  readonly dotColor: string;
};

const plain: MonthTheme = {
  ...CALENDAR_THEME,
  backgroundColor: Colors.WHITE,
  monthColor: Colors.JAGUAR,
  weekdayFontSize: 12,
  arrowColor: Colors.LIGHT_BLUE,
  dayColor: Colors.JAGUAR,
  todayColor: Colors.LIGHT_BLUE,
  todayBackgroundColor: 'transparent',
  disabledDayColor: Colors.SILVER,
  selectedBackgroundColor: Colors.LIGHT_BLUE_50,
  dotColor: Colors.GREEN,
};

export const wholeTheme = (theme?: Partial<MonthTheme>): MonthTheme => ({ ...plain, ...theme });

export const WEEK_HEIGHT = 46;

/** Seven numbers stand in a row of fixed height, and cannot grow further. */
export const MAX_FONT_GROWTH = 1.3;
