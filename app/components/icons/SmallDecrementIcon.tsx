import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { minus } from './shapes';

export const SmallDecrementIcon = (props: IconProps) => (
  <Icon line={minus} size={14} viewBox="4 4 16 16" {...props} />
);
