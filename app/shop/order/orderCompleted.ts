import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { ShopOrder } from '@/core/shop/records';
import { getCouponsList, mapOrderItems } from '@/core/shop/shopMappers';

import { roundAmount } from '../cart/cartRules';

export const itemsOf = (order: ShopOrder) => [...mapOrderItems(order.items ?? []).values()];

export const logOrderCompleted = (order: ShopOrder) =>
  logEvent(events.order_completed.id, {
    order_id: order.id,
    total: order.totalAmount,
    subtotal: order.amount,
    revenue: order.amount,
    shipping: order.shippingAmount,
    discount: roundAmount(
      itemsOf(order).reduce((sum, { discountAmount = 0 }) => sum + discountAmount, 0),
    ),
    currency: order.currency,
    coupon: getCouponsList(order.coupons).join(','),
    products: itemsOf(order).map((item) => ({
      product_id: item.productId,
      sku: item.sku,
      name: item.name,
      category: item.categoryId,
      colour: item.color,
      price: item.price,
      quantity: item.orderedQuantity,
    })),
    channel: 'app',
  });
