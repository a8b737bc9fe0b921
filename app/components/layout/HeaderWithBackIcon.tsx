import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { moderateVerticalScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { BackArrow } from './BackArrow';
import { useStatusBarShift } from './useStatusBarShift';

type Props = { onClickBack?: () => void; customStyle?: StyleProp<ViewStyle> };

const ARROW_TOP = moderateVerticalScale(40);
/** The arrow is 24 high, its touch area this much. */
export const HEADER_ROW = 44;
const ROW_TOP = ARROW_TOP - (HEADER_ROW - 24) / 2;

/** How far the header has moved down, for what is placed by it. */
export const useHeaderShift = () => useStatusBarShift(ROW_TOP);

/** Where the arrow's row begins, below the window's edge. */
export const useHeaderTop = () => ROW_TOP + useHeaderShift();

export const HeaderWithBackIcon = ({ onClickBack, customStyle }: Props) => {
  const marginTop = useHeaderShift();
  return (
    <View style={[styles.header, { marginTop }, customStyle]}>
      <BackArrow onPress={onClickBack} style={styles.icon} />
    </View>
  );
};

const styles = ScaledSheet.create({
  header: {
    height: '95@mvs',
    alignItems: 'flex-start',
    paddingTop: ARROW_TOP,
    paddingHorizontal: '20@ms',
  },
  icon: { width: 30, height: 24, justifyContent: 'center' },
});
