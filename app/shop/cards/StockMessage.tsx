import { Text } from 'react-native';

import { LOW_STOCK_MESSAGE, OUT_OF_STOCK_MESSAGE } from '@/core/shop/shopConstants';
import { translations } from '@/localization/translations';

import { shopText } from '../components/shopText';

type Props = { isSoldOut: boolean; isLowStock?: boolean };

export const StockMessage = ({ isSoldOut, isLowStock = false }: Props) =>
  (isSoldOut || isLowStock) && (
    <Text style={shopText.warning}>
      {translations[isSoldOut ? OUT_OF_STOCK_MESSAGE : LOW_STOCK_MESSAGE]}
    </Text>
  );
