import type { Treatment } from '@/core/records/Treatment';

export const getTreatmentTypeForTracking = (treatment?: Treatment | null) => {
  const { opportunity_type, refinement_type } = treatment ?? {};
  if (opportunity_type === 'AFTER_SALES') return 'aftersales';
  if (opportunity_type !== 'REFINEMENT') return '';
  if (refinement_type === 'REFINEMENT') return 'refinement';
  return refinement_type === 'ADDITIONAL_OC' ? 'add oc' : '';
};
