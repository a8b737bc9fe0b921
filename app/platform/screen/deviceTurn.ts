export type DeviceTurn = 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT' | 'PORTRAIT';

// Lying flat, a phone has no upper edge.
const FLAT = 0.85;
// Near the diagonal the last answer holds, so that the picture does not flicker between two.
const CLEARLY = 1.4;

/**
 * How the phone is held, from what pulls along its right (x), upper (y) and front (z) side when
 * each points up. "LANDSCAPE-LEFT": its upper edge points to the left.
 */
export const turnOf = (
  { x, y, z }: { x: number; y: number; z: number },
  current: DeviceTurn,
): DeviceTurn => {
  if (Math.abs(z) > FLAT) return current;
  if (Math.abs(x) > Math.abs(y) * CLEARLY) return x > 0 ? 'LANDSCAPE-LEFT' : 'LANDSCAPE-RIGHT';
  return Math.abs(y) > Math.abs(x) * CLEARLY ? 'PORTRAIT' : current;
};
