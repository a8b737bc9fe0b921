import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const SignOut = (props: IconProps) => (
  <Icon
    line="M13.5 4H7a2.5 2.5 0 0 0-2.5 2.5v11A2.5 2.5 0 0 0 7 20h6.5M10 12h10.5M17 8.5l3.5 3.5-3.5 3.5"
    size={20}
    {...props}
  />
);
