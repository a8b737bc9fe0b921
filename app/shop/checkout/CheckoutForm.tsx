import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ScrollViewInstance, ViewInstance } from 'react-native';

import { cardOutline } from '@/components/layout/cardOutline';
import { Page } from '@/components/layout/Page';
import { EmptyState } from '@/components/loading/EmptyState';
import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { global_images } from '@/core/constants/global_images';
import { pressBack } from '@/core/navigation/back';
import { aboveHome, land } from '@/core/navigation/landings';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Navigation } from '@/core/navigation/ScreenProps';
import { useIsHeld } from '@/core/requests/useIsHeld';
import { useLoad } from '@/core/requests/useLoad';
import type { ShopCart } from '@/core/store/slices/shop';
import { formatCurrency } from '@/localization/formatters';
import { translations } from '@/localization/translations';

import { itemCountText, selectedRows } from '../cart/cartRules';
import { belowField, Footer, FooterRoom } from '../cart/Footer';
import { useCurrency } from '../cart/useCurrency';
import { navigateToHome, navigateToShop } from '../cart/waysOut';
import type { CouponField } from '../components/CouponInput';
import { HeaderWithCart } from '../components/HeaderWithCart';
import { useMissingRows } from '../order/refillCart';
import { UnsettledOrder } from '../order/UnsettledOrder';
import { PageWithCart } from '../orders/PageWithCart';
import { purchaseLook as look } from '../summaries/purchaseLook';
import { AddressAndContactFields } from './address/AddressAndContactFields';
import { EditAddressModal } from './address/EditAddressModal';
import { fetchVNAddressFields } from './address/fetchVNAddressFields';
import { CheckoutAlert } from './CheckoutAlert';
import { CHECKOUT_ALERT_TYPES } from './checkoutConstants';
import { PaymentWindow } from './payment/PaymentWindow';
import { CartSection } from './sections/CartSection';
import { PaymentSection } from './sections/PaymentSection';
import { PromoCodeField } from './sections/PromoCodeField';
import { ShippingSection } from './sections/ShippingSection';
import { useCheckout } from './useCheckout';
import { canPayBy, PAYMENT_METHODS } from './paymentMethods';

type Props = { opening: ShopCart; navigation: Navigation<'Checkout'> };

const confirm = (orderId: string) => land(aboveHome('OrderConfirmation', { orderId }));

