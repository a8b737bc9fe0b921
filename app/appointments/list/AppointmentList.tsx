import { useRef, useState } from 'react';
import { FlatList, Image, Text, View } from 'react-native';

import { NotLoaded } from '@/components/loading/NotLoaded';
import { PullToRefresh } from '@/components/loading/PullToRefresh';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { global_images } from '@/core/constants/global_images';
import type { AppointmentTab } from '@/core/navigation/params/appointments';
import type { Appointment } from '@/core/records/Appointment';
import type { Load } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { UPCOMING_APPT_STATUSES } from '../appointmentConstants';
import { AppointmentCard } from '../card/AppointmentCard';
import { AppointmentTabs } from './AppointmentTabs';
import { pressedVisit } from './cardPresses';
import type { PressedVisit } from './cardPresses';
import {
  handlePastAppointmentButtonText,
  handleUpcomingAppointmentButtonText,
  splitAppointments,
} from './listRules';

type Props = {
  firstTab?: AppointmentTab;
  /** The visits themselves come from the store, where those of the last time are kept. */
  load: Pick<Load<unknown>, 'status' | 'reload'>;
  showsCards: boolean;
  isRevampOn: boolean;
  isRevampLoading: boolean;
  onPressUpcoming: (visit: PressedVisit) => void;
  onPressShowedUp: (visit: PressedVisit) => void;
  onPressNoShow: (visit: PressedVisit) => void;
};

const NoAppointments = () => (
  <View style={styles.empty}>
    <Image aria-hidden source={global_images.no_appointments} style={styles.picture} />
    <Text style={[typography.body, typography.quiet, typography.centred]}>
      {translations.Appointments_no_appointments}
    </Text>
  </View>
);

/** The two tabs and their cards. */
export const AppointmentList = ({ firstTab = '1', load, isRevampOn, ...props }: Props) => {
  const { upcoming, past } = splitAppointments(useAppSelector(({ auth }) => auth.appointments));
  const [tab, setTab] = useState(firstTab);
  const list = useRef<FlatList<Appointment>>(null);
  const isPast = tab === '2';

  const selectTab = (pressed: AppointmentTab) => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    setTab(pressed);
  };

  const card = (appointment: Appointment) => {
    const visit = pressedVisit(appointment);
    const isUnbooked = UPCOMING_APPT_STATUSES.includes(visit.appointmentStatus);
    const buttonsOf = isPast
      ? handlePastAppointmentButtonText
      : handleUpcomingAppointmentButtonText;
    return (
      <AppointmentCard
        appointmentStatus={visit.appointmentStatus}
        appointmentType={visit.appointmentType}
        date={isUnbooked ? visit.expectedDate : visit.actualDate}
        doctor={appointment.doctor_name}
        buttonTexts={buttonsOf(appointment, isRevampOn)}
        onPressSchedule={() => (isPast ? props.onPressShowedUp : props.onPressUpcoming)(visit)}
        onPressNoShow={() => props.onPressNoShow(visit)}
        isLoading={props.isRevampLoading}
      />
    );
  };

  return (
    <>
      <AppointmentTabs selected={tab} onPress={selectTab} />
      {props.showsCards && (
        <FlatList
          ref={list}
          // Cards without buttons can be scrolled to by the keys too.
          tabIndex={0}
          data={isPast ? past : upcoming}
          keyExtractor={({ appointment_id }) => String(appointment_id)}
          renderItem={({ item }) => card(item)}
          refreshControl={<PullToRefresh onRefresh={load.reload} />}
          contentContainerStyle={styles.cards}
          ListEmptyComponent={
            load.status === 'loaded' ? (
              <NoAppointments />
            ) : (
              <NotLoaded load={load} skeleton={<CustomSkeleton customStyle={styles.skeleton} />} />
            )
          }
        />
      )}
    </>
  );
};

const styles = ScaledSheet.create({
  cards: { flexGrow: 1, gap: 16, padding: 20 },
  skeleton: { height: '240@ms', borderRadius: 12 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  picture: { width: '176@s', height: '120@s' },
});
