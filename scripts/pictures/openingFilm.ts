/*
 * Draws a looping portrait clip as vector shapes and hands it to makeFilm together with an audio
 * expression. Everything that moves is driven by wave with t or 2 * t, so a whole number of swings
 * fits into t = 0 to 1 and the last frame runs on into the first. A factor such as 1.5 would break
 * the loop. The work starts as soon as the module is loaded.
 */
import path from 'node:path';

import { Colors as C } from '../../app/core/constants/Colors';
import { circle, group, linear, rect, clipped } from './canvas';
import type { Shape } from './canvas';
import { makeFilm } from './film';
import { bust, mei } from './people';
import { aligner } from './teeth';
import { flossBox, gift, sparkle, toothbrush, toothpaste } from './things';

const [WIDTH, HEIGHT, SECONDS] = [360, 780, 8];
const [X, Y] = [WIDTH / 2, 280];
const file = path.resolve(__dirname, '../../app/assets/videos/OpeningFA.mp4');

/** One swing in the length of the film, so that its end meets its beginning. */
const wave = (t: number, phase = 0) => Math.sin(2 * Math.PI * (t + phase));

const keepsakes: readonly (readonly [x: number, y: number, thing: Shape])[] = [
  [58, 196, aligner({ scale: 0.36 })],
  [302, 196, gift({ scale: 0.4 })],
  [70, 378, toothbrush({ scale: 0.3, turn: 20 })],
  [290, 378, toothpaste({ scale: 0.36, turn: -16 })],
  [180, 128, flossBox({ scale: 0.44 })],
];

/**
 * Their size swings between 4 and 12, so a sparkle never shrinks to nothing.
 */
const sparkles = [
  [104, 128],
  [262, 122],
  [34, 290],
  [328, 286],
  [180, 420],
] as const;

/** The lower third stays plain: the screen's texts stand there. */
const frameAt = (t: number): Shape[] => [
  rect(0, 0, WIDTH, HEIGHT, 0, linear([C.DODGER_BLUE_2, C.COBALT, C.DARK_BLUE])),
  circle(X, Y, 176 + 8 * wave(t, -0.15), C.WHITE, 'opacity="0.07"'),
  circle(X, Y, 136 + 6 * wave(t), C.WHITE, 'opacity="0.1"'),
  clipped(circle(X, Y, 100, C.WHITE), [
    circle(X, Y, 100, C.ALICE_BLUE_1),
    bust(mei, { turn: 0.16 * wave(t) }, { x: X, y: Y - 8, scale: 0.92, turn: 2 * wave(t) }),
  ]),
  ...keepsakes.map(([x, y, thing], index) =>
    group([circle(0, 0, 36, C.WHITE), thing], {
      x,
      y: y + 8 * wave(t, index * 0.4),
      turn: 5 * wave(t, index * 0.4 + 0.25),
    }),
  ),
  ...sparkles.map(([x, y], index) =>
    sparkle(x, y, 8 + 4 * wave(2 * t, index * 0.3), index % 2 ? C.WHITE : C.SUNGLOW),
  ),
];

/** A soft chord that swells and fades to silence where the loop closes. */
const chord = [196, 247, 294, 370].map((pitch) => `sin(2*PI*${pitch}*t)`).join('+');
/**
 * Here t counts seconds, unlike in frameAt. The cosine factor is 0 at t = 0, 1 at 4 and 0 again at
 * 8.
 */
const sound = `aevalsrc=0.02*(${chord})*(1-cos(2*PI*t/${SECONDS}))/2:d=${SECONDS}`;

makeFilm({ file, width: WIDTH, height: HEIGHT, seconds: SECONDS, frameAt, sound });
