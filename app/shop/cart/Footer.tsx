import { ActivityIndicator, Platform, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomButton } from '@/components/buttons/CustomButton';
import { CustomBlurView } from '@/components/layout/CustomBlurView';
import { NextStep } from '@/components/layout/NextStep';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { formatCurrency } from '@/localization/formatters';
import { translations } from '@/localization/translations';

import { shopText } from '../components/shopText';
import { purchaseLook as look } from '../summaries/purchaseLook';
import { SelectCircle } from './SelectCircle';

type Props = {
  buttonText: string;
  onClickButton: () => void;
  /** What the button does: the second tap on the one before must not order anything. */
  step?: string;
  currencyCode?: string;
  totalAmount: number;
  subTotal: number;
  discountAmount: number;
  /** A spinner stands for the amounts, and the button waits without turning grey. */
  isLoading: boolean;
  disabled?: boolean;
  /** A spinner stands in the button. */
  isSaving?: boolean;
  shouldHideButton?: boolean;
  showSelectAll?: boolean;
  isAllSelected?: boolean;
  onSelectAll?: () => void;
};

/** For the page under it: a browser leaves the footer where it is while somebody types. */
export const belowField = Platform.OS === 'web' ? 120 : undefined;

/** Stands at the end of a page, so that the footer covers none of it. */
export const FooterRoom = () => (
  <View style={{ height: 72 * Math.max(1, useAppWindow().fontScale) }} />
);

/** The total and the way on, floating over the cart and the checkout. */
export const Footer = ({
  buttonText,
  onClickButton,
  step,
  currencyCode,
  totalAmount,
  subTotal,
  discountAmount,
  isLoading,
  disabled = false,
  isSaving = false,
  shouldHideButton = false,
  showSelectAll = false,
  isAllSelected = false,
  onSelectAll,
}: Props) => {
  const { bottom } = useSafeAreaInsets();
  const { hasLargeText } = useAppWindow();
  return (
    <CustomBlurView customStyle={[styles.bar, { paddingBottom: 12 + bottom }]}>
      <View style={[look.row, hasLargeText && styles.wrapped]}>
        {showSelectAll && (
          <View style={styles.all}>
            <SelectCircle
              label={translations.all}
              isSelected={isAllSelected}
              onPress={onSelectAll}
            />
            <Text aria-hidden style={[typography.caption, styles.allText]}>
              {translations.all}
            </Text>
          </View>
        )}
        <View style={[styles.amounts, showSelectAll && styles.besideButton]}>
          {isLoading ? (
            <ActivityIndicator aria-label={translations.loading} color={Colors.LIGHT_BLUE} />
          ) : (
            <>
              <Text style={[typography.smallStrong, showSelectAll && styles.right]}>
                {`${translations.total}: ${formatCurrency(totalAmount, currencyCode)}`}
              </Text>
              {/* With shipping the total can be the higher one, and then nothing came down. */}
              {discountAmount !== 0 && subTotal > totalAmount && (
                <Text style={[typography.caption, shopText.struck]}>
                  {formatCurrency(subTotal, currencyCode)}
                </Text>
              )}
            </>
          )}
        </View>
        <NextStep
          step={step}
          style={[
            styles.buttonFrame,
            hasLargeText && styles.below,
            shouldHideButton && styles.hidden,
          ]}
        >
          <CustomButton
            text={buttonText}
            handleButtonClick={onClickButton}
            disabled={disabled || isLoading}
            isLoading={isSaving}
            activeOpacity={0.8}
            containerStyle={styles.buttonBox}
            buttonStyle={[styles.button, disabled && styles.greyed]}
            textStyle={[typography.smallStrong, { color: disabled ? Colors.NOBEL : Colors.WHITE }]}
          />
        </NextStep>
      </View>
    </CustomBlurView>
  );
};

const styles = StyleSheet.create({
  bar: { paddingTop: 12, paddingHorizontal: 20, borderTopWidth: 1, borderTopColor: Colors.GRAY_92 },
  // The word stands under its circle: beside it, a long total would run into it.
  all: { marginTop: -8, marginLeft: -11 },
  allText: { marginTop: -9, marginLeft: 11, pointerEvents: 'none' },
  amounts: { flex: 1, minWidth: '30%', alignItems: 'flex-start' },
  besideButton: { alignItems: 'flex-end' },
  right: { textAlign: 'right' },
  buttonFrame: {
    flexGrow: 0,
    flexShrink: 1,
    flexBasis: 'auto',
    minWidth: 100,
    maxWidth: '56%',
    minHeight: 48,
  },
  buttonBox: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  wrapped: { flexWrap: 'wrap' },
  below: { flexDirection: 'row', minWidth: '100%', maxWidth: '100%' },
  button: { paddingVertical: 4, paddingHorizontal: 14, backgroundColor: Colors.LIGHT_BLUE },
  greyed: { backgroundColor: Colors.GRAY_92 },
  hidden: { opacity: 0 },
});
