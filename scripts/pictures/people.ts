/*
 * Draws people as SVG markup from a Look, which holds the lasting appearance, and an Expression,
 * which holds the pose of one picture. bust stacks back hair, torso and head, and head adds the
 * mouth and the front hair; arm and profile are separate pieces. Nothing is kept between calls.
 * The parts of a bust share one coordinate system, with its origin in the face and y growing
 * downwards, so a changed outline has to keep meeting its neighbours.
 */
import { Colors as C } from '../../app/core/constants/Colors';
import type { Place, Shape } from './canvas';
import {
  circle,
  clipped,
  darker,
  ellipse,
  group,
  linear,
  path,
  radial,
  rect,
  stroke,
} from './canvas';
import { toothRow } from './teeth';

/**
 * A new style needs its own case in frontHair, which has no default; backHair would quietly give
 * it the plain skull ellipse.
 */
type HairStyle = 'bob' | 'long' | 'bun' | 'short' | 'swept' | 'curly' | 'scarf';

export interface Look {
  skin: string;
  shade: string;
  /**
   * For 'scarf' this is the colour of the cloth, which is why head gives that style a fixed brow
   * colour.
   */
  hair: string;
  hairStyle: HairStyle;
  top: string;
  glasses?: boolean;
  coat?: boolean;
}

/** The people who appear throughout the app. The same person keeps the same look everywhere. */
export const mei: Look = {
  skin: '#FFD9C2',
  shade: '#F2B597',
  hair: '#2A2F55',
  hairStyle: 'bob',
  top: C.SAFFRON_YELLOW,
};
export const arun: Look = {
  skin: '#D99B72',
  shade: '#BD7C55',
  hair: '#23243C',
  hairStyle: 'short',
  top: C.TEALISH,
};
export const sari: Look = {
  skin: '#EDB48E',
  shade: '#D59770',
  hair: C.HELITROPE,
  hairStyle: 'scarf',
  top: '#8E6BEA',
};
export const leo: Look = {
  skin: '#FBCBA8',
  shade: '#E8A882',
  hair: '#6B3F2C',
  hairStyle: 'swept',
  top: C.BITTERSWEET,
};
export const nina: Look = {
  skin: '#F3BE97',
  shade: '#DB9D76',
  hair: '#4A2B2E',
  hairStyle: 'long',
  top: C.LIGHT_BLUE,
};
export const drLin: Look = {
  skin: '#FFD9C2',
  shade: '#F2B597',
  hair: '#3B2A3E',
  hairStyle: 'bun',
  top: C.DODGER_BLUE,
  coat: true,
};
export const drTan: Look = {
  skin: '#F3BE97',
  shade: '#DB9D76',
  hair: '#56607A',
  hairStyle: 'short',
  top: C.TEALISH,
  glasses: true,
  coat: true,
};

type Mouth = 'grin' | 'soft' | 'sad' | 'bite' | 'parted' | 'lower' | 'upper';
type Eyes = 'open' | 'happy';

export interface Expression {
  /** -1 looks to the picture's left, 1 to its right. */
  turn?: number;
  /** -1 has the chin down, 1 has it up. */
  pitch?: number;
  mouth?: Mouth;
  eyes?: Eyes;
  mask?: boolean;
  headset?: boolean;
}

const INSIDE = '#7A2236';
const LIPS = '#E27C77';

/**
 * Each mouth is drawn around its own origin, and head moves it into the face. The open ones fill
 * their outline with the dark INSIDE colour and then clip the teeth to the same outline, because
 * the teeth reach past the opening.
 */
