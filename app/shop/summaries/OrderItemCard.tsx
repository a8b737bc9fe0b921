import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import type { ShopOrderItem } from '@/core/shop/records';
import { PRODUCT_TAGS } from '@/core/shop/shopConstants';
import { formatCurrency } from '@/localization/formatters';
import { formatString, translations } from '@/localization/translations';

import { cardLook } from '../cards/cardLook';
import { ColorLine } from '../components/ColorView';
import { ShopImage } from '../components/ShopImage';
import { purchaseLook as look } from './purchaseLook';

type Product = Pick<ShopOrderItem, 'name' | 'tileImages' | 'color' | 'colorLabel'>;

type LineProps = { product: Product; units?: number; price: string; children?: ReactNode };

/** A product as it is or was ordered. Its children stand under the colour. */
export const OrderLine = ({ product, units, price, children }: LineProps) => (
  <View style={cardLook.row}>
    <ShopImage uri={product.tileImages[0]?.imageUrl} fit="contain" style={cardLook.image} />
    <View style={cardLook.content}>
      <Text style={typography.smallStrong}>{product.name}</Text>
      {product.colorLabel ? (
        <ColorLine color={product.color} colorLabel={product.colorLabel} />
      ) : null}
      {children}
      <View style={look.row}>
        <Text style={[typography.note, look.wide]}>{formatString(translations.qty, units)}</Text>
        <Text style={typography.note}>{price}</Text>
      </View>
    </View>
  </View>
);

type Props = {
  /** A row of the cart, or a line of an order. */
  item: Product &
    Pick<ShopOrderItem, 'price' | 'sku' | 'currency'> & {
      quantity?: number;
      orderedQuantity?: number;
    };
  /** For an item that names none. */
  currency?: string;
};

export const OrderItemCard = ({ item, currency }: Props) => {
  const isGift = item.price === 0 && item.sku?.includes(PRODUCT_TAGS.GWP);
  return (
    <OrderLine
      product={item}
      units={item.quantity || item.orderedQuantity}
      price={isGift ? translations.free : formatCurrency(item.price, item.currency || currency)}
    />
  );
};
