import { Circle } from 'react-native-svg';

import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

const hand =
  'M88 126v-6.5c0-3-1.4-5.5-4-7.3L35.75 82.2A7.5 7.5 0 0 1 44.25 69.8L68.5 85.5c7 4.5 12.5.5 10.5-6.5L67 38.6A7.5 7.5 0 0 1 81 33.4L91.5 62c2.6-2.8 8.6-3.2 11.4 1.2 4-2.3 9.4-.6 11.3 3.9 4.4-.6 8.3 2 9.4 6.4l2.6 13.5c2 10.5-1 18-5.2 25V126';
const arrows = 'M84 20L97 5M87 4.5l10.2.3.7 10.2M28 92L15 107M25 107.5l-10.2-.3-.7-10.2';

/** Thumb and finger moving apart on a picture. */
export const PinchGuide = (props: IconProps) => (
  <Icon
    line={`${hand}${arrows}`}
    lineWidth={3.5}
    viewBox="0 0 132 132"
    size={160}
    tint={Colors.WHITE}
    {...props}
  >
    <Circle cx={74} cy={36} r={17} stroke={Colors.WHITE} strokeWidth={2} strokeOpacity={0.5} />
    <Circle cx={40} cy={76} r={17} stroke={Colors.WHITE} strokeWidth={2} strokeOpacity={0.5} />
  </Icon>
);
