import { showFailure } from '@/core/messages/showFailure';
import { showMessage } from '@/core/messages/showMessage';
import { sameId } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import { openChange, sendOnce, tellEnd } from '@/core/requests/sendOnce';
import { currentSession } from '@/core/requests/session/session';
import { takingTurns } from '@/core/requests/takingTurns';
import { SAVE_TREATMENT } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import {
  currentTreatment,
  evaluateNow,
  getPhotoUploadDetails,
  loadTreatment,
  treatmentShows,
} from '@/core/treatment/keeper';
import { maySwitch } from '@/core/treatment/rights';
import { needsSwitchPhotos } from '@/core/treatment/rules/aligners';
import { switchAligner } from '@/core/treatment/treatmentRequests';
import { translations } from '@/localization/translations';

import { cancelSwitchReminder, followSwitch, tellOfSwitchTooFar } from './followSwitch';

export type WantedSwitch = {
  /** As the patient sees it: the switch is meant to end this aligner, and no other. */
  treatment: Treatment;
  /** "YYYY-MM-DD", for a switch that was made on an earlier day. */
  switch_date?: string;
  isFirstLumstage?: boolean;
  /** Gives the server's treatment, or nothing where it could not be had. */
  reload?: () => Promise<Treatment | undefined>;
  /** Whether the patient still has a page before her that goes on from the switch, and so tells of it. */
  isTold?: (switched: Treatment) => boolean;
};

export type SwitchOutcome =
  | { was: 'made'; treatment: Treatment }
  /** By an earlier try, or elsewhere: there was nothing left to do. */
  | { was: 'made before' }
  /** It is not the time for it, or no longer the aligner: another try would end alike. */
  | { was: 'refused' }
  /** It failed, or nobody knows yet. */
  | { was: 'left open' };

const refused: SwitchOutcome = { was: 'refused' };
const leftOpen: SwitchOutcome = { was: 'left open' };

/** Counted on from one treatment to the next where that only adds aligners. */
const wornOf = ({ aligner_in_effect = 0 }: Treatment) => aligner_in_effect;

/** What an accepted switch leads to, as long as the server has not told. */
const onNextAligner = (treatment: Treatment): Treatment => ({
  ...treatment,
  aligner_in_effect: wornOf(treatment) + 1,
  current_aligner: (treatment.current_aligner ?? 0) + 1,
});

/** The request names no aligner: kept with the one that it ends, it is known by the next. */
const CHANGE = 'switch';
const isMade = (from: string) => treatmentShows((treatment) => wornOf(treatment) > Number(from));

const inTurn = takingTurns(CHANGE);

/** The treatment has left that aligner. Only the one that the switch was for counts as made. */
const conclude = async (
  from: number,
  switched: Treatment,
  isTold?: WantedSwitch['isTold'],
): Promise<SwitchOutcome> => {
  if (wornOf(switched) > from + 1) {
    tellOfSwitchTooFar({ ...switched, aligner_in_effect: from + 1 }, switched);
    return refused;
  }
  await followSwitch(switched, isTold?.(switched));
  return { was: 'made', treatment: switched };
};

const judgeAndSend = async ({
  treatment,
  switch_date,
  isFirstLumstage,
  reload = loadTreatment,
  isTold,
}: WantedSwitch): Promise<SwitchOutcome> => {
  const from = wornOf(treatment);
  const session = currentSession();

  const known = await reload();
  if (known && wornOf(known) > from) {
    // The end of an earlier try is known by this, and told nowhere else.
    const earlierTry = await openChange({ name: CHANGE, isMade: async () => true });
    await earlierTry?.later;
    const { was } = await conclude(from, known);
    return was === 'made' ? { was: 'made before' } : refused;
  }
  const needsPhotos = known && needsSwitchPhotos(known);
  const photos = needsPhotos ? await getPhotoUploadDetails(known) : '';
  if (session !== currentSession()) return leftOpen;
  if (!known || (needsPhotos && !photos)) {
    showFailure();
    return leftOpen;
  }
  const isSameAligner = wornOf(known) === from && sameId(known.id, treatment.id);
  const how = { isFirstLumstage, isMadeAlready: !!switch_date };
  if (!isSameAligner || !maySwitch(evaluateNow(known, photos), how)) {
    showMessage({
      title: translations.not_time_to_switch,
      description: translations.not_time_to_switch_description,
    });
    return refused;
  }

  const end = await sendOnce({
    name: CHANGE,
    what: String(from),
    isMade,
    send: () => switchAligner({ skip_switch: false, ...(switch_date && { switch_date }) }, false),
  });
  const reloaded = await reload();
  if (session !== currentSession()) return leftOpen;
  if (end.was === 'made') {
    const told = [reloaded, end.body?.data].find((each) => each && wornOf(each) > from);
    // A copy of the server's records can lag behind, and would have the patient switch once more.
    if (reloaded && told && told !== reloaded)
      store.dispatch({ type: SAVE_TREATMENT, payload: told });
    return conclude(from, told ?? onNextAligner(known), isTold);
  }
  tellEnd(end);
  if (end.was === 'open') {
    // It would ask for the next aligner while this one may have been put in.
    void cancelSwitchReminder();
    void end.later.then(async (wasMade) => {
      if (wasMade) await conclude(from, currentTreatment());
    });
  }
  return leftOpen;
};

/**
 * The one way to the next aligner. The request names no aligner and the server takes it at any time, so
 * whether it may be sent is judged here, on the treatment just loaded: a screen may have been left open
 * since the leave was taken back, the answer to an earlier try lost, or the switch made on another device.
 */
export const requestSwitch = async (wanted: WantedSwitch): Promise<SwitchOutcome> =>
  (await inTurn(() => judgeAndSend(wanted))) ?? leftOpen;

/** A switch whose end was open when the app was closed is followed as soon as it shows. */
export const takeUpSwitch = async () => {
  const open = await inTurn(() => openChange({ name: CHANGE, isMade }));
  if (open && (await open.later)) await conclude(Number(open.what), currentTreatment());
};
