import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { cardOutline } from '@/components/layout/cardOutline';
import { Page } from '@/components/layout/Page';
import { EmptyState } from '@/components/loading/EmptyState';
import { FailedState } from '@/components/loading/FailedState';
import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { global_images } from '@/core/constants/global_images';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useSend } from '@/core/requests/useSend';
import { getFilteredUpsellProducts } from '@/core/shop/catalogueChoices';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { canPayIn } from '../checkout/paymentMethods';
import { CouponInput } from '../components/CouponInput';
import type { CouponField } from '../components/CouponInput';
import { useKeptOrder } from '../order/keptOrder';
import { wordsOf } from '../order/orderRules';
import { holdsUpCheckout } from '../order/orderStates';
import { useMissingRows } from '../order/refillCart';
import { BillSummary } from '../summaries/BillSummary';
import { purchaseLook as look } from '../summaries/purchaseLook';
import { UpsellSection } from '../upsell/UpsellSection';
import { CartHeader } from './CartHeader';
import { CartItems } from './CartItems';
import { giftAmountOf, isAllSelected, rowsOf } from './cartRules';
import { belowField, Footer, FooterRoom } from './Footer';
import { GiftBar } from './GiftBar';
import { currentCart } from './loadCart';
import { useCart } from './useCart';
import { useCurrency } from './useCurrency';
import { usePromoCodes } from './usePromoCodes';
import { navigateToShop } from './waysOut';

export const Cart = ({ navigation, route }: ScreenProps<'Cart'>) => {
  const { cart, quantities, changes, isFirstLoad, isLoading, hasFailed, reload } = useCart();
  const giftThreshold = useAppSelector(({ shop }) => shop.giftThreshold);
  const upsellProducts = useAppSelector(({ shop }) => shop.upsellProducts);
  const currency = useCurrency(cart);
  const codes = usePromoCodes(() => changes.settle().then(currentCart));
  const { send, isSending } = useSend();
  const kept = useKeptOrder();
  const missing = useMissingRows();
  const news = kept?.isLeft
    ? translations[wordsOf(kept)]
    : missing.length > 0 &&
      [translations.cart_refilling, ...missing.map(({ name }) => name)].join('\n');
  const canPay = useAppSelector(({ auth }) => canPayIn(auth.countryDetails.countryCode));
  const scrollView = useRef<ScrollViewInstance>(null);
  const promoCode = useRef<CouponField>(null);

  const rows = rowsOf(cart);
  const isEmpty = rows.length === 0;
  const notice = news || (!isEmpty && !canPay && translations.payment_not_available);
  const { checkoutCount } = cart;

  const isHeldUp = kept && holdsUpCheckout(kept);
  const navigateToCheckout = () => {
    if (!isHeldUp && promoCode.current?.applyFirst(scrollView.current)) return;
    void send(changes.settle, {
      leadOn: (isAsShown) => {
        if (!isAsShown) return;
        scrollView.current?.scrollTo({ y: 0 });
        navigation.navigate('Checkout');
      },
    });
  };
  const buttonText = () => {
    // Where the bank still asks about an order, the checkout leads back there, whatever the cart holds.
    if (isHeldUp) return translations.check_again;
    if (isEmpty) return translations.shop_now_cart;
    return checkoutCount > 0
      ? `${translations.checkout} (${checkoutCount})`
      : translations.checkout;
  };

  const filled = (
    <View
      collapsable={false}
      style={[styles.content, (isLoading || codes.isBusy) && styles.untouchable]}
    >
      <CartItems
        items={rows}
        cartItemQuantity={quantities}
        onChangeCartQuantity={changes.onChangeCartQuantity}
        onSelectCartItem={changes.onSelectCartItem}
        deleteCartItem={changes.onDeleteCartItem}
      />
      <UpsellSection
        upsellProducts={getFilteredUpsellProducts(upsellProducts, cart.items)}
        isFetching={isFirstLoad}
        addUpsellProductToCart={changes.addUpsellProductToCart}
      />
      <View style={[look.blocks, styles.summary]}>
        <Text role="heading" style={typography.section}>
          {translations.summary}
        </Text>
        <CouponInput
          ref={promoCode}
          onApplyCoupon={codes.onApplyPromoCode}
          isLoading={codes.isApplying}
          messageText={
            codes.message && codes.message !== 'coupon_applied_success'
              ? translations[codes.message]
              : ''
          }
        />
        <BillSummary
          isEditable
          subtotal={cart.subTotal}
          shipping={cart.shippingCharges}
          total={cart.totalAmount}
          coupons={cart.coupons}
          currencyCode={currency}
          textColor={typography.accent}
          onRemovePromoCode={codes.onRemovePromoCode}
          removingCouponId={codes.removingCouponId}
        />
      </View>
    </View>
  );
  const empty = !isLoading && !news && (
    <EmptyState picture={global_images.empty_cart} title={translations.empty_cart} />
  );

  const onBack = route.params?.comingFrom === 'checkout' ? navigateToShop : undefined;
  if (hasFailed)
    return (
      <Page header={<CartHeader />} onBack={onBack}>
        <FailedState onTryAgain={reload} />
      </Page>
    );
  return (
    <View style={look.wide}>
      <Page
        scrollView={scrollView}
        belowField={belowField}
        header={<CartHeader rowCount={isFirstLoad && isEmpty ? undefined : rows.length} />}
        onBack={onBack}
        isLoading={isLoading && !codes.isBusy}
      >
        {notice && (
          <AlertBox words={notice} style={styles.news}>
            <Text style={typography.smallStrong}>{notice}</Text>
          </AlertBox>
        )}
        {giftThreshold > 0 && (
          <View style={styles.gift}>
            <GiftBar
              threshold={giftThreshold}
              amount={isFirstLoad ? 0 : giftAmountOf(cart)}
              currency={currency}
            />
          </View>
        )}
        {isEmpty ? empty : filled}
        <FooterRoom />
      </Page>
      <Footer
        buttonText={buttonText()}
        onClickButton={isEmpty && !isHeldUp ? navigateToShop : navigateToCheckout}
        step={codes.isBusy ? 'code' : 'checkout'}
        disabled={!isEmpty && !isHeldUp && (checkoutCount === 0 || !canPay)}
        isLoading={isLoading || isSending || codes.isBusy}
        showSelectAll={!isEmpty}
        isAllSelected={!isFirstLoad && isAllSelected(cart)}
        onSelectAll={changes.onSelectAll}
        totalAmount={cart.totalAmount}
        subTotal={cart.subTotal}
        discountAmount={cart.discountAmount}
        currencyCode={currency}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  news: { ...cardOutline, margin: 20, marginTop: 4, padding: 16 },
  gift: { paddingTop: 4, paddingBottom: 12, paddingHorizontal: 20 },
  content: { gap: 12 },
  untouchable: { pointerEvents: 'none' },
  summary: { marginTop: 12 },
});
