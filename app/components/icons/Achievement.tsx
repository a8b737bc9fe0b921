import { Circle, G, Path, Rect } from 'react-native-svg';

import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';

/** A smiling cup among confetti. */
export const Achievement = (props: IconProps) => (
  <Icon viewBox="0 0 184 184" size={184} {...props}>
    <Circle cx={92} cy={96} r={76} fill={Colors.PATTENS_BLUE_1} stroke="none" />
    <Path
      d="M60 62H44c0 20 7 31 22 33M124 62h16c0 20-7 31-22 33"
      stroke={Colors.MOON_YELLOW}
      strokeWidth={7}
    />
    <G stroke="none">
      <Path d="M85 112h14l4 24H81Z" fill={Colors.MOON_YELLOW} />
      <Path d="M58 52h68v30a34 34 0 0 1-68 0Z" fill={Colors.SUNGLOW} />
      <Rect x={54} y={46} width={76} height={10} rx={5} fill={Colors.MUSTARD} />
      <Rect x={66} y={134} width={52} height={16} rx={5} fill={Colors.LIGHT_BLUE} />
      <Circle cx={80} cy={74} r={3.5} fill={Colors.JAGUAR} />
      <Circle cx={104} cy={74} r={3.5} fill={Colors.JAGUAR} />
      <Circle cx={22} cy={48} r={4} fill={Colors.LIGHT_BLUE} />
      <Circle cx={168} cy={138} r={4} fill={Colors.SUNGLOW} />
      <Circle cx={118} cy={12} r={3} fill={Colors.TURQUOISE_MEDIUM} />
      <Path d="M154 20q2 12 14 14-12 2-14 14-2-12-14-14 12-2 14-14Z" fill={Colors.SUNGLOW} />
      <Path
        d="M20 126q1.5 8.5 10 10-8.5 1.5-10 10-1.5-8.5-10-10 8.5-1.5 10-10Z"
        fill={Colors.SUNGLOW}
      />
    </G>
    <Path
      d="M77 85h30a15 15 0 0 1-30 0Z"
      fill={Colors.WHITE}
      stroke={Colors.JAGUAR}
      strokeWidth={3}
    />
    <Path d="M46 16l6 10M174 80l7-3" stroke={Colors.TURQUOISE_MEDIUM} strokeWidth={4} />
  </Icon>
);
