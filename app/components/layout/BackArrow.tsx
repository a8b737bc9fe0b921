import type { StyleProp, ViewStyle } from 'react-native';

import { pressArrow } from '@/core/navigation/back';

import { controlProps } from '../buttons/accessibilityProps';
import { IconButton } from '../buttons/IconButton';
import { BackIcon } from '../icons/BackIcon';
import { BackIconBlack } from '../icons/BackIconBlack';

type Props = {
  onPress?: () => void;
  isOnDark?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const BackArrow = ({ onPress, isOnDark = false, disabled, style }: Props) => (
  <IconButton
    {...controlProps('back_icon')}
    icon={isOnDark ? <BackIcon /> : <BackIconBlack />}
    disabled={disabled}
    onClick={() => pressArrow(onPress)}
    containerStyle={style}
  />
);
