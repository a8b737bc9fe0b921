import { StyleSheet, Text, View } from 'react-native';

import { NotLoaded } from '@/components/loading/NotLoaded';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLoad } from '@/core/requests/useLoad';
import type { ShopOrder } from '@/core/shop/records';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { joinWords } from '../summaries/AddressSummary';
import { PaymentSummary } from '../summaries/PaymentSummary';
import { purchaseLook as look } from '../summaries/purchaseLook';
import { getOrderDetailsByID } from './loadOrders';
import { OrderedItems } from './OrderedItems';
import { OrderBill, orderDateOf, OrderNumber, OrderStatus } from './orderFacts';
import { PageWithCart } from './PageWithCart';

const Order = ({ order }: { order: ShopOrder }) => {
  const { firstName, lastName, street1, email, isdCode, phoneNumber } = order.orderAddress ?? {};
  const delivery = [
    joinWords(firstName, lastName),
    street1,
    email,
    joinWords(isdCode, phoneNumber),
  ];
  return (
    <View style={look.blocks}>
      <View style={[look.lines, styles.facts]}>
        <OrderStatus status={order.status} />
        <OrderNumber id={order.id} />
        <Text style={typography.note}>{`${translations.order_date} ${orderDateOf(order)}`}</Text>
      </View>
      <OrderedItems order={order} />
      <View style={look.rule} />
      <View style={look.lines}>
        <Text style={typography.smallStrong}>{translations.delivery}</Text>
        <Text style={typography.small}>{delivery.filter(Boolean).join('\n')}</Text>
      </View>
      {order.status !== 'Pending' && order.paymentInfo && (
        <PaymentSummary paymentMethod={order.paymentMethod} paymentInfo={order.paymentInfo} />
      )}
      <View style={look.rule} />
      <OrderBill order={order} />
    </View>
  );
};

/** An order that the list has not loaded is fetched. */
export const OrderDetails = ({ route }: ScreenProps<'OrderDetails'>) => {
  const { orderId } = route.params;
  const listed = useAppSelector(({ shop }) => shop.pastOrders.get(orderId));
  const fetched = useLoad(getOrderDetailsByID, listed ? null : [orderId]);
  const order = listed ?? fetched.body;
  return (
    <PageWithCart title={translations.order_details}>
      {order ? <Order order={order} /> : <NotLoaded load={fetched} />}
    </PageWithCart>
  );
};

const styles = StyleSheet.create({
  facts: { padding: 16, borderRadius: 12, backgroundColor: Colors.ALICE_BLUE },
});
