import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const ReferIcon = (props: IconProps) => (
  <Icon
    line="M13.25 7.75a3.75 3.75 0 1 1-7.5 0 3.75 3.75 0 0 1 7.5 0ZM9.5 14.75c-3.7 0-6.2 1.5-6.75 4.3A1.2 1.2 0 0 0 3.9 20.5h11.2a1.2 1.2 0 0 0 1.15-1.45c-.55-2.8-3.05-4.3-6.75-4.3ZM18.75 8v6M15.75 11h6"
    size={20}
    {...props}
  />
);
