import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const UploadIcon = (props: IconProps) => (
  <Icon
    line="M12 15.5v-12M7 8.5l5-5 5 5M4 16.5V18a2.5 2.5 0 0 0 2.5 2.5h11A2.5 2.5 0 0 0 20 18v-1.5"
    {...props}
  />
);
