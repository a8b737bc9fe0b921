import { StyleSheet, Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { formatCurrency } from '@/localization/formatters';

import { shopText } from './shopText';

type Props = {
  price?: number;
  strikeoutPrice?: number;
  currency?: string;
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What a product costs, after what it cost before. */
export const Prices = ({ price, strikeoutPrice, currency, isSmall = false, style }: Props) => (
  <View style={[styles.row, style]}>
    {strikeoutPrice ? (
      <Text
        style={[typography.small, isSmall && typography.caption, shopText.struck, styles.before]}
      >
        {formatCurrency(strikeoutPrice, currency)}
      </Text>
    ) : null}
    <Text style={isSmall ? typography.smallStrong : typography.strong}>
      {formatCurrency(price, currency)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  before: { color: Colors.COMET },
});
