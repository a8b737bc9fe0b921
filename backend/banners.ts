import { circle, linear, rect, svg, text } from '../scripts/pictures/canvas';
import type { Shape } from '../scripts/pictures/canvas';
import { arun, bust, mei, nina, sari } from '../scripts/pictures/people';
import { halo, presenting } from '../scripts/pictures/scenery';
import { aligner } from '../scripts/pictures/teeth';
import {
  badge,
  coin,
  gift,
  sparkle,
  toothbrush,
  toothpaste,
  waterFlosser,
} from '../scripts/pictures/things';

const banner = (ground: [string, string], headline: string, line: string, things: Shape[]) =>
  svg(327, 296, [
    rect(0, 0, 327, 296, 0, linear(ground, 60)),
    circle(164, 250, 140, '#FFFFFF', 'opacity="0.45"'),
    text(headline, 24, 48, 23, '#14234B', { weight: 800, anchor: 'start' }),
    text(line, 24, 74, 14, '#33456F', { weight: 500, anchor: 'start' }),
    ...things,
  ]);

const showingAligner = halo + aligner({ scale: 0.86, y: -14 });

/** What the home screen, the referral offer and the aligner story show, and a consultant's portrait. */
export const banners: Record<string, () => string> = {
  'straight-smile': () =>
    banner(['#D9EEFF', '#A9CBFF'], 'Straighten it, unseen', 'Clear aligners, made for your teeth', [
      bust(mei, { eyes: 'happy', turn: 0.3 }, { x: 108, y: 178, scale: 0.8 }),
      aligner({ x: 240, y: 200, scale: 0.76, turn: -10 }),
      sparkle(276, 142, 11),
      sparkle(204, 138, 7),
    ]),
  'oral-care': () =>
    banner(['#DDF7EC', '#A8E4D6'], 'A fresher morning', 'Three steps that dentists recommend', [
      waterFlosser({ x: 100, y: 200, scale: 0.78 }),
      toothbrush({ x: 164, y: 196, scale: 0.84 }, '#2CAAE2'),
      toothpaste({ x: 228, y: 204, scale: 0.74 }),
    ]),
  reward: () =>
    svg(96, 96, [
      circle(48, 48, 46, '#FFFFFF', 'opacity="0.85"'),
      gift({ x: 48, y: 50, scale: 0.56 }),
    ]),
  'referral-small': () =>
    svg(107, 80, [
      gift({ x: 44, y: 44, scale: 0.66 }),
      coin({ x: 86, y: 58, scale: 0.72 }),
      sparkle(90, 20, 8, '#FFC24B'),
    ]),
  'referral-main': () =>
    svg(343, 200, [
      rect(0, 0, 343, 200, 0, linear(['#FFF6DC', '#FFE7AC'], 60)),
      bust(mei, { turn: 0.35, eyes: 'happy' }, { x: 92, y: 98, scale: 0.68 }),
      bust(arun, { turn: -0.35, eyes: 'happy' }, { x: 252, y: 100, scale: 0.68 }),
      gift({ x: 172, y: 160, scale: 0.74 }),
      badge('heart', { x: 172, y: 60, scale: 0.9 }),
    ]),
  // The page writes over its lower third.
  'aligner-story': () =>
    svg(375, 536, [
      rect(0, 0, 375, 536, 0, linear(['#E6F6FF', '#A9DCF7'], 75)),
      circle(188, 240, 168, '#FFFFFF', 'opacity="0.45"'),
      presenting(nina, { eyes: 'happy' }, showingAligner, { x: 188, y: 170, scale: 1.1 }),
      rect(0, 400, 375, 136, 0, linear(['#23366F@0', '#23366F', '#23366F'])),
      sparkle(52, 190, 12),
      sparkle(322, 128, 9),
    ]),
  portrait: () =>
    svg(120, 120, [
      rect(0, 0, 120, 120, 0, linear(['#E0F8F2', '#BDEEE2'], 60)),
      bust(sari, {}, { x: 60, y: 56, scale: 0.5 }),
    ]),
};
