import { Text } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { dateTimeString } from '@/core/constants/dateFormats';
import type { Id } from '@/core/records/Id';
import { fieldOf, textOr } from '@/core/records/readRecord';
import type { ShopOrder } from '@/core/shop/records';
import { STATUS_COLOR } from '@/core/shop/shopConstants';
import { formatDate } from '@/localization/dates';
import { translations } from '@/localization/translations';

import { BillSummary } from '../summaries/BillSummary';

export const OrderStatus = ({ status = '' }: { status?: string }) => (
  <Text style={[typography.smallStrong, { color: STATUS_COLOR[status] ?? Colors.NOBEL }]}>
    {textOr(fieldOf(translations.order_status, status), '')}
  </Text>
);

export const OrderNumber = ({ id }: { id: Id }) => (
  <Text selectable style={typography.strong}>
    {translations.your_order}
    <Text style={typography.accent}>{id}</Text>
  </Text>
);

export const orderDateOf = ({ orderedDate }: ShopOrder) => formatDate(orderedDate, dateTimeString);

export const OrderBill = ({ order }: { order: Omit<ShopOrder, 'items'> }) => (
  <BillSummary
    subtotal={order.amount}
    shipping={order.shippingAmount}
    total={order.totalAmount}
    coupons={order.coupons}
    currencyCode={order.currency}
  />
);
