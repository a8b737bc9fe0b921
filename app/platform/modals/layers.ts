import { createContext } from 'react';
import type { ReactNode } from 'react';

import { DOUBLE_TAP, onceSeen } from '../screen/onceSeen';
import { createState } from '../shared/createState';

/** From the bottom up. Within a level, what opened last lies on top. */
const levels = ['screen', 'alert', 'blocking', 'notice'] as const;
export type Level = (typeof levels)[number];

export type Layer = {
  id: string;
  level: Level;
  /** Opened, and its screen is the one that shows. Otherwise it waits out of sight, as it is. */
  isShown: boolean;
  content: ReactNode;
  label?: string;
  isUnderPage?: boolean;
  onRequestClose?: () => void;
};

type Shown = {
  layers: readonly Layer[];
  stack: readonly Layer[];
  /** The modal on top. */
  top?: Layer;
  /** What is on top has only just come up, or to light again. */
  isUnseen: boolean;
};

let lastPress = -Infinity;

/** A press in a modal may close it, and the second tap then hits what lay beneath. */
export const notePress = () => {
  lastPress = performance.now();
};

const hosts = new Set<() => void>();

/** The same for what is no layer: the system's alerts, and a page or step that a press replaces. */
export const noteAnswer = () => {
  notePress();
  hosts.forEach((rest) => rest());
};

/** What lies over the screens. */
export const createLayers = () => {
  let layers: readonly Layer[] = [];
  /** The ids of those that show, the latest last. */
  let opened: readonly string[] = [];
  let stopRest = () => {};
  const state = createState<Shown>({ layers, stack: [], isUnseen: false });
  const setUnseen = (isUnseen: boolean) => state.set({ ...state.get(), isUnseen });

  /** Gives whether a press may still be meant for what lay there `since` milliseconds ago. */
  const restFor = (since: number) => {
    stopRest();
    const isUnseen = since < DOUBLE_TAP;
    if (isUnseen) stopRest = onceSeen(() => setUnseen(false), DOUBLE_TAP - since);
    return isUnseen;
  };
  const rest = () => setUnseen(restFor(0));

  const publish = () => {
    const shown = layers.filter(({ isShown }) => isShown).map(({ id }) => id);
    const isNew = (layer?: Layer) => layer !== undefined && !opened.includes(layer.id);
    const open = [...new Set([...opened.filter((id) => shown.includes(id)), ...shown])];
    const stack = levels.flatMap((level) =>
      open.flatMap((id) => layers.filter((layer) => layer.id === id && layer.level === level)),
    );
    const top = stack.filter(({ level }) => level !== 'notice').at(-1);
    const before = state.get();
    const isUnseen =
      top?.id === before.top?.id
        ? before.isUnseen
        : restFor(isNew(top) ? 0 : performance.now() - lastPress);
    opened = open;
    state.set({ layers, stack, top, isUnseen });
  };

  return {
    get: state.get,
    subscribe: state.listen,
    /** For as long as it is drawn. */
    hearAnswers: () => {
      hosts.add(rest);
      return () => void hosts.delete(rest);
    },
    put: (layer: Layer) => {
      layers = layers.some(({ id }) => id === layer.id)
        ? layers.map((other) => (other.id === layer.id ? layer : other))
        : [...layers, layer];
      publish();
    },
    remove: (id: string) => {
      layers = layers.filter((layer) => layer.id !== id);
      publish();
    },
  };
};

export const LayersContext = createContext<ReturnType<typeof createLayers> | undefined>(undefined);
