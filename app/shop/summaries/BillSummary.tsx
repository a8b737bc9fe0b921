import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { HelpBubble } from '@/components/guides/HelpBubble';
import { CloseIconBlack } from '@/components/icons/CloseIconBlack';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { ShopCoupon } from '@/core/shop/records';
import { formatCurrency } from '@/localization/formatters';
import { translations } from '@/localization/translations';

import { purchaseLook as look } from './purchaseLook';

type Props = {
  subtotal?: number;
  shipping?: number;
  total?: number;
  coupons: readonly ShopCoupon[];
  currencyCode?: string;
  /** Codes can be removed. */
  isEditable?: boolean;
  onRemovePromoCode?: (code: string) => void;
  /** The code whose removal is under way. */
  removingCouponId?: string;
  /** Of the lines of the codes. */
  textColor?: StyleProp<TextStyle>;
};

type LineProps = {
  label: string;
  amount: string;
  style: StyleProp<TextStyle>;
  children?: ReactNode;
};

const Line = ({ label, amount, style, children }: LineProps) => (
  <View style={styles.line}>
    <Text style={[style, styles.label]}>{label}</Text>
    {children}
    <Text style={[style, styles.amount]}>{amount}</Text>
  </View>
);

/** Shows the amounts as they are given, and computes none. */
export const BillSummary = ({
  subtotal,
  shipping,
  total,
  coupons,
  currencyCode,
  isEditable = false,
  onRemovePromoCode,
  removingCouponId,
  textColor,
}: Props) => {
  const money = (amount?: number) => formatCurrency(amount, currencyCode);
  const removal = (code: string) =>
    removingCouponId === code ? (
      <ActivityIndicator aria-label={translations.loading} color={Colors.LIGHT_BLUE} />
    ) : (
      <IconButton
        accessible
        accessibilityLabel={`${translations.remove} ${code}`}
        icon={<CloseIconBlack width={11} />}
        onClick={() => onRemovePromoCode?.(code)}
        containerStyle={look.icon}
      />
    );

  return (
    <View style={look.group}>
      <View style={styles.raised}>
        <Line label={translations.subtotal} amount={money(subtotal)} style={typography.small}>
          <HelpBubble text={translations.subtotal_content} />
        </Line>
      </View>
      <Line label={translations.shipping} amount={money(shipping)} style={typography.small} />
      {coupons.length > 0 && (
        <View style={look.lines}>
          <Text style={[typography.small, textColor]}>{translations.promo_code}</Text>
          {coupons.map(({ couponCode = '', couponDiscount }) => (
            <Line
              key={couponCode}
              label={couponCode.toUpperCase()}
              amount={`-${money(couponDiscount)}`}
              style={[typography.smallStrong, textColor]}
            >
              {isEditable && removal(couponCode)}
            </Line>
          ))}
        </View>
      )}
      <View style={look.rule} />
      <Line label={translations.total} amount={money(total)} style={typography.strong} />
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // The open bubble lies over the lines below.
  raised: { zIndex: 1 },
  label: { flexShrink: 1 },
  amount: { flexGrow: 1, textAlign: 'right' },
});
