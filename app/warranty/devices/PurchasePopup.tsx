import { StyleSheet, Text, View } from 'react-native';

import { CloseButton } from '@/components/buttons/CloseButton';
import { CustomButton } from '@/components/buttons/CustomButton';
import { ModalOverlay } from '@/components/dialogs/ModalOverlay';
import { RadioButton } from '@/components/fields/RadioButton';
import { CloseIconBlack } from '@/components/icons/CloseIconBlack';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { Heading } from '../Heading';
import { purchaseOptionsIn } from '../warrantyConstants';
import type { PurchaseOption } from '../warrantyConstants';
import { look } from '../warrantyLook';

type Props = {
  countryCode: string;
  isPurchaseModalOpen: boolean;
  selectedPurchaseFromOption: PurchaseOption | undefined;
  isLoading?: boolean;
  handleRadioButtonClick: (option: PurchaseOption) => void;
  handleConfirmButtonClick: () => void;
  onClosePurchaseModal: () => void;
};

/** Asks where a device was bought. Its owner keeps the choice, and closes it. */
export const PurchasePopup = ({
  countryCode,
  isPurchaseModalOpen,
  selectedPurchaseFromOption: chosen,
  isLoading = false,
  handleRadioButtonClick,
  handleConfirmButtonClick,
  onClosePurchaseModal,
}: Props) => (
  <ModalOverlay
    isVisible={isPurchaseModalOpen}
    backdropOpacity={0.6}
    onBackdropPress={onClosePurchaseModal}
  >
    <View style={styles.panel}>
      <View style={look.row}>
        <Heading kind="section" style={look.fill}>
          {translations.warranty_where_did_you_purchase}
        </Heading>
        <CloseButton
          onPress={onClosePurchaseModal}
          icon={<CloseIconBlack width={12} />}
          style={styles.close}
        />
      </View>
      <View role="radiogroup" aria-label={translations.warranty_where_did_you_purchase}>
        {purchaseOptionsIn(countryCode).map((each, index) => (
          <RadioButton
            key={each.id}
            isSelected={each.id === chosen?.id}
            handleOnPress={() => handleRadioButtonClick(each)}
            containerStyle={[styles.option, index > 0 && styles.lineAbove]}
          >
            <Text style={typography.body}>{each.option}</Text>
          </RadioButton>
        ))}
      </View>
      <CustomButton
        text={translations.confirm}
        disabled={!chosen}
        isLoading={isLoading}
        handleButtonClick={() => handleConfirmButtonClick()}
        containerStyle={look.buttonFrame}
        buttonStyle={{ backgroundColor: chosen ? Colors.JAGUAR : Colors.GRAY_92 }}
        textStyle={[typography.strong, { color: chosen ? Colors.WHITE : Colors.GRAY_40 }]}
      />
    </View>
  </ModalOverlay>
);

const styles = StyleSheet.create({
  panel: { width: '88%', gap: 12, padding: 24, borderRadius: 8, backgroundColor: Colors.WHITE },
  close: {
    width: 40,
    height: 40,
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -4,
    marginRight: -12,
  },
  option: { minHeight: 48 },
  lineAbove: { borderTopWidth: 1, borderTopColor: Colors.GRAY_92 },
});
