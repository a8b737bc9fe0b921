import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const TelegramIcon = (props: IconProps) => (
  <Icon
    line="M20.2 4.1L3.9 10.3a.7.7 0 0 0 0 1.3l5.3 2.1 2.6 5.6a.7.7 0 0 0 1.3-.1L21.1 5a.7.7 0 0 0-.9-.9ZM9.2 13.7L20.6 4.4"
    {...props}
  />
);
