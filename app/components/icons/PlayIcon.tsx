import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const PlayIcon = (props: IconProps) => (
  <Icon
    solid="M8 5.6v12.8a.6.6 0 0 0 .9.5l10.2-6.4a.6.6 0 0 0 0-1L8.9 5.1a.6.6 0 0 0-.9.5Z"
    {...props}
  />
);
