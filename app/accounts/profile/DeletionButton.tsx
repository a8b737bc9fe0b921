import { CustomButton } from '@/components/buttons/CustomButton';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  /** Outlined it only leads to the page on which it is filled. */
  kind: 'outlined' | 'filled';
  onPress: () => void;
  disabled: boolean;
  isLoading?: boolean;
};

export const DeletionButton = ({ kind, onPress, disabled, isLoading }: Props) => (
  <CustomButton
    text={translations.Profile_DeleteAccount_delete_my_account}
    handleButtonClick={onPress}
    disabled={disabled}
    isLoading={isLoading}
    containerStyle={styles.frame}
    buttonStyle={[styles[kind], disabled && styles[`${kind}Disabled`]]}
    textStyle={[styles.text, styles[`${kind}Text`], disabled && styles.disabledText]}
  />
);

const styles = ScaledSheet.create({
  frame: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: '48@ms' },
  outlined: {
    paddingVertical: '8@ms',
    borderWidth: 1,
    borderColor: Colors.ALIZARIN,
    backgroundColor: Colors.WHITE,
  },
  outlinedDisabled: { borderColor: Colors.GRAY_80 },
  filled: { paddingVertical: '8@ms', backgroundColor: Colors.ALIZARIN },
  filledDisabled: { backgroundColor: Colors.GRAY_92 },
  text: typography.strong,
  outlinedText: { color: Colors.ALIZARIN },
  filledText: { color: Colors.WHITE },
  disabledText: { color: Colors.GRAY_40 },
});
