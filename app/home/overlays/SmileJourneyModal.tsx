import { Image, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomModal } from '@/components/dialogs/CustomModal';
import { typography } from '@/components/text/typography';
import { global_images } from '@/core/constants/global_images';
import { getLanguage, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Pill } from './Pill';

type Props = {
  isSmileJourneyModalVisible: boolean;
  setIsSmileJourneyModalVisible: (isVisible: boolean) => void;
  onSmileJourneyModalClose: () => void;
  onClickSetUpNow: () => void;
};

/** Tells people in Taiwan that LINE can sign them in. */
export const SmileJourneyModal = ({
  isSmileJourneyModalVisible,
  setIsSmileJourneyModalVisible,
  onSmileJourneyModalClose,
  onClickSetUpNow,
}: Props) => (
  <CustomModal
    isVisible={isSmileJourneyModalVisible}
    setModalVisible={setIsSmileJourneyModalVisible}
  >
    <View style={styles.content}>
      <Pill text={translations.home_new_feature} />
      <Text accessibilityRole="header" style={typography.section}>
        {translations.home_login_with_line}
      </Text>
      <Image
        aria-hidden
        source={global_images[getLanguage() === 'zh-TW' ? 'line_popup_tw' : 'line_popup_en']}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text style={typography.note}>{translations.home_login_with_line_description}</Text>
      <ActionButton text={translations.home_smile_journey_modal_okay} onPress={onClickSetUpNow} />
      <ActionButton
        kind="outlined"
        text={translations.home_smile_journey_modal_okay_secondary}
        onPress={onSmileJourneyModalClose}
      />
    </View>
  </CustomModal>
);

const styles = ScaledSheet.create({
  content: { gap: 12 },
  picture: { width: '100%', height: '190@ms' },
});
