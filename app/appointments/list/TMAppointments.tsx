import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { Page } from '@/components/layout/Page';
import { SurveyContainer } from '@/components/survey/SurveyContainer';
import { logScreen } from '@/core/analytics/analytics';
import { IntercomService } from '@/core/chat/IntercomService';
import { leaveProfileStack } from '@/core/navigation/navigateToProfileStack';
import { navigateTo } from '@/core/navigation/navigationService';
import { notePlace } from '@/core/navigation/place';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useHiddenTabBar } from '@/core/navigation/useHiddenTabBar';
import type { Activity } from '@/core/records/Activity';
import type { Id } from '@/core/records/Id';
import {
  isAppointmentEnabled,
  setAppointmentAttendance,
  treatmentIdsOf,
} from '@/core/requests/appointmentRequests';
import type { Attendance } from '@/core/requests/appointmentRequests';
import { getAppointments } from '@/core/requests/CoreApi';
import { askQuietly } from '@/core/requests/failedLoads';
import { useLoad } from '@/core/requests/useLoad';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { useSend } from '@/core/requests/useSend';
import { isAsSeen } from '@/core/requests/visitAsSeen';
import { useIsChatRemoved } from '@/core/treatment/useIsChatRemoved';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { displaySuccessToast } from '../displaySuccessToast';
import { logSurveyScreen, visitSurveyIn } from '../visitSurvey';
import { AppointmentList } from './AppointmentList';
import { AppointmentsGuide, isGuideDue } from './AppointmentsGuide';
import {
  handleOnPressNoShow,
  handleOnPressShowedUp,
  handleOnPressToSchedule,
  onPressConfirm,
  pressedVisit,
} from './cardPresses';
import type { NoShowData, PressedVisit } from './cardPresses';
import { ConfirmPopup } from './ConfirmPopup';
import { isBookedAhead } from './listRules';
import { NoShowQuestion } from './NoShowQuestion';

const REMINDER = 'CONFIRM_APPOINTMENT_REMINDER_TWO_DAYS_BEFORE';

