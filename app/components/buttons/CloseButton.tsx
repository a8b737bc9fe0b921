import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { translations } from '@/localization/translations';

import { CloseIconBlack } from '../icons/CloseIconBlack';
import { IconButton } from './IconButton';

type Props = { onPress?: () => void; icon?: ReactNode; style?: StyleProp<ViewStyle> };

/** The cross in the corner of a pop-up or a window. */
export const CloseButton = ({ onPress, icon = <CloseIconBlack />, style }: Props) => (
  <IconButton
    accessible
    accessibilityRole="button"
    accessibilityLabel={translations.close}
    icon={icon}
    onClick={onPress}
    containerStyle={style}
  />
);