function mouthShape(kind: Mouth): Shape {
  switch (kind) {
    case 'grin': {
      const d = 'M -17 -2 Q 0 4 17 -2 Q 15 16 0 16 Q -15 16 -17 -2 Z';
      return [
        path(d, INSIDE),
        clipped(path(d, '#000'), [
          rect(-20, -8, 40, 15, 5, C.WHITE),
          ellipse(0, 17.5, 10, 5.5, '#F0817F'),
        ]),
      ].join('');
    }
    case 'soft':
      return stroke('M -13 1 Q 0 12 13 1', '#A8484A', 3.4);
    case 'sad':
      return stroke('M -11 8 Q 0 -1 11 8', '#A8484A', 3.4);
    case 'bite':
    case 'parted': {
      // The upper row stays at y = -5 while the gap moves the lower lip and the lower row
      // together: 'bite' puts them at 19 and 17, 'parted' at 23.5 and 21.5.
      const gap = kind === 'bite' ? 0 : 4.5;
      const d = `M -25 -2 Q 0 -9 25 -2 Q 22 ${19 + gap} 0 ${19 + gap} Q -22 ${19 + gap} -25 -2 Z`;
      return [
        path(d, INSIDE, `stroke="${LIPS}" stroke-width="4.5" stroke-linejoin="round"`),
        clipped(path(d, '#000'), [
          toothRow({ width: 44, height: 11, y: -5, count: 8 }),
          toothRow({ width: 38, height: 10, y: 17 + gap, count: 8, up: true }),
        ]),
      ].join('');
    }
    case 'lower': {
      const d = 'M -21 -6 Q 0 -11 21 -6 Q 25 27 0 29 Q -25 27 -21 -6 Z';
      return [
        path(d, INSIDE, `stroke="${LIPS}" stroke-width="4.5" stroke-linejoin="round"`),
        clipped(path(d, '#000'), [
          ellipse(0, 14, 12, 9, '#F0817F'),
          toothRow({ width: 40, height: 13, y: 29, count: 8, up: true }),
        ]),
      ].join('');
    }
    case 'upper': {
      const d = 'M -22 -6 Q 0 -14 22 -6 Q 24 25 0 26 Q -24 25 -22 -6 Z';
      return [
        path(d, INSIDE, `stroke="${LIPS}" stroke-width="4.5" stroke-linejoin="round"`),
        clipped(path(d, '#000'), [
          ellipse(0, 25, 14, 8, '#F0817F'),
          toothRow({ width: 42, height: 14, y: -10, count: 8 }),
        ]),
      ].join('');
    }
  }
}

/**
 * Takes neither turn nor pitch, so this layer stays put while the features and most front hair
 * slide over it, which is what makes the head seem to turn.
 */
function backHair({ hairStyle, hair }: Look): Shape {
  const dark = linear([hair, hair]);
  switch (hairStyle) {
    case 'bob':
      return path(
        'M -57 -14 C -66 -92 66 -92 57 -14 C 60 18 62 40 50 52 C 26 62 -26 62 -50 52 C -62 40 -60 18 -57 -14 Z',
        dark,
      );
    case 'long':
      return path(
        'M -56 -14 C -66 -94 66 -94 56 -14 C 58 20 74 60 66 104 C 40 124 -40 124 -66 104 C -74 60 -58 20 -56 -14 Z',
        dark,
      );
    case 'bun':
      return (
        circle(0, -80, 23, hair) +
        circle(-6, -87, 9, '#FFFFFF', 'opacity="0.08"') +
        ellipse(0, -25, 47, 47, hair)
      );
    case 'curly':
      return [
        [-44, -28],
        [-34, -54],
        [0, -68],
        [34, -54],
        [44, -28],
        [-50, 0],
        [50, 0],
      ]
        .map(([x = 0, y = 0]) => circle(x, y, 21, hair))
        .join('');
    case 'scarf':
      return path(
        'M -58 -8 C -64 -88 64 -88 58 -8 C 60 40 74 70 84 112 C 50 140 -50 140 -84 112 C -74 70 -60 40 -58 -8 Z',
        linear([hair, '#8E6BEA'], 60),
      );
    default:
      // The skull under short hair, which shows when the head tips or turns.
      return ellipse(0, -25, 47, 49, hair);
  }
}

