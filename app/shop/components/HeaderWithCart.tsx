import { useId } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { describedProps } from '@/components/buttons/describedProps';
import { CartIcon } from '@/components/icons/CartIcon';
import { BackArrow } from '@/components/layout/BackArrow';
import { HEADER_ROW, useHeaderTop } from '@/components/layout/HeaderWithBackIcon';
import { Colors } from '@/core/constants/Colors';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { shopText } from './shopText';

type Props = {
  count: number;
  onClickBack: () => void;
  onClickCart: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const HEIGHT = moderateScale(48);

/** The top of a shop's screen. It keeps below the status bar by itself. */
export const HeaderWithCart = ({
  count,
  onClickBack,
  onClickCart,
  disabled = false,
  containerStyle,
}: Props) => {
  const marginTop = useHeaderTop() + HEADER_ROW - HEIGHT;
  const countId = useId();
  const button = [styles.button, disabled && styles.disabled];
  return (
    <View style={[styles.header, { marginTop }, containerStyle]}>
      <BackArrow disabled={disabled} onPress={onClickBack} style={button} />
      <View>
        <TouchableOpacity
          {...controlProps('cart_icon')}
          {...(count > 0 && describedProps(countId, String(count)))}
          activeOpacity={0.7}
          disabled={disabled}
          onPress={() => onClickCart()}
          style={button}
        >
          <CartIcon />
        </TouchableOpacity>
        {/* Beside the button, whose name would have to hold any text inside it. */}
        {count > 0 && (
          <View aria-hidden testID="cart count" style={[styles.badge, disabled && styles.disabled]}>
            <Text id={countId} maxFontSizeMultiplier={1.3} style={shopText.badge}>
              {count}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  header: {
    zIndex: 1,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(32) - HEADER_ROW / 2,
  },
  button: { width: HEADER_ROW, height: HEADER_ROW, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  badge: {
    position: 'absolute',
    pointerEvents: 'none',
    top: 3,
    right: 0,
    minWidth: '17@ms',
    alignItems: 'center',
    paddingVertical: 1.5,
    paddingHorizontal: 4,
    borderRadius: 999,
    backgroundColor: Colors.LIGHT_BLUE,
  },
});
