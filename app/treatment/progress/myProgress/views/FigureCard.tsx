import type { ComponentType } from 'react';
import { Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import type { IconProps } from '@/components/icons/Icon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { progressLook } from '../../progressLook';

type Props = {
  Icon: ComponentType<IconProps>;
  label: string;
  /** Without it the card shows dashes. */
  value: string | number | undefined;
  unit?: string;
  /** How much of its goal it is, from 0 to 1. */
  share?: number;
};

const SIZE = 64;
const STROKE = 6;
const ring = { cx: SIZE / 2, cy: SIZE / 2, r: (SIZE - STROKE) / 2, strokeWidth: STROKE };
const AROUND = 2 * Math.PI * ring.r;

/** One figure of the summary. The ring around its icon closes, and turns green, at the goal. */
export const FigureCard = ({ Icon, label, value, unit, share = 0 }: Props) => {
  const color = share >= 1 ? Colors.PERSIAN_GREEN : Colors.LIGHT_BLUE;
  return (
    <View accessible style={[progressLook.card, styles.card]}>
      <View aria-hidden style={styles.dial}>
        <View style={styles.fromTheTop}>
          <Svg width={SIZE} height={SIZE}>
            <Circle {...ring} fill={Colors.WHITE} stroke={Colors.SOLITUDE_GRAY} />
            {share > 0 && (
              <Circle
                {...ring}
                fill="none"
                stroke={color}
                strokeLinecap="round"
                strokeDasharray={[AROUND * Math.min(share, 1), AROUND]}
              />
            )}
          </Svg>
        </View>
        <View>
          <Icon width={26} color={color} />
        </View>
      </View>
      <Text style={[typography.smallStrong, progressLook.rest]}>{label}</Text>
      <Text style={[typography.heading, styles.value]}>
        {value ?? '--'}
        {unit && value !== undefined ? <Text style={typography.note}>{`\n${unit}`}</Text> : null}
      </Text>
    </View>
  );
};

const styles = ScaledSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  dial: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  fromTheTop: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  value: { lineHeight: '26@ms', textAlign: 'right' },
});
