import { listed } from './stops';
import type { Stops } from './stops';

/**
 * Opens each of a feature's routes in a test that bears its name: for `npm run walk` on phones, else
 * in the browser. Either place brings its own back-end, so only one is loaded.
 */
export const walk = <Feature>(stops: Stops<Feature>) => {
  const place = process.env.WALK_ON_PHONES ? import('./phoneWalk') : import('./browserWalk');
  void place.then(({ testStop }) => listed(stops).forEach(testStop));
  return stops;
};
