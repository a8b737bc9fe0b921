import { useState } from 'react';

import { useScreenReader } from '@/components/layout/useScreenReader';
import { navigateTo } from '@/core/navigation/navigationService';
import { useSend } from '@/core/requests/useSend';
import type { ShopCatalogue } from '@/core/shop/records';
import { ADDED_TO_CART_POPUP_TIMEOUT } from '@/core/shop/shopConstants';
import { useTimeout } from '@/platform/device/useTimeout';

import type { AddToCart } from './addSelection';
import { linesOf, totalsOf, withParked, withQuantity, withVariant } from './choice';
import type { Choice, Line, Selection } from './choice';

type Offer = {
  catalogues: ShopCatalogue;
  /** The variants that show at first, and again after each add. */
  opening: Choice['shown'];
  parked?: Selection;
  handleAddToCart: AddToCart;
  onNothingAdded?: () => void;
  /** Runs before the cart or the checkout opens from here. */
  onLeave?: () => void;
};

/** From choosing colours and quantities to the cart, for the product page and for a bundle's sheet. */
export const usePurchase = ({
  catalogues,
  opening,
  parked = {},
  handleAddToCart,
  onNothingAdded,
  onLeave,
}: Offer) => {
  const nothingChosen: Choice = { shown: opening, selection: {} };
  const [choice, setChoice] = useState(() => withParked(nothingChosen, parked, catalogues));
  const [itemsAdded, setItemsAdded] = useState<readonly Line[]>();
  const { send, isSending, sendingName } = useSend<'add' | 'buy'>();
  const lines = linesOf(choice.selection, catalogues);

  const resetValues = () => {
    setItemsAdded(undefined);
    setChoice(nothingChosen);
  };
  // It takes longer to hear the pop-up than to see it.
  const isReadOut = useScreenReader();
  useTimeout(resetValues, ADDED_TO_CART_POPUP_TIMEOUT, !isReadOut && itemsAdded);

  const leaveFor = (route: 'Cart' | 'Checkout') => {
    resetValues();
    onLeave?.();
    navigateTo(route);
  };

  const add = () =>
    void send(() => handleAddToCart(lines), {
      name: 'add',
      onSuccess: setItemsAdded,
      onFailure: onNothingAdded,
    });
  const buy = () =>
    void send(() => handleAddToCart(lines), {
      name: 'buy',
      onSuccess: resetValues,
      leadOn: () => leaveFor('Checkout'),
      onFailure: onNothingAdded,
    });

  // What is on its way to the cart stays what the cards show.
  const change = (changed: (current: Choice) => Choice) => {
    if (!isSending) setChoice(changed);
  };

  return {
    selection: choice.selection,
    variantOf: (productKey: string) =>
      catalogues[productKey]?.variants.get(choice.shown[productKey] ?? ''),
    changeQuantity: ({ productKey, qty }: { productKey: string; qty: number }) =>
      change((current) => withQuantity(current, productKey, qty)),
    changeColor: ({ productKey, color }: { productKey: string; color: string }) => {
      const productId = catalogues[productKey]?.variantColorList[color];
      if (productId) change((current) => withVariant(current, productKey, productId));
    },
    footer: {
      ...totalsOf(lines),
      currency: Object.values(catalogues)[0]?.currency,
      disable: lines.length === 0,
      isAddingToCart: sendingName === 'add',
      isBuyingNow: sendingName === 'buy',
      handleAddToCart: add,
      handleBuyNow: buy,
    },
    popup: itemsAdded && {
      itemsAdded,
      subtotal: totalsOf(itemsAdded).totalPrice,
      handleClose: resetValues,
      handleViewCart: () => leaveFor('Cart'),
      handleCheckout: () => leaveFor('Checkout'),
    },
  };
};

export type Purchase = ReturnType<typeof usePurchase>;
