import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { cardOutline } from '@/components/layout/cardOutline';
import { Page } from '@/components/layout/Page';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { typography } from '@/components/text/typography';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLoad } from '@/core/requests/useLoad';
import type { ShopOrder } from '@/core/shop/records';
import { ADDRESS_TYPES } from '@/core/shop/shopConstants';
import { translations } from '@/localization/translations';

import { navigateToHome } from '../cart/waysOut';
import { itemsOf, logOrderCompleted } from '../order/orderCompleted';
import { AddressSummary } from '../summaries/AddressSummary';
import { OrderItemCard } from '../summaries/OrderItemCard';
import { PaymentSummary } from '../summaries/PaymentSummary';
import { purchaseLook as look } from '../summaries/purchaseLook';
import { getOrderDetailsByID } from './loadOrders';
import { OrderBill, OrderNumber } from './orderFacts';

const Receipt = ({ order }: { order: ShopOrder }) => {
  const { orderAddress, currency } = order;
  return (
    <>
      <AddressSummary
        address={orderAddress ?? {}}
        deliveryCharge={order.shippingAmount}
        currencyCode={currency}
      />
      <View style={look.rule} />
      <PaymentSummary paymentMethod={order.paymentMethod} paymentInfo={order.paymentInfo} />
      {orderAddress?.billingAddress && (
        <AddressSummary address={orderAddress.billingAddress} context={ADDRESS_TYPES.Billing} />
      )}
      <View style={look.rule} />
      <Text role="heading" style={typography.strong}>
        {translations.summary}
      </Text>
      {itemsOf(order).map((item) => (
        <OrderItemCard key={item.productId} item={item} currency={currency} />
      ))}
      <OrderBill order={order} />
    </>
  );
};

/** The order is made whether or not its details load: the thanks and its number show in any case. */
export const OrderConfirmation = ({ route }: ScreenProps<'OrderConfirmation'>) => {
  const { orderId } = route.params;
  const { status, body: order, reload } = useLoad(getOrderDetailsByID, [orderId]);
  useEffect(() => {
    if (order) logOrderCompleted(order);
  }, [order]);

  return (
    <Page onBack={navigateToHome} isLoading={status === 'loading'}>
      {status !== 'loading' && (
        <View style={look.blocks}>
          <View style={look.lines}>
            <Text role="heading" style={typography.heading}>
              {translations.order_confirmation_heading}
            </Text>
            <Text style={typography.note}>{translations.order_confirmation_subheading}</Text>
          </View>
          <View style={styles.box}>
            <OrderNumber id={orderId} />
            {order ? (
              <Receipt order={order} />
            ) : (
              <LoadFailure
                message={translations.something_wrong}
                onTryAgain={() => void reload()}
              />
            )}
          </View>
          <ActionButton text={translations.back_to_homepage} onPress={navigateToHome} />
        </View>
      )}
    </Page>
  );
};

const styles = StyleSheet.create({
  box: { ...cardOutline, gap: 16, padding: 16 },
});
