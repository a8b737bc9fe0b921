import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { pressBack } from '@/core/navigation/back';
import { moderateVerticalScale, ScaledSheet } from '@/platform/screen/scaledSizes';
import { controlProps } from '../buttons/accessibilityProps';
import { BackIconBlack } from '../icons/BackIconBlack';
import { IconButton } from '../buttons/IconButton';
import { useStatusBarShift } from './useStatusBarShift';

type Props = { onClickBack?: () => void; customStyle?: StyleProp<ViewStyle> };

const ARROW_TOP = moderateVerticalScale(40);
/** The arrow is 24 high, its touch area 44. */
const REACH = 10;

/** How far the header has moved down, for what is placed by it. */
export const useHeaderShift = () => useStatusBarShift(ARROW_TOP - REACH);

export const HeaderWithBackIcon = ({ onClickBack = pressBack, customStyle }: Props) => {
  const marginTop = useHeaderShift();
  return (
    <View style={[styles.header, { marginTop }, customStyle]}>
      <IconButton
        {...controlProps('back_icon')}
        icon={<BackIconBlack />}
        onClick={onClickBack}
        containerStyle={styles.icon}
      />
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
