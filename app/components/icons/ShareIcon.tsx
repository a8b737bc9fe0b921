import { Platform } from 'react-native';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

const boxWithArrow =
  'M12 14.5V3M8 6.5 12 3l4 3.5M8 10H7a2 2 0 0 0-2 2v7a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-7a2 2 0 0 0-2-2h-1';
const node = (x: number, y: number) => `M${x - 2.5} ${y}a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0`;
const joinedDots = `${node(17, 5.5)}${node(6, 12)}${node(17, 18.5)}M8.2 10.7l6.6-3.9M8.2 13.3l6.6 3.9`;

/** In the form that people know from their own phone. */
export const ShareIcon = (props: IconProps) => (
  <Icon line={Platform.OS === 'ios' ? boxWithArrow : joinedDots} {...props} />
);
