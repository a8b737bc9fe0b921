import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { pressBack } from '@/core/navigation/back';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { controlProps } from '../buttons/accessibilityProps';
import { BackIconBlack } from '../icons/BackIconBlack';
import { IconButton } from '../buttons/IconButton';

type Props = { onClickBack?: () => void; customStyle?: StyleProp<ViewStyle> };

export const HeaderWithBackIcon = ({ onClickBack = pressBack, customStyle }: Props) => (
  <View style={[styles.header, customStyle]}>
    <IconButton
      {...controlProps('back_icon')}
      icon={<BackIconBlack />}
      onClick={onClickBack}
      containerStyle={styles.icon}
    />
  </View>
);

const styles = ScaledSheet.create({
  header: {
    height: '95@mvs',
    alignItems: 'flex-start',
    paddingTop: '40@mvs',
    paddingHorizontal: '20@ms',
  },
  icon: { width: 30, height: 24, justifyContent: 'center' },
});
