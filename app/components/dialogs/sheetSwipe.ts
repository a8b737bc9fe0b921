import { PanResponder } from 'react-native';

import { isScrolledUnder } from './isScrolledUnder';

type Owner = {
  canSwipe: boolean;
  /** The finger is so far below where it began. */
  follow: (distance: number) => void;
  end: (isCompleted: boolean) => void;
};

/** A swipe counts when it went so far, or so fast. */
const FAR_ENOUGH = 100;
const FAST_ENOUGH = 0.8;
/** Before that, the finger may still mean to tap. */
const FIRST_MOVE = 8;

/** Recognises swipes down. It is made once, so that a swipe goes on while its owner is drawn anew. */
export const createSheetSwipe = () => {
  let owner: Owner | undefined;
  let isForContent = false;
  const { panHandlers } = PanResponder.create({
    // Asked of every touch as it begins. What it scrolls back to the top must not then go on to close the sheet.
    onStartShouldSetPanResponderCapture: (event) => {
      isForContent = isScrolledUnder(event);
      return false;
    },
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      Boolean(owner?.canSwipe) && !isForContent && dy > FIRST_MOVE && dy > Math.abs(dx),
    onPanResponderMove: (_, { dy }) => owner?.follow(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => owner?.end(dy > FAR_ENOUGH || vy > FAST_ENOUGH),
    onPanResponderTerminate: () => owner?.end(false),
  });
  return {
    panHandlers,
    setOwner: (latest: Owner) => {
      owner = latest;
    },
  };
};
