import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { logScreenViewedEvent } from '@/core/analytics/screenTracking';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import type { Activity } from '@/core/records/Activity';
import { answerOf, isBody } from '@/core/requests/answers';
import { isAppointmentEnabled } from '@/core/requests/appointmentRequests';
import { loadPendingActivities } from '@/core/requests/CoreApi';
import { useAskAgain } from '@/core/requests/failedLoads';
import { useLoad } from '@/core/requests/useLoad';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { useAppSelector } from '@/core/store/hooks';
import { fetchAllIds } from '@/core/treatment/mediaRequests';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { alignerTracking, getProgressStringForTracking } from '@/core/treatment/rules/tracking';

import type { TreatmentState } from './useTreatment';

const SCREEN_NAME = 'Aligner Dashboard';
const NONE: readonly Activity[] = [];

/** What is loaded and reported as the patient comes and goes. Gives the pending activities once they are known. */
export const useStay = (
  { navigation, route }: ScreenProps<'TMHome'>,
  { treatment, progressType, isLoading, callGetTreatments }: TreatmentState,
  isSurveyOpen: boolean,
) => {
  const isFocused = useIsFocused();
  useLoad(fetchAllIds, []);
  const { reload: reloadRevamp } = useLoad(isAppointmentEnabled, []);
  const { status, body, reload: reloadActivities } = useLoad(loadPendingActivities, []);
  const known = useAppSelector(({ auth }) => auth.user_activities);
  const activities = body ?? (status === 'failed' ? (known ?? NONE) : undefined);

  // A tap in the inbox comes back to this same screen.
  const { source, notificationType, refreshHome } = route.params ?? {};
  const isFromInbox = source === 'Notifications' && Boolean(notificationType);
  const hasStarted = useRef(false);
  useEffect(() => {
    if (hasStarted.current && !isFromInbox) return;
    void callGetTreatments();
    if (hasStarted.current) [reloadRevamp, reloadActivities].forEach((reload) => void reload());
    hasStarted.current = true;
  }, [callGetTreatments, isFromInbox, reloadActivities, reloadRevamp]);

  useEffect(() => {
    if (!refreshHome) return;
    navigation.setParams({ refreshHome: undefined });
    void callGetTreatments();
  }, [callGetTreatments, navigation, refreshHome]);

  // A dentist may have answered, or the switch been made on another device.
  useReloadOnReturn(
    useCallback(() => callGetTreatments({ isUnnoticed: true }), [callGetTreatments]),
  );

  useEffect(() => {
    if (isFocused && !isLoading && !isSurveyOpen) bugReports.setScreen(SCREEN_NAME);
  }, [isFocused, isLoading, isSurveyOpen]);

  const [lacksCount, setLacksCount] = useState(false);
  const countUnread = useCallback(
    async () => setLacksCount(!isBody(await answerOf(() => getUnreadNotificationCount()))),
    [],
  );
  useAskAgain(lacksCount, countUnread);

  const tracked = useRef({});
  useEffect(() => {
    const aligner_status = getProgressStringForTracking(progressType);
    tracked.current = { aligner_status, ...alignerTracking(treatment) };
  });
  useFocusEffect(
    useCallback(() => {
      const since = new Date();
      void countUnread();
      return () => logScreenViewedEvent(since, SCREEN_NAME, tracked.current);
    }, [countUnread]),
  );

  return activities;
};
