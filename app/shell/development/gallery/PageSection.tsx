import { useState } from 'react';
import { View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { CustomLoader } from '@/components/loading/CustomLoader';
import { HeaderWithBackIcon } from '@/components/layout/HeaderWithBackIcon';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Sample, Section } from './Section';

export const PageSection = () => {
  const [isLoading, setIsLoading] = useState(false);
  const load = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 3000);
  };
  return (
    <Section title="Pages">
      <Sample label="Headers">
        <View style={styles.frame}>
          <HeaderWithBackIcon onClickBack={load} />
        </View>
        <View style={styles.blue}>
          <CustomHeader title={translations.error} handleButtonClick={load} />
        </View>
      </Sample>
      <ActionButton kind="outlined" text="Load for three seconds" onPress={load} />
      <Modal visible={isLoading}>
        <CustomLoader />
      </Modal>
    </Section>
  );
};

const styles = ScaledSheet.create({
  frame: { backgroundColor: Colors.SNOW },
  blue: { backgroundColor: Colors.LIGHT_BLUE },
});