export const CheckoutForm = ({ opening, navigation }: Props) => {
  const checkout = useCheckout(opening, confirm);
  const { cart, total, addresses, codes, method, hasOrder, isLocked, isBusy } = checkout;
  const { countryCode, isEditShipping, isSaving } = addresses;
  const { isCharged } = PAYMENT_METHODS[method];
  const currency = useCurrency(cart);
  const places = useLoad(fetchVNAddressFields, countryCode === 'VN' ? [] : null);
  const [leaveTo, setLeaveTo] = useState<'previous screen' | 'cart'>();
  if (leaveTo && checkout.paymentPage) setLeaveTo(undefined);
  const isHeld = useIsHeld(isBusy && !checkout.paymentPage);
  const isRefilling = useMissingRows().length > 0;

  const scrollView = useRef<ScrollViewInstance>(null);
  const shipping = useRef<ViewInstance>(null);
  const promoCode = useRef<CouponField>(null);
  const wasEditShipping = useRef(isEditShipping);
  // An unfolded cart can fill the screen above the form. Of a view that it only pushes down, a browser tells nothing.
  useEffect(() => {
    if (wasEditShipping.current === isEditShipping) return;
    wasEditShipping.current = isEditShipping;
    const scrollTo = (y: number) => scrollView.current?.scrollTo({ y, animated: false });
    const content = scrollView.current?.getInnerViewRef();
    if (isEditShipping && content) shipping.current?.measureLayout(content, (_, y) => scrollTo(y));
    else scrollTo(0);
  }, [isEditShipping]);

  const isInDoubt = checkout.doubt !== undefined;
  useEffect(() => {
    if (isInDoubt) scrollView.current?.scrollTo({ y: 0 });
  }, [isInDoubt]);

  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : navigateToHome());
  const dropCheckout = () => {
    // The alert can still be pressed while it fades.
    if (!leaveTo) return;
    setLeaveTo(undefined);
    if (leaveTo !== 'cart') return goBack();
    // No checkout stays open under the cart, with an order or a total of its own.
    goBack();
    navigateTo('Cart', { comingFrom: 'checkout' });
  };

  const rows = selectedRows(cart);
  if (rows.length === 0)
    return (
      <PageWithCart title={translations.checkout}>
        {isRefilling ? (
          <UnsettledOrder news="cart_refilling" />
        ) : (
          <EmptyState
            picture={global_images.empty_cart}
            title={translations.empty_cart}
            action={{ text: translations.shop_now_cart, onPress: navigateToShop }}
          />
        )}
      </PageWithCart>
    );

  const buttonText = () => {
    if (isEditShipping) return translations.continue;
    if (checkout.doubt) return translations.check_again;
    if (!isCharged) return translations.place_order;
    return hasOrder && !isBusy ? translations.retry_payment : translations.proceed_to_payment;
  };
  const proceed = () => {
    if (!promoCode.current?.applyFirst(scrollView.current)) checkout.proceed();
  };
  const step = () => {
    if (isEditShipping) return 'address';
    return codes.isBusy ? 'code' : 'order';
  };
  const form = <AddressAndContactFields addresses={addresses} places={places} />;

  return (
    <View style={look.wide}>
      <Page
        scrollView={scrollView}
        belowField={belowField}
        onBack={() => !isHeld && setLeaveTo('previous screen')}
        header={
          <HeaderWithCart
            count={cart.count}
            disabled={isHeld}
            onClickBack={pressBack}
            onClickCart={() => setLeaveTo('cart')}
          />
        }
      >
        <View style={styles.head}>
          <Text role="heading" style={typography.heading}>
            {translations.checkout}
          </Text>
          <View style={look.row}>
            <Text style={typography.note}>{itemCountText(cart.checkoutCount)}</Text>
            <View style={look.upright} />
            <Text style={typography.note}>{formatCurrency(total, currency)}</Text>
          </View>
        </View>
        {checkout.doubt && (
          <AlertBox words={translations[checkout.doubt]} style={styles.doubt}>
            <Text style={typography.smallStrong}>{translations[checkout.doubt]}</Text>
          </AlertBox>
        )}
        <View collapsable={false} style={[styles.sections, isSaving && styles.untouchable]}>
          <CartSection
            checkoutProducts={rows}
            cartSubTotal={cart.subTotal}
            shippingCharges={cart.shippingCharges}
            cartTotalRecalculated={total}
            coupons={cart.coupons}
            currencyCode={currency}
          />
          <View ref={shipping} collapsable={false}>
            <ShippingSection
              addresses={addresses}
              form={form}
              isLocked={isLocked}
              shippingCharges={cart.shippingCharges}
              currencyCode={currency}
            />
          </View>
          <PaymentSection
            addresses={addresses}
            form={form}
            promoCodes={
              <PromoCodeField
                ref={promoCode}
                codes={codes}
                coupons={cart.coupons}
                isLocked={isLocked}
                hasOrder={hasOrder}
              />
            }
            selectedPaymentMethod={method}
            setPaymentMethod={checkout.setMethod}
            isLocked={isLocked}
          />
        </View>
        {!isEditShipping && !checkout.doubt && (
          <Text style={[typography.caption, styles.consent]}>
            {isCharged
              ? translations.by_clicking_proceed_to_payment
              : translations.by_clicking_place_order_button}
          </Text>
        )}
        <FooterRoom />
      </Page>
      <Footer
        buttonText={buttonText()}
        onClickButton={proceed}
        step={step()}
        disabled={addresses.hasEmptyOrErrorField || !(isEditShipping || canPayBy(method))}
        isLoading={isBusy || codes.isBusy}
        isSaving={isSaving}
        shouldHideButton={addresses.isEditOpen}
        totalAmount={total}
        subTotal={cart.subTotal}
        discountAmount={cart.discountAmount}
        currencyCode={currency}
      />
      <EditAddressModal
        isOpen={addresses.isEditOpen}
        isChecked={addresses.isPreferred}
        toggleChecked={addresses.toggleChecked}
        isButtonDisabled={addresses.hasEmptyOrErrorField}
        isLoading={isSaving}
        onCloseModal={addresses.handleEditClose}
        onUpdateAddress={addresses.onUpdateAddress}
      >
        {form}
      </EditAddressModal>
      <CheckoutAlert
        kind={checkout.obstacle ?? (leaveTo && CHECKOUT_ALERT_TYPES.EXIT_TO)}
        countryCode={countryCode}
        isOrdering={checkout.isOrdering}
        onContinueWithCheckout={checkout.onContinueWithCheckout}
        onCancelCheckout={goBack}
        handleResumeCheckout={() => setLeaveTo(undefined)}
        dropCheckout={dropCheckout}
      />
      {checkout.paymentPage && <PaymentWindow page={checkout.paymentPage} />}
    </View>
  );
};

const styles = StyleSheet.create({
  head: { gap: 4, paddingTop: 8, paddingBottom: 16, paddingHorizontal: 20 },
  sections: { gap: 2 },
  untouchable: { pointerEvents: 'none' },
  doubt: { ...cardOutline, marginHorizontal: 20, marginBottom: 16, padding: 16 },
  consent: { paddingHorizontal: 20 },
});
