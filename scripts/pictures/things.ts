/*
 * Draws the props, grounds and symbols of the illustrations as SVG markup strings. Most functions
 * lay out their parts around a local (0, 0) and give the list to group together with the caller's
 * Place, which moves, turns or scales the whole. The list order is the painting order, so shadows
 * come first and highlights or marks last. Pictures nest by passing one finished string into
 * another, as with a screen inside a phone, and the tooth outline is reused at small scales as an
 * emblem.
 */
import { Colors as C } from '../../app/core/constants/Colors';
import type { Place, Shape } from './canvas';
import {
  circle,
  clipped,
  darker,
  ellipse,
  floorShadow,
  group,
  lifted,
  linear,
  path,
  rect,
  stroke,
  text,
} from './canvas';
import type { Look } from './people';
import { TOOTH, tooth } from './teeth';

export const INK = C.DARK_BLUE;

type Tone = 'sky' | 'mint' | 'sun' | 'lilac' | 'coral';

/**
 * Light, middle and strong shade, in the order in which ground unpacks them.
 */
const tones: Record<Tone, readonly [string, string, string]> = {
  sky: ['#E4F5FF', '#BFE6FB', '#8ED3F5'],
  mint: ['#E0F8F2', '#BDEEE2', '#7FD9C6'],
  sun: ['#FFF6DC', '#FFE7AC', '#FFCF66'],
  lilac: ['#F1EBFF', '#DACBFF', '#B79BFA'],
  coral: ['#FFEDE9', '#FFD3CB', '#FFA9A0'],
};

/**
 * Outlines in a unit square, stretched by ground. Its pattern rewrites plain "x y" pairs, so a new
 * outline may use only commands made of such pairs and no negative numbers. The lower edge sits at
 * 0.9, where ground draws its floor ellipse.
 */
const blobs = [
  'M 0.06 0.52 C 0.02 0.24 0.2 0.1 0.4 0.1 C 0.56 0.1 0.62 0.02 0.76 0.06 C 0.96 0.12 1 0.38 0.96 0.58 C 0.93 0.76 0.98 0.86 0.9 0.9 L 0.1 0.9 C 0.02 0.84 0.08 0.7 0.06 0.52 Z',
  'M 0.04 0.62 C 0 0.36 0.12 0.28 0.22 0.2 C 0.36 0.06 0.52 0.02 0.68 0.1 C 0.84 0.16 0.98 0.28 0.97 0.56 C 0.97 0.74 1 0.84 0.91 0.9 L 0.09 0.9 C 0.02 0.86 0.06 0.76 0.04 0.62 Z',
  'M 0.08 0.46 C 0.1 0.18 0.28 0.04 0.46 0.07 C 0.62 0.1 0.7 0.16 0.82 0.2 C 1 0.3 0.98 0.5 0.95 0.64 C 0.92 0.78 0.97 0.84 0.9 0.9 L 0.1 0.9 C 0.03 0.84 0.07 0.66 0.08 0.46 Z',
];

/** The soft ground behind an illustration. The subject stands on its lower edge. */
export function ground(w: number, h: number, tone: Tone = 'sky', variant = 0): Shape {
  const [light, middle, strong] = tones[tone];
  // Each pair is scaled by width and height: at 200 by 100, "0.06 0.52" becomes "12.0 52.0". The
  // remainder wraps large variants, so 4 picks the second outline, while a negative or fractional
  // one can find nothing and leaves the path empty.
  const blob = (blobs[variant % blobs.length] ?? '').replace(
    /([\d.]+) ([\d.]+)/g,
    (_, x: string, y: string) => `${(Number(x) * w).toFixed(1)} ${(Number(y) * h).toFixed(1)}`,
  );
  return [
    path(blob, linear([light, middle], 75)),
    circle(w * 0.8, h * 0.3, h * 0.13, C.WHITE, 'opacity="0.45"'),
    circle(w * 0.17, h * 0.46, h * 0.06, C.WHITE, 'opacity="0.5"'),
    ellipse(w / 2, h * 0.9, w * 0.46, h * 0.045, linear([strong, middle], 0), 'opacity="0.75"'),
  ].join('');
}

export function sparkle(x: number, y: number, size: number, color: string = C.WHITE): Shape {
  const s = size;
  // Control points this close to the centre pull the four sides inward and leave sharp points; a
  // larger factor makes the star fatter.
  const t = size * 0.18;
  return path(
    `M ${x} ${y - s} Q ${x + t} ${y - t} ${x + s} ${y} Q ${x + t} ${y + t} ${x} ${y + s} Q ${x - t} ${y + t} ${x - s} ${y} Q ${x - t} ${y - t} ${x} ${y - s} Z`,
    color,
  );
}

export const confettiColors = [
  C.SAFFRON_YELLOW,
  C.BITTERSWEET,
  C.LIGHT_BLUE,
  C.TEALISH,
  C.HELITROPE,
];

