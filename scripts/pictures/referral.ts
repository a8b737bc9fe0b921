/*
 * Draws the art of the referral pages, still and moving, and two more animations, for loading and
 * for a success screen. Still entries compose figures, gifts and coins once; an animation's
 * function gets `t` and builds the whole frame from it alone, with no state or chance, so frames
 * can be drawn in any order. Loops close because motions either make whole turns by `t` = 1 or
 * fade out before it. `wave` supplies most of the swinging, and `falling` the confetti of the
 * leaderboard.
 */
import { Colors as C } from '../../app/core/constants/Colors';
import type { Place, Shape } from './canvas';
import { circle, ellipse, group, linear, path, rect, stroke, text } from './canvas';
import { arm, arun, bust, leo, mei, nina, sari } from './people';
import type { Animation, Picture } from './picture';
import { still } from './picture';
import { cheering, standing } from './scenery';
import { TOOTH } from './teeth';
import {
  badge,
  coin,
  confettiColors,
  gift,
  ground,
  INK,
  medal,
  megaphone,
  sparkle,
} from './things';

/**
 * The five medal palettes run from light to dark, three colours apiece.
 */
const gold = [C.SUNGLOW, C.ORANGE, '#E08A0E'] as const;
const silver = ['#F1F5F9', '#B9C7D6', '#8FA1B5'] as const;
const bronze = ['#F4B483', '#D98A52', '#B46834'] as const;
const blue = ['#8FD8F8', C.LIGHT_BLUE, '#1F7FC0'] as const;
const violet = ['#D2BCFF', C.HELITROPE, '#7A55DD'] as const;

/**
 * Drawn about its centre, so a place can turn it there. `colors` changes the paper alone; the
 * tooth keeps its green.
 */
const note = (place: Place, colors: readonly string[] = ['#5FE0C2', '#12A988']): Shape =>
  group(
    [
      rect(-34, -18, 68, 36, 5, linear(colors, 40)),
      rect(
        -29,
        -13,
        58,
        26,
        3,
        'none',
        `stroke="${C.WHITE}" stroke-opacity="0.6" stroke-width="1.8"`,
      ),
      circle(0, 0, 9, C.WHITE, 'opacity="0.9"'),
      group(path(TOOTH, '#12A988'), { scale: 0.11 }),
    ],
    place,
  );

/**
 * `x` is the middle of the man, and the rest hangs on it: megaphone at +78, sound lines from +132.
 * Heights are mostly shares of `h`. The arm follows the megaphone so that the fist lies over it.
 * The caller draws at 222 by 178 and scales by 0.9, which gives about 200 by 160.
 */
const loudspeaker = (w: number, h: number, x: number): readonly Shape[] => [
  standing(w, h + 20, [
    bust(leo, { turn: 0.55, eyes: 'happy' }, { x, y: h * 0.44, scale: 0.62 }),
    megaphone({ x: x + 78, y: h * 0.56, scale: 0.76, turn: -10 }),
    arm(
      leo,
      [
        [x + 40, h * 1.02],
        [x + 70, h * 1.04],
        [x + 74, h * 0.74],
      ],
      'fist',
      { width: 26 },
    ),
  ]),
  stroke(
    `M ${x + 132} ${h * 0.34} l 16 -10 M ${x + 138} ${h * 0.5} h 18 M ${x + 132} ${h * 0.66} l 16 8`,
    C.SAFFRON_YELLOW,
    5,
  ),
];

/**
 * `x` is the middle and `y` the top. In the leaderboard `y + h` is 184 for all three (122 + 62,
 * 136 + 48, 98 + 86), which gives them one floor; change both together.
 */
const stair = (x: number, y: number, h: number, label: string, colors: readonly string[]): Shape =>
  [
    rect(x - 33, y, 66, h, 5, linear(colors, 80)),
    rect(x - 33, y, 66, 8, 4, C.WHITE, 'opacity="0.35"'),
    text(label, x, y + 40, 28, C.WHITE, { weight: 800 }),
  ].join('');

/**
 * One full swing between -1 and 1 as `t` goes from 0 to 1. `shift` is a share of a turn: 0.25
 * starts at the top. Multiply `t` by whole numbers only, or the loop jumps where it closes.
 */
const wave = (t: number, shift = 0): number => Math.sin((t + shift) * Math.PI * 2);

