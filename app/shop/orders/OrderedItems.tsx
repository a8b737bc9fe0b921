import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { typography } from '@/components/text/typography';
import { navigateTo } from '@/core/navigation/navigationService';
import { useSend } from '@/core/requests/useSend';
import type { ServerOrderItem, ShopOrder } from '@/core/shop/records';
import { checkIsGiftProduct, getColorCode } from '@/core/shop/shopMappers';
import { DISPLAY_ALERT } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { formatCurrency } from '@/localization/formatters';
import { translations } from '@/localization/translations';

import { OrderLine } from '../summaries/OrderItemCard';
import { purchaseLook as look } from '../summaries/purchaseLook';
import { buyAgain, reorderAll } from './reorder';

const ALL = 'all';

const productOf = ({ product, productName, color, configuration }: ServerOrderItem) => ({
  name: product?.name ?? productName,
  color: getColorCode(color),
  colorLabel: color,
  tileImages: configuration?.tileImages ?? [],
});

/** The lines of a past order, to be bought again one by one or together. */
export const OrderedItems = ({ order }: { order: ShopOrder }) => {
  const dispatch = useAppDispatch();
  const isForeign = useAppSelector(
    ({ auth }) => auth.countryDetails.countryCode !== order.countryCode,
  );
  const { send, isSending, sendingName } = useSend<string>();
  const items = order.items ?? [];
  const bought = items.filter(({ product }) => !checkIsGiftProduct(product));

  const onBuyAgainPress = (item: ServerOrderItem) =>
    void send(() => buyAgain(item), {
      name: String(item.productId),
      leadOn: (isAdded) => isAdded && navigateTo('Cart'),
    });

  const onReorderAllPress = () =>
    void send(() => reorderAll(bought), {
      name: ALL,
      leadOn: ({ isAnyAvailable }) => isAnyAvailable && navigateTo('Cart'),
      onSuccess: ({ unavailable }) => {
        if (unavailable.length === 0) return;
        dispatch({
          type: DISPLAY_ALERT,
          payload: {
            title: translations.order_details_item_unavailable,
            description: unavailable.map((item) => productOf(item).name).join('\n'),
            primaryText: translations.ok,
            dismissOnPrimaryClick: true,
          },
        });
      },
    });

  const stateOf = (name: string) => ({
    isLoading: sendingName === name,
    disabled: isForeign || (isSending && sendingName !== name),
  });

  return (
    <>
      {items.map((item, index) => (
        <View key={item.id ?? index} style={look.group}>
          <OrderLine
            product={productOf(item)}
            units={item.orderedQuantity}
            price={
              bought.includes(item)
                ? formatCurrency(item.priceAfterDiscount, order.currency)
                : translations.free
            }
          >
            {item.quantity ? <Text style={typography.caption}>{item.quantity}</Text> : null}
          </OrderLine>
          {bought.includes(item) && (
            <View style={styles.row}>
              <ActionButton
                {...stateOf(String(item.productId))}
                kind="outlined"
                text={translations.buy_again}
                onPress={() => onBuyAgainPress(item)}
                style={styles.buyAgain}
              />
            </View>
          )}
        </View>
      ))}
      {bought.length > 1 && (
        <ActionButton
          {...stateOf(ALL)}
          text={translations.reorder_all}
          onPress={onReorderAllPress}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  // Phones give a button that is as wide as its text all the height there is, but for one in a row.
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
  buyAgain: { flexShrink: 1, minWidth: 128, minHeight: 44 },
});
