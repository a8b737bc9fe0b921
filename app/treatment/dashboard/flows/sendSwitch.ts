import type { Treatment } from '@/core/records/Treatment';
import { isBody, isRefused } from '@/core/requests/answers';
import { showHeldFailure } from '@/core/requests/apiCall';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { currentSession } from '@/core/requests/session/session';
import { showFailure } from '@/core/requests/showFailure';
import { untilKnown } from '@/core/requests/untilKnown';
import { store } from '@/core/store/store';
import { switchAligner } from '@/core/treatment/treatmentRequests';

import { alignerKeyOf, daysLeftToSwitch } from '@/core/treatment/rules/aligners';
import { displaySuccessToast } from './toasts';

export type WantedSwitch = {
  /** As the patient sees it: the switch is meant to end this aligner, and no other. */
  treatment: Treatment;
  /** "YYYY-MM-DD", for a switch that was made on an earlier day. */
  switch_date?: string;
  /** Gives the server's treatment, or nothing where it could not be had. */
  reload: () => Promise<Treatment | undefined>;
};

/** What an accepted switch leads to, as long as the server has not told. */
const onNextAligner = (treatment: Treatment): Treatment => ({
  ...treatment,
  aligner_in_effect: (treatment.aligner_in_effect ?? 0) + 1,
});

const tellOnceKnown = async (hasMovedOn: (other: Treatment) => boolean) => {
  const wasMade = await untilKnown(async () => {
    const answer = await getMyTreatment();
    return isBody(answer) ? answer && hasMovedOn(answer) : undefined;
  });
  const { treatment } = store.getState().auth;
  if (wasMade && treatment) displaySuccessToast(treatment);
};

/** Gives the treatment after the switch, and nothing where none was made, or none is known of yet. */
export const sendSwitch = async ({ treatment, switch_date, reload }: WantedSwitch) => {
  const hasMovedOn = (other: Treatment) => alignerKeyOf(other) !== alignerKeyOf(treatment);

  // The request names no aligner: sent once too often, it would skip one. The server may be further
  // than the app knows, after a lost answer or a switch on another device.
  const session = currentSession();
  const known = await reload();
  if (!known && session === currentSession()) showFailure();
  if (!known || hasMovedOn(known) || daysLeftToSwitch(known) > 0) return undefined;

  const data = { skip_switch: false, ...(switch_date && { switch_date }) } as const;
  const reply = await switchAligner(data, false);
  if (!reply) return undefined;
  const reloaded = await reload();
  if (isBody(reply)) return reloaded ?? reply.data ?? onNextAligner(known);

  // Where only the answer was lost, the treatment tells that the switch was made.
  const isLost = !isRefused(reply);
  if (isLost && reloaded && hasMovedOn(reloaded)) return reloaded;
  showHeldFailure(reply);
  if (isLost && !reloaded) void tellOnceKnown(hasMovedOn);
  return undefined;
};
