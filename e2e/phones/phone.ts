import { format } from 'node:util';
import type * as Testing from '@testing-library/react-native/pure';
import type * as ExpoCore from 'expo-modules-core';
import type * as React from 'react';
import type * as ReactNative from 'react-native';

import type * as Logging from '@/core/logging/Logger';

import { expoModules } from './native/expoModules';
import { createNetwork } from './native/network';
import { pause, trackTimers } from './native/timers';
import { turboModules } from './native/turboModules';
import { createViews } from './native/views';

// Worklets run on a second engine, which only a phone has.
jest.mock('react-native-worklets', () =>
  jest.requireActual('react-native-worklets/lib/module/mock'),
);

// The tags of native views and the commands sent to them.
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => {
  const tags = new Map<unknown, number>();
  return {
    findNodeHandle: (view: unknown) => {
      if (!view || typeof view === 'number') return view ?? null;
      if (!tags.has(view)) tags.set(view, tags.size + 1);
      return tags.get(view);
    },
    findHostInstance_DEPRECATED: (view: unknown) => view,
    dispatchCommand() {},
    sendAccessibilityEvent() {},
    unstable_batchedUpdates: (run: () => void) => run(),
  };
});

// The preset replaces this script as a whole.
jest.unmock('expo-file-system/legacy');

export type Contents = {
  /** What earlier visits left in the phone's storage and in its keychain. */
  stored?: Readonly<Record<string, string>>;
  secrets?: Readonly<Record<string, string>>;
};

/** Counted in looks and not in seconds: a busy machine takes longer for each. */
const LOOKS = 500;
const BETWEEN_LOOKS = 20;

const installModules = (turbo: ReturnType<typeof turboModules>, ofExpo: Record<string, object>) => {
  const { NativeModules, AppState } = jest.requireActual<typeof ReactNative>('react-native');
  for (const [name, value] of turbo)
    Object.defineProperty(NativeModules, name, { value, configurable: true });
  AppState.currentState = 'active';

  const core = jest.requireMock<typeof ExpoCore>('expo-modules-core');
  const { requireOptionalNativeModule: ofPreset } = core;
  // The app is a build of its own, not a guest in Expo Go.
  const made = new Map<string, { ViewPrototypes?: Record<string, object> } | null>([
    ['ExpoGo', null],
  ]);
  const find = (name: string) => {
    if (!made.has(name)) {
      const answers = ofExpo[name];
      const module = ofPreset(name);
      // The preset hides the module's working emitter behind an empty function.
      if (jest.isMockFunction(module?.addListener)) delete module.addListener;
      made.set(name, answers ? Object.assign(module ?? new expo.NativeModule(), answers) : module);
    }
    return made.get(name);
  };
  const { requireNativeViewManager } = jest.requireActual<typeof ExpoCore>('expo-modules-core');
  Object.assign(core, {
    requireNativeViewManager: (name: string, view?: string) => {
      const View = requireNativeViewManager(name, view);
      Object.assign(View.prototype, find(name)?.ViewPrototypes?.[name]);
      return View;
    },
    requireOptionalNativeModule: find,
    requireNativeModule: (name: string) => {
      const module = find(name);
      if (!module) throw new Error(`${name} needs a stand-in in native/expoModules.ts`);
      return module;
    },
  });
  Object.assign(globalThis, { fetch: jest.requireActual('expo/fetch').fetch });
};

/**
 * A phone that has just been switched on: all scripts, the packages' too, are loaded anew and run
 * as they are, in real time. Only what is native is stood in for.
 */
export const switchOn = (backend: string, { stored = {}, secrets = {} }: Contents = {}) => {
  const problems = new Set<string>();
  const complain = (...values: unknown[]) =>
    void problems.add(
      format(...values.map((value) => (value instanceof Error ? value.stack : value))),
    );
  const network = createNetwork(backend, complain);
  const attendToViews = createViews(complain);

  // Resetting reads every global, and would load this one before its native half is there.
  Reflect.deleteProperty(globalThis, 'fetch');
  jest.resetModules();
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const endTimers = trackTimers(network.isBusy);
  const terminal = { ...console };
  const ignore = () => {};
  Object.assign(console, { error: complain, warn: ignore, info: ignore, log: ignore });
  installModules(turboModules(stored), expoModules(secrets, network));

  const load = <Module extends object>(path: string) => jest.requireActual<Module>(path);
  const testing = load<typeof Testing>('@testing-library/react-native/pure');
  // An exception that the app has caught and reported, as its error page does, is one all the same.
  load<typeof Logging>('@/core/logging/Logger').Logger.error = (error, label) =>
    complain(label, error);

  let drawn: Testing.RenderResult | undefined;
  const check = () => {
    if (problems.size > 0) throw new Error([...problems].join('\n\n'));
  };
  const look = async () => {
    await pause(BETWEEN_LOOKS);
    const hasNews = drawn !== undefined && attendToViews(drawn.UNSAFE_root);
    check();
    return hasNews;
  };
  const texts = () =>
    testing.screen
      .queryAllByText(/\S/)
      .map(({ children }) => children.filter((child) => typeof child === 'string').join(''));

  /** Gives what `find` finds, as soon as it does. */
  const until = async <Found>(what: string, find: () => Found | undefined | false) => {
    for (let looks = 0; looks < LOOKS; looks += 1) {
      await look();
      const found = find();
      if (found) return found;
    }
    throw new Error(`Waited in vain for ${what}. The screen says: ${texts().join(' | ')}`);
  };

  /** Finds a text, label, placeholder or field's value that is not hidden or on a covered screen. */
  const sees = (words: string | RegExp) =>
    until(`"${words}"`, () => {
      return (['PlaceholderText', 'DisplayValue', 'LabelText', 'Text'] as const)
        .flatMap((kind) => testing.screen[`queryAllBy${kind}`](words))
        .at(-1);
    });

  return {
    /** A module as the app on this phone has it. */
    load,
    draw: (Root: React.ComponentType) => {
      drawn = testing.render(load<typeof React>('react').createElement(Root));
    },
    until,
    sees,
    /** Finds a view by its native name, such as "RNCWebView", or by its component's. */
    seesView: (name: string) =>
      until(`the view ${name}`, () =>
        drawn?.UNSAFE_root.findAll(
          ({ type }) => (typeof type === 'string' ? type : type.name) === name,
        ).at(-1),
      ),
    press: async (words: string | RegExp) => testing.fireEvent.press(await sees(words)),
    type: async (placeholder: string, text: string) =>
      testing.fireEvent.changeText(
        await until(placeholder, () =>
          testing.screen.queryAllByPlaceholderText(placeholder).at(-1),
        ),
        text,
      ),
    /** Waits until the requests are answered and what they brought is drawn. */
    settle: async () => {
      for (let calm = 0, looks = 0; calm < 3 && looks < LOOKS; looks += 1)
        calm = (await look()) || network.isBusy() ? 0 : calm + 1;
    },
    /** Fails for what went wrong while the screens were taken down. */
    close: () => {
      drawn?.unmount();
      drawn = undefined;
      check();
    },
    switchOff: async () => {
      try {
        drawn?.unmount();
      } finally {
        network.cut();
        await endTimers();
        Object.assign(console, terminal);
      }
    },
  };
};

export type Phone = ReturnType<typeof switchOn>;
