/*
 * Draws the shared tooth with a lightning bolt on it. The line is thin because size 48 doubles it,
 * from 1.25 to 2.5.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { tooth } from './shapes';

export const Pain = (props: IconProps) => (
  <Icon
    line={`${tooth}M12.75 6.75L10.6 9.5h2.9l-2.1 2.75`}
    size={48}
    tint={Colors.LIGHT_BLUE}
    lineWidth={1.25}
    {...props}
  />
);
