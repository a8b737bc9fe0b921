import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import { appointmentTypes } from '@/core/constants/kinds';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';

export type NamedVisit = { appointmentId?: Id; appointmentType?: string };

/** What the analytics know a visit by. */
export const visitProperties = (
  { appointmentId = '', appointmentType = '' }: NamedVisit,
  treatment: Treatment | null | undefined,
) => ({
  appt_id: appointmentId,
  booking_type: appointmentTypes[appointmentType],
  treatment_type: getTreatmentTypeForTracking(treatment),
});
