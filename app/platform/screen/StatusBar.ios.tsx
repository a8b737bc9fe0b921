import { useLayoutEffect, useSyncExternalStore } from 'react';
import type { StatusBarProps } from 'react-native';

type Wish = Pick<StatusBarProps, 'barStyle' | 'hidden'>;

/** In the order in which they came: the last one that says something holds. */
let wishes: readonly Wish[] = [];
const listeners = new Set<() => void>();

const setWishes = (next: typeof wishes) => {
  wishes = next;
  listeners.forEach((listener) => listener());
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** iOS asks the screen that shows, and nobody else. */
export const StatusBar = ({ barStyle, hidden }: StatusBarProps) => {
  useLayoutEffect(() => {
    const wish = { barStyle, hidden };
    setWishes([...wishes, wish]);
    return () => setWishes(wishes.filter((other) => other !== wish));
  }, [barStyle, hidden]);
  return null;
};

export const useStatusBarOptions = () => {
  const heard = useSyncExternalStore(subscribe, () => wishes);
  const { barStyle, hidden = false } = heard.reduce<Wish>(
    (earlier, wish) => ({
      barStyle: wish.barStyle ?? earlier.barStyle,
      hidden: wish.hidden ?? earlier.hidden,
    }),
    {},
  );
  return {
    statusBarStyle: barStyle === 'light-content' ? 'light' : 'dark',
    statusBarHidden: hidden,
  } as const;
};
