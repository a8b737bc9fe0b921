import type { ReactNode } from 'react';
import { RefreshControl } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';

import { useRefreshing } from './useRefreshing';

type Props = {
  /** The spinner shows until this is done. */
  onRefresh: () => Promise<unknown>;
  /** Android and the browser hand in these two: there the control stands around what scrolls. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The `refreshControl` of a list or a page. */
export const PullToRefresh = ({ onRefresh, ...scrolled }: Props) => {
  const { isRefreshing, refresh } = useRefreshing(onRefresh);
  return (
    <RefreshControl
      {...scrolled}
      refreshing={isRefreshing}
      onRefresh={refresh}
      colors={[Colors.LIGHT_BLUE]}
      tintColor={Colors.LIGHT_BLUE}
    />
  );
};
