import { View } from 'react-native';
import type { StyleProp, ViewInstance, ViewStyle } from 'react-native';

/** A tour explains one element at a time, so one gap is open. */
export const openGap: { current: ViewInstance | null } = { current: null };

const follow = (gap: ViewInstance | null) => {
  openGap.current = gap;
  return () => {
    if (openGap.current === gap) openGap.current = null;
  };
};

/** Stands in the place of the element that a tour draws again over its veil. */
export const GuideGap = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View ref={follow} testID="guide-gap" collapsable={false} style={style} />
);