/** Bits that fall without end: each wraps round once a loop, so the last frame meets the first. */
function falling(w: number, h: number, count: number, t: number): Shape {
  return Array.from({ length: count }, (_, i) => {
    // Multiples of 0.7549 without their whole part scatter the starting heights (0, 0.75, 0.51,
    // ...) alike in every frame. Random numbers would make the bits jump about.
    const start = ((i * 0.7549) % 1) + t;
    // Runs from 12 points above the top to 12 below `h`, so a bit comes in from out of sight.
    const y = (start % 1) * (h + 24) - 12;
    // The sway of 5 points has its own phase for each bit, so they don't swing together.
    const x = ((i * 0.5698 + 0.05) % 1) * w + wave(t, i * 0.21) * 5;
    const color = confettiColors[i % confettiColors.length] ?? C.LIGHT_BLUE;
    return group(i % 2 ? rect(-4.4, -2, 8.8, 4, 1.4, color) : circle(0, 0, 2.9, color), {
      x,
      y,
      turn: (start % 1) * 360,
    });
  }).join('');
}

/**
 * One loop lasts `frames * delay`: 36 frames of 40 make 1.44 seconds. `colours` is not taken here;
 * the loading animation sets it beside the spread.
 */
const animation = (
  width: number,
  height: number,
  frames: number,
  delay: number,
  draw: Animation['draw'],
  density = 2,
): Animation => ({
  kind: 'animation',
  width,
  height,
  frames,
  delay,
  draw,
  density,
});

/**
 * Fast at first, then slowing: 0.5 gives 0.875. Beyond 1 it would go on rising, so the caller
 * limits its input.
 */
const easeOut = (t: number): number => 1 - (1 - t) ** 3;

/**
 * In the leaderboard the figures' ground lines (104, 128, 142) lie 6 points below the tops of
 * their stairs, and the stairs come later to cover the cut. The crown bobs with the same wave as
 * the winner, so it stays 30 points above her place.
 */
