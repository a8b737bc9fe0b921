import { useMemo } from 'react';
import { FlatList, View } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { Colors } from '@/core/constants/Colors';
import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { getCataloguesToShow } from '@/core/shop/catalogueChoices';
import type { ListedCatalogueEntry, ShopOrderItem } from '@/core/shop/records';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { sideways } from '@/platform/screen/sideways';
import { ProductCard } from '@/shop/tiles/ProductCard';

import type { RailKind } from '../homeConstants';
import { EDGE, homeLook } from '../homeLook';
import { OfferCard } from '../widgets/OfferCard';
import { SectionHeading } from '../widgets/SectionHeading';
import { navigateToShop, onPressProduct } from './taps';

type Props = { railKind: RailKind; pastPurchases: readonly ShopOrderItem[]; isSignedIn: boolean };

/** The offers, then what the person has bought before, or else what the shop has. */
export const ShopRail = ({ railKind, pastPurchases, isSignedIn }: Props) => {
  const coupons = useAppSelector(({ utility }) => utility.coupons);
  const catalogue = useAppSelector(({ shop }) => shop.productsCatalogue);
  const recommendations = useMemo(() => getCataloguesToShow(catalogue), [catalogue]);
  const isCatalogueAwaited = useAppSelector(({ shop }) => shop.isCatalogueAwaited);

  const { hasLargeText } = useAppWindow();
  const card = [styles.card, hasLargeText && styles.wide];

  const isPast = railKind === 'past_purchases';
  const isAwaited = isCatalogueAwaited && !isPast;
  const offerType = isSignedIn ? 'ECOMMERCE' : 'ECOMMERCE_GUEST';
  const offers = coupons.filter(({ type }) => type === offerType);
  const products: readonly (ShopOrderItem | ListedCatalogueEntry)[] = isPast
    ? pastPurchases
    : recommendations;
  if (offers.length + products.length === 0 && !isAwaited) return null;

  const handleSeeAllPress = () => (isPast ? navigateToProfileStack('MyOrders') : navigateToShop());

  return (
    <View style={styles.section}>
      <SectionHeading
        title={translations[railKind]}
        link={{
          ...controlProps('see_all'),
          // Its name has to be what people read, in every language.
          accessibilityLabel: translations.see_all,
          text: translations.see_all,
          onPress: handleSeeAllPress,
        }}
      />
      <FlatList
        {...sideways}
        data={products}
        initialNumToRender={3}
        keyExtractor={({ productKey }, index) => `${productKey} ${index}`}
        style={styles.rail}
        contentContainerStyle={styles.cards}
        ListHeaderComponent={
          <View style={styles.offers}>
            {offers.map((offer) => (
              <OfferCard
                key={`${offer.title} ${offer.text}`}
                offer={offer}
                gradient={[Colors.PUMPKIN, Colors.TURBO]}
                containerStyle={card}
                onClickCard={navigateToShop}
              />
            ))}
          </View>
        }
        ListEmptyComponent={
          isAwaited ? <CustomSkeleton customStyle={homeLook.awaitedProducts} /> : undefined
        }
        renderItem={({ item }) => (
          <View style={card}>
            <ProductCard
              productInfo={item}
              pressHandler={({ categoryId, variantColor }) =>
                onPressProduct({ categoryId, variantColor: isPast ? variantColor : undefined })
              }
            />
          </View>
        )}
      />
    </View>
  );
};

const BETWEEN = 12;

const styles = ScaledSheet.create({
  section: { gap: 12 },
  rail: { marginHorizontal: -EDGE },
  cards: { paddingLeft: EDGE, paddingRight: EDGE - BETWEEN },
  offers: { flexGrow: 1, flexDirection: 'row' },
  card: { width: '144@ms', minHeight: '200@ms', marginRight: BETWEEN },
  // A price stays on one line.
  wide: { width: '180@ms' },
});
