import { dateFormat } from '@/core/constants/dateFormats';
import { COMPLETED } from '@/core/constants/statuses';
import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import { CURRENT_SCREEN, LABEL } from '@/core/requests/photos/PhotoJournalConstants';
import { formatDate } from '@/localization/dates';
import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

export type SubScreen = (typeof CURRENT_SCREEN)[keyof typeof CURRENT_SCREEN];
export type ProgressTab = (typeof LABEL)[keyof typeof LABEL];

/** Every treatment of the patient, the main one first, and whether all is over. */
export type Journey = { treatments: readonly Treatment[]; isCompleted: boolean };

/** What the patient has chosen to look at. */
export type Choice = { tab: ProgressTab; refinement: number; screen: SubScreen };

export const chipLabels: Record<SubScreen, TextKey> = {
  before_after: 'before_after',
  photo_journal: 'my_photo_journal',
  summary: 'summary',
  teeth_simulation: 'teeth_simulation',
};

const { BEFORE_AFTER, PHOTO_JOURNAL, SUMMARY, TEETH_SIMULATION } = CURRENT_SCREEN;

/** What a treatment that still runs has to show. */
export const RUNNING_CHIPS = [PHOTO_JOURNAL, SUMMARY, TEETH_SIMULATION] as const;

const hasRefinement = ({ treatments }: Journey) => treatments.length > 1;

/** Once all is over, the treatments are shown as one. */
export const hasTabs = (journey: Journey) => hasRefinement(journey) && !journey.isCompleted;

export const chipsOf = (journey: Journey, tab: ProgressTab) =>
  tab === LABEL.ALIGNER_TREATMENT && (hasRefinement(journey) || journey.isCompleted)
    ? ([BEFORE_AFTER, ...RUNNING_CHIPS] as const)
    : RUNNING_CHIPS;

/** The page opens at the newest refinement. */
export const firstChoice = (journey: Journey): Choice => {
  const tab = hasTabs(journey) ? LABEL.REFINEMENT_PROGRESS : LABEL.ALIGNER_TREATMENT;
  return { tab, refinement: journey.treatments.length - 1, screen: chipsOf(journey, tab)[0] };
};

export const titleOf = (journey: Journey): TextKey => {
  if (!hasRefinement(journey)) return 'aligners';
  return journey.isCompleted ? 'my_dorvik_journey' : 'my_progress_small';
};

export const shownTreatment = ({ treatments }: Journey, { tab, refinement }: Choice) =>
  treatments[tab === LABEL.REFINEMENT_PROGRESS ? refinement : 0];

/** From the first day to the last, or to today while there is none. Empty before the start. */
export const dateRange = (journey: Journey, choice: Choice, today: Dayjs = dayjs()) => {
  const first = shownTreatment(journey, choice);
  const last = journey.isCompleted ? journey.treatments.at(-1) : first;
  const isRunning =
    choice.tab === LABEL.REFINEMENT_PROGRESS && last?.treatment_status !== COMPLETED;
  if (!first?.onboarding_date) return '';
  return [first.onboarding_date, (!isRunning && last?.offboarding_date) || today]
    .map((day) => formatDate(day, dateFormat))
    .join(' - ');
};

export const clubbedIdsOf = (treatments: readonly Treatment[]) =>
  treatments.flatMap(({ clubbed_ids }) => clubbed_ids ?? []);

/** The treatments taken together with this one, as far as itself. */
export const idsUpTo = ({ id, clubbed_ids }: Treatment): readonly Id[] =>
  clubbed_ids?.slice(0, clubbed_ids.findIndex((each) => sameId(each, id)) + 1) ?? [];

/** As the events name it. */
export const treatmentSelected = ({ opportunity_type }: Treatment) =>
  opportunity_type === 'AFTER_SALES' ? 'Aligner Treatment' : 'Refinement';

export const refinementName = (number: number) => `${translations.Refinement} ${number}`;