/** Paper bits over an area; the same seed always gives the same bits. */
export function confetti(w: number, h: number, count: number, seed = 1): Shape {
  // A Lehmer generator, kept local so that every call starts afresh from its seed. The seed should
  // be a positive whole number: 0 keeps the state at 0 and piles all the pieces in the corner.
  // Products stay far below 2 ** 53, so the arithmetic is exact. Seed 1 goes from 7919 to
  // 133094633, which gives a first value of about 0.062.
  let state = seed * 7919;
  const next = () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
  return Array.from({ length: count }, (_, i) => {
    const color = confettiColors[i % confettiColors.length] ?? C.LIGHT_BLUE;
    // Three draws per piece, in the order x, y, turn. Changing the order or number of draws
    // rearranges the picture for every seed, whereas raising count only adds pieces after the
    // existing ones.
    const at = { x: next() * w, y: next() * h, turn: next() * 180 };
    // Shapes repeat every three pieces and colours every five, so a pairing returns only after
    // fifteen.
    return i % 3 === 0
      ? group(circle(0, 0, 3.2, color), at)
      : i % 3 === 1
        ? group(rect(-5, -2.2, 10, 4.4, 1.6, color), at)
        : group(stroke('M -6 0 Q -3 -5 0 0 T 6 0', color, 2.6), at);
  }).join('');
}

export function plant(place: Place = {}, pot: string = C.BITTERSWEET): Shape {
  // A leaf grows up from (0, 0), so its turn swings it about the base, where the leaves meet.
  const leaf = (turn: number, scale: number, color: string) =>
    group(
      path('M 0 0 C -16 -18 -14 -46 0 -62 C 14 -46 16 -18 0 0 Z', color) +
        stroke('M 0 -4 L 0 -46', '#FFFFFF', 1.6, 'opacity="0.35"'),
      { turn, scale },
    );
  // The widely spread leaves are painted first and the upright ones over them; the pot comes last
  // and hides the point where they meet.
  return group(
    [
      floorShadow(2, 34, 26),
      leaf(-42, 0.8, '#17997F'),
      leaf(42, 0.8, '#1FB08F'),
      leaf(-18, 1, C.TEALISH),
      leaf(16, 0.94, '#35CDAA'),
      path(
        'M -19 -4 L 19 -4 L 14 32 Q 13 35 9 35 L -9 35 Q -13 35 -14 32 Z',
        linear([pot, darker(pot)], 20),
      ),
      rect(-22, -9, 44, 10, 4, linear([pot, darker(pot)], 0)),
    ],
    place,
  );
}

/** The front of a phone, 100 wide and 200 high around (0, 0); `screen` is drawn in that space. */
export function phone(
  screen: readonly Shape[] | Shape,
  place: Place = {},
  ground = C.WHITE,
): Shape {
  // The casing is 104 by 208, but the clip shows only the middle 93 by 197, so screen content
  // beyond 46.5 sideways or 98.5 up and down is cut off. The bar near the top is painted over the
  // screen and covers content between y = -94 and -87.5 in the middle. Flattening lets screen be
  // one shape or a list.
  return group(
    [
      lifted(rect(-52, -104, 104, 208, 19, linear(['#3C4C78', INK], 50)), 7, 0.26),
      clipped(
        rect(-46.5, -98.5, 93, 197, 14, '#000'),
        [rect(-50, -100, 100, 200, 0, ground), screen].flat(),
      ),
      rect(-14, -94, 28, 6.5, 3.2, INK),
      path('M -46 -84 Q -46 -98 -32 -98 L 10 -98 L -46 -10 Z', C.WHITE, 'opacity="0.1"'),
    ],
    place,
  );
}

/** The hand that holds a phone drawn by `phone`, behind it and over its edges. */
export function holding(look: Look, held: Shape, place: Place = {}): Shape {
  const { skin, shade, top } = look;
  // The arm, sleeve and palm go before the held object and the fingers after it, which makes the
  // hand wrap around. Skin is stroked over a slightly wider line of shade, leaving a thin outline.
  // The fingertips end at x = 43 to 46, just inside the phone's edge at 52, so the held object
  // should be at its natural size and centred on (0, 0).
  return group(
    [
      stroke('M 14 70 Q 26 150 60 250', shade, 50),
      stroke('M 12 70 Q 24 150 58 250', skin, 47),
      stroke('M 38 190 Q 48 216 62 252', top, 58),
      path('M -40 10 Q -60 60 -30 108 Q 10 132 50 104 L 58 20 Z', skin),
      held,
      ...[-2, 22, 46, 69].map(
        (y, i) =>
          stroke(`M 62 ${y + 6} Q 56 ${y - 3} ${43 + i} ${y}`, shade, 18.5) +
          stroke(`M 62 ${y + 5} Q 56 ${y - 4} ${43 + i} ${y - 1}`, skin, 16.5),
      ),
      stroke('M -44 92 Q -66 64 -46 26', shade, 20.5),
      stroke('M -45 91 Q -66 63 -46 26', skin, 18.5),
      rect(-50, 18, 9, 13, 4.5, '#FFFFFF', 'opacity="0.35" transform="rotate(14 -46 24)"'),
    ],
    place,
  );
}