/**
 * Here shift is the head's turn and lift is half the vertical offset of its features. At a full
 * turn the hair moves by 7 while the eyes move by about 19, so the fringe lags behind the face and
 * gives it depth.
 */
function frontHair({ hairStyle, hair }: Look, shift: number, lift: number): Shape {
  const at = { x: shift * 7, y: lift };
  const light = 'opacity="0.1"';
  switch (hairStyle) {
    case 'bob':
      return group(
        [
          path(
            'M -50 2 C -56 -58 -26 -74 2 -73 C 36 -74 56 -54 50 2 C 46 -18 36 -32 20 -42 C 2 -28 -30 -30 -42 -22 C -46 -16 -48 -8 -50 2 Z',
            hair,
          ),
          path('M -40 -40 C -30 -62 0 -66 14 -62 C -8 -60 -26 -52 -40 -40 Z', C.WHITE, light),
        ],
        at,
      );
    case 'long':
      return group(
        [
          path(
            'M -50 10 C -58 -58 -26 -76 0 -75 C 30 -76 58 -58 50 10 C 46 -22 30 -40 0 -52 C -30 -40 -46 -22 -50 10 Z',
            hair,
          ),
          path('M -42 -30 C -36 -56 -14 -66 -4 -66 C -20 -58 -34 -46 -42 -30 Z', C.WHITE, light),
        ],
        at,
      );
    case 'bun':
      return group(
        path(
          'M -49 -2 C -54 -56 -28 -73 0 -73 C 28 -73 54 -56 49 -2 C 46 -26 34 -42 8 -48 C -14 -40 -40 -34 -49 -2 Z',
          hair,
        ),
        at,
      );
    case 'short':
      return group(
        [
          path(
            'M -48 -4 C -56 -44 -44 -76 -4 -76 C 12 -82 56 -70 48 -4 C 46 -18 44 -28 36 -38 C 16 -36 -14 -36 -28 -46 C -38 -38 -44 -22 -48 -4 Z',
            hair,
          ),
          path('M -38 -46 C -30 -66 -8 -70 8 -68 C -10 -64 -26 -58 -38 -46 Z', C.WHITE, light),
        ],
        at,
      );
    case 'swept':
      return group(
        [
          path(
            'M -48 -4 C -58 -40 -48 -66 -26 -74 C 0 -92 44 -84 50 -56 C 54 -40 50 -20 48 -4 C 46 -18 42 -30 34 -40 C 8 -36 -20 -40 -34 -46 C -42 -34 -46 -18 -48 -4 Z',
            hair,
          ),
          path('M -30 -56 C -10 -80 22 -80 36 -70 C 14 -72 -10 -66 -30 -56 Z', C.WHITE, light),
        ],
        at,
      );
    case 'curly':
      return group(
        [
          [-36, -44],
          [-18, -56],
          [2, -60],
          [22, -56],
          [38, -42],
        ].map(([x = 0, y = 0]) => circle(x, y, 15, hair)),
        at,
      );
    // The outer edge repeats the top curve of the scarf in backHair and stays fixed, so the two
    // layers keep lining up. The second outline is the opening for the face: evenodd cuts it out,
    // and it alone follows the turn. Its sides go from -41 and 41 at rest to -37 and 45 at turn
    // 0.5.
    case 'scarf':
      return [
        path(
          `M -58 -8 C -64 -88 64 -88 58 -8 C 58 30 40 74 0 78 C -40 74 -58 30 -58 -8 Z M ${-41 + shift * 8} -8 C ${-42 + shift * 8} 26 -26 56 ${shift * 10} 58 C 26 56 ${42 + shift * 8} 26 ${41 + shift * 8} -8 C ${38 + shift * 8} -58 ${-38 + shift * 8} -58 ${-41 + shift * 8} -8 Z`,
          linear(['#BB98FF', hair], 70),
          'fill-rule="evenodd"',
        ),
        stroke('M -50 -24 C -44 -62 -10 -74 12 -72', C.WHITE, 5, 'opacity="0.18"'),
      ].join('');
  }
}

