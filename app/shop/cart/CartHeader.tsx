import { StyleSheet, Text, View } from 'react-native';

import { HeaderBar } from '@/components/layout/HeaderBar';
import { typography } from '@/components/text/typography';
import { translations } from '@/localization/translations';

import { purchaseLook as look } from '../summaries/purchaseLook';
import { itemCountText } from './cartRules';

/** Shows no count while the rows are not known. */
export const CartHeader = ({ rowCount }: { rowCount?: number }) => (
  <HeaderBar title={translations.cart} titleStyle={styles.title}>
    {rowCount !== undefined && (
      <View style={[look.row, styles.count]}>
        <View style={look.upright} />
        <Text style={typography.note}>{itemCountText(rowCount)}</Text>
      </View>
    )}
  </HeaderBar>
);

const styles = StyleSheet.create({ title: { flexGrow: 0 }, count: { gap: 12, marginLeft: -8 } });
