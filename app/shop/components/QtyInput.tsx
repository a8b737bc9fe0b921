import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { TouchReach } from '@/components/buttons/TouchReach';
import { LargeDecrementIcon } from '@/components/icons/LargeDecrementIcon';
import { LargeIncrementIcon } from '@/components/icons/LargeIncrementIcon';
import { SmallDecrementIcon } from '@/components/icons/SmallDecrementIcon';
import { SmallIncrementIcon } from '@/components/icons/SmallIncrementIcon';
import { LiveText } from '@/components/text/LiveText';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { MAX_QTY_TO_BE_ORDERED } from '@/core/shop/shopConstants';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  quantity?: number;
  onChangeQuantity: (quantity: number) => void;
  type?: keyof typeof icons;
  showLabel?: boolean;
  isLoading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

const icons = {
  small: { Minus: SmallDecrementIcon, Plus: SmallIncrementIcon },
  large: { Minus: LargeDecrementIcon, Plus: LargeIncrementIcon },
};

const REACH = 7;

/** Steps a quantity that its owner keeps. What 0 means is the owner's matter too. */
export const QtyInput = ({
  quantity = 0,
  onChangeQuantity,
  type = 'small',
  showLabel = false,
  isLoading = false,
  containerStyle,
  iconStyle,
}: Props) => {
  const { Minus, Plus } = icons[type];
  const isFull = quantity >= MAX_QTY_TO_BE_ORDERED;

  const decrease = () => {
    if (quantity < 1) return;
    onChangeQuantity(quantity - 1);
    logEvent(events.subtract_quantity.id);
  };
  const increase = () => {
    if (isFull) return;
    onChangeQuantity(quantity + 1);
    logEvent(events.add_quantity.id);
  };

  const button = (label: string, onPress: () => void, icon: ReactNode) => (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={REACH}
      onPress={onPress}
      style={({ pressed }) => [styles.button, iconStyle, pressed && styles.pressed]}
    >
      <TouchReach by={REACH} />
      {icon}
    </Pressable>
  );

  return (
    <View style={styles.frame}>
      {showLabel && <Text style={typography.smallStrong}>{translations.select_quantity}</Text>}
      <View style={[styles.box, styles[type], containerStyle]}>
        {button(translations.quantity_decrease, decrease, <Minus />)}
        <View style={styles.value}>
          {isLoading ? (
            <ActivityIndicator aria-label={translations.loading} color={Colors.LIGHT_BLUE} />
          ) : (
            <LiveText testID="quantity" style={typography.smallStrong}>
              {quantity}
            </LiveText>
          )}
        </View>
        {button(
          translations.quantity_increase,
          increase,
          <Plus color={isFull ? Colors.DARK_GRAY : Colors.JAGUAR} />,
        )}
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  frame: { gap: 8 },
  box: { flexDirection: 'row', borderWidth: 1, borderColor: Colors.GRAY_80, borderRadius: 8 },
  small: { width: '104@ms', minHeight: '32@ms' },
  large: { width: '152@ms', minHeight: '44@ms' },
  button: { zIndex: 1, width: '28.5%', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.4 },
  value: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderLeftWidth: 1,
    borderColor: Colors.GRAY_92,
  },
});
