import { useCallback } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';

import { Page } from '@/components/layout/Page';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { logEvent } from '@/core/analytics/analytics';
import { IntercomService } from '@/core/chat/IntercomService';
import { appointmentTypes } from '@/core/constants/kinds';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { toldBy } from '@/core/requests/answers';
import { getAppointment } from '@/core/requests/appointmentRequests';
import { useLoad } from '@/core/requests/useLoad';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { useIsChatRemoved } from '@/core/treatment/useIsChatRemoved';
import { useAppSelector } from '@/core/store/hooks';
import { formatString, translations } from '@/localization/translations';

import { CONFIRMED_APPT } from '../appointmentConstants';
import { AppointmentDate } from './AppointmentDate';
import { appointmentDetailsStyles as styles } from './appointmentDetailsStyles';
import { WhatToExpect } from './WhatToExpect';

export const TMAppointmentDetails = ({
  navigation,
  route,
}: ScreenProps<'TMAppointmentDetails'>) => {
  const { appointmentId } = route.params;
  const { firstName, lastName } = useAppSelector(({ auth }) => auth.user);
  const isChatRemoved = useIsChatRemoved();
  const { status, body: visit, reload, change } = useLoad(getAppointment, [appointmentId]);
  useReloadOnReturn(
    useCallback(async () => {
      const now = toldBy(await getAppointment(appointmentId), (held) =>
        CONFIRMED_APPT.includes(held.appointment_status) ? held : 'gone',
      );
      if (now && now !== 'gone') change(() => now);
      // The list says what has become of it.
      else if (now && navigation.isFocused()) navigateTo('TMAppointments');
    }, [appointmentId, change, navigation]),
  );
  const type = visit?.appointment_type_label ?? '';
  const clinic = visit?.doctor_clinic ?? '';

  const contactUs = () => {
    logEvent('appointment_reschedule_clicked', { booking_type: appointmentTypes[type] });
    IntercomService.displayMessenger();
  };

  const name = [firstName, lastName].filter(Boolean).join(' ');
  return (
    <Page title={formatString(translations.hi_name, name)} isLoading={status === 'loading'}>
      <View style={styles.header}>
        <Text style={typography.body}>{translations.Appointment_Details_heres_what_to_expect}</Text>
      </View>
      {/* Without the visit's type, the slides would tell of another procedure. */}
      {visit && (
        <View style={styles.section}>
          <Text role="heading" style={typography.section}>
            {translations.what_you_need_to_know}
          </Text>
          <WhatToExpect type={type} />
        </View>
      )}
      <View style={styles.section}>
        <Text role="heading" style={typography.section}>
          {translations.appointment_details}
        </Text>
        {status === 'failed' && (
          <LoadFailure message={translations.something_went_wrong} onTryAgain={reload} />
        )}
        {clinic ? <Text style={typography.body}>{clinic}</Text> : null}
        <AppointmentDate
          date={visit?.actual_appointment_date}
          location={clinic}
          duration={{ time: 30, unit: 'm' }}
        />
      </View>
      {!isChatRemoved && (
        <View style={styles.section}>
          <View style={look.divider} />
          <Text style={typography.small}>{translations.need_to_change_dental_appointment}</Text>
          <TouchableOpacity accessibilityRole="button" onPress={contactUs} style={styles.link}>
            <Text style={[typography.smallStrong, typography.link]}>{translations.contact_us}</Text>
          </TouchableOpacity>
        </View>
      )}
    </Page>
  );
};
