import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones have no mouse wheel. */
export const useMouseWheel = (_view: RefObject<View | null>, _turn: (pixels: number) => void) =>
  undefined;
