import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { eyes, ring } from './shapes';

export const Sadness = (props: IconProps) => (
  <Icon line={`${ring}${eyes}M8 16.25a4.75 4.75 0 0 1 8 0`} size={40} lineWidth={1.5} {...props} />
);
