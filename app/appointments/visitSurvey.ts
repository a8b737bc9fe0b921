import { logScreen } from '@/core/analytics/analytics';
import type { Activity } from '@/core/records/Activity';
import { sameId } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';

const aboutVisit = ['CLINIC_STAFF_CSAT_SURVEY', 'DENTIST_CSAT_SURVEY'];

/** Of a visit's surveys, the one to ask: that of the link which led here, or else the first. */
export const visitSurveyIn = (surveys: readonly Activity[], linkedId?: Id) => {
  const open = surveys.filter(({ type = '' }) => aboutVisit.includes(type));
  return open.find(({ id }) => sameId(id, linkedId)) ?? open[0];
};

export const logSurveyScreen = () => logScreen('Appointments Survey', { time_spent: '00 seconds' });
