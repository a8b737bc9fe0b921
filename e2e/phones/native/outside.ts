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

/** What a phone holds, and what starts the app. */
export type Contents = {
  system: System;
  /** What earlier visits left in the phone's storage and in its keychain. */
  stored: Readonly<Record<string, string>>;
  secrets: Readonly<Record<string, string>>;
  /** The link that starts the app. */
  link?: string;
  /** The fields of the push whose tap starts the app. */
  push?: Readonly<Record<string, unknown>>;
  /**
   * What the providers' SDKs do, of which the app then asks what it asks of the development back-end otherwise.
   * They are missing where the scripts are newer than the phone's app.
   */
  sdks?: 'answer' | 'answer late' | 'refuse' | 'hang' | 'throw' | 'missing';
  /** What the campaigns' SDK tells of the message whose tap starts the app. */
  campaign?: object;
};

/** What lies beyond a phone's own engine. It stands in the global `outside` before anything runs. */
export type Outside = Contents & {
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
