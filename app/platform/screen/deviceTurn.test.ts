import { turnOf } from './deviceTurn';
import type { DeviceTurn } from './deviceTurn';

test.each<[string, { x: number; y: number; z: number }, DeviceTurn, DeviceTurn]>([
  ['upright', { x: 0, y: 1, z: 0 }, 'LANDSCAPE-LEFT', 'PORTRAIT'],
  ['with its right side up', { x: 1, y: 0, z: 0.1 }, 'PORTRAIT', 'LANDSCAPE-LEFT'],
  ['with its left side up', { x: -0.9, y: 0.2, z: 0.3 }, 'PORTRAIT', 'LANDSCAPE-RIGHT'],
  ['upside down', { x: 0, y: -1, z: 0 }, 'LANDSCAPE-LEFT', 'PORTRAIT'],
  ['flat on a table', { x: 0.1, y: 0, z: 1 }, 'LANDSCAPE-LEFT', 'LANDSCAPE-LEFT'],
  ['near the diagonal', { x: 0.7, y: 0.65, z: 0 }, 'PORTRAIT', 'PORTRAIT'],
])('held %s', (_, pull, before, turn) => {
  expect(turnOf(pull, before)).toBe(turn);
});
