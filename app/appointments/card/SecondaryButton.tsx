import { CustomButton } from '@/components/buttons/CustomButton';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = { text: string; onPress?: () => void; isLoading?: boolean; disabled?: boolean };

/** The dark outlined button that stands under the filled one. */
export const SecondaryButton = ({ text, onPress, isLoading, disabled }: Props) => (
  <CustomButton
    text={text}
    handleButtonClick={onPress}
    isLoading={isLoading}
    disabled={disabled}
    loaderColor={Colors.JAGUAR}
    containerStyle={styles.frame}
    buttonStyle={[styles.button, disabled && styles.disabled]}
    textStyle={[typography.strong, disabled && typography.quiet]}
  />
);

const styles = ScaledSheet.create({
  frame: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: '48@ms' },
  button: {
    paddingVertical: '8@ms',
    borderWidth: 1,
    borderColor: Colors.JAGUAR,
    backgroundColor: Colors.SNOW,
  },
  disabled: { borderColor: Colors.GRAY_80 },
});
