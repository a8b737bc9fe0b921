import { Text } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fieldOf, textOr } from '@/core/records/readRecord';
import type { ShopOrder } from '@/core/shop/records';
import { STATUS_COLOR } from '@/core/shop/shopConstants';
import { formatDate } from '@/localization/dates';
import { translations } from '@/localization/translations';

import { shopText } from '../components/shopText';
import { BillSummary } from '../summaries/BillSummary';

export const OrderStatus = ({ status = '' }: { status?: string }) => (
  <Text style={[shopText.strong, { color: STATUS_COLOR[status] ?? Colors.NOBEL }]}>
    {textOr(fieldOf(translations.order_status, status), '')}
  </Text>
);

export const OrderNumber = ({ id }: { id: string }) => (
  <Text selectable style={shopText.large}>
    {translations.your_order}
    <Text style={shopText.accent}>{id}</Text>
  </Text>
);

export const orderDateOf = ({ orderedDate }: ShopOrder) =>
  formatDate(orderedDate, 'D MMM YYYY h:mm A');

export const OrderBill = ({ order }: { order: Omit<ShopOrder, 'items'> }) => (
  <BillSummary
    subtotal={order.amount}
    shipping={order.shippingAmount}
    total={order.totalAmount}
    coupons={order.coupons}
    currencyCode={order.currency}
  />
);
