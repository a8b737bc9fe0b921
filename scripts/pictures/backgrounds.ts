import { Colors as C } from '../../app/core/constants/Colors';
import type { Shape } from './canvas';
import { circle, ellipse, group, lifted, linear, path, rect, stroke, text } from './canvas';
import { arun, bust, leo, mei, nina, sari } from './people';
import type { Picture, Pixels } from './picture';
import { still } from './picture';
import { halo, presenting, standing } from './scenery';
import { aligner, tooth } from './teeth';
import {
  badge,
  breathSpray,
  bubble,
  cloud,
  flossBox,
  holding,
  INK,
  lines,
  phone,
  shoppingBag,
  sparkle,
  toothbrush,
  toothpaste,
} from './things';

const W = 390;
const H = 844;

/**
 * A first-run slide. White words of up to three lines stand at its top (even slides) or above its
 * lower part (odd slides), and the lower part lies under a panel of text: both stay calm.
 */
const slide = (colors: readonly string[], shapes: () => readonly Shape[]): Picture =>
  still(W, H, () => [rect(0, 0, W, H, 0, linear(colors, 80)), ...shapes()], {
    dither: 0.7,
    onDark: true,
  });

const glow = (x: number, y: number, r: number): Shape =>
  circle(x, y, r, C.WHITE, 'opacity="0.09"') + circle(x, y, r * 0.74, C.WHITE, 'opacity="0.1"');

function treatmentSlide(top: number): readonly Shape[] {
  return [
    glow(195, 250 + top, 210),
    cloud({ x: 66, y: 82 + top, scale: 0.72, opacity: 0.34 }),
    cloud({ x: 330, y: 66 + top, scale: 0.52, opacity: 0.34 }),
    standing(
      W,
      620,
      presenting(mei, { eyes: 'happy' }, halo + aligner({ scale: 1.06, y: -12 }), {
        x: 198,
        y: 166 + top,
        scale: 0.98,
      }),
    ),
    group(bubble(92, 64, tooth({ scale: 0.46 }), {}), { x: 62, y: 168 + top }),
    group(
      [
        lifted(rect(-42, -28, 84, 56, 12, C.WHITE), 5),
        text('18/24', 0, -2, 18, INK, { weight: 800 }),
        rect(-30, 9, 60, 7, 3.5, '#D5E6F3'),
        rect(-30, 9, 45, 7, 3.5, C.TEALISH),
      ],
      { x: 334, y: 156 + top, turn: 5 },
    ),
    path('M 0 430 Q 195 388 390 430 V 844 H 0 Z', linear(['#1B75C4', '#0F4F94'])),
    sparkle(44, 312 + top, 12, C.SUNGLOW),
    sparkle(350, 306 + top, 10, C.WHITE),
  ];
}

const sheet = (colors: readonly string[], light: string): Picture =>
  still(
    390,
    372,
    () => [
      path('M 0 46 Q 100 -10 212 26 T 390 18 V 372 H 0 Z', light, 'opacity="0.4"'),
      path('M 0 66 Q 110 10 220 44 T 390 36 V 372 H 0 Z', linear(colors, 80)),
    ],
    { dither: 0.7, onDark: true },
  );

const channels = (color: string): readonly [number, number, number] => {
  const value = Number.parseInt(color.slice(1), 16);
  return [(value >> 16) & 255, (value >> 8) & 255, value & 255];
};

/**
 * The face of a progress ring: its colour deepens once around. The ring shows the picture three quarters
 * of a turn clockwise, so the beginning lies at three o'clock here to stand at twelve there.
 */
const ringFace = (size: number, from: string, to: string): Pixels => ({
  kind: 'pixels',
  width: size,
  height: size,
  paint: (x, y) => {
    const [dx, dy] = [x - 0.5, y - 0.5];
    if (Math.hypot(dx, dy) > 0.502) return [0, 0, 0, 0];
    const share = (((Math.atan2(dy, dx) / (Math.PI * 2)) % 1) + 1) % 1;
    const [a, b] = [channels(from), channels(to)];
    const mixed = (i: 0 | 1 | 2) => Math.round(a[i] + (b[i] - a[i]) * share);
    return [mixed(0), mixed(1), mixed(2), 255];
  },
});

