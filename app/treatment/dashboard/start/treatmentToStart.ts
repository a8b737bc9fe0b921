import type { Id } from '@/core/records/Id';
import { sameId } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import { treatmentShows } from '@/core/treatment/keeper';
import { isInTreatment } from '@/core/treatment/stage';

/** "SET" starts the treatment itself; any other type, the refinement that follows it. */
export const treatmentToStart = (treatment: Treatment | null, treatmentType: string) =>
  (treatmentType === 'SET' ? treatment : treatment?.upcoming_treatment) ?? undefined;

export const getStartTypeForTracking = (treatmentType: string) =>
  treatmentType === 'SET' ? 'aftersales' : 'refinement';

/** Asks the server: another device may have made the start while a page of it stayed in view here. */
export const hasStartedMeanwhile = (treatmentId: Id) =>
  treatmentShows((treatment) => sameId(treatment.id, treatmentId) && isInTreatment(treatment));