export function parcel(place: Place = {}, tape: string = C.LIGHT_BLUE): Shape {
  // The three faces meet at (0, -2), and their different browns make the box look solid. The tape
  // follows the same geometry: its bends at (24, -10.6) and (32, -13.4) lie on the edge between
  // the top and the right face, so moving a corner means recomputing them.
  return group(
    [
      floorShadow(4, 44, 66),
      path('M -56 -22 L 0 -2 L 0 48 L -56 26 Z', linear(['#F3C48E', '#E5AD70'])),
      path('M 56 -22 L 0 -2 L 0 48 L 56 26 Z', linear(['#DDA062', '#C98A4D'])),
      path('M 0 -44 L 56 -22 L 0 -2 L -56 -22 Z', linear(['#FFDDB0', '#F5C993'], 30)),
      path(
        'M -32 -31.4 L 24 -10.6 L 24 8 L 32 5 L 32 -13.4 L -22 -35.4 Z',
        linear([tape, C.CURIOUS_BLUE]),
        'opacity="0.95"',
      ),
      group(path(TOOTH, C.WHITE, 'opacity="0.95"'), { x: -30, y: 14, scale: 0.2, turn: 14 }),
    ],
    place,
  );
}

export function calendar(
  place: Place = {},
  { mark = 11, color = C.LIGHT_BLUE as string } = {},
): Shape {
  // Twenty cells in four rows of five, counted from 0. The default mark 11 falls in column 1 of
  // row 2, at x = -19 and y = 22. A mark outside 0 to 19 leaves every day unticked.
  const days = Array.from({ length: 20 }, (_, i) => {
    const x = -38 + (i % 5) * 19;
    const y = -8 + Math.floor(i / 5) * 15;
    return i === mark
      ? circle(x, y, 8.6, C.TEALISH) + stroke(`M ${x - 4} ${y} l 3 3.4 l 5.4 -6.4`, C.WHITE, 2.6)
      : rect(x - 4.5, y - 4, 9, 8, 3, i % 7 === 5 ? '#FFD0CC' : '#DCEBF7');
  }).join('');
  return group(
    [
      lifted(rect(-56, -52, 112, 108, 14, C.WHITE), 6),
      path(
        'M -56 -24 L -56 -38 Q -56 -52 -42 -52 L 42 -52 Q 56 -52 56 -38 L 56 -24 Z',
        linear([color, darker(color)], 20),
      ),
      rect(-34, -62, 8, 20, 4, INK),
      rect(26, -62, 8, 20, 4, INK),
      rect(-16, -42, 32, 7, 3.5, C.WHITE, 'opacity="0.85"'),
      days,
    ],
    place,
  );
}

/**
 * Both hands are given in degrees clockwise from twelve, not in hours and minutes. The defaults
 * -60 and 60 point at ten and two, so the clock reads ten past ten.
 */
export function clock(place: Place = {}, hour = -60, minute = 60): Shape {
  const handAt = (angle: number, length: number, width: number) => {
    const a = (angle * Math.PI) / 180;
    // Sine gives x and negated cosine gives y because y grows downward: the hour hand at -60 ends
    // near (-13, -7.5).
    return stroke(`M 0 0 L ${Math.sin(a) * length} ${-Math.cos(a) * length}`, INK, width);
  };
  return group(
    [
      lifted(circle(0, 0, 42, linear([C.SAFFRON_YELLOW, C.NEON_CARROT], 50)), 5),
      circle(0, 0, 34, linear([C.WHITE, '#EAF3FB'], 50)),
      ...[0, 90, 180, 270].map(
        (a) => `<g transform="rotate(${a})">${rect(-1.6, -30, 3.2, 7, 1.6, '#A9BDD3')}</g>`,
      ),
      handAt(hour, 15, 5),
      handAt(minute, 22, 4),
      circle(0, 0, 4, C.BITTERSWEET),
    ],
    place,
  );
}

export function clipboard(
  content: Shape,
  place: Place = {},
  color: string = C.CURIOUS_BLUE,
): Shape {
  // The content is painted last and is not clipped, so the caller must keep it on the sheet, which
  // spans -42 to 42 across and -52 to 60 down. The metal clip reaches down to -54, just above the
  // sheet.
  return group(
    [
      lifted(rect(-50, -64, 100, 132, 12, linear([color, darker(color)], 50)), 6),
      rect(-42, -52, 84, 112, 6, C.WHITE),
      rect(-20, -72, 40, 18, 7, linear(['#DCE7F2', '#A9BDD3'])),
      circle(0, -65, 3, color),
      content,
    ],
    place,
  );
}

/**
 * The gap runs from the top of one bar to the top of the next, so the default 13 leaves 7 free
 * between bars 6 high. An empty list gives an empty string.
 */
export const lines = (
  x: number,
  y: number,
  widths: readonly number[],
  gap = 13,
  color = '#CFE0EF',
): Shape => widths.map((w, i) => rect(x, y + i * gap, w, 6, 3, color)).join('');

