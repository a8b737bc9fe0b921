import { readFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import { createContext, Script } from 'node:vm';

import { appScript, nativeScript } from './bundles';
import { createRecord } from './engine/record';
import { handling } from './handling';
import type { Outside, System } from './native/outside';
import type { NativePhone } from './native/phone';
import { createNetwork } from './network';
import { createTimers } from './timers';

type Start = Partial<Pick<Outside, 'stored' | 'secrets' | 'link' | 'push' | 'hasSdks'>> & {
  /** In place of the app that ships. */
  app?: Script;
};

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
  { stored = {}, secrets = {}, link, push, hasSdks, app }: Start = {},
) => {
  const problems = new Set<string>();
  const complain = (problem: string) => void problems.add(problem);
  const network = createNetwork(backend, complain);
  const timers = createTimers(network.isBusy);
  const record = createRecord({ system, stored, secrets, link });

  const outside: Outside = {
    system,
    stored,
    secrets,
    link,
    push,
    hasSdks,
    ...timers,
    soon: queueMicrotask,
    ask: record.ofAnswers(network.ask),
    complain,
  };
  const context = createContext({ outside });
  new Script('var self = globalThis, global = globalThis').runInContext(context);
  const shipped = scriptsFor(system);
  shipped.native.runInContext(context);
  const phone: NativePhone = context.phone;
  try {
    (app ?? shipped.app).runInContext(context);
    phone.start();
  } catch (error) {
    complain(String(Object(error).stack ?? error));
  }

  const hands = handling(phone, { pause, isAsking: network.isBusy, problems });
  return {
    ...record.ofSteps(hands),
    system,
    keptUnder: phone.keptUnder,
    askedOfSdks: phone.askedOfSdks,
    /** All that has happened to this phone. */
    visit: record.visit,
    switchOff: () => {
      network.cut();
      timers.end();
    },
  };
};

export type Phone = ReturnType<typeof switchOn>;
