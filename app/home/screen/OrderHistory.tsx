import { StyleSheet, View } from 'react-native';

import { translations } from '@/localization/translations';
import { ProductCardV2 } from '@/shop/purchases/ProductCardV2';
import type { PurchasedProduct } from '@/shop/purchases/purchasedProducts';

import { SectionHeading } from '../widgets/SectionHeading';
import { navigateToPurchaseHistory } from './taps';

type Props = {
  products: readonly PurchasedProduct[];
  skyTrail: boolean;
  onPress: (product: PurchasedProduct) => unknown;
};

export const OrderHistory = ({ products, skyTrail, onPress }: Props) => (
  <View style={styles.list}>
    <SectionHeading
      title={translations.my_orders}
      link={{ text: translations.View_History, onPress: navigateToPurchaseHistory }}
    />
    {products.map((product, index) => (
      <ProductCardV2
        key={index}
        product={product}
        component
        skyTrail={skyTrail}
        onPress={onPress}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: 12 } });