function head(look: Look, expression: Expression = {}): Shape {
  const { turn = 0, pitch = 0, mouth = 'grin', eyes = 'open', mask, headset } = expression;
  const { skin, shade } = look;
  // The features slide over a face whose upper sides stay at -45 and 45. A turn of 1 moves them 19
  // to the right, and a pitch of 1 gives fy = -13, which is up.
  const fx = turn * 19;
  const fy = -pitch * 13;
  const narrow = 1 - Math.abs(turn) * 0.16;
  const chin = turn * 11;
  // The widest mouths need a longer chin. At pitch 0 it ends at 62, or at 71 for 'lower', whose
  // opening reaches down to 28 + 29 = 57.
  const jaw = 62 + fy * 0.5 + (mouth === 'lower' || mouth === 'upper' ? 9 : 0);
  const face = `M -45 -16 C -46 -66 46 -66 45 -16 C 46 ${16 + fy * 0.3} ${35 + chin} ${jaw - 2} ${chin} ${jaw} C ${-35 + chin} ${jaw - 2} -46 ${16 + fy * 0.3} -45 -16 Z`;
  // These styles cover the sides of the head. For the others, the ear on the side turned to is
  // dropped once turn * side passes 0.35.
  const ears = ['scarf', 'long', 'bob'].includes(look.hairStyle) ? [] : [-1, 1];
  const eye = (side: number) => {
    const x = fx + side * 18 * narrow;
    // The open eye on the side turned to gets narrower. At turn 1 the right one sits at x = 34.12
    // with 0.7 of its width, the left one at 3.88 with all of it.
    const width = 1 - Math.max(0, turn * side) * 0.3;
    return eyes === 'happy'
      ? stroke(`M ${x - 7} ${fy - 2} Q ${x} ${fy - 11} ${x + 7} ${fy - 2}`, '#2B2A45', 3.4)
      : ellipse(x, fy - 4, 4.6 * width, 5.8, '#2B2A45') + circle(x + 1.6, fy - 6, 1.6, C.WHITE);
  };
  // The inner end sits 2 higher than the outer one on both sides; swapping the signs would make a
  // frown.
  const brow = (side: number) => {
    const x = fx + side * 18 * narrow;
    return stroke(
      `M ${x - 8} ${fy - 17 + (side > 0 ? -1 : 1)} Q ${x} ${fy - 22} ${x + 8} ${fy - 17 + (side > 0 ? 1 : -1)}`,
      look.hairStyle === 'scarf' ? '#4A3040' : look.hair,
      3.2,
    );
  };
  // The array order is the paint order. The ears go under the face, the mask over the mouth, and
  // the headset over the front hair, which would otherwise hide its band. The ears also move
  // against the pitch, down when the chin goes up, as on a tilting head.
  return [
    ...ears.map((side) =>
      turn * side > 0.35
        ? ''
        : ellipse(side * 46 + turn * 15, 2 - fy * 0.7, 9, 12, shade) +
          ellipse(side * 45 + turn * 15, 2 - fy * 0.7, 5.5, 8, skin),
    ),
    path(face, linear([skin, skin, shade], 65)),
    ...[-1, 1].map((side) =>
      circle(fx + side * 29 * narrow, fy + 15, 10, radial(['#FF7F7A@0.42', '#FF7F7A@0'])),
    ),
    eye(-1),
    eye(1),
    brow(-1),
    brow(1),
    stroke(
      turn === 0
        ? `M -4 ${fy + 12} Q 0 ${fy + 16} 5 ${fy + 11}`
        : `M ${fx * 1.2} ${fy - 2} Q ${fx * 1.2 + turn * 11} ${fy + 11} ${fx * 1.2} ${fy + 13}`,
      shade,
      3.4,
    ),
    `<g transform="translate(${fx * 1.05} ${fy * 0.85 + 28}) scale(${narrow} 1)">${mouthShape(mouth)}</g>`,
    mask
      ? path('M -38 14 Q 0 2 38 14 L 34 40 Q 0 70 -34 40 Z', linear(['#D6F1FF', '#8CCDEF'], 60)) +
        stroke('M -26 26 Q 0 20 26 26 M -25 38 Q 0 33 25 38', C.WHITE, 2.4, 'opacity="0.8"') +
        stroke('M -38 15 L -47 6 M 38 15 L 47 6', '#BFE2F5', 2.4)
      : '',
    frontHair(look, turn, fy * 0.5),
    headset
      ? stroke('M -50 2 C -56 -92 56 -92 50 2', C.DARK_BLUE, 6) +
        rect(-58, -10, 16, 28, 8, linear([C.LIGHT_BLUE, C.CURIOUS_BLUE])) +
        rect(42, -10, 16, 28, 8, linear([C.LIGHT_BLUE, C.CURIOUS_BLUE])) +
        stroke('M -50 18 Q -48 46 -22 46', C.DARK_BLUE, 4) +
        rect(-27, 41, 14, 9, 4.5, C.DARK_BLUE)
      : '',
    look.glasses
      ? [-1, 1]
          .map((side) =>
            circle(
              fx + side * 18 * narrow,
              fy - 3,
              13,
              '#FFFFFF22',
              `stroke="${C.DARK_BLUE}" stroke-width="2.6"`,
            ),
          )
          .join('') +
        stroke(`M ${fx - 5} ${fy - 4} Q ${fx} ${fy - 7} ${fx + 5} ${fy - 4}`, C.DARK_BLUE, 2.6)
      : '',
  ].join('');
}

