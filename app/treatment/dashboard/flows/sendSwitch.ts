import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { switchAligner } from '@/core/treatment/treatmentRequests';

import { showFailure } from '@/core/requests/showFailure';
import { alignerKeyOf, daysLeftToSwitch } from '../rules/aligners';

export type WantedSwitch = {
  /** As the patient sees it: the switch is meant to end this aligner, and no other. */
  treatment: Treatment;
  /** "YYYY-MM-DD", for a switch that was made on an earlier day. */
  switch_date?: string;
  /** Gives the server's treatment, or nothing where it could not be had. */
  reload: () => Promise<Treatment | undefined>;
};

/** Gives the treatment after the switch, and nothing where none was made. */
export const sendSwitch = async ({ treatment, switch_date, reload }: WantedSwitch) => {
  const hasMovedOn = (other: Treatment) => alignerKeyOf(other) !== alignerKeyOf(treatment);

  // The request names no aligner: sent once too often, it would skip one. The server may be further
  // than the app knows, after a lost answer or a switch on another device.
  const known = await reload();
  if (!known) showFailure();
  if (!known || hasMovedOn(known) || daysLeftToSwitch(known) > 0) return undefined;

  const reply = await switchAligner({ skip_switch: false, ...(switch_date && { switch_date }) });
  const reloaded = await reload();
  if (isBody(reply)) return reloaded ?? reply.data;

  // Where only the answer was lost, the treatment tells that the switch was made.
  const wasRefused = isErrorRecord(reply) && (reply.statusCode ?? 500) < 500;
  return !wasRefused && reloaded && hasMovedOn(reloaded) ? reloaded : undefined;
};
