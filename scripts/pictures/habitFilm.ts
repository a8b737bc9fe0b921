/*
 * Describes an eight-second portrait film and hands it to makeFilm as soon as the module loads.
 * Each frame is computed from t alone, so nothing is carried from one frame to the next.
 */
import path from 'node:path';

import { Colors as C } from '../../app/core/constants/Colors';
import { circle, clipped, group, linear, rect, stroke } from './canvas';
import type { Shape } from './canvas';
import { makeFilm } from './film';
import { bust, mei } from './people';
import { clock, sparkle, toothbrush } from './things';

const [WIDTH, HEIGHT, SECONDS] = [360, 780, 8];
const [X, Y] = [WIDTH / 2, 240];
const DAYS = 21;

/**
 * A whole number of times brings the swing back to 0 at both ends of the film.
 */
const swing = (t: number, times: number) => Math.sin(2 * Math.PI * t * times);

/** From 0 to 1 between two moments of the film, easing out. */
const between = (t: number, from: number, to: number) =>
  1 - (1 - Math.min(1, Math.max(0, (t - from) / (to - from)))) ** 3;

const day = (t: number, index: number): Shape => {
  // Starts are spread over 0.65 of the film: index 0 begins at 0.15, index 20 at about 0.77, and
  // that last tick is full size by about 0.82.
  const begins = 0.15 + (0.65 * index) / DAYS;
  const tick = [
    circle(0, 0, 16, index === DAYS - 1 ? C.SUNGLOW : C.GREEN),
    stroke('M -7 0 l 5 5.5 l 9 -11', C.WHITE, 3.4),
  ];
  const grown = between(t, begins, begins + 0.05);
  return group(
    [circle(0, 0, 16, C.WHITE, 'opacity="0.2"'), grown > 0 ? group(tick, { scale: grown }) : ''],
    { x: X + ((index % 7) - 3) * 41, y: 490 + Math.floor(index / 7) * 44 },
  );
};

/** Brushing and the clock come round again and again, while three weeks fill with ticks. */
const frameAt = (t: number): Shape[] => [
  rect(0, 0, WIDTH, HEIGHT, 0, linear([C.DODGER_BLUE_2, C.COBALT, C.DARK_BLUE])),
  circle(X, Y, 128 + 6 * swing(t, 2), C.WHITE, 'opacity="0.1"'),
  clipped(circle(X, Y, 100, C.WHITE), [
    circle(X, Y, 100, C.ALICE_BLUE_1),
    bust(mei, { turn: 0.16 * swing(t, 1) }, { x: X, y: Y - 8, scale: 0.92 }),
  ]),
  group([circle(0, 0, 42, C.WHITE), toothbrush({ scale: 0.34, turn: 20 + 12 * swing(t, 12) })], {
    x: 84,
    y: 372,
  }),
  group([circle(0, 0, 42, C.WHITE), clock({ scale: 0.6 }, 360 * t, 2160 * t)], { x: 276, y: 372 }),
  ...Array.from({ length: DAYS }, (_, index) => day(t, index)),
  sparkle(62, 140, 1 + 14 * between(t, 0.8, 0.9), C.SUNGLOW),
  sparkle(300, 156, 1 + 11 * between(t, 0.84, 0.94)),
];

/**
 * Joined without spaces, because the encoder splits its options at them. The slow sine it is
 * multiplied by below rises from silence and falls back to it at 8 seconds.
 */
const chord = [262, 330, 392].map((pitch) => `sin(2*PI*${pitch}*t)`).join('+');

makeFilm({
  file: path.resolve(__dirname, '../../backend/videos/habit-intro.mp4'),
  width: WIDTH,
  height: HEIGHT,
  seconds: SECONDS,
  frameAt,
  sound: `aevalsrc=0.03*(${chord})*sin(PI*t/${SECONDS}):d=${SECONDS}`,
});
