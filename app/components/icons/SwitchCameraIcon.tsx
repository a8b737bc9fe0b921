import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const SwitchCameraIcon = (props: IconProps) => (
  <Icon
    line="M3.75 11.5A8.3 8.3 0 0 1 18.5 7M20.25 12.5A8.3 8.3 0 0 1 5.5 17M19 3v4.25h-4.25M5 21v-4.25h4.25"
    {...props}
  />
);
