import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { ParcelIcon } from '@/components/icons/ParcelIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { isAppointmentEnabled } from '@/core/requests/appointmentRequests';
import { useLoad } from '@/core/requests/useLoad';
import { translations } from '@/localization/translations';

import { progressLook } from '../progressLook';

type Props = {
  /** The delivery window; empty where it is not known. */
  instruction: string;
  onButtonClick: () => void;
};

const icon = { width: 22, color: Colors.LIGHT_BLUE };

/** When the aligners will arrive, and the way to the appointments. */
export const EstimationCard = ({ instruction, onButtonClick }: Props) => {
  const hasAppointments = useLoad(isAppointmentEnabled, []).body?.is_appointment_revamp_enabled;
  if (!instruction && !hasAppointments) return null;
  return (
    <View style={[progressLook.card, styles.card]}>
      {instruction ? (
        <Row icon={<ParcelIcon {...icon} />}>
          <Text style={typography.note}>{translations.estimated_delivery_date}</Text>
          <Text style={typography.strong}>{instruction}</Text>
        </Row>
      ) : null}
      {hasAppointments && (
        <>
          {instruction ? <View style={progressLook.divider} /> : null}
          <Row icon={<CalendarIcon {...icon} />}>
            <Text style={typography.strong}>{translations.Appointments_upcoming}</Text>
            <Text style={typography.note}>{translations.Appointments_manage}</Text>
          </Row>
          <ActionButton
            kind="outlined"
            text={translations.Appointments_view}
            onPress={onButtonClick}
          />
        </>
      )}
    </View>
  );
};

const Row = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={progressLook.badge}>{icon}</View>
    <View style={progressLook.rest}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
