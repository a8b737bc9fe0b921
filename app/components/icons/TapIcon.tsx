import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const TapIcon = (props: IconProps) => (
  <Icon
    line="M9 13.75V7.25a1.75 1.75 0 0 1 3.5 0v4.5l4.7 1a2.4 2.4 0 0 1 1.85 2.75l-.65 3.4a2.6 2.6 0 0 1-2.55 2.1h-3.4a3 3 0 0 1-2.35-1.15l-3.7-4.7a1.55 1.55 0 0 1 2.3-2.05ZM6.1 9.3A5 5 0 1 1 15.5 8.5"
    {...props}
  />
);
