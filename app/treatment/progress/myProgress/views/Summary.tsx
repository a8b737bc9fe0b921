import { ActionButton } from '@/components/buttons/ActionButton';
import { AlignerIcon } from '@/components/icons/AlignerIcon';
import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { ClockIcon } from '@/components/icons/ClockIcon';
import { FlagIcon } from '@/components/icons/FlagIcon';
import { useScreenTime } from '@/core/analytics/useScreenTime';
import { getHourForUtc } from '@/core/constants/getHourForUtc';
import { Hr22InSec } from '@/core/constants/limits';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import { useLoad } from '@/core/requests/useLoad';
import { getDailyWearTime } from '@/core/treatment/mediaRequests';
import { translations } from '@/localization/translations';

import { idsUpTo, treatmentSelected } from '../progressRules';
import { useHostLoader } from '../useHostLoader';
import type { SetLoading } from '../useHostLoader';
import { FigureCard } from './FigureCard';
import {
  alignersOfJourney,
  alignersOfTreatment,
  daysOfJourney,
  daysOfTreatment,
} from './summaryFigures';

type Props = {
  treatmentDetails: Treatment;
  /** The figures are those of all treatments together. */
  isCompleted: boolean;
  clubbedIds: readonly Id[];
  allTreatments: readonly Treatment[];
  setLoading: SetLoading;
};

const getTreatmentProgress = (ids: readonly Id[]) =>
  getDailyWearTime(
    `${encodeURIComponent(getHourForUtc())}&treatmentIds=${ids.map(encodeURIComponent).join(',')}`,
  );

const shareOf = (part: number | undefined, whole: number | undefined) =>
  whole ? (part ?? 0) / whole : 0;

/** A treatment in four figures. */
export const Summary = ({
  treatmentDetails,
  isCompleted,
  clubbedIds,
  allTreatments,
  setLoading,
}: Props) => {
  const wear = useLoad(getTreatmentProgress, [
    isCompleted ? clubbedIds : idsUpTo(treatmentDetails),
  ]);
  useHostLoader(setLoading, wear.status === 'loading');
  useScreenTime('Summary Viewed', { treatment_selected: treatmentSelected(treatmentDetails) });

  const hours = wear.body?.avg_wear_time;
  const days = isCompleted ? daysOfJourney(allTreatments) : daysOfTreatment(treatmentDetails);
  const worn = isCompleted
    ? alignersOfJourney(allTreatments)
    : alignersOfTreatment(treatmentDetails);
  const { clubbed_set_aligner_count, clubbed_lum_aligner_count } = treatmentDetails;
  const planned = isCompleted
    ? worn
    : { set: clubbed_set_aligner_count, lumStage: clubbed_lum_aligner_count };

  return (
    <>
      <FigureCard
        Icon={ClockIcon}
        label={translations.daily_wear_time}
        value={hours}
        unit={translations.hours}
        share={shareOf(hours, Hr22InSec / 3600)}
      />
      <FigureCard
        Icon={CalendarIcon}
        label={translations.total_days}
        value={days && `${days.elapsed} / ${days.total}`}
        unit={translations.days}
        share={shareOf(days?.elapsed, days?.total)}
      />
      <FigureCard
        Icon={AlignerIcon}
        label={translations.no_aligners_worn}
        value={worn.set}
        share={shareOf(worn.set, planned.set)}
      />
      <FigureCard
        Icon={FlagIcon}
        label={translations.no_lum_aligners_worn}
        value={worn.lumStage}
        share={shareOf(worn.lumStage, planned.lumStage)}
      />
      {wear.status === 'failed' && (
        <ActionButton
          kind="outlined"
          text={translations.try_again}
          onPress={() => void wear.reload()}
        />
      )}
    </>
  );
};
