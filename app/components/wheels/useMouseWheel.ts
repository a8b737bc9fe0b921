import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Phones have no mouse wheel. */
export const useMouseWheel = (
  _view: RefObject<ViewInstance | null>,
  _turn: (pixels: number) => void,
) => undefined;
