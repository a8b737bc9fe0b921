import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import type { ViewInstance } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { RetakeIcon } from '../icons/RetakeIcon';
import { typography } from '../text/typography';
import type * as Phone from './PullToRefresh';
import { useRefreshing } from './useRefreshing';

const BAR_HEIGHT = 44;
/** The list follows the finger by this share of its way. */
const RESISTANCE = 0.5;

const isScrolled = (target: EventTarget | null, frame: Element): boolean =>
  target instanceof Element &&
  target !== frame &&
  (target.scrollTop > 0 || isScrolled(target.parentElement, frame));

/** How far a finger holds the list down from its top. */
const usePull = (onPulled: () => void) => {
  const frame = useRef<ViewInstance>(null);
  const [pull, setPull] = useState(0);
  const pulled = useEffectEvent(onPulled);

  useEffect(() => {
    const element: unknown = frame.current;
    if (!(element instanceof HTMLElement)) return;
    let from: Touch | undefined;
    let way = 0;

    const start = ({ touches, target }: TouchEvent) => {
      from = touches.length === 1 && !isScrolled(target, element) ? touches[0] : undefined;
    };
    const move = (event: TouchEvent) => {
      const to = event.touches[0];
      if (!from || !to) return;
      const down = to.clientY - from.clientY;
      // What begins upward or sideways is a scroll or a swipe to its end.
      if (way === 0 && down < Math.abs(to.clientX - from.clientX)) {
        from = undefined;
        return;
      }
      // The browser would reload the whole app.
      if (event.cancelable) event.preventDefault();
      way = Math.min(Math.max(down * RESISTANCE, 0), BAR_HEIGHT * 2);
      setPull(way);
    };
    const end = ({ type }: TouchEvent) => {
      if (type === 'touchend' && way >= BAR_HEIGHT) pulled();
      from = undefined;
      way = 0;
      setPull(0);
    };

    const listening = new AbortController();
    const { signal } = listening;
    element.addEventListener('touchstart', start, { signal, passive: true });
    element.addEventListener('touchmove', move, { signal, passive: false });
    element.addEventListener('touchend', end, { signal });
    element.addEventListener('touchcancel', end, { signal });
    return () => listening.abort();
  }, []);

  return { frame, pull };
};

/** A finger pulls, as on a phone. A mouse has a button above the list; the keyboard finds the same one. */
export const PullToRefresh: typeof Phone.PullToRefresh = ({ onRefresh, children }) => {
  const { isRefreshing, refresh } = useRefreshing(onRefresh);
  const { frame, pull } = usePull(refresh);
  const [hasMouse] = useState(() => matchMedia('(hover: hover)').matches);
  const [isFocused, setIsFocused] = useState(false);
  const isOpen = hasMouse || isFocused || isRefreshing;

  return (
    <View ref={frame} style={styles.frame}>
      <View style={[styles.bar, { height: Math.max(pull, isOpen ? BAR_HEIGHT : 0) }]}>
        <Pressable
          role="button"
          aria-label={translations.refresh}
          aria-busy={isRefreshing}
          onPress={refresh}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          {isRefreshing ? (
            <ActivityIndicator aria-hidden size={18} color={Colors.LIGHT_BLUE} />
          ) : (
            <RetakeIcon width={18} color={Colors.LIGHT_BLUE} />
          )}
          <Text style={styles.text}>{translations.refresh}</Text>
        </Pressable>
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1 },
  bar: { alignItems: 'center', justifyContent: 'flex-end', overflow: 'hidden' },
  button: {
    height: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: BAR_HEIGHT / 2,
    outlineOffset: -2,
  },
  pressed: { opacity: 0.5 },
  text: { ...typography.smallStrong, color: Colors.CERULEAN },
});
