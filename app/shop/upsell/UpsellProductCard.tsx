import { ActivityIndicator, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { PlusIconBlack } from '@/components/icons/PlusIconBlack';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { useSend } from '@/core/requests/useSend';
import type { UpsellProduct } from '@/core/shop/records';
import { formatCurrency } from '@/localization/formatters';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { ShopImage } from '../components/ShopImage';
import { tileLook } from '../tiles/tileLook';

type Props = {
  productInfo: UpsellProduct;
  /** Until it is done, the plus takes no further press. */
  pressHandler: (product: UpsellProduct) => unknown;
};

export const UpsellProductCard = ({ productInfo, pressHandler }: Props) => {
  const { name, price, configuration, catalogue } = productInfo;
  const { send, isSending } = useSend();
  return (
    <View style={tileLook.card}>
      <ShopImage uri={configuration?.tileImages?.[0]?.imageUrl} style={tileLook.square} />
      <View style={styles.content}>
        <Text style={[typography.caption, styles.name]}>{name}</Text>
        <View style={styles.lastLine}>
          <Text style={[typography.smallStrong, styles.price]}>
            {formatCurrency(price, catalogue?.currency)}
          </Text>
          <IconButton
            accessible
            accessibilityLabel={`${translations.add_to_cart}: ${name}`}
            disabled={isSending}
            icon={
              isSending ? (
                <ActivityIndicator aria-hidden color={Colors.LIGHT_BLUE} />
              ) : (
                <PlusIconBlack width={18} />
              )
            }
            onClick={() => void send(async () => pressHandler(productInfo))}
            containerStyle={styles.plus}
          />
        </View>
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 4, padding: 8 },
  name: { color: Colors.JAGUAR },
  // A long price has the line to itself.
  lastLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  price: { flexGrow: 1 },
  plus: {
    marginLeft: 'auto',
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: Colors.GHOST_WHITE_1,
  },
});
