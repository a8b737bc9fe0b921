import { CONTINUED_AS_REFINEMENT_AOC } from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';
import { lastVerdictOf } from '@/core/treatment/verdicts';
import type { TextKey } from '@/localization/translations';

import type { SwitchCardLookName } from './switchCardLook';

export type SwitchCardFacts = {
  /** A progress type, or the stage that the card starts. */
  theme?: SwitchCardLookName | 'success';
  swiped?: boolean;
  isLumSmartStream1?: boolean;
  isLumSmartStream2?: boolean;
  treatment?: Treatment;
};

type Content = { look: SwitchCardLookName; heading: TextKey; subHeading: TextKey; label: TextKey };

const isSwitchCleared = (treatment: Treatment | undefined) =>
  lastVerdictOf(treatment) === 'MOVE_TO_NEXT_ALIGNER' ||
  treatment?.off_boarding_info?.status === CONTINUED_AS_REFINEMENT_AOC;

export const switchCardContent = ({
  theme = 'default',
  swiped,
  isLumSmartStream1,
  isLumSmartStream2,
  treatment,
}: SwitchCardFacts): Content => {
  const asksForPhoto = {
    subHeading: 'upload_progress_photo_now',
    label: swiped ? 'get_ready_to_smile' : 'swipe_to_take_a_photo',
  } as const;
  const asksForSwitch = {
    subHeading: swiped ? 'switch_aligner_now' : 'new_aligner_set',
    label: swiped ? 'switched' : 'swipe_to_switch',
  } as const;

  switch (theme) {
    case 'warning': {
      const heading = isLumSmartStream1 || isLumSmartStream2 ? 'upload_photo' : 'photo_upload';
      return { look: theme, heading, ...asksForPhoto };
    }
    case 'lumstage':
      return {
        look: theme,
        heading: 'Dashboard_lumstages',
        subHeading: 'Dashboard_wear_lumstage_aligner',
        label: swiped ? 'Dashboard_lets_go' : 'Dashboard_swipe_to_start_lumstage',
      };
    case 'refinements':
      return {
        look: theme,
        heading: 'Dashboard_refinements',
        subHeading: 'Dashboard_wear_your_refinement_aligners',
        label: swiped ? 'Dashboard_lets_go' : 'Dashboard_swipe_to_start_refinements',
      };
    case 'danger':
      // In stream 2 the photos are reviewed before the switch, however late it is.
      return isLumSmartStream2 && !isSwitchCleared(treatment)
        ? { look: theme, heading: 'LumSmartS2_PhotoOverdue_photo_overdue', ...asksForPhoto }
        : { look: theme, heading: 'switch_overdue_only', ...asksForSwitch };
    case 'success':
    case 'default':
      return { look: 'default', heading: 'time_to_switch', ...asksForSwitch };
  }
};
