import { writeFile } from 'node:fs/promises';
import path from 'node:path';

import { Colors as C } from '../../app/core/constants/Colors';
import type { Shape } from './canvas';
import { group, linear, path as shape, rect, stroke, svg } from './canvas';
import { drawn } from './render';
import { TOOTH } from './teeth';

const folder = path.resolve(__dirname, '../../app/assets');
const ground = (corner: number) =>
  rect(0, 0, 48, 48, corner, linear(['#62CCF6', C.LIGHT_BLUE, C.CURIOUS_BLUE], 50));

/** The app's mark, a smiling tooth, on a field of 48 points. */
const mark = (scale: number, tooth: string, smile: string): Shape =>
  group(
    [group(shape(TOOTH, tooth), { y: -1, scale: 0.3 }), stroke('M -7 -5 Q 0 2 7 -5', smile, 2.4)],
    { x: 24, y: 24, scale },
  );

/** The files that the phones' home screens, the notification tray and browsers show. */
const icons: Record<string, { pixels: number; draw: () => readonly Shape[] }> = {
  'icon.png': { pixels: 1024, draw: () => [ground(0), mark(0.8, C.WHITE, C.LIGHT_BLUE)] },
  'icon-foreground.png': { pixels: 1024, draw: () => [mark(0.58, C.WHITE, C.LIGHT_BLUE)] },
  'splash.png': { pixels: 720, draw: () => [mark(1.1, C.LIGHT_BLUE, C.WHITE)] },
  'favicon.png': { pixels: 96, draw: () => [ground(12), mark(1, C.WHITE, C.LIGHT_BLUE)] },
  // Android draws what is not transparent in one colour.
  'notification-icon.png': { pixels: 96, draw: () => [mark(1.15, C.WHITE, 'none')] },
};

export const drawAppIcons = async () => {
  for (const [file, { pixels, draw }] of Object.entries(icons)) {
    const image = drawn(svg(48, 48, draw()), pixels / 48);
    await writeFile(path.join(folder, file), await image.png({ compressionLevel: 9 }).toBuffer());
  }
};
