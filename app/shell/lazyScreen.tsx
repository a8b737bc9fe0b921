import { useLayoutEffect, useState } from 'react';
import type { ComponentType } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { CustomLoader } from '@/components/loading/CustomLoader';
import { withinTime } from '@/platform/device/timeLimit';
import { useTimeout } from '@/platform/device/useTimeout';
import { StatusBar } from '@/platform/screen/StatusBar';

import { ErrorBoundary } from './ErrorBoundary';

const PAUSE = 1000;
/** For each try: a browser itself would wait for minutes. */
const PATIENCE = 15_000;

/** Loads code that a browser has to ask for, which can fail or never come. */
export const loadAgain = async <Loaded,>(
  load: () => Promise<Loaded>,
  tries = 4,
): Promise<Loaded> => {
  try {
    return await withinTime(PATIENCE, load);
  } catch (error) {
    if (tries <= 1) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    return loadAgain(load, tries - 1);
  }
};

const loaders = new WeakMap<object, () => Promise<unknown>>();

/** Loads the code of a screen that will probably be opened next. */
export const preloadScreen = async (screen: object) => {
  await loaders.get(screen)?.();
};

let latestLoad: Promise<unknown> = Promise.resolve();

/** Ends once the screen that was opened last has its code. */
export const screenIsLoaded = () => latestLoad;

const BLINK = 500;

/** Most code comes at once: only a longer wait is shown. */
const Wait = () => {
  const [isLong, setIsLong] = useState(false);
  useTimeout(() => setIsLong(true), BLINK, true);
  return (
    <View testID="screen-wait" style={StyleSheet.absoluteFill}>
      <StatusBar barStyle="dark-content" />
      {isLong && <CustomLoader />}
    </View>
  );
};

/** In a browser it takes the screen's own place: Back leads to the page before it, with what was typed there. */
const failure = (error: unknown) => {
  const Lost = () => {
    throw error;
  };
  const Failure = () => (
    <ErrorBoundary>
      <Lost />
    </ErrorBoundary>
  );
  // Phones try again by drawing all screens anew.
  return Platform.OS === 'web' ? Failure : Lost;
};

/**
 * A screen whose code is loaded when it is first opened. React's own `lazy` would keep the page empty
 * for 300 ms each time, also on phones, where the code is there at once.
 */
export const lazyScreen = <Props extends object, Name extends string>(
  load: () => Promise<NoInfer<Record<Name, ComponentType<Props>>>>,
  exportName: Name,
): ComponentType<Props> => {
  let loaded: ComponentType<Props> | undefined;
  const loadOnce = async () => (loaded ??= (await loadAgain(load))[exportName]);

  const LazyScreen = (props: Props) => {
    const [Loaded, setLoaded] = useState(() => loaded);

    useLayoutEffect(() => {
      if (Loaded) return;
      let isOpen = true;
      const show = (screen: ComponentType<Props>) => isOpen && setLoaded(() => screen);
      latestLoad = loadOnce().then(show, (error) => show(failure(error)));
      return () => {
        isOpen = false;
      };
    }, [Loaded]);

    return Loaded ? <Loaded {...props} /> : <Wait />;
  };

  loaders.set(LazyScreen, loadOnce);
  return LazyScreen;
};
