import { ADDITIONAL_OC, PENDING } from '@/core/constants/statuses';
import { verdictOf } from '@/core/treatment/verdicts';

import { streamsOf } from './aligners';
import type { Situation } from './facts';
import type { PhotoState } from './switchProgress';

/** Where a swipe on the switch card leads. */
export type SwipeRoad =
  | 'camera'
  | 'stream1Photos'
  | 'stream2Photos'
  | 'stream2LatePhotos'
  | 'switchThenPhoto'
  | 'stream2Switch'
  | 'startAdditionalAligners'
  | 'askForDay';

export const swipeRoadOf = (
  { treatment, progressType }: Omit<Situation, 'now'>,
  photos: PhotoState,
): SwipeRoad | undefined => {
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);
  switch (progressType) {
    case 'warning':
      if (isLumSmartStream2) return 'stream2Photos';
      return isLumSmartStream1 ? 'stream1Photos' : 'camera';
    case 'success':
      return isLumSmartStream2 ? 'stream2Switch' : 'switchThenPhoto';
    case 'danger': {
      const { refinement_type, app_on_boarding_status } = treatment.upcoming_treatment ?? {};
      if (refinement_type === ADDITIONAL_OC && app_on_boarding_status === PENDING)
        return 'startAdditionalAligners';
      const isAllowed = photos === 'yes' && verdictOf(treatment) === 'MOVE_TO_NEXT_ALIGNER';
      return isLumSmartStream2 && !isAllowed ? 'stream2LatePhotos' : 'askForDay';
    }
    case 'default':
      return undefined;
  }
};
