import { marketOf } from '@/core/constants/markets';
import { INTERCOM_REMOVE_DATE } from '@/core/constants/countries';
import { ROLES } from '@/core/constants/kinds';
import { COMPLETED, INITIATED, INPROGRESS } from '@/core/constants/statuses';
import { sameId } from '@/core/records/Id';
import type { MediaItem } from '@/core/records/PhotoRecords';
import type { HeldTreatment, Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { hasService } from '@/platform/outside/services';

import { isInLumstages } from './rules/aligners';
import type { Evaluation } from './rules/evaluateTreatment';
import { canLumstagesStart } from './rules/facts';
import { isLumstageSwitchAllowed } from './rules/switchProgress';
import { swipeRoadOf } from './rules/swipeRoad';
import type { SwipeRoad } from './rules/swipeRoad';
import { isFinished } from './stage';

type WantedAligner = {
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

/** Photos are taken, and dated anew, while the treatment runs. */
export const mayChangePhotos = (treatment: HeldTreatment) =>
  treatment?.treatment_status === INPROGRESS;

/** A new photo goes to the current treatment, so only its journal takes one. */
export const mayAddPhoto = (current: Treatment | null, shown: Treatment) =>
  current !== null &&
  !isFinished(current) &&
  shown.clubbed_ids?.some((id) => sameId(id, current.id)) === true;

/** Only what the teeth look like now can be photographed again. `shown` is the treatment whose photos show. */
export const mayRetake = (photo: MediaItem, shown: Treatment) =>
  shown.treatment_status !== COMPLETED &&
  shown.aligner_in_effect !== undefined &&
  photo.aligner_in_effect === shown.aligner_in_effect;

/** The same where the photos of all treatments show together. */
export const mayRetakeAmongAll = (
  photo: Pick<MediaItem, 'treatment_id' | 'aligner'>,
  current: Treatment | null,
) =>
  current?.treatment_status === INPROGRESS &&
  sameId(photo.treatment_id, current.id) &&
  String(photo.aligner) === String(current.aligner_in_effect);

/** Whether the app leads to a chat at all. People in Japan have theirs in LINE. */
export const hasChat = ({ countryId }: User) =>
  marketOf(countryId).careChat === 'line' || hasService('messenger');

/**
 * Whether there is no chat with the care team. Indonesian patients keep it only when their treatment began early
 * enough.
 */
export const getIsChatRemoved = (
  treatments: readonly Treatment[] | null | undefined,
  user: User,
): boolean => {
  if (!hasChat(user)) return true;
  if (marketOf(user.countryId).careChat !== 'appForEarlyPatients') return false;
  const start = treatments?.[0]?.start_date;
  // A date alone is read as the start of the day in UTC.
  return !start || Date.parse(start) > Date.parse(INTERCOM_REMOVE_DATE);
};

/** Somebody is there to answer. */
export const hasCareTeam = (treatment: HeldTreatment) =>
  treatment?.treatment_status !== INITIATED && Boolean(treatment?.employee?.id);

type Patient = { user: User; treatment: HeldTreatment; isChatRemoved: boolean };

/** The ways to the chat with the care team that lie outside a treatment's own pages. */
export const mayChat = {
  fromHome: ({ treatment, isChatRemoved }) => Boolean(treatment?.id) && !isChatRemoved,
  fromContactPage: ({ user, treatment, isChatRemoved }) =>
    (!user.roles || user.roles.includes(ROLES.PATIENT)) &&
    Boolean(treatment) &&
    treatment?.treatment_status !== INITIATED &&
    !isChatRemoved,
  byLink: ({ treatment, isChatRemoved }) => hasCareTeam(treatment) && !isChatRemoved,
  /** Who is written to can answer. */
  byPush: ({ treatment }) => hasCareTeam(treatment),
} satisfies Record<string, (patient: Patient) => boolean>;

export const mayRefer = ({ countryId }: Pick<User, 'countryId'>) =>
  marketOf(countryId).hasReferrals;

/** What a referral brings is shown during the treatment too where there are campaigns, else after it. */
export const seesReferralOffer = (
  treatment: HeldTreatment,
  { countryId }: Pick<User, 'countryId'>,
) => treatment?.treatment_status === COMPLETED || marketOf(countryId).hasReferralCampaigns;

/** Who would recommend us is shown how. */
export const leadsToReferral = (surveyType: string | undefined, isGood: boolean, user: User) =>
  surveyType === 'NPS_SURVEY' && isGood && mayRefer(user);