export function badge(
  kind: 'tick' | 'cross' | 'alert' | 'retake' | 'plus' | 'heart',
  place: Place = {},
): Shape {
  // Colours and marks are two tables with the same keys, so a new kind needs an entry in both.
  // Every entry is built on each call before one is picked.
  const color = {
    tick: ['#2FD3AE', '#0FA586'],
    cross: ['#FF7D74', C.ALIZARIN],
    alert: [C.SAFFRON_YELLOW, C.ORANGE_LIGHT],
    retake: ['#55C6F5', C.CURIOUS_BLUE],
    plus: ['#55C6F5', C.CURIOUS_BLUE],
    heart: ['#FF9C96', '#F2545B'],
  }[kind];
  const mark = {
    tick: stroke('M -9 1 L -3 8 L 10 -7', C.WHITE, 5.4),
    cross: stroke('M -7 -7 L 7 7 M 7 -7 L -7 7', C.WHITE, 5.4),
    alert: stroke('M 0 -10 L 0 2', C.WHITE, 5.6) + circle(0, 10, 3.2, C.WHITE),
    retake:
      stroke('M 9.5 -3 A 10 10 0 1 0 9 5', C.WHITE, 4.4) +
      path('M 14 -10 L 13 2 L 3 -3 Z', C.WHITE),
    plus: stroke('M -9 0 L 9 0 M 0 -9 L 0 9', C.WHITE, 5),
    heart: path(
      'M 0 11 C -16 0 -12 -11 -5 -10 C -2 -10 0 -7 0 -5 C 0 -7 2 -10 5 -10 C 12 -11 16 0 0 11 Z',
      C.WHITE,
    ),
  }[kind];
  // Only the disc is lifted; the mark is added afterwards, so it casts no shadow of its own.
  return group(
    [
      lifted(
        circle(0, 0, 22, linear(color, 55), `stroke="${C.WHITE}" stroke-width="3.4"`),
        4,
        0.22,
      ),
      mark,
    ],
    place,
  );
}

export function bubble(
  w: number,
  h: number,
  content: Shape,
  place: Place = {},
  fill: string = C.WHITE,
  tail: 'left' | 'right' = 'left',
): Shape {
  // Half the height at most, so a low bubble ends in full half circles: a height of 20 gives a
  // radius of 10.
  const r = Math.min(h / 2, 16);
  const x = tail === 'left' ? -w / 2 + 14 : w / 2 - 14;
  // Mirrors the tail's horizontal offsets, so one path serves both sides. At width 100 a left tail
  // starts at x = -36, has its tip at -41 and ends at -18.
  const s = tail === 'left' ? 1 : -1;
  // The tail starts 3 above the lower edge, so it overlaps the body without a seam, and reaches 12
  // below it. Body and tail are lifted together to share one shadow, while the content stays
  // outside and is centred on (0, 0) without clipping.
  return group(
    lifted(
      [
        rect(-w / 2, -h / 2, w, h, r, fill),
        path(
          `M ${x} ${h / 2 - 3} L ${x - s * 5} ${h / 2 + 12} Q ${x + s * 10} ${h / 2 + 8} ${x + s * 18} ${h / 2 - 3} Z`,
          fill,
        ),
      ],
      4,
      0.14,
    ) + content,
    place,
  );
}

/**
 * Centred on (0, 0) and 34.8 wide in all, which suits the middle of a bubble.
 */
export const dots = (color: string = C.LIGHT_BLUE): Shape =>
  [-13, 0, 13].map((x) => circle(x, 0, 4.4, color)).join('');

export function magnifier(content: Shape, place: Place = {}): Shape {
  // The handle comes first so that the lens covers its upper end. Content is cut at radius 31, and
  // the rim, 6 wide around radius 34, covers exactly 31 to 37. That hides the cut and ends flush
  // with the white disc, so these radii must change together.
  return group(
    [
      stroke('M 27 27 L 56 56', '#1B2C57', 13),
      stroke('M 26 26 L 54 54', '#4A5F93', 8),
      lifted(circle(0, 0, 37, C.WHITE), 5),
      clipped(circle(0, 0, 31, '#000'), [
        circle(0, 0, 33, linear(['#E9F7FF', '#B9E4FA'], 60)),
        content,
      ]),
      circle(0, 0, 34, 'none', `stroke="${INK}" stroke-width="6"`),
      stroke('M -22 -8 Q -18 -21 -6 -23', C.WHITE, 4, 'opacity="0.9"'),
    ],
    place,
  );
}

export function shield(
  place: Place = {},
  mark: Shape = stroke('M -15 2 L -4 13 L 17 -11', C.WHITE, 8),
  color: readonly string[] = ['#35CDAA', '#0C9A80'],
): Shape {
  // The left half of this outline is written out again below for the highlight, and breathSpray
  // carries a full copy for its label; a change of shape has to be made in all of them.
  const d =
    'M 0 -50 C 14 -40 28 -36 42 -35 C 44 4 34 34 0 52 C -34 34 -44 4 -42 -35 C -28 -36 -14 -40 0 -50 Z';
  return group(
    [
      lifted(
        path(d, linear(color, 45), `stroke="${C.WHITE}" stroke-width="5" stroke-linejoin="round"`),
        6,
      ),
      path('M 0 -50 C -14 -40 -28 -36 -42 -35 C -44 4 -34 34 0 52 Z', C.WHITE, 'opacity="0.14"'),
      mark,
    ],
    place,
  );
}