function torso(look: Look): Shape {
  // The body is cut off straight at y = 270, so a scene has to crop it if that edge should not
  // show.
  const body =
    'M -19 76 C -36 92 -76 90 -88 132 C -94 170 -96 220 -96 270 L 96 270 C 96 220 94 170 88 132 C 76 90 36 92 19 76 Q 0 96 -19 76 Z';
  // The neck starts at y = 34, well above the chin, so no gap opens when the chin rises. In the
  // middle it hangs to y = 92, past the neckline's 86.
  const neck = [
    path('M -17 34 L 17 34 L 19 80 Q 0 104 -19 80 Z', look.skin),
    path('M -17 48 Q 4 72 17 52 L 17 62 Q 2 82 -17 62 Z', look.shade, 'opacity="0.75"'),
  ].join('');
  if (!look.coat) return path(body, linear([look.top, darker(look.top)], 60)) + neck;
  // The shirt fills the V of the coat down to y = 150, the neck covers its upper edge, and the
  // lapels follow so that they lie over both.
  return [
    path(body, linear([C.WHITE, '#DCE9F6'], 60)),
    path('M -19 76 L 0 150 L 19 76 Q 0 96 -19 76 Z', linear([look.top, darker(look.top)])),
    neck,
    path('M -22 76 L -44 100 L -30 118 L -2 168 L 0 150 Z', linear([C.WHITE, '#E6F0FA'], 20)),
    path('M 22 76 L 44 100 L 30 118 L 2 168 L 0 150 Z', '#E3EDF8'),
    stroke('M 0 168 L 0 270', '#C5D6E8', 2.4),
    rect(32, 150, 30, 7, 3.5, C.LIGHT_BLUE),
  ].join('');
}

/**
 * Back hair comes first so that long hair falls behind the shoulders, and the head last so that it
 * hides the top of the neck.
 */
export function bust(look: Look, expression: Expression = {}, place: Place = {}): Shape {
  return group([backHair(look), torso(look), head(look, expression)], place);
}

type Point = readonly [number, number];
type Hand = 'open' | 'fist' | 'point' | 'thumb' | 'none';

/**
 * Hands are drawn upright around the origin, with the thumb of 'open' on the left. arm turns them
 * but does not mirror them, so the thumb is on the same side for either arm.
 */
