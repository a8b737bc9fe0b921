/*
 * Draws three dots, each as wide as the line, hence the heavier 2.75.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const MoreIcon = (props: IconProps) => (
  <Icon line="M6 12v.01M12 12v.01M18 12v.01" lineWidth={2.75} {...props} />
);
