export type System = 'android' | 'ios';

export type Question = {
  url: string;
  method: string;
  headers: readonly (readonly [string, string])[];
  body?: Uint8Array;
};
export type Answer = {
  url: string;
  status: number;
  headers: readonly (readonly [string, string])[];
  bytes: ArrayLike<number>;
};

/** What lies beyond a phone's own engine. It stands in the global `outside` before anything runs. */
export type Outside = {
  system: System;
  /** What earlier visits left in the phone's storage and in its keychain. */
  stored: Readonly<Record<string, string>>;
  secrets: Readonly<Record<string, string>>;
  /** The link that starts the app. */
  link?: string;
  /** The fields of the push whose tap starts the app. */
  push?: Readonly<Record<string, string>>;
  /** Whether the app was built with the providers' SDKs. */
  hasSdks?: boolean;
  /** In milliseconds since the phone was switched on. */
  now: () => number;
  later: (run: () => void, delay: number) => number;
  forget: (timer: number) => void;
  /** Before any timer, and after what is running. */
  soon: (run: () => void) => void;
  ask: (
    question: Question,
    onAnswer: (answer: Answer) => void,
    onFailure: (reason: string) => void,
  ) => void;
  /** Takes whatever a person could notice or a developer should. */
  complain: (problem: string) => void;
};

declare global {
  var outside: Outside;
}

export const { outside } = globalThis;
