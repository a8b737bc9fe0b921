import { COMPLETED } from '@/core/constants/statuses';
import type { Treatment } from '@/core/records/Treatment';
import type { Dayjs } from '@/localization/dayjs';
import type { TextKey } from '@/localization/translations';

import { photoSpecificationOf } from './rules/aligners';
import { hasDayCome } from './rules/facts';
import type { StatusName } from './rules/statusNames';

/** What a dentist can decide by the LumSmart photos: the treatment's last instruction. */
type Verdict =
  | 'MOVE_TO_NEXT_ALIGNER'
  | 'CONTINUE_IN_CURRENT_ALIGNER'
  | 'REQUEST_RESUBMISSION'
  | 'BOOK_APPOINTMENT'
  | 'OTHERS';

export type Consequences = {
  /** The type of the push message that brings it, and what analytics call that message. */
  push: string;
  pushName: string;
  /** What analytics call the way that the patient is led; two steps of it are not counted. */
  flow: string;
  uncounted?: 'viewed' | 'clicked';
  /** The dashboard's row; false for none. */
  statusRow: (treatment: Treatment, now: Dayjs) => StatusName | false;
  /** The sheet with the instructions. Where new photos are wanted, a pop-up takes its place. */
  lead?: TextKey;
  /** What is left of it where the dentist has written no lines. */
  leadAlone?: TextKey;
  /** Before the dentist's own lines; "{0}" are the days for which the aligner is still to be worn. */
  firstLine?: TextKey;
};

/** How the instructions begin, unless the verdict says more. */
export const FOLLOW_INSTRUCTIONS = 'LumSmartS2_SwitchAligners_follow_instructions';

export const verdicts: Readonly<Record<Verdict, Consequences>> = {
  MOVE_TO_NEXT_ALIGNER: {
    push: 'LUM_SMART_MOVE_TO_NEXT_ALIGNER',
    pushName: 'LumSmart S2 Ready To Switch Aligners',
    flow: 'time to switch',
    statusRow: ({ next_aligner_date }, now) =>
      hasDayCome(next_aligner_date, now) ? 'lumsmart_continue_to_next_aligner' : 'lumsmart_review',
    firstLine: 'LumSmartS2_Switch_continue_to_next',
  },
  CONTINUE_IN_CURRENT_ALIGNER: {
    push: 'LUM_SMART_CONTINUE_IN_CURRENT',
    pushName: 'LumSmart S2 Wear Current Aligners',
    flow: 'no aligner switch',
    statusRow: (treatment, now) => {
      const photosFrom = photoSpecificationOf(treatment)?.next_upload_date;
      const isAhead = Boolean(photosFrom) && !hasDayCome(photosFrom, now);
      return isAhead && 'lumsmart_wear_current_aligners_for_more_days';
    },
    firstLine: 'LumSmartS2_Switch_wear_current_aligners',
    leadAlone: 'upload_progress_photo_now',
  },
  REQUEST_RESUBMISSION: {
    push: 'LUM_SMART_REQUEST_RESUBMISSION',
    pushName: 'LumSmart S2 Photo Issues',
    flow: 'resubmit photo',
    uncounted: 'viewed',
    statusRow: () => 'lumsmart_request_another_submission',
  },
  BOOK_APPOINTMENT: {
    push: 'LUM_SMART_BOOK_APPOINTMENT',
    pushName: 'LumSmart S2 Book Appointment',
    flow: 'cc book appt',
    uncounted: 'clicked',
    statusRow: () => 'lumsmart_book_appointment',
    lead: 'LumSmartS2_BookAppointmentInstruction_more_information',
    leadAlone: 'LumSmartS2_TMDashboard_book_appointment',
  },
  OTHERS: {
    push: 'LUM_SMART_OTHERS',
    pushName: 'LumSmart S2 Others',
    flow: 'others',
    statusRow: () => 'lumsmart_discuss_case_further',
    lead: 'LumSmartS2_OthersInstruction_more_information',
    leadAlone: 'LumSmartS2_OthersInstruction',
  },
};

const isVerdict = (text: string): text is Verdict => Object.hasOwn(verdicts, text);

export const readVerdict = (text: string | null | undefined) =>
  text && isVerdict(text) ? text : undefined;

/** The latest, which stands while new photos are being looked at. */
export const lastVerdictOf = (treatment: Treatment | undefined) =>
  readVerdict(photoSpecificationOf(treatment)?.last_instruction);

/** The dentist's word on the last LumSmart photos, once their review is over. */
export const verdictOf = (treatment: Treatment) =>
  photoSpecificationOf(treatment)?.last_submission_status === COMPLETED
    ? lastVerdictOf(treatment)
    : undefined;

/** The one that this push message brings. */
export const verdictOfPush = (type: string) =>
  Object.values(verdicts).find(({ push }) => push === type);
