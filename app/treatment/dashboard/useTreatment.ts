import { useCallback, useMemo, useRef, useState } from 'react';

import { SWITCH_PHOTO_CASES } from '@/core/constants/statuses';
import type { Navigation } from '@/core/navigation/ScreenProps';
import type { Treatment } from '@/core/records/Treatment';
import { answerOf } from '@/core/requests/answers';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { useAskAgain } from '@/core/requests/failedLoads';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { useNow } from '@/core/time/useNow';
import type { AlignerProgressType } from '@/core/treatment/dashboardConstants';
import { getPhotoUploadDetails, newestOf, noTreatment } from '@/core/treatment/keeper';
import type { StatusName } from '@/core/treatment/rules/statusNames';
import {
  alignerKeyOf,
  isUserOnLastAlignerOfCurrentTreatment,
  streamsOf,
} from '@/core/treatment/rules/aligners';
import { evaluateTreatment } from '@/core/treatment/rules/evaluateTreatment';
import { turningPointsOf } from '@/core/treatment/rules/facts';
import type { PhotoState } from '@/core/treatment/rules/switchProgress';

import { handleNavigationBasedOnTreatmentStatus } from './statusNavigation';

export type TreatmentLoad = {
  /** What a request has just brought, so that it need not be asked for again. */
  updatedTreatment?: Treatment;
  /** The flow that asks, where its own pop-ups follow. */
  type?: 'PHOTO' | 'SWITCH';
  /** Nobody waits for it: no loader shows, and a failure leaves what does. */
  isUnnoticed?: boolean;
};

/** What the last evaluation leaves to the next. */
type Held = {
  aligner: string;
  status: StatusName | false;
  progressType: AlignerProgressType;
  progressTypeAtSwitch: AlignerProgressType;
};

/** Loads the treatment, and says at any time what follows from it. */
export const useTreatment = (navigation: Navigation<'TMHome'>) => {
  const treatment = useAppSelector(({ auth }) => auth.treatment) ?? noTreatment;
  const clinic_review_photos = useAppSelector(({ auth }) => auth.clinic_review_photos);
  const now = useNow(turningPointsOf);
  const { send, isSending } = useSend();
  const [runningLoads, setRunningLoads] = useState(0);
  const [lastLoad, setLastLoad] = useState<{ hasFailed: boolean; asksForReview: boolean }>();
  const [counted, setCounted] = useState<{ aligner: string; photos: PhotoState }>();
  const latestTurn = useRef(0);

  /** Gives the treatment, or nothing where it could not be had. */
  const callGetTreatments = useCallback(
    async ({ updatedTreatment, type, isUnnoticed = false }: TreatmentLoad = {}) => {
      const turn = isUnnoticed ? latestTurn.current : ++latestTurn.current;
      const shown = isUnnoticed ? 0 : 1;
      setRunningLoads((count) => count + shown);
      const answer = updatedTreatment ?? (await answerOf(getMyTreatment));
      const loaded = newestOf(answer);

      const needsCount =
        loaded &&
        streamsOf(loaded).isLumSmartStream2 &&
        !isUserOnLastAlignerOfCurrentTreatment(loaded);
      const photos = needsCount && (await answerOf(() => getPhotoUploadDetails(loaded)));
      setRunningLoads((count) => count - shown);
      const hasFailed = !loaded || (Boolean(needsCount) && !photos);
      if (turn !== latestTurn.current || (isUnnoticed && hasFailed)) return loaded;

      if (photos) setCounted({ aligner: alignerKeyOf(loaded), photos });
      setLastLoad({
        hasFailed,
        asksForReview: Boolean(loaded) && !SWITCH_PHOTO_CASES.includes(type ?? ''),
      });
      // Whoever has gone elsewhere meanwhile is left there.
      if (!navigation.isFocused()) return loaded;
      if (loaded) handleNavigationBasedOnTreatmentStatus(loaded, navigation);
      else if (isErrorRecord(answer) && answer.statusCode === 404)
        navigation.navigate('NoTreatment', { email: store.getState().auth.user.email });
      return loaded;
    },
    [navigation],
  );

  const loadAgain = useCallback(() => callGetTreatments(), [callGetTreatments]);
  const askAgain = useAskAgain(lastLoad?.hasFailed ?? false, loadAgain);

  // What is known of one aligner says nothing about the next.
  const aligner = alignerKeyOf(treatment);
  const photoState = counted?.aligner === aligner ? counted.photos : '';
  const [held, setHeld] = useState<Held>({
    aligner,
    status: false,
    progressType: 'default',
    progressTypeAtSwitch: 'default',
  });
  const isSameAligner = held.aligner === aligner;
  const heldStatus = isSameAligner && held.status;

  const evaluation = useMemo(
    () => evaluateTreatment({ treatment, now, photoState, clinic_review_photos, heldStatus }),
    [treatment, now, photoState, clinic_review_photos, heldStatus],
  );
  const { progressType } = evaluation;
  // The stored treatment may be days old: its status is not held on to.
  const status = lastLoad !== undefined && evaluation.clearJourneyStatus;
  if (!isSameAligner || held.status !== status || held.progressType !== progressType)
    setHeld({
      aligner,
      status,
      progressType,
      progressTypeAtSwitch: isSameAligner ? held.progressTypeAtSwitch : held.progressType,
    });

  return {
    ...evaluation,
    evaluation,
    photoState,
    progressTypeAtSwitch: held.progressTypeAtSwitch,
    isLoading: !lastLoad || runningLoads > 0 || isSending,
    /** What shows may be out of date. */
    isStale: lastLoad?.hasFailed ?? false,
    asksForReview: lastLoad?.asksForReview ?? false,
    callGetTreatments,
    /** The dashboard's "Try again": for all that it has not got. */
    askAgain: () => void askAgain(),
    /** Runs one flow under the loader; until it has ended, no other starts. */
    runFlow: (flow: () => Promise<unknown>) => void send(flow),
  };
};

export type TreatmentState = ReturnType<typeof useTreatment>;
