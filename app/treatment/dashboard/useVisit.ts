import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { logScreenViewedEvent } from '@/core/analytics/screenTracking';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import type { Activity } from '@/core/records/Activity';
import { answerOf, isBody } from '@/core/requests/answers';
import { isAppointmentEnabled } from '@/core/requests/appointmentRequests';
import { fetchUserPendingActivities } from '@/core/requests/CoreApi';
import { store } from '@/core/store/store';
import { dayOf } from '@/core/time/days';
import { fetchAllIds } from '@/core/treatment/mediaRequests';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { alignerTracking, getProgressStringForTracking } from './rules/tracking';
import type { TreatmentState } from './useTreatment';

const SCREEN_NAME = 'Aligner Dashboard';

/** What is loaded and reported as the patient comes and goes. Gives the pending activities once they are known. */
export const useVisit = (
  { navigation, route }: ScreenProps<'TMHome'>,
  { treatment, progressType, now, isLoading, callGetTreatments }: TreatmentState,
  isSurveyOpen: boolean,
) => {
  const isFocused = useIsFocused();
  const [activities, setActivities] = useState<readonly Activity[]>();

  const callIntialSettingApis = useEffectEvent(async () => {
    const userId = store.getState().auth.user.id ?? '';
    void callGetTreatments();
    void isAppointmentEnabled();
    const pending = await answerOf(() => fetchUserPendingActivities(userId));
    setActivities(isBody(pending) ? pending : (store.getState().auth.user_activities ?? []));
  });

  // A tap in the inbox comes back to this same screen.
  const { source, notificationType, refreshHome } = route.params ?? {};
  const isFromInbox = source === 'Notifications' && Boolean(notificationType);
  const hasStarted = useRef(false);
  useEffect(() => {
    if (!hasStarted.current) void fetchAllIds();
    if (!hasStarted.current || isFromInbox) void callIntialSettingApis();
    hasStarted.current = true;
  }, [isFromInbox]);

  useEffect(() => {
    if (!refreshHome) return;
    navigation.setParams({ refreshHome: undefined });
    void callGetTreatments();
  }, [callGetTreatments, navigation, refreshHome]);

  // Overnight a dentist may have answered, or the switch been made on another device.
  const today = dayOf(now);
  const loadedOn = useRef(today);
  useEffect(() => {
    if (!isFocused || isLoading || loadedOn.current === today) return;
    loadedOn.current = today;
    void callGetTreatments();
  }, [callGetTreatments, isFocused, isLoading, today]);

  useEffect(() => {
    if (isFocused && !isLoading && !isSurveyOpen) bugReports.setScreen(SCREEN_NAME);
  }, [isFocused, isLoading, isSurveyOpen]);

  const tracked = useRef({});
  useEffect(() => {
    const aligner_status = getProgressStringForTracking(progressType);
    tracked.current = { aligner_status, ...alignerTracking(treatment) };
  });
  useFocusEffect(
    useCallback(() => {
      const since = new Date();
      void getUnreadNotificationCount();
      return () => logScreenViewedEvent(since, SCREEN_NAME, tracked.current);
    }, []),
  );

  return activities;
};
