import { lazy } from 'react';

import type { Screen } from './ScreenProps';

const PAUSE = 1000;

/** Loads code that a browser has to ask for, which can fail. */
export const loadAgain = async <Loaded>(
  load: () => Promise<Loaded>,
  tries: number,
): Promise<Loaded> => {
  try {
    return await load();
  } catch (error) {
    if (tries <= 1) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    return loadAgain(load, tries - 1);
  }
};

/** A screen whose code is loaded when it is first opened. */
export const lazyScreen = (load: () => Promise<Screen>): Screen =>
  lazy(async () => ({ default: await loadAgain(load, 4) }));
