import { Dimensions, Platform, StyleSheet } from 'react-native';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { fontWeights } from '../fonts/fontWeights';

/** In a browser window wider than a phone the app stands in a column of this width. */
export const COLUMN_WIDTH = 430;

// The screens are drawn for a phone of this size; other sizes scale from it.
const DRAWN_WIDTH = 350;
const DRAWN_HEIGHT = 680;
const TALLEST_COLUMN = 932;

const screenSize = () => {
  const { width, height } = Dimensions.get('window');
  const [short, long] = width < height ? [width, height] : [height, width];
  if (Platform.OS !== 'web') return { width: short, height: long };
  return { width: Math.min(width, COLUMN_WIDTH), height: Math.min(height, TALLEST_COLUMN) };
};

const screen = screenSize();

export const scale = (size: number) => (screen.width / DRAWN_WIDTH) * size;
export const verticalScale = (size: number) => (screen.height / DRAWN_HEIGHT) * size;
export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;
export const moderateVerticalScale = (size: number, factor = 0.5) =>
  size + (verticalScale(size) - size) * factor;

const units = {
  s: scale,
  vs: verticalScale,
  ms: moderateScale,
  mvs: moderateVerticalScale,
} as const;

/** "16@ms": 16, moderately scaled. "0.3" after the unit sets how much: "16@ms0.3". */
type ScaledSize = `${number}@${'s' | 'vs'}` | `${number}@${'ms' | 'mvs'}${'' | number}`;

type Scalable<Style> = {
  [Key in keyof Style]: number extends Style[Key] ? Style[Key] | ScaledSize : Style[Key];
};
type AnyStyle = ViewStyle & TextStyle & ImageStyle;
type ScaledStyles<Names extends string> = Record<Names, Scalable<AnyStyle>>;

const notation = /^(-?\d+(?:\.\d+)?)@(s|vs|ms|mvs)(\d+(?:\.\d+)?)?$/;

const scaledValue = (value: unknown) => {
  const match = typeof value === 'string' ? notation.exec(value) : null;
  if (!match) return value;
  const [, size, unit, factor] = match;
  const scaled =
    unit === 's' || unit === 'vs'
      ? units[unit](Number(size))
      : units[unit === 'ms' ? 'ms' : 'mvs'](Number(size), factor ? Number(factor) : undefined);
  return Math.round(scaled * 100) / 100;
};

const isAppFont = (family: unknown): family is keyof typeof fontWeights =>
  typeof family === 'string' && family in fontWeights;

/** Android before 9 takes the weight from the font itself, and would make a bold one bolder still. */
const takesWeight =
  Platform.OS === 'web' || (Platform.OS === 'android' && Number(Platform.Version) >= 28);

/**
 * The font of a text outside a `ScaledSheet`. Letters that the app's fonts lack, and all letters until they are
 * loaded, come from the device's own: unless told otherwise these are of regular weight, and in a browser they
 * have serifs.
 */
export const inFont = (family: string): Pick<TextStyle, 'fontFamily' | 'fontWeight'> => {
  if (!isAppFont(family)) return { fontFamily: family };
  const fontFamily = Platform.OS === 'web' ? `${family}, sans-serif` : family;
  return takesWeight ? { fontFamily, fontWeight: fontWeights[family] } : { fontFamily };
};

const familyOf = (style: object) =>
  'fontFamily' in style && isAppFont(style.fontFamily) ? inFont(style.fontFamily) : {};

const scaledStyle = (style: object) => ({
  ...Object.fromEntries(Object.entries(style).map(([key, value]) => [key, scaledValue(value)])),
  ...familyOf(style),
});

/** A style sheet whose sizes may be written in scaled units. */
export const ScaledSheet = {
  create<Names extends string>(styles: ScaledStyles<Names>): Record<Names, AnyStyle> {
    const names = Object.entries<object>(styles);
    const scaled: unknown = Object.fromEntries(
      names.map(([name, style]) => [name, scaledStyle(style)]),
    );
    // eslint-disable-next-line @typescript-eslint/consistent-type-assertions -- the same styles, with numbers for sizes
    return StyleSheet.create(scaled as Record<Names, AnyStyle>);
  },
};
