import type { Target } from './target';

/** The router while it is open; a link or a tap that comes meanwhile changes its target. */
export type StartRouter = {
  target: Target;
  mayReadLaunch: boolean;
  /** False once another screen has taken its place. */
  isOpen: boolean;
  /** Gives the token that signs the person in on the website. */
  getAuthToken: () => Promise<string | undefined>;
};
