import type { Step } from '../handling';
import type { Answer, Outside } from '../native/outside';

/** All that came to a phone from outside, so that the same can happen to another. */
export type Visit = Pick<Outside, 'system' | 'stored' | 'secrets' | 'link'> & {
  startedAt: number;
  /** In the order in which they came. The bytes are letters, one each. */
  answers: (Omit<Answer, 'bytes'> & { method: string; bytes: string })[];
  steps: Step[];
};

/** The last thing that the engine says after a visit without a fault. */
export const ALL_WENT_WELL = 'All went well.';