export function clinic(place: Place = {}): Shape {
  // Takes the upper left corner, unlike most helpers here, and hides the global window inside this
  // function.
  const window = (x: number, y: number) =>
    rect(
      x,
      y,
      24,
      22,
      4,
      linear(['#CDEEFF', '#7CC9F0'], 50),
      `stroke="${C.WHITE}" stroke-width="3"`,
    );
  // The taller middle block is painted over the wide one, which leaves a wing of 42 on either side
  // for the windows. The awning follows the door and overlaps its top, and its white stripes come
  // after it.
  return group(
    [
      floorShadow(0, 62, 104),
      rect(-84, -28, 168, 90, 6, linear([C.WHITE, '#DCEBF8'], 40)),
      rect(-42, -70, 84, 132, 8, linear([C.WHITE, '#E8F3FC'], 40)),
      rect(-90, -34, 50, 11, 4, C.LIGHT_BLUE),
      rect(40, -34, 50, 11, 4, C.CURIOUS_BLUE),
      rect(-48, -76, 96, 12, 5, linear([C.LIGHT_BLUE, C.CURIOUS_BLUE], 0)),
      circle(0, -38, 21, linear([C.LIGHT_BLUE, C.CURIOUS_BLUE], 50)),
      group(path(TOOTH, C.WHITE), { x: 0, y: -38, scale: 0.22 }),
      ...[window(-74, -10), window(50, -10), window(-74, 24), window(50, 24)],
      rect(
        -22,
        2,
        44,
        60,
        5,
        linear(['#9AD9F7', '#4FA9DE'], 50),
        `stroke="${C.WHITE}" stroke-width="4"`,
      ),
      stroke('M 0 4 L 0 62', C.WHITE, 3),
      path('M -32 -2 L 32 -2 L 38 11 L -38 11 Z', C.BITTERSWEET),
      path(
        'M -19 -2 L -6 -2 L -8 11 L -23 11 Z M 7 -2 L 20 -2 L 24 11 L 8 11 Z',
        C.WHITE,
        'opacity="0.75"',
      ),
    ],
    place,
  );
}

export function toothbrush(
  place: Place = {},
  color: string = C.LIGHT_BLUE,
  electric = true,
): Shape {
  // The two brushes share no parts, so a change to one leaves the other alone. Bristles are spaced
  // to stay within the head: the electric rows run from -90 to -68.6 on a head from -92 to -66.
  // The coloured grip repeats the rounded bottom of the white body and must follow it.
  return group(
    electric
      ? [
          rect(-4, -72, 8, 46, 4, linear([C.WHITE, '#C9DAEA'], 0)),
          rect(-8, -92, 15, 26, 6, linear([C.WHITE, '#D8E5F1'], 0)),
          ...[0, 1, 2, 3].map((i) =>
            rect(
              7,
              -90 + i * 5.6,
              10,
              4.6,
              1.6,
              i % 2 ? C.WHITE : color,
              `stroke="#B9D3E8" stroke-width="0.6"`,
            ),
          ),
          path(
            'M -9 -30 Q 0 -36 9 -30 L 14 -8 L 14 84 Q 14 96 0 96 Q -14 96 -14 84 L -14 -8 Z',
            linear([C.WHITE, '#F2F7FC', '#C3D5E7'], 0),
          ),
          path(
            'M -14 40 L 14 40 L 14 84 Q 14 96 0 96 Q -14 96 -14 84 Z',
            linear([color, darker(color)], 0),
          ),
          circle(0, 8, 7, color),
          circle(0, 8, 3, C.WHITE),
          rect(-3, 24, 6, 3, 1.5, C.TEALISH),
          rect(-9, -20, 4, 96, 2, C.WHITE, 'opacity="0.55"'),
        ]
      : [
          path(
            'M -5 -62 L 5 -62 Q 6 -30 9 0 L 8 78 Q 8 90 0 90 Q -8 90 -8 78 L -9 0 Q -6 -30 -5 -62 Z',
            linear([color, darker(color)], 0),
          ),
          rect(-7, -92, 14, 36, 6, linear([color, darker(color)], 0)),
          ...[0, 1, 2, 3, 4].map((i) =>
            rect(
              6,
              -89 + i * 6,
              11,
              5,
              1.6,
              i % 2 ? '#DFF1FC' : C.WHITE,
              `stroke="#B9D3E8" stroke-width="0.6"`,
            ),
          ),
          rect(-4, 4, 3, 66, 1.5, C.WHITE, 'opacity="0.5"'),
        ],
    place,
  );
}

const wordmark = (x: number, y: number, size: number, color: string): Shape =>
  text('Dorvik', x, y, size, color, { weight: 800 });

export function toothpaste(place: Place = {}, color: string = C.TEALISH): Shape {
  // The tube narrows from 25 to 19 on each side, and the label's corners follow that taper: at y =
  // -52 the wall is at about 24.1 and the label at 24.2. Its upper and lower edges dip by the same
  // amount, so the label seems to bend around the tube.
  return group(
    [
      path('M -25 -72 L 25 -72 L 19 56 L -19 56 Z', linear([C.WHITE, '#EDF5FC', '#C5D8EA'], 0)),
      rect(-27, -80, 54, 11, 2.6, linear(['#E8F1F9', '#BFD3E6'], 0)),
      path(
        'M -24.2 -52 Q 0 -34 24.2 -52 L 21.6 4 Q 0 22 -21.6 4 Z',
        linear([color, darker(color)], 20),
      ),
      wordmark(0, -20, 13, C.WHITE),
      rect(-15, 56, 30, 22, 5, linear([color, darker(color)], 0)),
      stroke('M -8 60 V 74 M 0 60 V 74 M 8 60 V 74', C.WHITE, 1.6, 'opacity="0.4"'),
      group(path(TOOTH, color), { x: 0, y: 35, scale: 0.13 }),
    ],
    place,
  );
}

