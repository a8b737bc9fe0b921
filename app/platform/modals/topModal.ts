import { createContext } from 'react';

type TopModal = { id: string; requestClose: () => void };

let top: TopModal | undefined;

/** The modal that a way back is meant for, while any is open. */
export const topModal = () => top;

export const setTopModal = (modal: TopModal) => {
  top = modal;
  return () => {
    top = undefined;
  };
};

/** The id of the modal that something is drawn in. */
export const ModalIdContext = createContext<string | undefined>(undefined);
