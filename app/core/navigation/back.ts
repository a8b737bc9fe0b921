import { topModal } from '@/platform/modals/topModal';

import { navigator } from './navigationService';

type BackHandler = {
  /** The screen that it belongs to; what lies over all screens has none. */
  screen?: { isFocused: () => boolean };
  /** The modal that it is drawn in. */
  modalId?: string;
  /** Of two handlers, the one with the higher turn is asked. */
  turn: number;
  run: () => void;
};

let handlers: readonly BackHandler[] = [];
let turns = 0;
const listeners = new Set<() => void>();

export const nextTurn = () => ++turns;

const setHandlers = (next: readonly BackHandler[]) => {
  handlers = next;
  listeners.forEach((listener) => listener());
};

export const addBackHandler = (handler: BackHandler) => {
  setHandlers([...handlers, handler].sort((one, other) => other.turn - one.turn));
  return () => setHandlers(handlers.filter((other) => other !== handler));
};

export const onBackHandlersChange = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** From the top down: a modal, what else lies over the screens, the screen that shows. */
const handlerInCharge = () => {
  const modal = topModal();
  const near = handlers.filter(({ modalId }) => modalId === modal?.id);
  if (modal) return near[0]?.run ?? modal.requestClose;
  return (near.find(({ screen }) => !screen) ?? near.find(({ screen }) => screen?.isFocused()))
    ?.run;
};

export const hasBackHandler = (of: BackHandler['screen']) =>
  handlers.some(({ screen, modalId }) => screen === of && !modalId);

const hasScreenBelow = () => Boolean(navigator?.isReady() && navigator.canGoBack());

/** False where going back means leaving the app. */
export const hasWayBack = () => Boolean(handlerInCharge()) || hasScreenBelow();

/** What every control for going back does. A handler itself leaves with `navigation.goBack()`. */
export const pressBack = () => {
  const handler = handlerInCharge();
  if (handler) handler();
  else if (hasScreenBelow()) navigator?.goBack();
};