export function flossBox(place: Place = {}, color: string = C.HELITROPE): Shape {
  // The thread comes first, so it seems to leave from behind the box. The coloured top repeats the
  // box's upper corners. The second gradient colour is fixed, so a different color still shades
  // into that one on both the top and the round label.
  return group(
    [
      stroke('M 20 -44 C 46 -70 66 -36 50 -14 C 40 4 62 14 70 2', '#9CC6E4', 2.6),
      path(
        'M -34 -30 Q -34 -48 -16 -48 L 16 -48 Q 34 -48 34 -30 L 34 34 Q 34 50 18 50 L -18 50 Q -34 50 -34 34 Z',
        linear([C.WHITE, '#F3EEFF', '#CFC2F0'], 10),
      ),
      path(
        'M -34 -26 Q -34 -48 -16 -48 L 16 -48 Q 34 -48 34 -26 Z',
        linear([color, '#7A55DD'], 20),
      ),
      rect(10, -52, 15, 9, 3, '#DDE8F2'),
      circle(0, 10, 20, linear([color, '#7A55DD'], 45)),
      group(path(TOOTH, C.WHITE), { x: 0, y: 9, scale: 0.22 }),
      rect(-28, -18, 4, 54, 2, C.WHITE, 'opacity="0.7"'),
    ],
    place,
  );
}

export function breathSpray(place: Place = {}, color: string = C.LIGHT_BLUE): Shape {
  // The droplets are triples of x, y and radius; the zero defaults would matter only for a row
  // that is too short. The white label is painted over the bottle before the small shield, tick
  // and line that lie on it.
  return group(
    [
      ...[
        [-30, -66, 3],
        [-40, -74, 4],
        [-42, -60, 3.4],
        [-54, -68, 5],
        [-54, -52, 3],
      ].map(([x = 0, y = 0, r = 0]) => circle(x, y, r, '#8FD6F6', 'opacity="0.8"')),
      rect(-9, -76, 18, 20, 4, linear([C.WHITE, '#BFD3E6'], 0)),
      rect(-16, -70, 10, 6, 2, '#AFC6DC'),
      rect(-17, -58, 34, 16, 5, linear([color, darker(color)], 0)),
      path(
        'M -20 -34 Q -20 -42 -12 -42 L 12 -42 Q 20 -42 20 -34 L 20 62 Q 20 74 8 74 L -8 74 Q -20 74 -20 62 Z',
        linear(['#EAF9FF', '#BDE8FB', '#6FC2EA'], 0),
      ),
      rect(-20, -14, 40, 52, 0, C.WHITE, 'opacity="0.9"'),
      group(
        path(
          'M 0 -50 C 14 -40 28 -36 42 -35 C 44 4 34 34 0 52 C -34 34 -44 4 -42 -35 C -28 -36 -14 -40 0 -50 Z',
          linear([color, darker(color)], 45),
        ),
        { y: 6, scale: 0.26 },
      ),
      stroke('M -5 6 L -1 10 L 6 2', C.WHITE, 2.6),
      rect(-10, 26, 20, 3.4, 1.7, '#9CC6E4'),
      rect(-14, -36, 4, 98, 2, C.WHITE, 'opacity="0.6"'),
    ],
    place,
  );
}

export function whiteningPen(place: Place = {}): Shape {
  // Neighbouring parts overlap by 2, such as the barrel ending at 60 and the cap starting at 58,
  // so no gap shows between them.
  return group(
    [
      path('M -3 -88 Q 0 -96 3 -88 L 6 -66 L -6 -66 Z', linear([C.WHITE, '#BBD3E8'], 0)),
      rect(-8, -68, 16, 14, 3, linear(['#DDE8F2', '#A9BDD3'], 0)),
      rect(-10, -56, 20, 116, 5, linear([C.WHITE, '#F1F7FD', '#C3D6E9'], 0)),
      rect(-10, 4, 20, 40, 0, linear([C.SAFFRON_YELLOW, C.ORANGE], 0)),
      rect(-9, 58, 18, 20, 5, linear([C.SAFFRON_YELLOW, C.NEON_CARROT], 0)),
      sparkle(0, -24, 8, C.SAFFRON_YELLOW),
      rect(-6, -50, 3, 100, 1.5, C.WHITE, 'opacity="0.7"'),
    ],
    place,
  );
}

export function waterFlosser(place: Place = {}): Shape {
  // The three drops move away from the nozzle and shrink, with radii 2.6, 2.2 and 1.8. On the
  // water line the T command mirrors the previous control point, so the crest on the left is
  // followed by a trough on the right.
  return group(
    [
      stroke('M -2 -62 Q -4 -92 -20 -98', '#C9DAEA', 6),
      ...[0, 1, 2].map((i) => circle(-28 - i * 8, -102 - i * 3, 2.6 - i * 0.4, '#6FC8F2')),
      path(
        'M -14 -56 Q 0 -66 14 -56 L 20 -20 L 20 84 Q 20 94 10 94 L -10 94 Q -20 94 -20 84 L -20 -20 Z',
        linear([C.WHITE, '#EFF6FC', '#BED2E5'], 0),
      ),
      rect(-20, 24, 40, 52, 5, linear(['#C8EEFF@0.95', '#62BCE8@0.95'], 20)),
      path(
        'M -20 42 Q -10 36 0 42 T 20 42 L 20 71 Q 20 76 15 76 L -15 76 Q -20 76 -20 71 Z',
        C.LIGHT_BLUE,
        'opacity="0.55"',
      ),
      circle(0, -14, 8, C.LIGHT_BLUE),
      circle(0, -14, 3.4, C.WHITE),
      rect(-5, 4, 10, 3, 1.5, C.TEALISH),
    ],
    place,
  );
}

