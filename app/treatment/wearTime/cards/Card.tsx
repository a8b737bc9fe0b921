import type { ComponentType } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { ChevronRightBlack } from '@/components/icons/ChevronRightBlack';
import type { IconProps } from '@/components/icons/Icon';
import { PencilIcon } from '@/components/icons/PencilIcon';
import { GradientSurface } from '@/components/layout/GradientSurface';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

export const CARD_HEIGHT = moderateScale(80);

export type CardButtonProps = {
  /** A chevron that opens the wear log. */
  hasWearIcon?: boolean;
  /** A pencil that opens the day's correction. */
  hasEditIcon?: boolean;
  /** Off hides both. */
  showWearLogIcon?: boolean;
  onPressWearLogIcon?: () => void;
  onPressEditIcon?: () => void;
};

type Props = CardButtonProps & {
  startColor: string;
  endColor: string;
  /** Where the gradient runs to, in degrees clockwise from the top; without one it runs down. */
  angle?: number;
  heading: string;
  icon: ComponentType<IconProps>;
  numerator?: string | number;
  denominator?: string | number;
  /** The unit. */
  subHeading?: string;
  cardStyle?: StyleProp<ViewStyle>;
  isLoading?: boolean;
};

const gradientLine = (angle: number) => {
  const [x, y] = [Math.sin((angle * Math.PI) / 180) / 2, -Math.cos((angle * Math.PI) / 180) / 2];
  return { start: { x: 0.5 - x, y: 0.5 - y }, end: { x: 0.5 + x, y: 0.5 + y } };
};

/** One figure of the treatment against its target. */
export const Card = ({
  startColor,
  endColor,
  angle = 0,
  heading,
  icon: HeadingIcon,
  numerator = '',
  denominator = '',
  subHeading = '',
  cardStyle,
  hasWearIcon = false,
  hasEditIcon = false,
  showWearLogIcon = true,
  onPressWearLogIcon,
  onPressEditIcon,
  isLoading = false,
}: Props) => {
  if (isLoading)
    return (
      <View style={[styles.frame, cardStyle]}>
        <CustomSkeleton customStyle={styles.skeleton} />
      </View>
    );

  const hasButton = showWearLogIcon && (hasWearIcon || hasEditIcon);
  return (
    <GradientSurface
      colors={[startColor, endColor]}
      {...(angle !== 0 && gradientLine(angle))}
      style={[styles.frame, styles.card, cardStyle]}
    >
      <View accessible style={styles.texts}>
        <View style={styles.headingRow}>
          <HeadingIcon color={Colors.WHITE} width={moderateScale(15)} />
          <Text style={styles.heading}>{heading}</Text>
        </View>
        <Text style={styles.value}>
          {hasButton ? numerator : numerator || '--'}
          <Text style={styles.target}>
            {`${denominator === '' ? '' : `/${denominator}`} ${subHeading}`.trimEnd()}
          </Text>
        </Text>
      </View>
      {hasButton && (
        <TouchableOpacity
          {...controlProps(hasWearIcon ? 'view_past_wear_time' : 'edit_past_wear_time')}
          activeOpacity={0.7}
          onPress={hasWearIcon ? onPressWearLogIcon : onPressEditIcon}
          style={styles.button}
        >
          {hasWearIcon && <ChevronRightBlack color={Colors.WHITE} />}
          {hasEditIcon && <PencilIcon color={Colors.WHITE} width={moderateScale(20)} />}
        </TouchableOpacity>
      )}
    </GradientSurface>
  );
};

const styles = ScaledSheet.create({
  frame: { width: '100%', minHeight: CARD_HEIGHT, borderRadius: '12@ms' },
  skeleton: { height: CARD_HEIGHT, borderRadius: '12@ms' },
  card: { flexDirection: 'row', alignItems: 'center', padding: '12@ms' },
  texts: { flex: 1, gap: 4 },
  headingRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  heading: { ...typography.captionStrong, color: Colors.WHITE, flexShrink: 1 },
  value: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '26@ms',
    lineHeight: '32@ms',
    fontVariant: ['tabular-nums'],
    color: Colors.WHITE,
  },
  target: { fontSize: '16@ms' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: Colors.BLACK_BEAN,
  },
});
