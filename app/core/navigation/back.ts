import { topModal } from '@/platform/modals/topModal';
import { ARROW_DOUBLE_TAP, onceSeen } from '@/platform/screen/onceSeen';
import { createState } from '@/platform/shared/createState';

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

const handlers = createState<readonly BackHandler[]>([]);
let turns = 0;

export const nextTurn = () => ++turns;

export const addBackHandler = (handler: BackHandler) => {
  handlers.set([...handlers.get(), handler].sort((one, other) => other.turn - one.turn));
  return () => handlers.set(handlers.get().filter((other) => other !== handler));
};

export const onBackHandlersChange = handlers.listen;

/** From the top down: a modal, what else lies over the screens, the screen that shows. */
const handlerInCharge = () => {
  const modal = topModal();
  const near = handlers.get().filter(({ modalId }) => modalId === modal?.id);
  if (modal) return near[0]?.run ?? modal.requestClose;
  return (near.find(({ screen }) => !screen) ?? near.find(({ screen }) => screen?.isFocused()))
    ?.run;
};

export const hasBackHandler = (of: BackHandler['screen']) =>
  handlers.get().some(({ screen, modalId }) => screen === of && !modalId);

const hasScreenBelow = () => Boolean(navigator?.isReady() && navigator.canGoBack());

/** False where going back means leaving the app. */
export const hasWayBack = () => Boolean(handlerInCharge()) || hasScreenBelow();

/** What every control for going back does. A handler itself leaves with `navigation.goBack()`. */
export const pressBack = () => {
  const handler = handlerInCharge();
  if (handler) handler();
  else if (hasScreenBelow()) navigator?.goBack();
};

/** What the last arrow led to has only just come up. */
export const isBackUnseen = createState(false);

/** What every arrow does, also one with a way of its own. */
export const pressArrow = (goBack = pressBack) => {
  // A busy phone takes the second tap before anything new is drawn.
  if (isBackUnseen.get()) return;
  isBackUnseen.set(true);
  onceSeen(() => isBackUnseen.set(false), ARROW_DOUBLE_TAP);
  goBack();
};