/** The round case in which aligners are kept, open, seen from the front. */
export function alignerCase(place: Place = {}, color: string = C.LIGHT_BLUE): Shape {
  // The lid is painted first, standing behind, and the base covers its lower edge. The two
  // ellipses then go over the base: the larger is the rim, and the smaller, set 1 lower, is the
  // dark opening. The inside of the lid is darkened twice to look hollow.
  return group(
    [
      floorShadow(0, 40, 84),
      path('M -66 -2 C -74 -64 74 -64 66 -2 L 60 4 L -60 4 Z', linear([color, darker(color)], 40)),
      path('M -56 -2 C -62 -52 62 -52 56 -2 Z', linear([darker(darker(color)), darker(color)])),
      group(path(TOOTH, C.WHITE, 'opacity="0.9"'), { y: -23, scale: 0.2 }),
      path(
        'M -70 2 L 70 2 Q 70 40 40 42 L -40 42 Q -70 40 -70 2 Z',
        linear([color, color, darker(color)], 30),
      ),
      ellipse(0, 3, 70, 13, linear(['#D9F2FF', '#A6DDF7'], 0)),
      ellipse(0, 4, 61, 9, darker(color)),
      stroke('M -58 18 Q -52 32 -38 35', C.WHITE, 4, 'opacity="0.5"'),
      rect(-11, 11, 22, 9, 4.5, C.WHITE, 'opacity="0.9"'),
    ],
    place,
  );
}

export function coin(place: Place = {}, mark = '$'): Shape {
  // The plain disc shifted by (2, 3) serves as the coin's thickness. The mark has a fixed size of
  // 20 on an inner disc 29.2 wide, so it suits a single character.
  return group(
    [
      circle(2, 3, 20, '#D98A12'),
      circle(0, 0, 20, linear([C.SUNGLOW, C.ORANGE], 50)),
      circle(0, 0, 14.6, linear(['#FFB82E', C.SUNGLOW], 50)),
      text(mark, 0, 7, 20, '#FFF6D6', { weight: 800 }),
    ],
    place,
  );
}

export function gift(
  place: Place = {},
  { lid = 0, tilt = 0, color = C.BITTERSWEET as string } = {},
): Shape {
  // The lid and bow form their own group so that they move as one: lid raises them by that many
  // units, and 20 takes the lid's top from -33 to -53. Closed, the lid overlaps the box by 1. The
  // dark strip on the box stays behind as the shadow below the lid.
  return group(
    [
      floorShadow(0, 46, 58),
      rect(-42, -12, 84, 58, 7, linear([color, '#DB3F55'], 50)),
      rect(-9, -12, 18, 58, 0, linear([C.SUNGLOW, C.ORANGE])),
      rect(-42, -12, 84, 8, 0, INK, 'opacity="0.12"'),
      group(
        [
          stroke('M 0 -32 C -38 -70 -42 -28 0 -32 C 42 -28 38 -70 0 -32 Z', C.ORANGE, 8.4),
          stroke('M 0 -32 C -36 -68 -40 -30 0 -32 C 40 -30 36 -68 0 -32 Z', C.SUNGLOW, 4.6),
          rect(-49, -33, 98, 22, 6, linear(['#FF8B84', '#E8495E'], 30)),
          rect(-11, -33, 22, 22, 0, linear([C.SUNGLOW, C.ORANGE])),
          rect(-43, -30, 30, 4, 2, C.WHITE, 'opacity="0.45"'),
          circle(0, -33, 7, C.SUNGLOW),
        ],
        { y: -lid, turn: tilt },
      ),
    ],
    place,
  );
}

export function medal(
  place: Place,
  label: string,
  colors: readonly [string, string, string],
): Shape {
  const [light, middle, deep] = colors;
  // The ribbons cross and are painted first, so the disc hides their ends. The outer disc shades
  // from light to deep while the inner one ends in light, which makes the border look raised. The
  // label is centred on the disc, not on (0, 0).
  return group(
    [
      path('M -22 -52 L -2 -52 L 12 -4 L -8 2 Z', linear([C.LIGHT_BLUE, '#1E6FB5'])),
      path('M 22 -52 L 2 -52 L -12 -4 L 8 2 Z', linear(['#5AC8FA', C.CURIOUS_BLUE])),
      lifted(circle(0, 20, 31, deep), 4),
      circle(0, 20, 31, linear([light, deep], 50)),
      circle(0, 20, 23.5, linear([middle, light], 50)),
      text(label, 0, 30, 27, C.WHITE, { weight: 800 }),
      stroke('M -20 7 Q -13 -3 -2 -5', C.WHITE, 3, 'opacity="0.7"'),
    ],
    place,
  );
}

