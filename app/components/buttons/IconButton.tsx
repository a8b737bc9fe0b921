import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import type { AccessibilityRole, StyleProp, ViewStyle } from 'react-native';

import { webRole } from './accessibilityProps';
import { TouchReach } from './TouchReach';

type Props = {
  icon?: ReactNode;
  onClick?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  testID?: string;
};

// Icons are drawn smaller than a fingertip: what surrounds them belongs to the touch area.
const REACH = 10;

export const IconButton = ({
  icon,
  onClick,
  disabled = false,
  containerStyle,
  accessible = false,
  accessibilityLabel,
  accessibilityRole = 'imagebutton',
  testID,
}: Props) => (
  <TouchableOpacity
    accessible={accessible}
    accessibilityLabel={accessibilityLabel}
    accessibilityRole={webRole(accessibilityRole)}
    activeOpacity={0.7}
    disabled={disabled}
    hitSlop={REACH}
    onPress={onClick}
    style={containerStyle}
    testID={testID}
  >
    <TouchReach by={REACH} />
    {icon}
  </TouchableOpacity>
);
