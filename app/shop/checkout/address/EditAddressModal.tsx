import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CloseButton } from '@/components/buttons/CloseButton';
import { ModalCard } from '@/components/dialogs/ModalCard';
import { AcknowledgementText } from '@/components/fields/AcknowledgementText';
import { CloseIconBlack } from '@/components/icons/CloseIconBlack';
import { typography } from '@/components/text/typography';
import { translations } from '@/localization/translations';
import { COLUMN_WIDTH } from '@/platform/screen/scaledSizes';

import { purchaseLook as look } from '../../summaries/purchaseLook';

type Props = {
  isOpen: boolean;
  /** Whether the address is to become the preferred one. */
  isChecked: boolean;
  toggleChecked: () => void;
  isButtonDisabled: boolean;
  isLoading: boolean;
  onCloseModal: () => void;
  onUpdateAddress: () => void;
  /** The form. */
  children: ReactNode;
};

export const EditAddressModal = (props: Props) => (
  <ModalCard
    isVisible={props.isOpen}
    backdropOpacity={0.6}
    onBackdropPress={props.onCloseModal}
    onRequestClose={props.onCloseModal}
    cardStyle={styles.card}
  >
    <View style={styles.head}>
      <View style={look.row}>
        <Text role="heading" style={[typography.section, look.wide]}>
          {translations.saved_address_edit_address}
        </Text>
        <CloseButton
          onPress={props.onCloseModal}
          icon={<CloseIconBlack width={16} />}
          style={look.icon}
        />
      </View>
      <Text style={typography.note}>
        {translations.saved_address_update_previously_saved_address_in_your_profile}
      </Text>
    </View>
    {props.children}
    <AcknowledgementText
      text={translations.saved_address_make_this_my_preferred_address}
      isChecked={props.isChecked}
      toggleChecked={props.toggleChecked}
      disabled={props.isLoading}
    />
    <ActionButton
      text={translations.saved_address_save_address}
      disabled={props.isButtonDisabled}
      isLoading={props.isLoading}
      onPress={props.onUpdateAddress}
    />
  </ModalCard>
);

const styles = StyleSheet.create({
  card: { width: '92%', maxWidth: COLUMN_WIDTH - 32, gap: 20 },
  head: { gap: 4 },
});
