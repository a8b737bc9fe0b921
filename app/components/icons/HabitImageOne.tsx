import { Circle, G, Path, Rect } from 'react-native-svg';

import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

/** A new habit, drinking water, follows from an old one, brushing teeth. */
export const HabitImageOne = (props: IconProps) => (
  <Icon viewBox="0 0 280 140" size={280} {...props}>
    <G stroke="none">
      <Circle cx={68} cy={74} r={56} fill={Colors.PATTENS_BLUE_1} />
      <Circle cx={212} cy={74} r={56} fill={Colors.PATTENS_BLUE_1} />
      <G transform="rotate(40 68 74)">
        <Rect x={63} y={26} width={10} height={96} rx={5} fill={Colors.LIGHT_BLUE} />
        <Rect x={50} y={30} width={15} height={27} rx={3} fill={Colors.WHITE} />
        <Path d="M50 37h13M50 43.5h13M50 50h13" stroke={Colors.SKY_BLUE_DARK} strokeWidth={2} />
        <Path d="M51 31c-7 1-9 6-6 10-4 4-3 9 1 11 0 4 3 6 6 5Z" fill={Colors.SCANDAL} />
      </G>
      <Path d="M189 42h46l-5 60a6 6 0 0 1-6 5.5h-24a6 6 0 0 1-6-5.5Z" fill={Colors.WHITE} />
      <Path
        d="M191.2 64c7-5 14-5 21 0s14 5 20.8 0l-3 35.5a4 4 0 0 1-4 3.5h-28a4 4 0 0 1-4-3.5Z"
        fill={Colors.LIGHT_BLUE}
      />
      <Circle cx={206} cy={80} r={3} fill={Colors.WHITE} fillOpacity={0.7} />
      <Circle cx={217} cy={90} r={2} fill={Colors.WHITE} fillOpacity={0.7} />
    </G>
    <Path
      d="M108 22c18-16 46-16 64 0M173.5 9.5L172.5 22.5L159.5 21.5"
      stroke={Colors.JAGUAR}
      strokeWidth={3}
    />
  </Icon>
);