function hand(look: Look, kind: Hand): Shape {
  const { skin, shade } = look;
  const finger = (x1: number, y1: number, x2: number, y2: number, width = 7.6) =>
    stroke(`M ${x1} ${y1} L ${x2} ${y2}`, skin, width);
  switch (kind) {
    case 'open':
      return [
        finger(-8, -10, -14, -28),
        finger(-2.5, -12, -4, -33),
        finger(4, -12, 6, -32),
        finger(9.5, -8, 15, -25),
        finger(-9, 4, -22, -6, 8.4),
        rect(-13, -15, 26, 29, 11, skin),
        stroke('M -6 2 Q 0 7 7 1', shade, 2),
      ].join('');
    case 'point':
      return [
        finger(-4, -8, -5, -32),
        rect(-13, -13, 26, 25, 11, skin),
        stroke('M 2 -11 L 2 -3 M 8 -9 L 8 -2', shade, 2),
      ].join('');
    case 'thumb':
      return [
        finger(-7, -4, -9, -27, 9),
        rect(-14, -11, 29, 25, 10, skin),
        stroke('M 3 -3 L 13 -3 M 3 4 L 13 4', shade, 2),
      ].join('');
    case 'fist':
      return rect(-13, -13, 26, 25, 11, skin) + stroke('M -5 -11 L -5 -4 M 2 -11 L 2 -4', shade, 2);
    case 'none':
      return '';
  }
}

/** An arm from the shoulder over the elbow to the hand, with the sleeve down to the wrist. */
export function arm(
  look: Look,
  [shoulder, elbow, wrist]: readonly [Point, Point, Point],
  kind: Hand = 'fist',
  { width = 34, handTurn }: { width?: number; handTurn?: number } = {},
): Shape {
  const sleeve = look.coat ? '#EEF5FC' : look.top;
  // The 90 makes up for hands being drawn upright: a forearm going straight up gives -90 + 90 = 0,
  // and one going right gives 0 + 90 = 90.
  const angle = (Math.atan2(wrist[1] - elbow[1], wrist[0] - elbow[0]) * 180) / Math.PI + 90;
  // Finds a point on the line from the wrist towards the elbow. With the elbow at (0, 100) and the
  // wrist at (0, 0), back(26) is (0, 26). If the two coincide, the fallback to 1 avoids a division
  // by zero and the wrist itself comes back.
  const back = (length: number): Point => {
    const size = Math.hypot(elbow[0] - wrist[0], elbow[1] - wrist[1]) || 1;
    return [
      wrist[0] + ((elbow[0] - wrist[0]) / size) * length,
      wrist[1] + ((elbow[1] - wrist[1]) / size) * length,
    ];
  };
  // An elbow less than 26 from the wrist would put the cuff beyond the elbow.
  const cuff = back(26);
  // The elbow is the control point of the curve, so a bent sleeve leans towards it without
  // reaching it.
  const bend = `M ${shoulder.join(' ')} Q ${elbow.join(' ')} ${cuff.join(' ')}`;
  // The bare wrist comes first, so the sleeve covers its end. The darker stroke is 4 wider than
  // the one above it, which is nudged up and to the left, so a rim shows that is thicker at the
  // lower right. A hand fits a width of 32 unscaled; the default 34 enlarges it by 1.0625.
  return [
    stroke(`M ${cuff.join(' ')} L ${wrist.join(' ')}`, look.skin, width * 0.56),
    stroke(bend, look.coat ? '#CBDCEC' : darker(sleeve), width),
    group(stroke(bend, sleeve, width - 4), { x: -1.2, y: -1.6 }),
    group(hand(look, kind), {
      x: wrist[0],
      y: wrist[1],
      turn: handTurn ?? angle,
      scale: width / 32,
    }),
  ].join('');
}

