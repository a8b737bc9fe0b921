import { useRef, useState } from 'react';

import { withinBounds } from '@/components/wheels/dateChoices';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { Navigation } from '@/core/navigation/ScreenProps';
import { currentSession } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';
import { dayOf } from '@/core/time/days';
import { TM_BOTTOM_SHEET_TYPES, TM_MODAL_TYPES } from '@/core/treatment/dashboardConstants';
import { handOverStage } from '@/core/treatment/fittings';
import dayjs from '@/localization/dayjs';

import { showFailure } from '@/core/requests/showFailure';
import { useTimeout } from '@/platform/device/useTimeout';
import type { DashboardStage } from '../offers/useStage';
import { alignerKeyOf, daysLeftToSwitch, streamsOf } from '@/core/treatment/rules/aligners';
import { earliestSwitchDay } from '@/core/treatment/rules/switchProgress';
import { navigateToStatusScreen } from '../statusNavigation';
import { currentTreatment } from '../useTreatment';
import type { TreatmentState } from '../useTreatment';
import { callSwitchAligner } from './callSwitchAligner';
import { swipeRoadOf } from '@/core/treatment/rules/swipeRoad';
import type { SwipeRoad } from '@/core/treatment/rules/swipeRoad';
import { logLumSmartSwitchDay, logStream2PhotosSent, logSwipe } from './switchEvents';
import { getPhotoUploadDetails } from './switchPhotos';
import type { PhotoFlows } from './usePhotoFlows';

const SWIPED_STAYS = 2000;

/** The pop-ups about retainers are due again at the end of the aligners that begin now. */
const forgetRetainerPopUps = () =>
  Promise.all([
    Storage._storeDataItem('hide_retainers_photo_upload_for_review', false),
    Storage._storeDataItem('last_aligner_photo_upload_via_myprogress', false),
  ]);

