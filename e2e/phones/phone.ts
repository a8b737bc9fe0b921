import { readFileSync } from 'node:fs';
import { setTimeout as pause } from 'node:timers/promises';
import { createContext, Script } from 'node:vm';

import { nativeScript, readApp } from './bundles';
import { createRecord } from './engine/record';
import { handling } from './handling';
import type { Contents, Outside, System } from './native/outside';
import type { NativePhone } from './native/phone';
import { createNetwork } from './network';
import { createTimers } from './timers';

type Start = Partial<Omit<Contents, 'system'>> & {
  /** In place of the app that ships. */
  app?: Script;
};

const scripts = new Map<System, { native: Script; app: Script }>();
const scriptsFor = (system: System) => {
  const known = scripts.get(system);
  if (known) return known;
  const native = nativeScript(system);
  const fresh = {
    native: new Script(readFileSync(native, 'utf8'), { filename: native }),
    app: new Script(readApp(system), { filename: `app-${system}.js` }),
  };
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
  { app, stored = {}, secrets = {}, ...given }: Start = {},
) => {
  const problems = new Set<string>();
  const complain = (problem: string) => void problems.add(problem);
  const network = createNetwork(backend, complain);
  const timers = createTimers(network.isBusy);
  const contents = { system, stored, secrets, ...given };
  const record = createRecord(contents);

  const outside: Outside = {
    ...contents,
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
