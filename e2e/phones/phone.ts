import { readFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import { createContext, Script } from 'node:vm';

import { appScript, nativeScript } from './bundles';
import type { Outside, System } from './native/outside';
import type { NativePhone } from './native/phone';
import { createNetwork } from './network';
import { createTimers } from './timers';

type Contents = Partial<Pick<Outside, 'stored' | 'secrets'>>;

/** Counted in looks and not in seconds: a busy machine takes longer for each. */
const LOOKS = 500;
const BETWEEN_LOOKS = 20;
/** So long nothing may happen before the phone counts as at rest. */
const CALM_LOOKS = 5;

const read = (file: string) => new Script(readFileSync(file, 'utf8'), { filename: file });

const scripts = new Map<System, { native: Script; app: Script }>();
const scriptsFor = (system: System) => {
  const known = scripts.get(system);
  if (known) return known;
  const fresh = { native: read(nativeScript(system)), app: read(appScript(system)) };
  scripts.set(system, fresh);
  return fresh;
};

/**
 * A phone that has just been switched on and starts the app: the scripts that ship run as they are,
 * in real time. Only what is native is stood in for.
 */
export const switchOn = (
  system: System,
  backend: string,
  { stored = {}, secrets = {} }: Contents = {},
) => {
  const problems = new Set<string>();
  const complain = (problem: string) => void problems.add(problem);
  const network = createNetwork(backend, complain);
  const timers = createTimers(network.isBusy);

  const outside: Outside = {
    system,
    stored,
    secrets,
    ...timers,
    soon: queueMicrotask,
    ask: network.ask,
    complain,
  };
  const context = createContext({ outside });
  new Script('var self = globalThis, global = globalThis').runInContext(context);
  const { native, app } = scriptsFor(system);
  native.runInContext(context);
  const phone: NativePhone = context.phone;
  try {
    app.runInContext(context);
    phone.start();
  } catch (error) {
    complain(String(Object(error).stack ?? error));
  }

  const check = () => {
    if (problems.size > 0) throw new Error([...problems].join('\n\n'));
  };
  const look = async () => {
    await pause(BETWEEN_LOOKS);
    const hasNews = phone.attendToViews();
    check();
    return hasNews;
  };
  const until = async (what: string, isSo: () => boolean) => {
    for (let looks = 0; looks < LOOKS; looks += 1) {
      await look();
      if (isSo()) return;
    }
    throw new Error(`Waited in vain for ${what}. The screen says: ${phone.reads().join(' | ')}`);
  };

  return {
    openLink: phone.openLink,
    keptUnder: phone.keptUnder,
    /** Waits for a text, label, placeholder or field's value that is not hidden. */
    sees: (words: string | RegExp) => until(`"${words}"`, () => phone.sees(words)),
    /** Waits for a view by its native name, such as "RNCWebView". */
    seesView: (name: string) => until(`the view ${name}`, () => phone.seesView(name)),
    press: (words: string | RegExp) => until(`"${words}"`, () => phone.press(words)),
    type: (placeholder: string, text: string) =>
      until(placeholder, () => phone.type(placeholder, text)),
    /** Waits until the requests are answered and what they brought is drawn. */
    settle: async () => {
      for (let calm = 0, looks = 0; calm < CALM_LOOKS && looks < LOOKS; looks += 1)
        calm = (await look()) || network.isBusy() ? 0 : calm + 1;
    },
    switchOff: () => {
      network.cut();
      timers.end();
    },
  };
};

export type Phone = ReturnType<typeof switchOn>;
