import { StyleSheet, View } from 'react-native';

import type { CardItem } from './cardRules';
import { ProductDetailsCard } from './ProductDetailsCard';

type Props = {
  bundle: CardItem;
  bundleName?: string;
  colors: readonly string[];
  colorsNotAvailable: readonly string[];
  isLowStock?: boolean;
  isCartItem?: boolean;
  onChangeColor: (color: string) => void;
};

/** What a bundle holds. Its colour is that of its first item, and is chosen there. */
export const BundleItems = ({ bundle, colors, isLowStock, onChangeColor, ...card }: Props) => {
  const hasColor = card.isCartItem ? Boolean(bundle.color) : colors.length > 0;
  return (
    <View style={styles.list}>
      {bundle.items?.map((item, index) => (
        <ProductDetailsCard
          key={index}
          {...card}
          item={item}
          showPrice={false}
          showQtyInput={false}
          showColorPicker={index === 0 && hasColor}
          productColors={colors}
          selectedColor={bundle.color}
          isBundleLowStock={isLowStock}
          onColorChange={({ color }) => onChangeColor(color)}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ list: { gap: 16 } });
