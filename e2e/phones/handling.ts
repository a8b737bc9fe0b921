import type { NativePhone } from './native/phone';

/** Counted in looks and not in seconds: a busy machine takes longer for each. */
const LOOKS = 500;
const BETWEEN_LOOKS = 20;
/** So long nothing may happen before the phone counts as at rest. */
const CALM_LOOKS = 5;

type Surroundings = {
  pause: (time: number) => Promise<unknown>;
  isAsking: () => boolean;
  /** What was complained of so far. */
  problems: ReadonlySet<string>;
};

/** What a person does with a phone, each with the wait it takes. */
export const handling = (phone: NativePhone, { pause, isAsking, problems }: Surroundings) => {
  const look = async () => {
    await pause(BETWEEN_LOOKS);
    const hasNews = phone.attendToViews();
    if (problems.size > 0) throw new Error([...problems].join('\n\n'));
    return hasNews;
  };
  const until = async (what: string, isSo: () => boolean) => {
    for (let looks = 0; looks < LOOKS; looks += 1) {
      await look();
      if (isSo()) return;
    }
    throw new Error(`Waited in vain for ${what}. The screen says: ${phone.reads().join(' | ')}`);
  };

  /** Waits until the requests are answered and what they brought is drawn. */
  const settle = async () => {
    for (let calm = 0, looks = 0; calm < CALM_LOOKS && looks < LOOKS; looks += 1)
      calm = (await look()) || isAsking() ? 0 : calm + 1;
  };

  return {
    settle,
    arrivesAt: (route: string) => until(`the route ${route}`, () => phone.isAt(route)),
    /** Waits for a text, label, placeholder or field's value that is not hidden. */
    sees: (words: string | RegExp) => until(`"${words}"`, () => phone.sees(words)),
    /** Waits for a view by its native name, such as "RNCWebView". */
    seesView: (name: string) => until(`the view ${name}`, () => phone.seesView(name)),
    seesNoView: async (name: string) => {
      await settle();
      if (phone.seesView(name)) throw new Error(`There is a view ${name}.`);
    },
    press: (words: string | RegExp) => until(`"${words}"`, () => phone.press(words)),
    /** Without a finger: with a switch, by voice or on a keyboard. */
    choose: (words: string | RegExp) => until(`"${words}"`, () => phone.choose(words)),
    /** Lets the phone tell the app something. */
    hears: async (event: string, payload: unknown, module?: string) =>
      phone.tell(event, payload, module),
    type: (name: string, text: string) => until(name, () => phone.type(name, text)),
  };
};

export type Handling = ReturnType<typeof handling>;
/** One of these acts with what it was given, as `['press', 'Send']`. */
export type Step = {
  [Act in keyof Handling]: [act: Act, ...given: Parameters<Handling[Act]>];
}[keyof Handling];
