import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { plus } from './shapes';

export const SmallIncrementIcon = (props: IconProps) => (
  <Icon line={plus} size={14} viewBox="4 4 16 16" {...props} />
);
