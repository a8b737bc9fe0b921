import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { IconButton } from '@/components/buttons/IconButton';
import { BackIconBlack } from '@/components/icons/BackIconBlack';
import { pressBack } from '@/core/navigation/back';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { shopText } from '../components/shopText';
import { purchaseLook as look } from '../summaries/purchaseLook';
import { itemCountText } from './cartRules';

/** Shows no count while the rows are not known. */
export const CartHeader = ({ rowCount }: { rowCount?: number }) => (
  <View style={[look.row, styles.header, { marginTop: useSafeAreaInsets().top }]}>
    <IconButton
      {...controlProps('back_icon')}
      icon={<BackIconBlack />}
      onClick={() => pressBack()}
      containerStyle={look.icon}
    />
    <Text role="heading" style={shopText.heading}>
      {translations.cart}
    </Text>
    {rowCount !== undefined && (
      <>
        <View style={look.upright} />
        <Text style={look.quiet}>{itemCountText(rowCount)}</Text>
      </>
    )}
  </View>
);

const styles = ScaledSheet.create({
  header: { minHeight: '54@ms', gap: 12, paddingHorizontal: 20 },
});
