import { Colors } from './Colors';
import { fonts } from './fonts';

export interface CalendarTheme {
  readonly backgroundColor: string;
  readonly monthFontFamily: string;
  readonly monthFontSize: number;
  readonly monthColor?: string;
  readonly weekdayFontFamily: string;
  readonly weekdayFontSize?: number;
  readonly weekdayColor: string;
  readonly dayFontFamily: string;
  readonly dayFontSize: number;
  readonly selectedDayColor: string;
  readonly dot: {
    readonly width: number;
    readonly height: number;
    readonly borderRadius: number;
    readonly borderWidth: number;
  };
}

export const CALENDAR_THEME: CalendarTheme = {
  backgroundColor: Colors.SNOW,
  monthFontFamily: fonts.PRIMARY_FONT_REGULAR,
  monthFontSize: 14,
  weekdayFontFamily: fonts.PRIMARY_FONT_REGULAR,
  weekdayColor: Colors.EAST_BAY,
  dayFontFamily: fonts.PRIMARY_FONT_REGULAR,
  dayFontSize: 14,
  selectedDayColor: Colors.JAGUAR,
  dot: { width: 5, height: 5, borderRadius: 2.5, borderWidth: 0.01 },
};

/** Laid over the theme above for appointments during a treatment: another header. */
export const CALENDAR_THEME_TMA = {
  monthColor: Colors.EAST_BAY,
  monthFontSize: 16,
  weekdayColor: Colors.JAGUAR,
  weekdayFontSize: 12,
} as const satisfies Partial<CalendarTheme>;

/** Of the first to the sixth preferred slot, on its day and in its bubble. */
export const CALENDAR_SLOT_COLORS = [
  Colors.TUFT_BUSH,
  Colors.MONALISA,
  Colors.POWDER_BLUE,
  Colors.WATER_LEAF,
  Colors.MALIBU_LIGHT,
  Colors.WAX_FLOWER,
] as const;

/** Around the slot that is being edited. */
export const CALENDAR_SLOT_BORDERS = [
  Colors.TOAST,
  Colors.FIRE_BRICK,
  Colors.RIVER_BED,
  Colors.GOSSAMER,
  Colors.BLUMINE,
  Colors.QUINCY,
] as const;

export interface CalendarDot {
  readonly key: string;
  readonly color: string;
}

/** By day, written in `hyphenDateFormat`. */
export type CalendarMarks = Readonly<Record<string, { readonly dots: readonly CalendarDot[] }>>;

export const userSwitched: CalendarDot = { key: 'alignerSwitched', color: Colors.SAFFRON_YELLOW };
export const userWeared22Hr: CalendarDot = {
  key: 'alignerCompleted22Hr',
  color: Colors.MACAW_BLUE_GREEN,
};

/** What the calendar's guide shows in place of the person's own days. */
export const dummyDotObj: CalendarMarks = {
  '2022-07-01': { dots: [userWeared22Hr] },
  '2022-07-02': { dots: [userWeared22Hr] },
  '2022-07-03': { dots: [userWeared22Hr] },
  '2022-07-04': { dots: [userWeared22Hr] },
  '2022-07-05': { dots: [userWeared22Hr] },
  '2022-07-06': { dots: [userSwitched, userWeared22Hr] },
  '2022-07-07': { dots: [userWeared22Hr] },
  '2022-07-08': { dots: [userWeared22Hr] },
  '2022-07-09': { dots: [userWeared22Hr] },
  '2022-07-10': { dots: [userWeared22Hr] },
  '2022-07-12': { dots: [userWeared22Hr] },
};
