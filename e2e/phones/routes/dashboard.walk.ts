import type { DashboardRoutes } from '@/core/navigation/params/dashboard';

import { toCome, walk } from '../walk';

export const dashboard = walk<DashboardRoutes>({
  TMHome: toCome,
  SetReminders: { person: 'ploy', shows: (texts) => texts.which_day },
  PickDateAndTime: {
    person: 'ploy',
    params: { treatmentType: 'SET' },
    shows: (texts) => texts.set_a_date_and_time,
    andThen: async (phone, texts) => {
      await phone.press(texts.select_start_date);
      await phone.press(texts.select_time);
      await phone.press(texts.next);
      await phone.sees(texts.please_confirm_first);
    },
  },
  TMFaq: toCome,
  TMRefinementPlan: toCome,
});
