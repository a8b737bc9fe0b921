import type { FromNotification } from '@/core/navigation/params/dashboard';
import type { Activity } from '@/core/records/Activity';
import dayjs from '@/localization/dayjs';

import { handleSurvey } from './surveyChoice';

const survey = (id: string, type: string, priority: number, daysOld = 0): Activity => ({
  id,
  type,
  priority,
  tags: ['SURVEY'],
  created_date: dayjs().subtract(daysOld, 'day').toISOString(),
});
const nps = survey('nps', 'NPS_SURVEY', 9);
const care = survey('care', 'CC_CSAT_SURVEY', 10);
const notified = { notificationType: 'NPS_SURVEY' };

// prettier-ignore
test.each<[name: string, pending: Activity[], params: FromNotification, chosen: string | null]>([
  ['the most important', [nps, care], {}, 'care'],
  ['the earlier of two equals', [nps, { ...care, priority: 9 }], {}, 'nps'],
  ['none among other activities', [{ ...care, tags: [] }], {}, null],
  ['one of 20 days', [survey('old', 'NPS_SURVEY', 1, 20)], {}, 'old'],
  ['none of 21 days', [survey('old', 'NPS_SURVEY', 1, 21)], {}, null],
  ['the notified kind', [nps, care], notified, 'nps'],
  ['none where the notified one is no longer pending', [care], notified, null],
  ['the one that a notification names', [], { ...notified, notificationSurveyId: 'named' }, 'named'],
])('offers %s', (_name, pending, params, chosen) => {
  expect(handleSurvey(pending, params)?.id ?? null).toBe(chosen);
});