export function bankCard(
  place: Place = {},
  colors: readonly string[] = ['#3F9BE8', '#154C9C'],
  mark: Shape = '',
): Shape {
  // The pale wave is not clipped, so it repeats the card's corner radius of 9 at the bottom;
  // change both together. The mark is drawn last in the card's coordinates, within 48 across and
  // 31 down from the centre, and an empty one adds nothing.
  return group(
    [
      lifted(rect(-48, -31, 96, 62, 9, linear(colors, 35)), 5),
      path(
        'M -48 8 Q 0 -30 48 -6 L 48 22 Q 48 31 39 31 L -39 31 Q -48 31 -48 22 Z',
        C.WHITE,
        'opacity="0.1"',
      ),
      rect(-38, -15, 17, 13, 3, linear([C.SUNGLOW, C.ORANGE], 50)),
      ...[0, 1, 2].map((i) => rect(-38 + i * 20, 7, 15, 4, 2, C.WHITE, 'opacity="0.75"')),
      rect(-38, 17, 26, 4, 2, C.WHITE, 'opacity="0.5"'),
      mark,
    ],
    place,
  );
}

export function megaphone(place: Place = {}): Shape {
  // The handle goes first so that the body covers its top. The two ellipses close the wide end of
  // the cone, the darker one inside the other, and give it an open mouth.
  return group(
    [
      path('M -8 12 L 8 12 L 14 40 Q 8 46 0 42 Z', '#D44355'),
      path(
        'M -26 -15 L 4 -15 L 50 -40 Q 56 -42 56 -34 L 56 34 Q 56 42 50 40 L 4 15 L -26 15 Q -36 15 -36 0 Q -36 -15 -26 -15 Z',
        linear(['#FF9189', C.BITTERSWEET, '#E04A5C']),
      ),
      ellipse(55, 0, 9, 40, linear([C.SUNGLOW, C.ORANGE])),
      ellipse(56, 0, 5, 28, '#D97A12'),
      rect(-26, -11, 30, 5, 2.5, C.WHITE, 'opacity="0.4"'),
      rect(-4, -15, 7, 30, 0, C.WHITE, 'opacity="0.85"'),
    ],
    place,
  );
}

export function shoppingBag(
  place: Place = {},
  color: string = C.LIGHT_BLUE,
  face: 'smile' | 'sad' | 'none' = 'smile',
): Shape {
  // The handle is drawn in two steps: the loop before the bag, so that it passes behind the rim,
  // and its two ends again after it, so that they look fastened to the front. The given color is
  // the middle of three gradient stops, and the outer two stay blue whatever is passed.
  return group(
    [
      floorShadow(0, 64, 62),
      stroke('M -24 -34 C -24 -74 24 -74 24 -34', '#1B5F98', 7),
      path(
        'M -48 -38 L 48 -38 L 56 54 Q 56 64 46 64 L -46 64 Q -56 64 -56 54 Z',
        linear(['#6FD0F7', color, C.CURIOUS_BLUE], 35),
      ),
      path('M -48 -38 L 48 -38 L 49 -26 L -49 -26 Z', INK, 'opacity="0.1"'),
      stroke('M -24 -34 L -24 -24 M 24 -34 L 24 -24', '#1B5F98', 7),
      face === 'none'
        ? ''
        : [
            circle(-16, 8, 4.6, INK),
            circle(16, 8, 4.6, INK),
            stroke(face === 'smile' ? 'M -10 22 Q 0 33 10 22' : 'M -9 30 Q 0 20 9 30', INK, 4),
            circle(-28, 20, 7, C.WHITE, 'opacity="0.25"'),
            circle(28, 20, 7, C.WHITE, 'opacity="0.25"'),
          ].join(''),
      stroke('M -42 -20 L -47 40', C.WHITE, 4, 'opacity="0.4"'),
    ],
    place,
  );
}

export const cloud = (place: Place = {}, fill: string = C.WHITE): Shape =>
  group(
    path(
      'M -34 14 Q -50 14 -50 0 Q -50 -14 -34 -14 Q -28 -32 -8 -30 Q 8 -42 22 -24 Q 44 -26 44 -4 Q 44 14 28 14 Z',
      fill,
    ),
    place,
  );

/** A framed photo of a smile, as it is sent to the dentist. */
export function photoCard(place: Place = {}, { sad = false } = {}): Shape {
  // The sad option changes both the backdrop and the face, so the two agree. At scale 0.4 and y =
  // -8 the tooth spans about -31 to 18, inside the picture area from -39 to 21. Nothing is clipped
  // here, so a larger tooth would spill over the frame.
  return group(
    lifted(
      [
        rect(-40, -46, 80, 92, 8, C.WHITE),
        rect(
          -33,
          -39,
          66,
          60,
          5,
          linear(sad ? ['#E9EEF4', '#C9D6E3'] : ['#CFEFFF', '#8FD3F5'], 60),
        ),
        tooth({ y: -8, scale: 0.4 }, { face: sad ? 'sad' : 'smile' }),
        rect(-33, 28, 42, 6, 3, '#CFE0EF'),
      ],
      5,
    ),
    place,
  );
}

/** A curved arrow that shows which way to turn. */
export function turnArrow(
  d: string,
  tip: Place,
  color: string = C.SAFFRON_YELLOW,
  width = 7,
): Shape {
  // The head is not worked out from the curve: tip has to repeat the end point of d and the
  // direction there. Unturned it points right, so a curve ending at (40, 10) on its way down needs
  // x 40, y 10 and turn 90. The width affects only the line, so scale the head through tip.
  return (
    stroke(d, color, width) +
    group(
      path(
        'M 0 -12 L 15 0 L 0 12 Z',
        color,
        `stroke="${color}" stroke-width="4" stroke-linejoin="round"`,
      ),
      tip,
    )
  );
}
