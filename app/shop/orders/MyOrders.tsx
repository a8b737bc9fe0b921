import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { ChevronRightBlack } from '@/components/icons/ChevronRightBlack';
import { EmptyState } from '@/components/loading/EmptyState';
import { PagedList } from '@/components/loading/PagedList';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { global_images } from '@/core/constants/global_images';
import { PAGINATION_LIMIT } from '@/core/constants/limits';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { usePagedList } from '@/core/requests/usePagedList';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import type { ShopOrder } from '@/core/shop/records';
import { formatString, translations } from '@/localization/translations';
import { sideways } from '@/platform/screen/sideways';

import { cardLook } from '../cards/cardLook';
import { itemCountText } from '../cart/cartRules';
import { navigateToShop } from '../cart/waysOut';
import { ShopImage } from '../components/ShopImage';
import { purchaseLook as look } from '../summaries/purchaseLook';
import { getOrders } from './loadOrders';
import { orderDateOf, OrderStatus } from './orderFacts';
import { PageWithCart } from './PageWithCart';

const OrderRow = ({ order, onPress }: { order: ShopOrder; onPress: () => void }) => {
  const items = order.items ?? [];
  return (
    <View style={styles.order}>
      <TouchableOpacity role="button" activeOpacity={0.8} onPress={onPress} style={styles.inset}>
        <OrderStatus status={order.status} />
        <View style={look.row}>
          <Text style={[typography.strong, look.wide]}>
            {formatString(translations.order_id, order.id)}
          </Text>
          <ChevronRightBlack />
        </View>
        <Text style={typography.note}>{orderDateOf(order)}</Text>
        <Text style={typography.note}>{itemCountText(items.length)}</Text>
      </TouchableOpacity>
      <ScrollView {...sideways} contentContainerStyle={[styles.inset, look.row]}>
        {items.map(({ id, configuration }, index) => (
          <ShopImage
            key={id ?? index}
            uri={configuration?.tileImages?.[0]?.imageUrl}
            fit="contain"
            style={cardLook.image}
          />
        ))}
      </ScrollView>
    </View>
  );
};

const Separator = () => <View style={[look.rule, styles.separator]} />;

export const MyOrders = ({ navigation }: ScreenProps<'MyOrders'>) => {
  const list = usePagedList(getOrders, []);
  // Whoever has scrolled on keeps their place.
  useReloadOnReturn(list.rows.length > PAGINATION_LIMIT ? undefined : list.reload);
  // An order made meanwhile pushes the last of one page into the next.
  const rows = [...new Map(list.rows.map((order) => [order.id, order])).values()];
  return (
    <PageWithCart scrolls={false}>
      <PagedList
        list={{ ...list, rows }}
        keyExtractor={({ id }) => String(id)}
        onEndReachedThreshold={0.2}
        renderItem={({ item }) => (
          <OrderRow
            order={item}
            onPress={() => navigation.navigate('OrderDetails', { orderId: String(item.id) })}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          <Text role="heading" style={[typography.heading, styles.inset]}>
            {translations.my_orders}
          </Text>
        }
        skeleton={[1, 2, 3].map((place) => (
          <CustomSkeleton key={place} customStyle={styles.skeleton} />
        ))}
        empty={
          <EmptyState
            picture={global_images.empty_orders}
            title={translations.empty_orders}
            action={{ text: translations.start_shopping, onPress: navigateToShop }}
          />
        }
      />
    </PageWithCart>
  );
};

const styles = StyleSheet.create({
  order: { gap: 12, paddingVertical: 16 },
  inset: { paddingHorizontal: 20 },
  separator: { marginHorizontal: 20 },
  skeleton: { width: 'auto', height: 160, marginTop: 16, marginHorizontal: 20, borderRadius: 12 },
});
