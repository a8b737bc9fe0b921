import { typography } from '@/components/text/typography';
import type { ShopCartItem, ShopCoupon } from '@/core/shop/records';
import { translations } from '@/localization/translations';

import { BillSummary } from '../../summaries/BillSummary';
import { OrderItemCard } from '../../summaries/OrderItemCard';
import { CHECKOUT_SECTIONS } from '../checkoutConstants';
import { Accordion } from './Accordion';

type Props = {
  checkoutProducts: readonly ShopCartItem[];
  cartSubTotal: number;
  shippingCharges: number;
  cartTotalRecalculated: number;
  coupons: readonly ShopCoupon[];
  currencyCode?: string;
};

export const CartSection = ({ checkoutProducts, currencyCode, ...bill }: Props) => (
  <Accordion id={CHECKOUT_SECTIONS.CART_SECTION} title={translations.my_cart} isOpen={false}>
    {checkoutProducts.map((item) => (
      <OrderItemCard key={item.productId} item={item} currency={currencyCode} />
    ))}
    <BillSummary
      subtotal={bill.cartSubTotal}
      shipping={bill.shippingCharges}
      total={bill.cartTotalRecalculated}
      coupons={bill.coupons}
      currencyCode={currencyCode}
      textColor={typography.accent}
    />
  </Accordion>
);
