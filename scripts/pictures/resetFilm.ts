/*
 * Draws a silent film of resetting a toothbrush in three steps and hands it to makeFilm as soon as
 * the module is loaded. The frame function gets the film's progress as a fraction, picks the step
 * from it, and passes that step its own progress from 0 to 1. Frames depend on nothing but that
 * fraction, so they can be drawn in any order.
 */
import path from 'node:path';

import { Colors as C } from '../../app/core/constants/Colors';
import { circle, group, linear, rect, text } from './canvas';
import type { Shape } from './canvas';
import { makeFilm } from './film';
import { sparkle, toothbrush } from './things';

/**
 * The steps share the time equally, so nine seconds give three to each.
 */
const [WIDTH, HEIGHT, SECONDS] = [352, 198, 9];
/**
 * The middle of the toothbrush at rest. The pale disc behind it and the stand below are placed
 * from the same point.
 */
const [X, Y] = [232, 96];
const file = path.resolve(__dirname, '../../backend/videos/toothbrush-reset.mp4');

/**
 * Starts fast and slows to a stop: halfway in, it has covered 1 − 0.5³ = 0.875 of the way. Input
 * is held between 0 and 1, so callers can delay and speed up a move freely. For instance, eased(t
 * * 5) − eased((t − 0.9) * 10) arrives at 0.2, stays until 0.9 and is back at 1.
 */
const eased = (t: number) => 1 - (1 - Math.min(1, Math.max(0, t))) ** 3;
/**
 * On and off swap at each tenth of the input. The second step passes twice its progress, so there
 * the lights swap every twentieth of the step.
 */
const blinks = (t: number) => Math.floor(t * 10) % 2 === 0;

const lights = (color: string): Shape[] => [19, 26, 33].map((y) => circle(0, y, 2.6, color));

/**
 * A reach of 1 puts the fingertip at x = 2, beside the button, and 0 draws it back to x = 152.
 * After the group's scale and shift that is about 232 + 0.85 × 152 = 361, past the film's right
 * edge at 352, so a resting finger is out of sight.
 */
const finger = (reach: number): Shape =>
  rect(2 + 150 * (1 - reach), 0, 170, 17, 8.5, linear(['#F6C9A8', '#E8AE88']));

/** What lies on the toothbrush in each step: into the charger, hold the button, switch on again. */
const steps: readonly ((t: number) => Shape[])[] = [
  (t) => lights(t > 0.6 ? C.TEALISH : C.GRAY_80),
  (t) => [
    circle(
      0,
      8,
      9 + 14 * ((t * 4) % 1),
      C.SUNGLOW,
      `opacity="${t > 0.2 ? 0.6 * (1 - ((t * 4) % 1)) : 0}"`,
    ),
    ...lights(t < 0.45 ? C.TEALISH : t < 0.9 && blinks(t * 2) ? C.ORANGE : C.GRAY_80),
    finger(eased(t * 5) - eased((t - 0.9) * 10)),
  ],
  (t) => [
    ...lights(t > 0.3 ? C.TEALISH : C.GRAY_80),
    finger(eased(t * 4) - eased((t - 0.35) * 3)),
    ...[-34, 38].map((x) => sparkle(x, -74 + x / 4, 11 * eased((t - 0.35) * 4), C.SUNGLOW)),
  ],
];

/** It has no words, so that it serves every language. */
const frameAt = (t: number): Shape[] => {
  // Halfway through the film, 0.5 × 3 = 1.5 gives step 1 and, from the remainder, a progress of
  // 0.5 within it. Progress has to stay below 1: at exactly 1 there is no fourth step, and the
  // toothbrush would be drawn alone.
  const step = Math.floor(t * steps.length);
  // The toothbrush starts 70 units up and has landed when a fifth of the film is over. That is 0.6
  // of the first step, the very moment its lights change colour, so the two timings must move
  // together.
  const lift = 70 * (1 - eased(t * 5));
  // Later shapes cover earlier ones. The stand comes last so that it hides the foot of the
  // toothbrush, which then seems to sink into it.
  return [
    rect(0, 0, WIDTH, HEIGHT, 0, linear(['#2E95D3', '#1A4F93'], 50)),
    circle(X, Y, 110, C.WHITE, 'opacity="0.07"'),
    ...steps.flatMap((_, index) => [
      circle(56, 51 + index * 48, 18, C.WHITE, `opacity="${index === step ? 1 : 0.35}"`),
      text(`${index + 1}`, 56, 58 + index * 48, 20, '#1A4F93'),
    ]),
    group([toothbrush(), ...(steps[step]?.((t * steps.length) % 1) ?? [])], {
      x: X,
      y: Y - lift,
      scale: 0.85,
    }),
    rect(X - 30, 168, 60, 20, 9, linear([C.WHITE, '#C3D5E7'])),
  ];
};

makeFilm({ file, width: WIDTH, height: HEIGHT, seconds: SECONDS, frameAt });