export const referral: Record<string, Picture> = {
  'refer_a_friend.png': still(320, 240, () => [
    ground(320, 240, 'lilac', 0),
    standing(320, 216, [
      bust(mei, { turn: 0.35, eyes: 'happy' }, { x: 88, y: 110, scale: 0.64 }),
      bust(arun, { turn: -0.35, eyes: 'happy' }, { x: 234, y: 112, scale: 0.64 }),
    ]),
    gift({ x: 162, y: 178, scale: 0.74 }),
    stroke('M 122 50 Q 160 22 198 50', C.WHITE, 4, 'stroke-dasharray="2 9"'),
    badge('heart', { x: 160, y: 74, scale: 0.9 }),
  ]),
  'refer_a_friend_revamp_img.png': still(164, 124, () => [
    rect(0, 0, 164, 124, 0, linear(['#EFE7FF', '#C3A9FB'], 60)),
    circle(82, 56, 58, C.WHITE, 'opacity="0.28"'),
    standing(164, 140, [
      bust(leo, { turn: 0.35, eyes: 'happy' }, { x: 42, y: 62, scale: 0.4 }),
      bust(nina, { turn: -0.35, eyes: 'happy' }, { x: 122, y: 62, scale: 0.4 }),
    ]),
    gift({ x: 82, y: 94, scale: 0.46 }),
    badge('heart', { x: 82, y: 30, scale: 0.5 }),
  ]),
  // On the blue gradient at the top of the referral page.
  'referral_earn_cash.png': still(
    300,
    180,
    () => [
      circle(150, 92, 84, C.WHITE, 'opacity="0.14"'),
      note({ x: 74, y: 92, turn: -22, scale: 1.15 }),
      note({ x: 226, y: 88, turn: 20, scale: 1.15 }),
      note({ x: 106, y: 46, turn: -8 }),
      gift({ x: 150, y: 116, scale: 1.02 }),
      coin({ x: 204, y: 36, scale: 0.9 }),
      coin({ x: 246, y: 138, scale: 0.76 }),
      coin({ x: 52, y: 144, scale: 0.86 }),
      coin({ x: 150, y: 24, scale: 0.7 }),
      sparkle(34, 52, 9, C.WHITE),
      sparkle(274, 48, 8, C.SUNGLOW),
    ],
    { onDark: true },
  ),
  // He stands on the lower edge of a coloured box, which is his ground.
  'man_with_loudspeaker.png': still(200, 160, () =>
    group(loudspeaker(222, 178, 62), { y: -18, scale: 0.9 }),
  ),
  'first_prize.png': still(80, 96, () => medal({ x: 40, y: 54, scale: 0.8 }, '1', gold)),
  'second_prize.png': still(80, 96, () => medal({ x: 40, y: 54, scale: 0.8 }, '2', silver)),
  'third_prize.png': still(80, 96, () => medal({ x: 40, y: 54, scale: 0.8 }, '3', bronze)),
  'forth_prize.png': still(80, 96, () => medal({ x: 40, y: 54, scale: 0.8 }, '4', blue)),
  'fifth_prize.png': still(80, 96, () => medal({ x: 40, y: 54, scale: 0.8 }, '5', violet)),

  // The tooth hops and smiles inside a ring that never stops. Screens cut off the outer edge.
  // Every start loads it, so it is kept small.
  'loading-animation.gif': {
    colours: 16,
    ...animation(110, 110, 36, 40, (t) => {
      // The absolute value makes two hops a loop, landing at 0 and 0.5.
      const hop = Math.abs(Math.sin(t * Math.PI * 2));
      // Flattens the tooth close to landing: 0.9 on the ground, but already 0.998 at half height.
      // The width uses `2 - squash`, so it spreads as it sinks.
      const squash = 1 - (1 - hop) ** 6 * 0.1;
      // Middle of the arc, starting at the top and going round once.
      const from = t * 360 - 90;
      // Swings between 50 and 170 degrees, which stays under the 180 where an SVG arc needs its
      // other flag.
      const sweep = 110 + wave(t) * 60;
      const point = (angle: number) =>
        `${55 + Math.cos((angle * Math.PI) / 180) * 27} ${55 + Math.sin((angle * Math.PI) / 180) * 27}`;
      return [
        rect(0, 0, 110, 110, 0, C.WHITE),
        circle(55, 55, 27, 'none', 'stroke="#E4F3FB" stroke-width="4.4"'),
        stroke(
          `M ${point(from - sweep / 2)} A 27 27 0 ${sweep > 180 ? 1 : 0} 1 ${point(from + sweep / 2)}`,
          C.LIGHT_BLUE,
          4.4,
        ),
        `<g transform="translate(55 ${60 - hop * 7}) scale(${(2 - squash) * 0.25} ${squash * 0.25})">${path(TOOTH, C.LIGHT_BLUE)}${stroke('M -20 -14 Q 0 8 20 -14', C.WHITE, 9)}</g>`,
      ];
    }),
  },
  'gift_box.gif': animation(
    48,
    48,
    30,
    50,
    (t) => {
      // The lid rises and closes in the first half, widest at 0.25.
      const open = t < 0.5 ? Math.sin((t / 0.5) * Math.PI) : 0;
      // After a rest, three swings that die away: the reach falls from about 4.8 to 0, so the box
      // is level again when the loop closes.
      const shake = t > 0.66 ? Math.sin(((t - 0.66) / 0.34) * Math.PI * 6) * (1 - t) * 14 : 0;
      // Sparkles grow with the opening and are left out when nearly shut. They come before the
      // gift, so it covers them where they meet.
      return [
        open > 0.02
          ? [-1, 0, 1]
              .map((side) =>
                sparkle(
                  24 + side * 12,
                  14 - open * (side === 0 ? 9 : 5),
                  4.6 * open,
                  [C.ORANGE, C.SUNGLOW, C.LIGHT_BLUE][side + 1],
                ),
              )
              .join('')
          : '',
        group(gift({ scale: 0.38, y: 2 }, { lid: open * 22, tilt: open * -9 }), {
          x: 24,
          y: 29,
          turn: shake,
        }),
      ];
    },
    3,
  ),
  'referral_leaderboard.gif': animation(300, 200, 36, 60, (t) => [
    rect(0, 0, 300, 200, 0, C.WHITE),
    ellipse(150, 182, 140, 12, '#E7DEFB'),
    falling(300, 150, 26, t),
    standing(
      300,
      104,
      cheering(mei, { eyes: 'happy' }, { x: 150, y: 54 + wave(t * 2) * 3, scale: 0.34 }),
    ),
    standing(
      300,
      128,
      bust(
        arun,
        { eyes: 'happy', turn: 0.2 },
        { x: 78, y: 84 + wave(t * 2, 0.3) * 2.4, scale: 0.34 },
      ),
    ),
    standing(
      300,
      142,
      bust(
        sari,
        { eyes: 'happy', turn: -0.2 },
        { x: 222, y: 98 + wave(t * 2, 0.6) * 2.4, scale: 0.34 },
      ),
    ),
    stair(78, 122, 62, '2', ['#9FB4FF', '#6A7BE8']),
    stair(222, 136, 48, '3', ['#FFB3A7', C.BITTERSWEET]),
    stair(150, 98, 86, '1', ['#B48BFF', '#7B45E0']),
    group(
      path(
        'M -13 6 L -16 -9 L -7 -2 L 0 -13 L 7 -2 L 16 -9 L 13 6 Z',
        linear([C.SUNGLOW, C.ORANGE]),
      ),
      { x: 150, y: 24 + wave(t * 2) * 3, turn: wave(t) * 5 },
    ),
  ]),
  'referral_prize_booster.gif': animation(300, 150, 30, 60, (t) => {
    const lift = wave(t) * 5;
    // Five flickers a loop, from 0.82 to 1.18. The scaling starts at the tail, so the flame
    // lengthens downwards and stays attached.
    const flame = 1 + wave(t * 5) * 0.18;
    return [
      ...Array.from({ length: 12 }, (_, i) => {
        // Odd streaks fall twice a loop and even ones once; whole laps let both close. Falling
        // streaks make the rocket seem to climb.
        const y = ((((i * 0.7549) % 1) + t * (1 + (i % 2))) % 1) * 170 - 10;
        const x = ((i * 0.5698 + 0.04) % 1) * 300;
        return stroke(`M ${x} ${y} v 12`, i % 3 === 0 ? C.SAFFRON_YELLOW : '#B9DDF3', 3);
      }),
      ...[
        [58, 86, 0],
        [242, 82, 0.35],
        [96, 40, 0.6],
        [206, 38, 0.8],
      ].map(([x = 0, y = 0, shift = 0], i) => {
        // The cosine narrows the coin as if it spun. A width of at least 0.12 keeps an edge in
        // sight where it would be 0, as for the first coin at `t` = 0.25.
        const turned = Math.cos((t + shift) * Math.PI * 2);
        return `<g transform="translate(${x} ${y + wave(t, shift) * 5}) scale(${Math.max(0.12, Math.abs(turned)) * (i < 2 ? 1 : 0.8)} ${i < 2 ? 1 : 0.8})">${coin()}</g>`;
      }),
      group(
        [
          `<g transform="translate(0 38) scale(1 ${flame})">${path('M -12 0 Q 0 8 12 0 Q 10 20 0 34 Q -10 20 -12 0 Z', linear([C.SUNGLOW, C.NEON_CARROT, C.BITTERSWEET]))}${path('M -6 0 Q 0 4 6 0 Q 5 10 0 17 Q -5 10 -6 0 Z', '#FFF6D6')}</g>`,
          path('M -18 10 L -34 32 L -30 40 L -14 34 Z', linear([C.BITTERSWEET, '#D43F52'])),
          path('M 18 10 L 34 32 L 30 40 L 14 34 Z', '#D43F52'),
          path(
            'M 0 -52 C 20 -34 24 -6 16 38 H -16 C -24 -6 -20 -34 0 -52 Z',
            linear([C.WHITE, '#F1F7FD', '#BED2E5'], 0),
          ),
          path('M 0 -52 C 9 -44 15 -34 18 -23 H -18 C -15 -34 -9 -44 0 -52 Z', C.BITTERSWEET),
          circle(0, -6, 10, C.LIGHT_BLUE, `stroke="${INK}" stroke-width="2.6"`),
          group(path(TOOTH, C.WHITE), { y: -6, scale: 0.1 }),
        ],
        { x: 150, y: 68 + lift, scale: 0.98 },
      ),
    ];
  }),
  // Bursts behind the tick (80 wide in the middle) and is gone when the loop closes.
  'warranty_success.gif': animation(150, 150, 36, 45, (t) => {
    // The spread is complete at 0.7 and then holds.
    const burst = easeOut(Math.min(1, t / 0.7));
    // Full size until 0.55, then shrinking to nothing at 0.95, ahead of the last frame at 35/36.
    const bits = t < 0.55 ? 1 : Math.max(0, 1 - (t - 0.55) / 0.4);
    // The ring thins from 6 points to none by half time while it widens from a radius of 38.
    const ring = Math.max(0, 1 - t / 0.5);
    return [
      ring > 0
        ? circle(75, 75, 38 + burst * 24, 'none', `stroke="#8FE3D0" stroke-width="${6 * ring}"`)
        : '',
      ...Array.from({ length: 24 }, (_, i) => {
        // Steps of 15 degrees fill the circle; 5 more on the odd bits makes the gaps alternate
        // between 20 and 10.
        const angle = ((i * 15 + (i % 2) * 5) * Math.PI) / 180;
        // Four reaches in turn, at most 30 + 38 = 68 of the 75 points to the edge.
        const reach = 30 + burst * ([38, 26, 33, 21][i % 4] ?? 30);
        const color = confettiColors[i % confettiColors.length] ?? C.LIGHT_BLUE;
        const shape = [
          circle(0, 0, 3.6, color),
          rect(-5.4, -2.3, 10.8, 4.6, 1.6, color),
          sparkle(0, 0, 6.4, color),
        ][i % 3];
        // Tiny bits are dropped. `t * t * 8` lets the others sink faster and faster, like falling
        // paper.
        return bits > 0.03
          ? group(shape ?? '', {
              x: 75 + Math.cos(angle) * reach,
              y: 75 + Math.sin(angle) * reach + t * t * 8,
              turn: i * 40 + burst * 200,
              scale: bits,
            })
          : '';
      }),
    ];
  }),
};
