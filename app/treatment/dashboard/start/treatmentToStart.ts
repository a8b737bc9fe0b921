import type { Treatment } from '@/core/records/Treatment';

/** "SET" starts the treatment itself; any other type, the refinement that follows it. */
export const treatmentToStart = (treatment: Treatment | null, treatmentType: string) =>
  (treatmentType === 'SET' ? treatment : treatment?.upcoming_treatment) ?? undefined;

export const getStartTypeForTracking = (treatmentType: string) =>
  treatmentType === 'SET' ? 'aftersales' : 'refinement';
