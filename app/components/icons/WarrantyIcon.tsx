import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { shield } from './shapes';

export const WarrantyIcon = (props: IconProps) => (
  <Icon line={`${shield}M8.5 12l2.6 2.6 4.6-5`} {...props} />
);
