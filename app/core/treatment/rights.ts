import { isInLumstages } from './rules/aligners';
import type { Evaluation } from './rules/evaluateTreatment';
import { canLumstagesStart } from './rules/facts';
import { isLumstageSwitchAllowed } from './rules/switchProgress';
import { swipeRoadOf } from './rules/swipeRoad';
import type { SwipeRoad } from './rules/swipeRoad';

export type WantedAligner = {
  /** The first LumStage aligner has a card of its own, which asks whether it is there. */
  isFirstLumstage?: boolean;
  /** The patient says that the next aligner has been in since an earlier day. */
  isMadeAlready?: boolean;
};

/** Whether the next aligner may be put in now: what the card that asks for a switch goes by. */
export const maySwitch = (
  evaluation: Evaluation,
  { isFirstLumstage = false, isMadeAlready = false }: WantedAligner = {},
): boolean => {
  if (isFirstLumstage) return canLumstagesStart(evaluation);
  const { treatment, photoState, isSwitchCardVisible } = evaluation;
  const road = isSwitchCardVisible && swipeRoadOf(evaluation, photoState);
  if (!road) return false;
  const allowed: Record<SwipeRoad, boolean> = {
    switchThenPhoto: true,
    stream2Switch: true,
    askForDay: true,
    startAdditionalAligners: true,
    // The photos come first. In the LumStages the care team's leave will do, which it gives by the floss test.
    stream1Photos:
      photoState === 'yes' || (isInLumstages(treatment) && isLumstageSwitchAllowed(treatment)),
    // Without a dentist's leave nobody is to switch; who has done so all the same can say when.
    stream2LatePhotos: isMadeAlready,
    stream2Photos: false,
    camera: false,
  };
  return allowed[road];
};
