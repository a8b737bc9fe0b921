import { TextAlert } from '@/components/dialogs/TextAlert';
import { navigateTo } from '@/core/navigation/navigationService';
import { fonts } from '@/core/constants/fonts';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  visible: boolean;
  setVisibility: (visible: boolean) => void;
  /** Parks what the guest has chosen, before the page is left. */
  onGuestSignIn: () => void;
};

export const SignInPrompt = ({ visible, setVisibility, onGuestSignIn }: Props) => (
  <TextAlert
    isVisible={visible}
    title={translations.add_item_to_cart}
    description={translations.add_item_to_cart_content}
    primaryText={translations.sign_up_or_log_in}
    primaryTextStyle={styles.primary}
    secondaryText={translations.cancel}
    onClickPrimary={() => {
      onGuestSignIn();
      navigateTo('AuthenticationScreen', { source: 'RefillPurchase' });
    }}
    onClickSecondary={() => setVisibility(false)}
  />
);

const styles = ScaledSheet.create({ primary: { fontFamily: fonts.PRIMARY_FONT_REGULAR } });
