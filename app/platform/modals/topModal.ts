import { createContext } from 'react';

type TopModal = { id: string; requestClose: () => void };

let top: TopModal | undefined;
const listeners = new Set<() => void>();

/** The modal that a way back is meant for, while any is open. */
export const topModal = () => top;

export const setTopModal = (modal: TopModal) => {
  top = modal;
  return () => {
    top = undefined;
    listeners.forEach((listener) => listener());
  };
};

/** Hears when the top modal closes, or another comes to lie over it. */
export const onTopModalLeft = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** The id of the modal that something is drawn in. */
export const ModalIdContext = createContext<string | undefined>(undefined);
