import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';
import { Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { NextStep } from '@/components/layout/NextStep';
import { Page } from '@/components/layout/Page';
import { NotLoaded } from '@/components/loading/NotLoaded';
import { SurveyContainer } from '@/components/survey/SurveyContainer';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { logEvent } from '@/core/analytics/analytics';
import { logScreenViewedEvent } from '@/core/analytics/screenTracking';
import { IntercomService } from '@/core/chat/IntercomService';
import { appointmentTypes } from '@/core/constants/kinds';
import { ALIGNERS_ORDERED, REFINEMENT } from '@/core/constants/statuses';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { treatmentIdsOf } from '@/core/requests/appointmentRequests';
import { getAppointments } from '@/core/requests/CoreApi';
import { useLoad } from '@/core/requests/useLoad';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { useIsChatRemoved } from '@/core/treatment/useIsChatRemoved';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { AppointmentCard } from '../card/AppointmentCard';
import { Popup } from '../card/Popup';
import { SecondaryButton } from '../card/SecondaryButton';
import { useFittingReport } from './useFittingReport';

/** Asks whether the patient went to the visit at which the aligners are handed over. */
export const AppointmentAttendance = ({
  navigation,
  route,
}: ScreenProps<'AppointmentAttendance'>) => {
  const treatment = useAppSelector(({ auth }) => auth.treatment) ?? route.params?.treatment;
  const user = useAppSelector(({ auth }) => auth.user);
  const isChatRemoved = useIsChatRemoved();
  const load = useLoad(getAppointments, [treatmentIdsOf(treatment)]);
  const { visit, step, showedUp, missed, endSurvey, closeOffer, ...report } = useFittingReport(
    load.reload,
  );
  useReloadOnReturn(load.reload);
  const isRefinement = treatment?.upcoming_treatment?.opportunity_type === REFINEMENT;
  const isFocused = useIsFocused();

  useFocusEffect(
    useCallback(() => {
      const since = new Date();
      const properties = { booking_type: appointmentTypes.FITTING };
      return () => logScreenViewedEvent(since, 'Appointment Status Update', properties);
    }, []),
  );

  const openChat = () => {
    if (!isChatRemoved) IntercomService.displayMessenger();
  };

  const waitForAligners = () => {
    openChat();
    navigation.navigate('StatusScreen', {
      type: ALIGNERS_ORDERED,
      isEstimationAvailable: Boolean(treatment?.estimated_delivery_date),
      deliveryDate: treatment?.estimated_delivery_date || treatment?.aligner_ordered_date,
      comingFrom: 'FittingAppointment',
    });
  };

  const openOnboarding = () =>
    navigation.navigate('StatusScreen', {
      type: isRefinement ? 'REFINEMENT_TREATMENT_ONBOARDING' : 'TREATMENT_ONBOARDING',
    });

  // The congratulation comes from there, once the start is accepted.
  const onPressStartTreatment = () => {
    closeOffer();
    navigation.navigate('PickDateAndTime', {
      treatmentType: isRefinement ? REFINEMENT : 'SET',
      comingFrom: 'AppointmentAttendance',
    });
  };

  const onPressChatWithUs = () => {
    closeOffer();
    openChat();
    openOnboarding();
    logEvent('chat_with_cc_clicked');
  };

  return (
    <Page title={translations.Appointments_fitting_how_was_your_visit} isLoading={report.isSending}>
      <View style={look.page}>
        <Text style={typography.body}>{translations.Appointments_one_step_closer}</Text>
        {visit || load.status === 'loaded' ? (
          <AppointmentCard
            date={visit?.actual_appointment_date}
            doctor={visit?.doctor_name}
            appointmentType={visit?.appointment_type_label}
            comingFrom="AlignersOrdered"
          />
        ) : (
          <NotLoaded load={load} />
        )}
        {/* They lie where the home page has the tile that leads here. */}
        <NextStep step={`${isFocused} ${visit?.appointment_id}`} style={look.group}>
          <ActionButton
            text={translations.Appointment_CheckIn_i_showed_up}
            onPress={() => showedUp?.()}
            disabled={!showedUp}
            isLoading={step === 'pause'}
          />
          <SecondaryButton
            text={translations.Appointment_CheckIn_i_couldnt_make_it}
            onPress={() => missed?.(waitForAligners)}
            disabled={!missed}
          />
        </NextStep>
      </View>
      <Popup
        isPopupVisible={step === 'offer'}
        setPopupVisible={closeOffer}
        heading={translations.got_your_aligners}
        primaryButtonText={translations.Appointments_start_treatment}
        secondaryButtonText={isChatRemoved ? translations.close : translations.chat_with_dentist}
        handlePrimaryButtonClick={onPressStartTreatment}
        handleSecondaryButtonClick={onPressChatWithUs}
        handleCloseButtonClick={openOnboarding}
      >
        <Text style={typography.body}>{translations.Appointments_got_aligners}</Text>
      </Popup>
      {report.survey && (
        <SurveyContainer
          surveyDetails={report.survey}
          showSurvey={step === 'survey'}
          setShowSurvey={endSurvey}
          user={user}
        />
      )}
    </Page>
  );
};
