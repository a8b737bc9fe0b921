import type { Ref } from 'react';
import { ActivityIndicator, Image, StyleSheet, Text, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { TickIcon } from '@/components/icons/TickIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import type { ShopCoupon } from '@/core/shop/records';
import { getCouponsList } from '@/core/shop/shopMappers';
import { translations } from '@/localization/translations';

import type { PromoCodes } from '../../cart/usePromoCodes';
import { CouponInput } from '../../components/CouponInput';
import type { CouponField } from '../../components/CouponInput';
import { purchaseLook as look } from '../../summaries/purchaseLook';

type Props = {
  ref: Ref<CouponField>;
  codes: PromoCodes;
  coupons: readonly ShopCoupon[];
  isLocked: boolean;
  hasOrder: boolean;
};

/** The field for a code, and under it the codes that are applied. */
export const PromoCodeField = ({ ref, codes, coupons, isLocked, hasOrder }: Props) => {
  const message =
    codes.message === 'coupon_applied_success'
      ? {
          messageText: translations.coupon_applied_success,
          messageStyle: styles.success,
          icon: <TickIcon width={16} color={Colors.PERSIAN_GREEN} />,
        }
      : codes.message && { messageText: translations[codes.message] };

  const removal = (code: string) =>
    codes.removingCouponId === code ? (
      <ActivityIndicator aria-label={translations.loading} color={Colors.LIGHT_BLUE} />
    ) : (
      <TextLink
        text={translations.remove}
        label={`${translations.remove} ${code}`}
        disabled={isLocked || codes.isBusy}
        onPress={() => codes.onRemovePromoCode(code)}
      />
    );

  return (
    <View style={styles.raised}>
      <CouponInput
        ref={ref}
        {...message}
        onApplyCoupon={codes.onApplyPromoCode}
        isLoading={codes.isApplying}
        disabled={isLocked || codes.removingCouponId !== undefined}
      />
      {getCouponsList(coupons).map((code) => (
        <View key={code} style={[look.row, styles.code]}>
          <Image
            aria-hidden
            source={global_images.check_mark_blue}
            resizeMode="contain"
            style={styles.tick}
          />
          <Text style={[typography.smallStrong, look.wide]}>{code}</Text>
          {!hasOrder && removal(code)}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  raised: { zIndex: 1 },
  success: { color: Colors.DEEP_SEA },
  code: { minHeight: 44 },
  tick: { width: 16, height: 16 },
});
