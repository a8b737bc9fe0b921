import { navigator } from './navigationService';

export type BackHandler = {
  /** The screen that it belongs to; what lies over all screens has none. */
  screen?: { isFocused: () => boolean };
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

const handlerInCharge = () =>
  handlers.find(({ screen }) => !screen) ?? handlers.find(({ screen }) => screen?.isFocused());

export const hasBackHandler = (of: BackHandler['screen']) =>
  handlers.some(({ screen }) => screen === of);

const hasScreenBelow = () => Boolean(navigator?.isReady() && navigator.canGoBack());

/** False where going back means leaving the app. */
export const hasWayBack = () => Boolean(handlerInCharge()) || hasScreenBelow();

/** What every control for going back does. A handler itself leaves with `navigation.goBack()`. */
export const pressBack = () => {
  const handler = handlerInCharge();
  if (handler) handler.run();
  else if (hasScreenBelow()) navigator?.goBack();
};
