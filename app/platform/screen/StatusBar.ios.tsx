import { useLayoutEffect } from 'react';
import type { StatusBarProps } from 'react-native';

import { createState } from '../shared/createState';

type Wish = Pick<StatusBarProps, 'barStyle' | 'hidden'>;

/** In the order in which they came: the last one that says something holds. */
const wishes = createState<readonly Wish[]>([]);

/** iOS asks the screen that shows, and nobody else. */
export const StatusBar = ({ barStyle, hidden }: StatusBarProps) => {
  useLayoutEffect(() => {
    const wish = { barStyle, hidden };
    wishes.set([...wishes.get(), wish]);
    return () => wishes.set(wishes.get().filter((other) => other !== wish));
  }, [barStyle, hidden]);
  return null;
};

export const useStatusBarOptions = () => {
  const { barStyle, hidden = false } = wishes.use().reduce<Wish>(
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
