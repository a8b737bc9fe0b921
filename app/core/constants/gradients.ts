import { Colors } from './Colors';

export const BLUE_GRADIENT = [
  Colors.PATTENS_BLUE_LIGHT,
  Colors.SKY_BLUE_DARK,
  Colors.CURIOUS_BLUE,
  Colors.ENDEAVOUR,
] as const;
