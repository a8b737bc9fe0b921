import type { Step } from '../handling';
import type { Answer, Contents } from '../native/outside';

/** All that came to a phone from outside, so that the same can happen to another. */
export type Visit = Contents & {
  startedAt: number;
  /** In the order in which they came. The bytes are letters, one each. */
  answers: (Omit<Answer, 'bytes'> & { method: string; bytes: string })[];
  steps: Step[];
};

export type TitledVisit = Visit & { title: string };

/** What the engine says of each. */
export type Outcome = { title: string; fault?: string };
