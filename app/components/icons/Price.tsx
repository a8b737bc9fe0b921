import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const Price = (props: IconProps) => (
  <Icon
    line="M12.9 3.5H19A1.5 1.5 0 0 1 20.5 5v6.1a2.2 2.2 0 0 1-.65 1.55l-7.1 7.1a2.2 2.2 0 0 1-3.1 0l-5.4-5.4a2.2 2.2 0 0 1 0-3.1l7.1-7.1a2.2 2.2 0 0 1 1.55-.65ZM17.25 7.9a1.15 1.15 0 1 1-2.3 0 1.15 1.15 0 0 1 2.3 0Z"
    size={48}
    tint={Colors.LIGHT_BLUE}
    lineWidth={1.25}
    {...props}
  />
);
