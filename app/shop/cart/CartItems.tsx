import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import type { ShopCartItem } from '@/core/shop/records';
import { NO_OF_ITEMS_REQD_FOR_BUNDLE_EXPANSION } from '@/core/shop/shopConstants';
import { getColorLabel } from '@/core/shop/shopMappers';
import { translations } from '@/localization/translations';

import { BundleDetailsCard } from '../cards/BundleDetailsCard';
import { ProductDetailsCard } from '../cards/ProductDetailsCard';
import { joinWords } from '../summaries/AddressSummary';
import { purchaseLook as look } from '../summaries/purchaseLook';
import type { Quantities } from './cartChanges';
import { isSelectable, isSelected } from './cartRules';
import { SelectCircle } from './SelectCircle';
import { SwipeToDelete } from './SwipeToDelete';

type Props = {
  items: readonly ShopCartItem[];
  /** Quantities that the server does not hold yet. */
  cartItemQuantity: Quantities;
  onChangeCartQuantity: (productId: Id, quantity: number) => void;
  deleteCartItem: (productId: Id) => void;
  onSelectCartItem: (productId: Id) => void;
};

export const CartItems = ({
  items,
  cartItemQuantity,
  onChangeCartQuantity,
  deleteCartItem,
  onSelectCartItem,
}: Props) => {
  const [openId, setOpenId] = useState<Id>();

  const renderRow = (item: ShopCartItem) => {
    const { productId, isGift } = item;
    const label = joinWords(item.name, getColorLabel(item.colorLabel ?? ''));
    const quantity = cartItemQuantity.get(productId) ?? item.quantity;
    const onChangeQuantity = ({ qty }: { qty: number }) => {
      // Of what is sold out no other quantity can be had either.
      const isForDeleting = qty === 0 || (item.isOutOfStock && qty < quantity);
      setOpenId(isForDeleting ? productId : undefined);
      if (!isForDeleting) onChangeCartQuantity(productId, qty);
    };
    const card = { isCartItem: true, quantity, onChangeQuantity };

    const row = (
      <View key={productId} style={styles.row}>
        <View style={styles.circle}>
          <SelectCircle
            label={label}
            isSelected={isSelected(item)}
            disabled={!isSelectable(item)}
            onPress={() => onSelectCartItem(productId)}
          />
        </View>
        <View style={look.wide}>
          {item.isBundle && item.items.length >= NO_OF_ITEMS_REQD_FOR_BUNDLE_EXPANSION ? (
            <BundleDetailsCard
              {...card}
              bundle={item}
              bundleName={item.name}
              bundleColors={item.color ? [item.color] : []}
            />
          ) : (
            <ProductDetailsCard
              {...card}
              item={item}
              showColorPicker={false}
              showQtyInput={!isGift}
            />
          )}
        </View>
      </View>
    );
    return isGift ? (
      row
    ) : (
      <SwipeToDelete
        key={productId}
        label={`${translations.delete} ${label}`}
        isOpen={sameId(openId, productId)}
        onOpenChange={(isOpen) =>
          setOpenId((open) => (isOpen ? productId : sameId(open, productId) ? undefined : open))
        }
        onDelete={() => {
          setOpenId(undefined);
          deleteCartItem(productId);
        }}
      >
        {row}
      </SwipeToDelete>
    );
  };

  return <View>{items.map(renderRow)}</View>;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 12, paddingLeft: 9, paddingRight: 20 },
  circle: { marginTop: 10 },
});
