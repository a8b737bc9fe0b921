import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring, tickInRing } from './shapes';

export const TickWithCircle = (props: IconProps) => (
  <Icon line={`${ring}${tickInRing}`} {...props} />
);
