import { use } from 'react';
import { Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ACCESSIBILITY_PROPS } from '@/components/buttons/accessibilityProps';
import { CustomButton } from '@/components/buttons/CustomButton';
import { CustomBlurView } from '@/components/layout/CustomBlurView';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { capitalizeWords, formatCurrency } from '@/localization/formatters';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { shopText } from '../components/shopText';

type Props = {
  totalPrice: number;
  oldPrice?: number;
  /** Stands before the old price, where there is one. */
  saveOffer?: string;
  currency?: string;
  disable?: boolean;
  handleAddToCart?: () => void;
  handleBuyNow?: () => void;
  isAddingToCart?: boolean;
  isBuyingNow?: boolean;
};

const useBottomInset = () => use(SafeAreaInsetsContext)?.bottom ?? 0;

/** What scrolls under the footer leaves this much free at its end. */
export const useFooterRoom = () =>
  useBottomInset() + moderateScale(112) * Math.max(1, useAppWindow().fontScale);

/** The total of what is chosen, and the two ways to buy it. Neither works while one of them runs. */
export const Footer = ({
  totalPrice,
  oldPrice = 0,
  saveOffer = '',
  currency = '',
  disable = false,
  handleAddToCart,
  handleBuyNow,
  isAddingToCart = false,
  isBuyingNow = false,
}: Props) => {
  const paddingBottom = useBottomInset();
  const { hasLargeText } = useAppWindow();
  return (
    <CustomBlurView customStyle={[styles.bar, { paddingBottom }]}>
      <View style={styles.row}>
        <View testID="totals" style={[styles.totals, hasLargeText && styles.above]}>
          <Text style={typography.small}>
            {translations.total}:{' '}
            <Text style={typography.smallStrong}>{formatCurrency(totalPrice, currency)}</Text>
          </Text>
          {oldPrice !== 0 && (
            <Text style={typography.caption}>
              {saveOffer ? `${capitalizeWords(saveOffer)} ` : null}
              <Text style={shopText.struck}>{formatCurrency(oldPrice, currency)}</Text>
            </Text>
          )}
        </View>
        <CustomButton
          testID={ACCESSIBILITY_PROPS.add_to_cart_button.testID}
          text={translations.add_to_cart}
          handleButtonClick={handleAddToCart}
          disabled={disable || isBuyingNow}
          isLoading={isAddingToCart}
          loaderColor={Colors.LIGHT_BLUE}
          buttonStyle={[styles.button, styles.add, disable && styles.grey]}
          textStyle={[typography.smallStrong, typography.accent, disable && styles.greyText]}
        />
        <CustomButton
          testID={ACCESSIBILITY_PROPS.buy_now_button.testID}
          text={translations.buy_now}
          handleButtonClick={handleBuyNow}
          disabled={disable || isAddingToCart}
          isLoading={isBuyingNow}
          activeOpacity={0.8}
          buttonStyle={[styles.button, styles.buy, disable && styles.grey]}
          textStyle={[typography.smallStrong, typography.onDark, disable && styles.greyText]}
        />
      </View>
    </CustomBlurView>
  );
};

const styles = ScaledSheet.create({
  bar: { borderTopWidth: 1, borderColor: Colors.GRAY_92 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  totals: { width: '34%', justifyContent: 'center' },
  above: { width: '100%' },
  button: {
    minHeight: '44@ms',
    paddingVertical: 4,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: Colors.LIGHT_BLUE,
  },
  add: { backgroundColor: Colors.WIZARD_WHITE },
  buy: { backgroundColor: Colors.LIGHT_BLUE },
  grey: { borderColor: Colors.GRAY_92, backgroundColor: Colors.GRAY_92 },
  greyText: { color: Colors.GRAY_40 },
});
