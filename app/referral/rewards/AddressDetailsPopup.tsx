/*
 * Collects the name, address and bank account for paying out a reward and saves them to the user's
 * profile. Each keystroke goes through change into the form state; sending checks the whole form,
 * marks the wrong fields or calls editProfile, and on success tells the surrounding page through
 * its callbacks. Which fields exist, how they are checked and what is sent is left to
 * redemptionForm. While the popup is open, screenshots for problem reports are held back, and the
 * effect's cleanup releases them on closing or unmounting.
 */
import { use, useEffect, useState } from 'react';
import { Platform, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { marketOf } from '@/core/constants/markets';
import { ActionButton } from '@/components/buttons/ActionButton';
import { CloseButton } from '@/components/buttons/CloseButton';
import { ErrorView } from '@/components/fields/ErrorView';
import { fieldLook } from '@/components/fields/formFieldLook';
import { TextField } from '@/components/fields/TextField';
import type { TextFieldProps } from '@/components/fields/TextField';
import { typography } from '@/components/text/typography';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { showUnconfirmed } from '@/core/messages/showFailure';
import type { User } from '@/core/records/User';
import { editProfile } from '@/core/requests/UserApi';
import { useSend } from '@/core/requests/useSend';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { KeyboardScrollView } from '@/platform/input/keyboard';
import { COLUMN_WIDTH, ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../referralLook';
import {
  checkEmptyKeys,
  checkIfValidDetails,
  formOf,
  redemptionBody,
  redemptionFields,
} from './redemptionForm';
import type { RedemptionField } from './redemptionForm';

/**
 * Just what differs between the inputs; everything common is set where the fields are rendered.
 */
type Row = Pick<TextFieldProps, 'keyboard' | 'autoCapitalize'> & { hint: TextKey };

/**
 * The Record type demands an entry for each field, but the order on the screen comes from
 * redemptionFields and not from here.
 */
const rows: Record<RedemptionField, Row> = {
  name: { hint: 'Referafriend_addressDetails_placeholder_1', autoCapitalize: 'words' },
  phoneNumber: { hint: 'Referafriend_addressDetails_placeholder_2', keyboard: 'number-pad' },
  bankName: { hint: 'Referafriend_addressDetails_placeholder_3' },
  bankAccountName: { hint: 'Referafriend_addressDetails_placeholder_4', autoCapitalize: 'words' },
  bankAccountNumber: {
    hint: 'Referafriend_addressDetails_placeholder_5',
    keyboard: 'numbers-and-punctuation',
  },
  street1: { hint: 'Referafriend_addressDetails_placeholder_6', autoCapitalize: 'words' },
  zip: { hint: 'Referafriend_addressDetails_placeholder_7', keyboard: 'number-pad' },
};
/**
 * Takes the place of the bankName row in markets whose banks are given by code.
 */
const bankCodeRow: Row = {
  hint: 'Referafriend_addressDetails_placeholder_8',
  keyboard: 'number-pad',
};

type Props = {
  isOpen?: boolean;
  user: User;
  subTitle?: string;
  setShowAddressDetailsPopup: (isShown: boolean) => void;
  /**
   * Optional, for pages that have no redeem button to hide.
   */
  setShowRedeemButton?: (isShown: boolean) => void;
  /**
   * Called after a successful save to refresh the status; the popup does not wait for it.
   */
  getReferralStatus: () => unknown;
  displayToastMessage: (text: string) => void;
};

/** Asks where the reward goes. What was typed lives here alone, and outlasts a close. */
export const AddressDetailsPopup = ({ isOpen = false, user, subTitle, ...page }: Props) => {
  const { countryId } = user;
  // The initialiser runs on the first render alone. A user who changes later does not refill the
  // form, so typed text is not overwritten.
  const [form, setForm] = useState(() => formOf(user));
  // Fields that failed the last check. Typing in one clears its mark, without checking it again.
  const [wrong, setWrong] = useState<readonly RedemptionField[]>([]);
  const { send, isSending } = useSend();
  const insets = use(SafeAreaInsetsContext);
  // The inset is added to the 16 here: a top inset of 44 gives 60, and without a provider it stays
  // at 16.
  const edges = { paddingTop: (insets?.top ?? 0) + 16, paddingBottom: (insets?.bottom ?? 0) + 16 };

  // A shake, or a screenshot for one's own records, would put the bank account into a report.
  useEffect(() => (isOpen ? bugReports.holdScreenshots() : undefined), [isOpen]);

  // Both updates work on the current state, so quick changes in a row do not undo one another.
  const change = (field: RedemptionField, typed: string) => {
    // Every input is multiline, so pasted text can bring line breaks into fields that must be one
    // line. "12\n34" becomes "1234"; just the street may keep its breaks.
    const text = field === 'street1' ? typed : typed.replace(/\n/g, '');
    setForm((current) => ({ ...current, [field]: text }));
    setWrong((current) => current.filter((each) => each !== field));
  };

  // Clears the marks but leaves the text, so on reopening the form is filled and shows no errors.
  const onModalClose = () => {
    page.setShowAddressDetailsPopup(false);
    setWrong([]);
  };

  // The check runs on sending and not while typing. An empty result also wipes marks left from an
  // earlier attempt.
  const onSubmitContactDetails = () => {
    const found = checkIfValidDetails(form, countryId);
    setWrong(found);
    // With any wrong field nothing is sent, and the popup stays open with the marks showing.
    if (found.length > 0) return;
    // The body is built from the form and the current user. On failure none of the callbacks run,
    // so the popup stays open and the text is there for another try.
    void send(() => editProfile(redemptionBody(form, user)), {
      onSuccess: () => {
        // The button is hidden before the status is fetched, so it is not offered again while that
        // request runs.
        page.setShowRedeemButton?.(false);
        void page.getReferralStatus();
        // Closes before the message is shown, which the page displays and the modal would
        // otherwise cover.
        onModalClose();
        page.displayToastMessage(translations.Referafriend_received_your_details);
      },
      onFailure: showUnconfirmed,
    });
  };

  // The system's back action closes the popup in the same way as the close button. The send button
  // is disabled for as long as checkEmptyKeys reports a gap, and shows its loading state during
  // the request.
  return (
    <Modal visible={isOpen} animationType="fade" onRequestClose={onModalClose}>
      <KeyboardScrollView
        bottomOffset={56}
        showsVerticalScrollIndicator={false}
        style={styles.backdrop}
        contentContainerStyle={[styles.content, edges]}
      >
        <View style={styles.panel}>
          <View style={look.row}>
            <Text accessibilityRole="header" style={[typography.section, look.fill]}>
              {translations.Referafriend_addressDetails_personal_information}
            </Text>
            <CloseButton onPress={onModalClose} style={styles.close} />
          </View>
          <Text style={typography.small}>
            {subTitle || translations.Referafriend_addressDetails_please_share}
          </Text>
          {redemptionFields.map((field) => {
            // The hint is split off because it is a text key to translate; what remains goes to
            // TextField as props. The country matters for the bank row alone.
            const { hint, ...typing } =
              field === 'bankName' && marketOf(countryId).hasBankCodes ? bankCodeRow : rows[field];
            // A failed field gets the red look and a message, and its focus style is switched off
            // so that it does not hide the mark.
            const isWrong = wrong.includes(field);
            return (
              <View key={field}>
                <TextField
                  {...typing}
                  // All but the address is one line, which may need several for its hint.
                  multiline
                  submitBehavior={field === 'street1' ? 'newline' : 'blurAndSubmit'}
                  maximumlength={250}
                  value={form[field]}
                  onChangeValue={(text) => change(field, text)}
                  placeholder={translations[hint]}
                  placeholderTextColor={Colors.COMET}
                  boxStyle={[
                    fieldLook.box,
                    styles.box,
                    field === 'street1' && AppConfig.IS_ANDROID && styles.tallBox,
                    isWrong && fieldLook.failedBox,
                  ]}
                  focusedStyle={!isWrong && fieldLook.focusedBox}
                  textInputStyle={styles.input}
                />
                {isWrong && <ErrorView text={translations.user_details_input_error} />}
              </View>
            );
          })}
          <ActionButton
            text={translations.Referafriend_send}
            disabled={checkEmptyKeys(form, countryId)}
            isLoading={isSending}
            onPress={onSubmitContactDetails}
            style={styles.send}
          />
        </View>
      </KeyboardScrollView>
    </Modal>
  );
};

/**
 * In content, flexGrow together with centring puts a short form in the middle of the screen and
 * still lets a tall one scroll. COLUMN_WIDTH caps the width on large screens. The taller street
 * box is applied on Android alone.
 */
const styles = ScaledSheet.create({
  backdrop: { flex: 1, backgroundColor: Colors.NEW_MIDNIGHT_BLUE },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
  panel: { gap: 12, padding: 20, borderRadius: 20, backgroundColor: Colors.WHITE },
  close: { padding: 4 },
  box: { paddingVertical: 6 },
  tallBox: { minHeight: '78@s' },
  input: {
    fontSize: '14@ms',
    color: Colors.JAGUAR,
    // A phone's field is as high as its text; a browser's would keep two lines, the text in the first.
    ...Platform.select({ web: { fieldSizing: 'content', paddingVertical: 6 } }),
  },
  send: { marginTop: 8 },
});
