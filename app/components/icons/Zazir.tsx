import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { eyes, ring, smileInRing } from './shapes';

export const Zazir = (props: IconProps) => (
  <Icon line={`${ring}${eyes}${smileInRing}`} size={40} lineWidth={1.5} {...props} />
);
