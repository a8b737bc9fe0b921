import { runInThisContext } from 'node:vm';

// Tests are given a copy of `process.env`. The clock goes by the real one.
const env: NodeJS.ProcessEnv = runInThisContext('process.env');
const ownZone = env.TZ;

/** The phone's time zone from now on. Without one, the machine's own is back. */
export const setZone = (zone = ownZone) => {
  if (zone === undefined) delete env.TZ;
  else env.TZ = zone;
};