/** A head seen from the side, looking to the right. `pitch` turns it about the neck: up is positive. */
export function profile(look: Look, pitch = 0, mouth: 'bite' | 'open' = 'bite'): Shape {
  const { skin, shade, hair } = look;
  const face =
    mouth === 'bite'
      ? 'M 0 -64 C 28 -64 44 -46 44 -24 C 44 -15 45 -11 47 -6 L 58 11 C 60 16 56 19 50 19 C 50 23 54 25 54 29 C 54 32 50 33 49 34 C 53 36 54 40 51 43 C 48 46 50 50 49 54 C 46 64 34 67 24 64 C 12 60 4 54 -4 46 C -38 40 -50 10 -50 -14 C -50 -45 -28 -64 0 -64 Z'
      : 'M 0 -64 C 28 -64 44 -46 44 -24 C 44 -15 45 -11 47 -6 L 58 11 C 60 16 56 19 50 19 C 50 22 55 23 55 26 L 36 32 L 48 50 C 50 54 48 57 47 61 C 42 72 30 73 20 69 C 10 64 4 56 -4 46 C -38 40 -50 10 -50 -14 C -50 -45 -28 -64 0 -64 Z';
  // These coordinates fit the mouth in the face outline above, so both have to change together.
  const teeth =
    mouth === 'bite'
      ? path(
          'M 52 29 L 34 27.5 Q 29 34 34 40 L 51 40 Z',
          C.WHITE,
          `stroke="${LIPS}" stroke-width="3" stroke-linejoin="round"`,
        ) +
        stroke('M 32 33.8 L 50 34', '#9DB6D0', 1.6) +
        stroke('M 40 29 L 40 39 M 46 29 L 46 39', '#B5C8DC', 1.2)
      : path('M 54 26 L 34 31 Q 30 34 33 38 L 47 51 L 44 40 L 50 34 Z', INSIDE) +
        stroke('M 52 29 L 38 32.5', C.WHITE, 6) +
        stroke('M 45 47 L 37 39', C.WHITE, 5.4) +
        stroke('M 55 25.5 L 33 30.5 Q 28 34 32 39 L 47 52', LIPS, 3.4);
  // Every style other than 'short' gets the longer shape, and the ear is drawn for 'short' alone.
  const hairShape =
    look.hairStyle === 'short'
      ? 'M 42 -34 C 38 -70 -2 -80 -28 -66 C -60 -52 -62 -8 -44 22 C -36 24 -30 18 -28 8 C -30 -2 -22 -10 -16 -4 C -12 -16 -12 -28 -8 -36 C 10 -32 30 -32 42 -34 Z'
      : 'M 43 -30 C 40 -72 -4 -82 -32 -66 C -66 -50 -66 -4 -58 40 C -48 62 -22 58 -16 44 C -22 24 -20 6 -14 -8 C -4 -20 10 -40 24 -46 C 32 -42 40 -36 43 -30 Z';
  // The neck is painted first and stays outside the tilted group, so it keeps still while the head
  // covers its top. The minus sign makes a positive pitch turn anticlockwise, which lifts a face
  // looking right: a pitch of 0.5 gives -12.
  return [
    path('M -34 24 L 10 40 L 14 96 L -36 96 Z', shade),
    group(
      [
        path(face, linear([skin, skin, shade], 100)),
        ellipse(28, -8, 3.8, 5.8, '#2B2A45'),
        circle(29.4, -10, 1.5, C.WHITE),
        stroke('M 22 -21 Q 30 -25 37 -21', hair, 3.2),
        circle(20, 14, 10, radial(['#FF7F7A@0.4', '#FF7F7A@0'])),
        teeth,
        path(hairShape, hair),
        path(
          'M -40 -40 C -26 -66 4 -68 20 -60 C -6 -60 -26 -54 -40 -40 Z',
          C.WHITE,
          'opacity="0.1"',
        ),
        look.hairStyle === 'short'
          ? ellipse(-19, 2, 8, 11, skin, `stroke="${shade}" stroke-width="2.4"`)
          : '',
      ],
      { turn: -pitch * 24 },
    ),
  ].join('');
}