export const TMAppointments = ({
  navigation,
  route: { params },
}: ScreenProps<'TMAppointments'>) => {
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const user = useAppSelector(({ auth }) => auth.user);
  const isChatRemoved = useIsChatRemoved();
  const revamp = useLoad(isAppointmentEnabled, []);
  const isRevampOn = revamp.body?.is_appointment_revamp_enabled ?? false;
  const load = useLoad(getAppointments, [treatmentIdsOf(treatment)]);
  const { reload: callGetAppointments } = load;
  useReloadOnReturn(callGetAppointments);
  const { send, isSending } = useSend();

  const [showsGuide, guideHandler] = useState<boolean>();
  useEffect(() => void isGuideDue().then(guideHandler), []);
  useHiddenTabBar(showsGuide === true);

  const [popupData, setPopupData] = useState<PressedVisit>();
  const [isPopupVisible, setPopupVisible] = useState(false);
  const isPopupCurrent = useAppSelector((state) => !popupData || isAsSeen(popupData.seen, state));
  const [noShowData, setNoShowData] = useState<NoShowData>();
  const [isNoShowVisible, setNoShowVisible] = useState(false);
  const [surveyDetails, setSurveyDetails] = useState<Activity>();
  const [showSurvey, setShowSurvey] = useState(false);

  const reminded = params?.notificationType === REMINDER ? params.appointmentData : undefined;
  const [lastReminded, setLastReminded] = useState<typeof reminded>();
  if (reminded !== lastReminded) {
    setLastReminded(reminded);
    // A reminder can be tapped long after it came, when the visit is closed or over.
    if (reminded && isBookedAhead(reminded)) {
      setPopupData(pressedVisit(reminded));
      setPopupVisible(true);
    }
  }

  // Screens that have changed a visit come back here with new params.
  const loadedFor = useRef(params);
  useEffect(() => {
    const isBack = loadedFor.current !== params;
    loadedFor.current = params;
    if (params?.submitSuccess) {
      displaySuccessToast(translations.Appointment_Booking_we_have_received);
      if (isBack) askQuietly(callGetAppointments);
    } else if (isBack) void callGetAppointments();
    if (params?.notificationType === REMINDER) navigation.setParams({ notificationType: null });
  }, [callGetAppointments, navigation, params]);

  useFocusEffect(useCallback(() => logScreen('My Appointments', { time_spent: '00 seconds' }), []));

  const followChange = () => askQuietly(callGetAppointments);

  const callAppointmentAttendanceApi = async (id: Id, fields: Attendance) => {
    const answer = await setAppointmentAttendance(id, fields, followChange);
    followChange();
    return answer;
  };

  const schedule = (visit: PressedVisit) =>
    handleOnPressToSchedule(
      visit,
      navigation,
      treatment,
      isRevampOn,
      setPopupVisible,
      setPopupData,
    );

  const reportShowedUp = (visit: PressedVisit) => {
    setSurveyDetails(undefined);
    void send(() => handleOnPressShowedUp(visit, treatment, callAppointmentAttendanceApi), {
      leadOn: (surveys) => {
        setSurveyDetails(visitSurveyIn(surveys, params?.surveyId));
        setShowSurvey(true);
        logSurveyScreen();
      },
    });
  };

  const answerPopup = (visit: PressedVisit, isConfirmed: boolean) => {
    setPopupVisible(false);
    const isInFront = notePlace();
    void send((onFoundMade) => onPressConfirm(isConfirmed, visit, treatment, onFoundMade), {
      onSuccess: () => {
        if (isConfirmed) displaySuccessToast(translations.Appointments_all_set);
        followChange();
      },
      onFailure: followChange,
    }).then(() => {
      // Who cannot come finds another time in the chat, unless the clinic has.
      if (!isConfirmed && !isChatRemoved && isInFront() && isAsSeen(visit.seen))
        IntercomService.displayMessenger();
    });
  };

  const handleBack = () => {
    if (showsGuide) return;
    if (params?.comingFrom === 'Notifications') leaveProfileStack();
    else if (params?.comingFrom === 'AlignersOrdered' && params.alignerData)
      navigateTo('StatusScreen', { ...params.alignerData, comingFrom: 'TMAppointments' });
    else navigation.goBack();
  };

  return (
    <Page
      title={translations.appointment}
      scrolls={false}
      onBack={handleBack}
      isLoading={isSending}
    >
      <AppointmentList
        firstTab={params?.currentAppointmentTab}
        load={load}
        showsCards={showsGuide === false}
        isRevampOn={isRevampOn}
        isRevampLoading={revamp.status === 'loading'}
        onPressUpcoming={schedule}
        onPressShowedUp={reportShowedUp}
        onPressNoShow={({ actualDate, appointmentId }) =>
          handleOnPressNoShow(actualDate, appointmentId, setNoShowData, setNoShowVisible)
        }
      />
      {showsGuide && <AppointmentsGuide guideHandler={guideHandler} />}
      {popupData && (
        <ConfirmPopup
          visit={popupData}
          isVisible={isPopupVisible && isPopupCurrent && showsGuide === false}
          setVisible={setPopupVisible}
          onAnswer={(isConfirmed) => answerPopup(popupData, isConfirmed)}
        />
      )}
      {noShowData && (
        <NoShowQuestion
          visit={noShowData}
          isVisible={isNoShowVisible}
          setVisible={setNoShowVisible}
          onAnswer={(fields, onFailure) =>
            void send(() => callAppointmentAttendanceApi(noShowData.appointmentId, fields), {
              onFailure,
            })
          }
        />
      )}
      {surveyDetails && (
        <SurveyContainer
          surveyDetails={surveyDetails}
          showSurvey={showSurvey}
          setShowSurvey={setShowSurvey}
          user={user}
          leadOn={(isSaved) => {
            if (isSaved)
              navigation.navigate('ThankYouScreen', { comingFrom: 'AppointmentAttendanceSurvey' });
          }}
        />
      )}
    </Page>
  );
};
