import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const RetakeIcon = (props: IconProps) => (
  <Icon line="M4.3 9.3A8.25 8.25 0 1 1 3.75 12.5M4 4.5v5h5" {...props} />
);
