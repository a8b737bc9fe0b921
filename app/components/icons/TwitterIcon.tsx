import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring } from './shapes';

export const TwitterIcon = (props: IconProps) => (
  <Icon line={`${ring}M10.9 8l-1 8M14.6 8l-1 8M8.3 10.4h8M7.8 13.6h8`} {...props} />
);
