import type { Treatment } from '@/core/records/Treatment';
import type { ClinicReviewPhotos } from '@/core/store/storedRecords';
import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';
import type { StatusName } from '@/core/treatment/rules/statusNames';

import type { Situation } from './facts';
import { handleInstructionBox } from './statusName';
import { setSwitchCard, setSwitchProgressType } from './switchProgress';
import type { PhotoState } from './switchProgress';

export type Evaluation = Situation & {
  photoState: PhotoState;
  overdueDays: number;
  clearJourneyStatus: StatusName | false;
  isSwitchCardVisible: boolean;
  /** The day on this aligner; that of the last switch is day 1. */
  daysWore: number;
  totalDaysToWear: number;
};

type Inputs = {
  treatment: Treatment;
  now: Dayjs;
  photoState: PhotoState;
  clinic_review_photos: ClinicReviewPhotos;
  /** The status row that shows so far. */
  heldStatus?: StatusName | false;
};

/** What the dashboard shows for a treatment. Each rule builds on the one before it. */
export const evaluateTreatment = ({
  treatment,
  now,
  photoState,
  clinic_review_photos,
  heldStatus = false,
}: Inputs): Evaluation => {
  if (!treatment.last_aligner_date || !treatment.next_aligner_date)
    return {
      treatment,
      now,
      photoState,
      progressType: 'default',
      overdueDays: 0,
      clearJourneyStatus: false,
      isSwitchCardVisible: false,
      daysWore: 0,
      totalDaysToWear: 0,
    };

  const lastSwitch = dayjs(treatment.last_aligner_date).startOf('day');
  const progress = { treatment, now, ...setSwitchProgressType(treatment, now, photoState) };
  const status = handleInstructionBox({ ...progress, clinic_review_photos }) ?? heldStatus;
  return {
    ...progress,
    photoState,
    clearJourneyStatus: status,
    isSwitchCardVisible: setSwitchCard(progress, status),
    daysWore: now.diff(lastSwitch, 'day') + 1,
    totalDaysToWear: dayjs(treatment.next_aligner_date).startOf('day').diff(lastSwitch, 'day'),
  };
};
