import { StyleSheet, Text, View } from 'react-native';

import { global_images } from '@/core/constants/global_images';

import { staffLook } from '../staffLook';
import { HeaderRow } from './HeaderRow';
import { PictureButton } from './PictureButton';

type Props = {
  text?: string;
  leftIcon?: boolean;
  onPress: () => void;
  rightIcon?: boolean;
  onPressRightIcon?: () => void;
};

export const NavigationHeader = ({
  text = '',
  leftIcon = false,
  onPress,
  rightIcon = false,
  onPressRightIcon,
}: Props) => (
  <HeaderRow onBack={leftIcon ? onPress : undefined}>
    {!leftIcon && <View style={styles.slot} />}
    <Text
      role="heading"
      numberOfLines={1}
      style={[staffLook.title, staffLook.fill, staffLook.centred]}
    >
      {text}
    </Text>
    {rightIcon ? (
      <PictureButton
        source={global_images.settings}
        label="Settings"
        onPress={() => onPressRightIcon?.()}
      />
    ) : (
      <View style={styles.slot} />
    )}
  </HeaderRow>
);

const styles = StyleSheet.create({ slot: { width: 44 } });
