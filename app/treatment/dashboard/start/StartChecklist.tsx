import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomModal } from '@/components/dialogs/CustomModal';
import { AcknowledgementText } from '@/components/fields/AcknowledgementText';
import { translations } from '@/localization/translations';

type Props = { isVisible: boolean; onClose: () => void; onStart: () => void };

/** What a patient confirms before starting. The ticks outlast its closing. */
export const StartChecklist = ({ isVisible, onClose, onStart }: Props) => {
  const [hasAligners, setHasAligners] = useState(false);
  const [knowsWearTime, setKnowsWearTime] = useState(false);
  return (
    <CustomModal
      isVisible={isVisible}
      setModalVisible={onClose}
      onBackdropPress={onClose}
      title={translations.please_confirm_first}
      successButtonText={translations.start_now_capital}
      successButtonDisabled={!hasAligners || !knowsWearTime}
      successHandler={onStart}
    >
      <View style={styles.list}>
        <AcknowledgementText
          text={translations.received_my_aligners}
          isChecked={hasAligners}
          toggleChecked={() => setHasAligners(!hasAligners)}
        />
        <AcknowledgementText
          text={translations.wear_them_for_a_day}
          isChecked={knowsWearTime}
          toggleChecked={() => setKnowsWearTime(!knowsWearTime)}
        />
      </View>
    </CustomModal>
  );
};

const styles = StyleSheet.create({ list: { gap: 24, marginTop: 20 } });
