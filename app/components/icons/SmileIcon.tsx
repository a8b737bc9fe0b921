import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { eyes, ring, smileInRing } from './shapes';

export const SmileIcon = (props: IconProps) => (
  <Icon line={`${ring}${eyes}${smileInRing}`} size={20} {...props} />
);
