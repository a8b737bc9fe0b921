import { moveBy, scaleTo, UNZOOMED } from './zoomRules';
import type { ZoomLimits, ZoomMode } from './zoomRules';

const limits = (mode: ZoomMode): ZoomLimits => ({
  mode,
  minScale: mode === 'align' ? 0.5 : 1,
  maxScale: 4,
  frame: { width: 400, height: 200 },
});

test.each([
  ['inspect', 2, { scale: 2, x: -100, y: 50 }],
  ['inspect', 6, { scale: 4, x: -300, y: 150 }],
  ['peek', 2, { scale: 2, x: 0, y: 0 }],
  ['align', 0.3, { scale: 0.5, x: 0, y: 0 }],
] as const)('%s: a pinch of %d beside the middle', (mode, scale, zoom) =>
  expect(scaleTo(UNZOOMED, scale, { x: 100, y: -50 }, limits(mode))).toEqual(zoom),
);

test.each([
  ['inspect', { scale: 2, x: 200, y: -100 }],
  ['peek', { scale: 2, x: 0, y: 0 }],
  ['align', { scale: 2, x: 500, y: -500 }],
] as const)('%s: a long drag', (mode, zoom) =>
  expect(moveBy({ ...UNZOOMED, scale: 2 }, { x: 500, y: -500 }, limits(mode))).toEqual(zoom),
);

test('a picture that shrinks at its corner comes back into its frame', () => {
  const { x, y } = scaleTo({ scale: 4, x: 600, y: 300 }, 1, { x: 90, y: 90 }, limits('inspect'));
  expect(Math.hypot(x, y)).toBe(0);
});
