import { createContext } from 'react';
import type { ReactNode } from 'react';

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
  onRequestClose?: () => void;
};

/** What lies over the screens. */
export const createLayers = () => {
  let layers: readonly Layer[] = [];
  /** The ids of those that show, the latest last. */
  let opened: readonly string[] = [];
  let state: { layers: readonly Layer[]; stack: readonly Layer[] } = { layers, stack: [] };
  const listeners = new Set<() => void>();

  const publish = () => {
    const shown = layers.filter(({ isShown }) => isShown).map(({ id }) => id);
    opened = [...new Set([...opened.filter((id) => shown.includes(id)), ...shown])];
    const stack = levels.flatMap((level) =>
      opened.flatMap((id) => layers.filter((layer) => layer.id === id && layer.level === level)),
    );
    state = { layers, stack };
    listeners.forEach((listener) => listener());
  };

  return {
    get: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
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
