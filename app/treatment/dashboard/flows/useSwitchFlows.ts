import { useEffect, useState } from 'react';

import { withinBounds } from '@/components/wheels/dateChoices';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { showFailure } from '@/core/messages/showFailure';
import type { Navigation } from '@/core/navigation/ScreenProps';
import { currentSession } from '@/core/requests/session/session';
import { store } from '@/core/store/store';
import { dayOf } from '@/core/time/days';
import { TM_BOTTOM_SHEET_TYPES } from '@/core/treatment/dashboardConstants';
import { getPhotoUploadDetails } from '@/core/treatment/keeper';
import { TM_MODAL_TYPES } from '@/core/treatment/offers';
import { fittingStage } from '@/core/treatment/stage';
import dayjs from '@/localization/dayjs';
import { useTimeout } from '@/platform/device/useTimeout';
import { alignerKeyOf, streamsOf } from '@/core/treatment/rules/aligners';
import { earliestSwitchDay } from '@/core/treatment/rules/switchProgress';
import { swipeRoadOf } from '@/core/treatment/rules/swipeRoad';
import type { SwipeRoad } from '@/core/treatment/rules/swipeRoad';

import { callSwitchAligner } from '../../switching/callSwitchAligner';
import { forgetRetainerPopUps } from '../../switching/followSwitch';
import { takeUpSwitch } from '../../switching/requestSwitch';
import type { WantedSwitch } from '../../switching/requestSwitch';
import { noteSwitchDay, switchDayOf } from '../../switching/waitingSwitch';
import type { DashboardFront } from '../offers/useFront';
import { navigateToStatusScreen } from '../statusNavigation';
import type { TreatmentState } from '../useTreatment';
import { logLumSmartSwitchDay, logSwipe } from './switchEvents';
import type { PhotoFlows } from './usePhotoFlows';

const SWIPED_STAYS = 2000;

