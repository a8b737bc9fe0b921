import { memo, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { ReactNode, Ref } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

import { useReducedMotion } from './motion';
import { useScreenReader } from './useScreenReader';

export type CarouselHandle = {
  snapToItem: (index: number) => void;
  /** From where it is going, so that each of several quick presses counts. */
  turnBy: (step: number) => void;
};

type Props<Item> = {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** Each item is as wide as the carousel. */
  width: number;
  /** The item that shows at first. */
  firstItem?: number;
  scrollEnabled?: boolean;
  /** For a few pages that keep their place, such as lists: all of them stay drawn. */
  keepsPages?: boolean;
  /**
   * How many are drawn on either side. With two, quick swipes, which come to rest at no page between, find the next
   * pictures loaded; photos of full size are too large for that.
   */
  pagesAhead?: number;
  /** Called with the item that the carousel has come to rest at. */
  onSnapToItem?: (index: number) => void;
  /** Milliseconds: moves on by itself up to the last item, but not while it is read out or people want less motion. */
  autoplay?: { delay: number; interval: number };
  ref?: Ref<CarouselHandle>;
};

type FrameProps = { width: number; isActive: boolean; children: ReactNode };

/** Those that hold nothing are not drawn anew with each turn: there may be a thousand photos. */
const Frame = memo(function Frame({ width, isActive, children }: FrameProps) {
  return (
    <View aria-hidden={!isActive} collapsable={false} style={{ width, flexGrow: 1 }}>
      {children}
    </View>
  );
});

/** Pages side by side, to be swiped through. Only those near the one in view are drawn. */
export const Carousel = <Item,>({
  data,
  renderItem,
  width,
  firstItem = 0,
  scrollEnabled = true,
  keepsPages = false,
  pagesAhead = 2,
  onSnapToItem,
  autoplay,
  ref,
}: Props<Item>) => {
  const scroller = useRef<ScrollViewInstance>(null);
  const isMotionReduced = useReducedMotion();
  const [active, setActive] = useState(firstItem);
  /** What is in view while the pages move; at rest the same as `active`. */
  const [inView, setInView] = useState(firstItem);
  const [start] = useState({ x: firstItem * width, y: 0 });
  /** The width at which the pages were last put in their place. */
  const placedAt = useRef(firstItem === 0 ? width : 0);
  const [isHeld, setIsHeld] = useState(false);
  /** Where a move that was asked for ends; the items on its way are not stopped at. */
  const target = useRef<number>(undefined);
  /** With each move, the time begins anew after which the pages move on by themselves. */
  const [moves, setMoves] = useState(0);

  const scrollTo = (x: number, animated: boolean) => {
    const scroll = () => scroller.current?.scrollTo({ x, y: 0, animated });
    scroll();
    // Android may do so before it lays out wider or further pages, and gets no further than the old ones reach.
    if (Platform.OS === 'android' && !animated) requestAnimationFrame(scroll);
  };

  const snapToItem = (index: number) => {
    if (index < 0 || index >= data.length) return;
    // No move may follow that could end the wait for it.
    target.current = index === active ? undefined : index;
    scrollTo(index * width, !isMotionReduced);
    setMoves((count) => count + 1);
  };
  const turnBy = (step: number) => snapToItem((target.current ?? active) + step);
  useImperativeHandle(ref, () => ({ snapToItem, turnBy }));

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser tells of a last move after the pages are gone, as if they stood at the first.
    if (Platform.OS === 'web' && !scroller.current) return;
    const position = nativeEvent.contentOffset.x / width;
    const index = Math.round(position);
    setInView(index);
    if (Math.abs(position - index) > 0.01) return;
    if (target.current !== undefined && target.current !== index) return;
    target.current = undefined;
    if (index === active) return;
    setActive(index);
    onSnapToItem?.(index);
  };

  // A browser takes no first offset, and Android none before the pages have their size. Where a tablet is turned, a phone
  // unfolded or the screen split, Android would go on showing what then lies there: another page, or parts of two.
  const keepPlace = (contentWidth: number) => {
    if (placedAt.current === width || contentWidth === 0) return;
    const x = placedAt.current ? (target.current ?? active) * width : start.x;
    placedAt.current = width;
    scrollTo(x, false);
  };

  const hold = () => {
    target.current = undefined;
    setIsHeld(true);
  };

  /** A touchpad takes over a move that was asked for, which then ends elsewhere. */
  const letGo = () => {
    target.current = undefined;
  };

  const moveOn = useEffectEvent(() => snapToItem(active + 1));
  const { delay = 0, interval = 0 } = autoplay ?? {};
  const isReadOut = useScreenReader();
  const plays = interval > 0 && !isHeld && !isMotionReduced && !isReadOut;
  const isLast = active >= data.length - 1;
  const hasBegun = useRef(false);
  useEffect(() => {
    if (!plays) hasBegun.current = false;
    if (!plays || isLast) return;
    const timer = setTimeout(moveOn, hasBegun.current ? interval : delay + interval);
    hasBegun.current = true;
    return () => clearTimeout(timer);
  }, [active, delay, interval, isLast, moves, plays]);

  return (
    <ScrollView
      ref={scroller}
      // The arrow keys turn the pages.
      tabIndex={Platform.OS === 'web' ? 0 : undefined}
      horizontal
      pagingEnabled
      scrollEnabled={scrollEnabled}
      contentOffset={start}
      onContentSizeChange={keepPlace}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      onTouchStart={hold}
      onTouchEnd={() => setIsHeld(false)}
      onTouchCancel={() => setIsHeld(false)}
      {...(Platform.OS === 'web' && { onWheel: letGo })}
    >
      {data.map((item, index) => (
        // A browser puts each page into a column of its own, a phone all of them into one row.
        <Frame key={index} width={width} isActive={index === active}>
          {(keepsPages || Math.abs(index - inView) <= pagesAhead) && renderItem(item, index)}
        </Frame>
      ))}
    </ScrollView>
  );
};