export const backgrounds: Record<string, Picture> = {
  'onboard_background1.png': slide(['#6CCBF7', '#2E9FE0', '#1B75C4'], () => treatmentSlide(0)),
  // The same picture, lower by the height of the camera notch.
  'onboard_background1_ios.png': slide(['#6CCBF7', '#2E9FE0', '#1B75C4'], () => treatmentSlide(26)),
  'onboard_background2.png': slide(['#13A784', '#2BC0A0', '#6FDCC6'], () => [
    group(
      [
        glow(195, 420, 200),
        ellipse(195, 596, 186, 30, '#0C7F68', 'opacity="0.28"'),
        path('M 24 560 V 594 Q 195 648 366 594 V 560 Z', linear([C.WHITE, '#C9EBE2'], 0)),
        ellipse(195, 560, 171, 26, linear([C.WHITE, '#EAF8F4'], 0)),
        shoppingBag({ x: 196, y: 472, scale: 1.36 }),
        toothbrush({ x: 74, y: 452, scale: 1.12 }, C.BITTERSWEET),
        toothpaste({ x: 118, y: 492, scale: 0.9, turn: -4 }, C.HELITROPE),
        breathSpray({ x: 290, y: 486, scale: 0.98 }),
        flossBox({ x: 332, y: 528, scale: 0.62 }),
        sparkle(60, 316, 13, C.WHITE),
        sparkle(322, 344, 15, C.SUNGLOW),
        path('M 0 660 Q 195 610 390 660 V 930 H 0 Z', linear(['#0FA586', '#0B8069'])),
      ],
      { y: -78 },
    ),
  ]),
  'onboard_background3.png': slide(['#B79BFA', '#8E6BEA', '#5F3DC4'], () => [
    glow(200, 230, 200),
    holding(
      arun,
      phone([
        rect(-50, -100, 100, 200, 0, linear(['#D8F1FF', '#8FD0F2'])),
        bust(arun, { mouth: 'bite' }, { x: 0, y: -16, scale: 1.02 }),
        stroke(
          'M -36 8 V -4 Q -36 -8 -32 -8 H -22 M 22 -8 H 32 Q 36 -8 36 -4 V 8 M 36 22 V 34 Q 36 38 32 38 H 22 M -22 38 H -32 Q -36 38 -36 34 V 22',
          C.WHITE,
          4,
        ),
        circle(0, 80, 12, C.WHITE),
      ]),
      { x: 196, y: 226, scale: 1.46 },
    ),
    group(
      [
        lifted(rect(-48, -38, 96, 76, 13, C.WHITE), 5),
        ...[0, 1, 2].map(
          (i) =>
            circle(-32, -20 + i * 20, 6, C.TEALISH) +
            stroke(`M ${-35} ${-20 + i * 20} l 2.2 2.6 l 4 -4.8`, C.WHITE, 1.9) +
            rect(-20, -23 + i * 20, [52, 38, 46][i] ?? 40, 6, 3, '#DDD3F5'),
        ),
      ],
      { x: 62, y: 128, turn: -7 },
    ),
    badge('tick', { x: 322, y: 106, scale: 1.35 }),
    sparkle(334, 288, 13, C.SUNGLOW),
    sparkle(44, 264, 10, C.WHITE),
    path('M 0 452 Q 195 408 390 452 V 844 H 0 Z', linear(['#5F3DC4', '#40268F'])),
  ]),
  'onboard_background4.png': slide(['#F5654F', '#FF8A5C', '#FFB65C'], () => [
    group(
      [
        glow(195, 440, 200),
        standing(W, 690, [
          bust(leo, { eyes: 'happy', turn: 0.3 }, { x: 88, y: 470, scale: 0.86 }),
          bust(sari, { eyes: 'happy', turn: -0.3 }, { x: 308, y: 474, scale: 0.86 }),
          presenting(
            nina,
            { mouth: 'soft', pitch: -0.4 },
            group([
              lifted(
                path(
                  'M 0 -34 Q -30 -48 -66 -38 V 30 Q -30 20 0 34 Q 30 20 66 30 V -38 Q 30 -48 0 -34 Z',
                  linear([C.WHITE, '#E9F1F8'], 0),
                ),
                4,
              ),
              stroke('M 0 -34 V 34', '#C9DAEA', 2.4),
              tooth({ x: -33, y: -12, scale: 0.26 }),
              lines(-52, 8, [36], 9),
              lines(14, -22, [40, 30, 38, 26], 11),
            ]),
            { x: 197, y: 414, scale: 1.06 },
          ),
        ]),
        group(
          bubble(
            64,
            48,
            group(
              path(
                'M 0 12 C -20 -2 -14 -14 -6 -13 C -2 -13 0 -9 0 -7 C 0 -9 2 -13 6 -13 C 14 -14 20 -2 0 12 Z',
                C.BITTERSWEET,
              ),
            ),
            {},
          ),
          { x: 66, y: 346 },
        ),
        group(bubble(64, 48, tooth({ scale: 0.3 }), {}, C.WHITE, 'right'), { x: 326, y: 340 }),
        path('M 0 660 Q 195 616 390 660 V 930 H 0 Z', linear(['#E2533F', '#B93A3A'])),
      ],
      { y: -78 },
    ),
  ]),
  'onBoardingBottomBlue.png': sheet(['#0B56C9', '#063E99'], '#5AB4FF'),
  'onBoardingBottomGreen.png': sheet(['#0A8676', '#066153'], '#8EE6D4'),
  'onBoardingBottomOrange.png': sheet(['#D9581A', '#A83A12'], '#FFD08A'),
  'bottomSheetWhite.png': still(
    390,
    384,
    () => [
      path('M 0 40 Q 195 -26 390 40 V 384 H 0 Z', C.WHITE, 'opacity="0.35"'),
      path('M 0 56 Q 195 -10 390 56 V 384 H 0 Z', C.WHITE),
    ],
    { onDark: true },
  ),
  'maskOuterCircle.png': ringFace(224, C.TURQUOISE_MEDIUM, C.GOSSAMER_1),
  'maskMiddleCircle.png': ringFace(171, C.CORNFLOWER_BLUE_1, C.ROYAL_BLUE),
  'maskInnerCircle.png': ringFace(121, C.SUN, C.SUN_1),
};