/** Every road from one aligner to the next. */
export const useSwitchFlows = (
  navigation: Navigation<'TMHome'>,
  state: TreatmentState,
  front: DashboardFront,
  photos: PhotoFlows,
) => {
  const { treatment, runFlow, callGetTreatments } = state;
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);
  const aligner = alignerKeyOf(treatment);
  const [swiped, setSwiped] = useState(false);
  /** What the date sheet shows. */
  const [pickedDay, setPickedDay] = useState<{ aligner: string; date: Date }>();

  // From its opening on the sheet keeps its day, also past midnight.
  const isAskedForDay =
    front.isOpen('sheet') &&
    front.state.bottomSheetType === TM_BOTTOM_SHEET_TYPES.DatePickerBottomSheet;
  if (isAskedForDay && pickedDay?.aligner !== aligner)
    setPickedDay({ aligner, date: state.now.toDate() });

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

  useEffect(() => void takeUpSwitch(), []);

  // A swipe that leads to a camera has no end that could take the card back.
  useTimeout(() => setSwiped(false), SWIPED_STAYS, swiped && state.progressType === 'warning');

  const handleSwitchAligner = async (
    how: Pick<WantedSwitch, 'switch_date' | 'isFirstLumstage'>,
  ) => {
    const { was } = await callSwitchAligner({
      ...how,
      treatment,
      overdueDays: state.overdueDays,
      isInFront: navigation.isFocused,
      reload: () => callGetTreatments({ type: 'SWITCH' }),
    });
    setSwiped(false);
    if (was !== 'left open') front.close('sheet');
    return was;
  };

  /** The dashboard then asks for the photo that is owed. */
  const switchAlignerAndTakePhoto = (switch_date?: string) =>
    runFlow(() => handleSwitchAligner({ switch_date }));

  const takePhotosForLumsmartSwitch = () => {
    noteSwitchDay(treatment);
    return photos.openLumSmartCamera('currentAligner');
  };

  const switchAfterPhotos = async () => {
    const was = await handleSwitchAligner({ switch_date: switchDayOf(treatment) });
    if (was === 'refused') noteSwitchDay(treatment);
    if (was === 'made') front.openPopUp(TM_MODAL_TYPES.TMAlignerSwitchPhotoUploadSuccess);
  };

  /** Photos that the server has, and whose switch failed or was never sent, are not to be taken again. */
  const unlessPhotosAreThere = (goOn: () => unknown) =>
    runFlow(async () => {
      const session = currentSession();
      const photosThere = await getPhotoUploadDetails(treatment);
      if (photosThere === 'yes') await switchAfterPhotos();
      else if (photosThere === 'no') goOn();
      else if (session === currentSession()) showFailure();
    });

  /** The three photos have been sent. In stream 2 the switch now waits for a dentist. */
  const handleSubmitPhotos = () =>
    runFlow(async () => {
      if (isLumSmartStream2) {
        await callGetTreatments();
        front.openPopUp(TM_MODAL_TYPES.LumsmartPhotoUploadSuccess);
      } else if (isLumSmartStream1 && state.isSwitchCardVisible) await switchAfterPhotos();
      else front.openPopUp(TM_MODAL_TYPES.UploadPictureSuccessMessage);
    });

  const roads: Record<SwipeRoad, () => void> = {
    camera: photos.takePhotoForSwitchAligner,
    stream1Photos: () => front.openPopUp(TM_MODAL_TYPES.LumSmartPhotoUpload),
    stream2Photos: takePhotosForLumsmartSwitch,
    stream2LatePhotos: () => front.openPopUp(TM_MODAL_TYPES.UploadPictureLumsmartStream2),
    switchThenPhoto: switchAlignerAndTakePhoto,
    stream2Switch: () => runFlow(() => handleSwitchAligner({})),
    startAdditionalAligners: () => front.openPopUp(TM_MODAL_TYPES.TimeForAlignerSwitch),
    askForDay: () => front.openSheet(TM_BOTTOM_SHEET_TYPES.DatePickerBottomSheet),
  };

  const handleSwipeButton = () => {
    const road = swipeRoadOf(state, state.photoState);
    if (!road) return setSwiped(false);
    logSwipe(state, road);
    const waitsForPhotos = road === 'stream1Photos' || switchDayOf(treatment) !== undefined;
    if (isLumSmartStream1 && waitsForPhotos) unlessPhotosAreThere(roads[road]);
    else roads[road]();
  };

  const handleDatePickerSave = () => {
    const picked = dayjs(switchDay);
    const day = dayOf(picked);
    if (!isLumSmartStream1 && !isLumSmartStream2) return switchAlignerAndTakePhoto(day);
    logLumSmartSwitchDay(treatment, picked);
    if (isLumSmartStream2) return runFlow(() => handleSwitchAligner({ switch_date: day }));
    front.close('sheet');
    noteSwitchDay(treatment, day);
    unlessPhotosAreThere(() => void photos.openLumSmartCamera('previousAligner'));
  };

  const onTapLumstageStart = () =>
    runFlow(async () => {
      const was = await handleSwitchAligner({ isFirstLumstage: true });
      if (was === 'made') logEvent(events.lumstage_active.id);
    });

  const refinementSwipeHandler = () => {
    void forgetRetainerPopUps();
    const { appointments, appointment_revamp_enabled } = store.getState().auth;
    const isRevampOn = appointment_revamp_enabled === true;
    const starts = {
      ready: () => navigation.navigate('StatusScreen', { type: 'REFINEMENT_TREATMENT_ONBOARDING' }),
      fittingOver: () => navigation.navigate('AppointmentAttendance'),
      fittingAhead: () =>
        navigateToStatusScreen(navigation, treatment.upcoming_treatment ?? treatment),
    };
    starts[fittingStage({ isRevampOn, appointments, now: new Date() })]();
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
    takePhotosForLumsmartSwitch,
    onTapLumstageStart,
    refinementSwipeHandler,
  };
};