/** Every road from one aligner to the next. */
export const useSwitchFlows = (
  navigation: Navigation<'TMHome'>,
  state: TreatmentState,
  stage: DashboardStage,
  photos: PhotoFlows,
) => {
  const { treatment, runFlow, callGetTreatments } = state;
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);
  const aligner = alignerKeyOf(treatment);
  const [swiped, setSwiped] = useState(false);
  /** What the date sheet shows, once its wheels have been turned. */
  const [pickedDay, setPickedDay] = useState<{ aligner: string; date: Date }>();
  /** In stream 1 the switch waits for its photos, which are taken on other screens. */
  const waitingSwitch = useRef<{ aligner: string; day?: string; hasPhotos?: boolean }>(undefined);

  // The wheels show this day, and the switch is sent with the same.
  const earliest = earliestSwitchDay(treatment, state.now);
  const bounds = {
    earliest: earliest ? dayjs(earliest).toDate() : undefined,
    latest: state.now.toDate(),
  };
  const switchDay = withinBounds(
    pickedDay?.aligner === aligner ? pickedDay.date : bounds.latest,
    bounds,
  );

  // A swipe that leads to a camera has no end that could take the card back.
  useTimeout(() => setSwiped(false), SWIPED_STAYS, swiped && state.progressType === 'warning');

  const handleSwitchAligner = async (switch_date?: string) => {
    const hasSwitched = await callSwitchAligner({
      treatment,
      switch_date,
      overdueDays: state.overdueDays,
      isInFront: navigation.isFocused,
      reload: () => callGetTreatments({ type: 'SWITCH' }),
    });
    setSwiped(false);
    // A date sheet left open would date the switch of the next aligner.
    const current = currentTreatment();
    if (alignerKeyOf(current) !== aligner || daysLeftToSwitch(current) > 0) stage.close('sheet');
    return hasSwitched;
  };

  const switchAlignerAndTakePhoto = (day?: string) =>
    runFlow(async () => {
      if (await handleSwitchAligner(day)) photos.askForSwitchPhoto();
    });

  const takePhotosForLumsmartSwitch = (day?: string) => {
    waitingSwitch.current = { aligner, day };
    photos.openLumSmartCamera(day ? 'previousAligner' : 'currentAligner');
  };

  const waitingOfThisAligner = () =>
    waitingSwitch.current?.aligner === aligner ? waitingSwitch.current : undefined;

  const switchAfterPhotos = async () => {
    // Should the switch fail, the next swipe need not ask for the photos again.
    const day = waitingOfThisAligner()?.day;
    waitingSwitch.current = { aligner, day, hasPhotos: true };
    const session = currentSession();
    const sent = await getPhotoUploadDetails(treatment);
    if (session !== currentSession()) return;
    if (sent === 'no') waitingSwitch.current = undefined;
    if (sent !== 'yes') return showFailure();
    if (await handleSwitchAligner(day))
      stage.openPopUp(TM_MODAL_TYPES.TMAlignerSwitchPhotoUploadSuccess);
  };

  /** The three photos have been sent. In stream 2 the switch now waits for a dentist. */
  const handleSubmitPhotos = () =>
    runFlow(async () => {
      if (isLumSmartStream2) {
        await callGetTreatments();
        logStream2PhotosSent(currentTreatment());
        stage.openPopUp(TM_MODAL_TYPES.LumsmartPhotoUploadSuccess);
      } else if (state.isSwitchCardVisible) await switchAfterPhotos();
      else stage.openPopUp(TM_MODAL_TYPES.UploadPictureSuccessMessage);
    });

  const roads: Record<SwipeRoad, () => void> = {
    camera: photos.takePhotoForSwitchAligner,
    stream1Photos: () => stage.openPopUp(TM_MODAL_TYPES.LumSmartPhotoUpload),
    stream2Photos: takePhotosForLumsmartSwitch,
    stream2LatePhotos: () => stage.openPopUp(TM_MODAL_TYPES.UploadPictureLumsmartStream2),
    switchThenPhoto: switchAlignerAndTakePhoto,
    stream2Switch: () => runFlow(() => handleSwitchAligner()),
    startAdditionalAligners: () => stage.openPopUp(TM_MODAL_TYPES.TimeForAlignerSwitch),
    askForDay: () => stage.openSheet(TM_BOTTOM_SHEET_TYPES.DatePickerBottomSheet),
  };

  const handleSwipeButton = () => {
    const road = swipeRoadOf(state, state.photoState);
    if (!road) return setSwiped(false);
    logSwipe(state, road);
    if (waitingOfThisAligner()?.hasPhotos) runFlow(switchAfterPhotos);
    else roads[road]();
  };

  const handleDatePickerSave = () => {
    const picked = dayjs(switchDay);
    const day = dayOf(picked);
    if (!isLumSmartStream1 && !isLumSmartStream2) return switchAlignerAndTakePhoto(day);
    logLumSmartSwitchDay(treatment, picked);
    if (isLumSmartStream2) return runFlow(() => handleSwitchAligner(day));
    stage.close('sheet');
    takePhotosForLumsmartSwitch(day);
  };

  const onTapLumstageStart = () =>
    runFlow(async () => {
      if (!(await handleSwitchAligner())) return;
      await forgetRetainerPopUps();
      logEvent(events.lumstage_active.id);
    });

  const refinementSwipeHandler = () => {
    void forgetRetainerPopUps();
    const { appointments, appointment_revamp_enabled } = store.getState().auth;
    const handOver = appointment_revamp_enabled ? handOverStage(appointments, new Date()) : 'done';
    if (handOver === 'done')
      navigation.navigate('StatusScreen', { type: 'REFINEMENT_TREATMENT_ONBOARDING' });
    else if (handOver === 'over')
      navigation.navigate('AppointmentAttendance', { comingFrom: 'TmHome' });
    else navigateToStatusScreen(navigation, treatment.upcoming_treatment ?? treatment);
  };

  return {
    swiped,
    setSwiped,
    dayWheels: {
      ...bounds,
      date: switchDay,
      onDateChange: (date: Date) => setPickedDay({ aligner, date }),
    },
    forgetPickedDay: () => setPickedDay(undefined),
    handleSwipeButton,
    handleDatePickerSave,
    handleSubmitPhotos,
    switchAlignerAndTakePhoto: () => switchAlignerAndTakePhoto(),
    takePhotosForLumsmartSwitch: () => takePhotosForLumsmartSwitch(),
    onTapLumstageStart,
    refinementSwipeHandler,
  };
};
