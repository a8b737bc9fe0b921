import type { Shape } from './canvas';

interface Frame {
  /** Size in points as the screens show it. */
  width: number;
  height: number;
  /** Made for a dark ground: the sheet shows it on one. */
  onDark?: boolean;
  density?: number;
}

interface Still extends Frame {
  kind: 'still';
  draw: () => readonly Shape[] | Shape;
  /** How much the limited palette is scattered: more for wide soft gradients. */
  dither?: number;
}

export interface Animation extends Frame {
  kind: 'animation';
  frames: number;
  /** Milliseconds a frame; the format counts in tens. */
  delay: number;
  /** How many it may have. Fewer make a smaller file. */
  colours?: number;
  /** `t` runs from 0 up to, but not including, 1, where the loop closes. */
  draw: (t: number) => readonly Shape[] | Shape;
}

export interface Pixels extends Frame {
  kind: 'pixels';
  /** Red, green, blue and opacity at a place between 0 and 1. */
  paint: (x: number, y: number) => readonly [number, number, number, number];
}

export type Picture = Still | Animation | Pixels;

export const still = (
  width: number,
  height: number,
  draw: Still['draw'],
  options: Partial<Pick<Still, 'onDark' | 'dither' | 'density'>> = {},
): Still => ({ kind: 'still', width, height, draw, ...options });
