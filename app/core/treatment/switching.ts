import { showFailure } from '@/core/messages/showFailure';
import { showMessage } from '@/core/messages/showMessage';
import type { Treatment } from '@/core/records/Treatment';
import { isBody, isRefused } from '@/core/requests/answers';
import { showHeldFailure } from '@/core/requests/apiCall';
import { currentSession } from '@/core/requests/session/session';
import { takingTurns } from '@/core/requests/takingTurns';
import { untilKnown } from '@/core/requests/untilKnown';
import { translations } from '@/localization/translations';

import { currentTreatment, evaluateNow, getPhotoUploadDetails, loadTreatment } from './keeper';
import { maySwitch } from './rights';
import { alignerKeyOf, needsSwitchPhotos } from './rules/aligners';
import { switchAligner } from './treatmentRequests';

export type WantedSwitch = {
  /** As the patient sees it: the switch is meant to end this aligner, and no other. */
  treatment: Treatment;
  /** "YYYY-MM-DD", for a switch that was made on an earlier day. */
  switch_date?: string;
  isFirstLumstage?: boolean;
  /** Gives the server's treatment, or nothing where it could not be had. */
  reload?: () => Promise<Treatment | undefined>;
  /** Notes what is to follow, before the request goes out: the app may be closed before an answer comes. */
  onSend?: (treatment: Treatment) => unknown;
  /** An earlier try, or one elsewhere, turns out to have led to the aligner that the patient wants. */
  onFoundMade: (treatment: Treatment) => void;
};

export type SwitchOutcome =
  | { was: 'made'; treatment: Treatment }
  /** It is not the time for it, or no longer the aligner: another try would end alike. */
  | { was: 'refused' }
  /** It failed, or nobody knows yet. */
  | { was: 'left open' };

const refused: SwitchOutcome = { was: 'refused' };
const leftOpen: SwitchOutcome = { was: 'left open' };

/** What an accepted switch leads to, as long as the server has not told. */
const onNextAligner = (treatment: Treatment): Treatment => ({
  ...treatment,
  aligner_in_effect: (treatment.aligner_in_effect ?? 0) + 1,
});

const judgeAndSend = async ({
  treatment,
  switch_date,
  isFirstLumstage,
  reload = loadTreatment,
  onSend,
  onFoundMade,
}: WantedSwitch): Promise<SwitchOutcome> => {
  const hasMovedOn = (other: Treatment) => alignerKeyOf(other) !== alignerKeyOf(treatment);
  const session = currentSession();

  const known = await reload();
  if (known && hasMovedOn(known)) {
    onFoundMade(known);
    return refused;
  }
  const needsPhotos = known && needsSwitchPhotos(known);
  const photos = needsPhotos ? await getPhotoUploadDetails(known) : '';
  if (session !== currentSession()) return leftOpen;
  if (!known || (needsPhotos && !photos)) {
    showFailure();
    return leftOpen;
  }
  if (!maySwitch(evaluateNow(known, photos), { isFirstLumstage, isMadeAlready: !!switch_date })) {
    showMessage({
      title: translations.not_time_to_switch,
      description: translations.not_time_to_switch_description,
    });
    return refused;
  }

  const data = { skip_switch: false, ...(switch_date && { switch_date }) } as const;
  onSend?.(known);
  const reply = await switchAligner(data, false);
  if (!reply) return leftOpen;
  const reloaded = await reload();
  if (session !== currentSession()) return leftOpen;
  if (isBody(reply))
    return { was: 'made', treatment: reloaded ?? reply.data ?? onNextAligner(known) };

  // Where only the answer was lost, the treatment tells that the switch was made.
  const isLost = !isRefused(reply);
  if (isLost && reloaded && hasMovedOn(reloaded)) return { was: 'made', treatment: reloaded };
  showHeldFailure(reply);
  if (isLost && !reloaded)
    void untilKnown(async () => {
      const later = await loadTreatment();
      return later && hasMovedOn(later);
    }).then((wasMade) => wasMade && onFoundMade(currentTreatment()));
  return leftOpen;
};

const inTurn = takingTurns();

/**
 * The one way to the next aligner. The request names no aligner and the server takes it at any time, so
 * whether it may be sent is judged here, on the treatment just loaded: a screen may have been left open
 * since the leave was taken back, the answer to an earlier try lost, or the switch made on another device.
 */
export const requestSwitch = async (wanted: WantedSwitch): Promise<SwitchOutcome> =>
  (await inTurn(() => judgeAndSend(wanted))) ?? leftOpen;
