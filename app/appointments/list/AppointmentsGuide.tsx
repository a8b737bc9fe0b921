import { ScrollView, View } from 'react-native';

import { SkipPill } from '@/components/guides/SkipPill';
import { TipBubble } from '@/components/guides/TipBubble';
import { useHeaderShift } from '@/components/layout/HeaderWithBackIcon';
import { Colors } from '@/core/constants/Colors';
import { Storage } from '@/core/storage/Storage';
import { translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { COLUMN_WIDTH, moderateVerticalScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { AppointmentCard } from '../card/AppointmentCard';

export const isGuideDue = async () => !(await Storage._retrieveDataItem('tm_appointment_guided'));

/** Shows once on a phone, with a made-up visit where the list's first one will stand. */
export const AppointmentsGuide = ({ guideHandler }: { guideHandler: (shows: boolean) => void }) => {
  const paddingTop = moderateVerticalScale(200) + useHeaderShift();
  const end = async () => {
    await Storage._storeDataItem('tm_appointment_guided', true);
    guideHandler(false);
  };
  return (
    <Modal label={translations.appointment}>
      <ScrollView style={styles.veil} contentContainerStyle={[styles.content, { paddingTop }]}>
        <AppointmentCard
          appointmentStatus="CONFIRMED_BY_PATIENT_AND_CLINIC"
          date="2021-07-21T04:45:00Z"
          doctor="Dorvik Dental Care"
          appointmentType="IPR_STAGE"
        />
        <View style={styles.tip}>
          <TipBubble
            content={translations.get_started_to_view}
            arrowDirection="up"
            arrowPosition={110}
            width={239}
            buttonPressHandler={end}
          />
          <SkipPill onPress={end} />
        </View>
      </ScrollView>
    </Modal>
  );
};

const styles = ScaledSheet.create({
  veil: { flex: 1, backgroundColor: Colors.JAGUAR_LIGHT },
  content: {
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    alignSelf: 'center',
    paddingBottom: 32,
    paddingHorizontal: '24@s',
  },
  tip: { alignItems: 'center', gap: 12, marginTop: 12 },
});
