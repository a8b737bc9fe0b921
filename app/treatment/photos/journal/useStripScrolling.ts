import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useReducedMotion } from '@/components/layout/motion';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { MediaItem } from '@/core/records/PhotoRecords';

export const CELL = 56;
export const PITCH = 62;

/** A browser tells neither that a drag begins nor that it ends: it has ended when it is so long still. */
const STILL = 150;

type Scroll = NativeSyntheticEvent<NativeScrollEvent>;

export type StripControl = {
  centred: number;
  onCentre: (index: number) => void;
  onDragStart: () => void;
};

/** Keeps the centred thumbnail and the strip's offset in step, whichever of them people move. */
export const useStripScrolling = (
  count: number,
  { centred, onCentre, onDragStart }: StripControl,
) => {
  const list = useRef<FlatList<MediaItem>>(null);
  const isMotionReduced = useReducedMotion();
  const draggedFrom = useRef<number>(undefined);
  /** Where the strip was last sent; until it rests there, it does not move by anybody's hand. */
  const goal = useRef<number | undefined>(centred * PITCH);
  const stillness = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(stillness.current), []);

  const indexAt = (offset: number) => Math.min(Math.max(Math.round(offset / PITCH), 0), count - 1);
  const offsetOf = ({ nativeEvent }: Scroll) => nativeEvent.contentOffset.x;

  const centre = (index: number, animated = !isMotionReduced) => {
    onCentre(index);
    goal.current = index * PITCH;
    list.current?.scrollToOffset({ offset: index * PITCH, animated });
  };

  const beginDrag = () => {
    onDragStart();
    draggedFrom.current ??= centred;
  };

  const endDrag = (offset: number) => {
    if (draggedFrom.current === undefined) return;
    const index = indexAt(offset);
    if (index !== draggedFrom.current) logEvent(events.photo_journal_swiped.id);
    draggedFrom.current = undefined;
    centre(index);
  };

  const follow = (event: Scroll) => {
    if (draggedFrom.current !== undefined) onCentre(indexAt(offsetOf(event)));
  };

  const followInBrowser = (event: Scroll) => {
    const offset = offsetOf(event);
    clearTimeout(stillness.current);
    stillness.current = setTimeout(() => {
      goal.current = undefined;
      endDrag(offset);
    }, STILL);
    if (goal.current !== undefined) return;
    if (draggedFrom.current === undefined && Math.abs(offset - centred * PITCH) > 1) beginDrag();
    follow(event);
  };

  const takeOver = () => {
    goal.current = undefined;
  };

  const handlers = {
    ios: {
      snapToInterval: PITCH,
      onScrollBeginDrag: beginDrag,
      onScroll: follow,
      onMomentumScrollEnd: (event: Scroll) => endDrag(offsetOf(event)),
    },
    android: {
      onScrollBeginDrag: beginDrag,
      onScrollEndDrag: (event: Scroll) => endDrag(offsetOf(event)),
    },
    web: { onScroll: followInBrowser, onTouchMove: takeOver, onWheel: takeOver },
  };
  const system = Platform.OS === 'ios' || Platform.OS === 'android' ? Platform.OS : 'web';
  return { list, centre, scrollProps: handlers[system] };
};
