import type { WearTimeRoutes } from '@/core/navigation/params/wearTime';

import { walk } from './walk';

type Ask = (method: string, path: string) => Promise<{ start_date: string }>;

const params = async (ask: Ask) => ({
  treatmentStartDate: (await ask('GET', '/control-panel/v1/treatment/v2/my')).start_date,
});

export const wearTime = walk<WearTimeRoutes>({
  WearLogSummary: [
    {
      person: 'wira',
      params,
      shows: (texts) => texts.Dashboard_WeeklyCalendar_weekly_view,
      andThen: async (phone, texts) => {
        await phone.press(texts.next);
        await phone.sees(texts.view_your_wear_time_history);
        await phone.press(texts.next);
        await phone.sees(texts.Dashboard_WeeklyCalendar_access_all);
      },
    },
    {
      person: 'wira',
      params,
      stored: { wear_log_guided: 'true' },
      shows: /^\d+(\.\d)? hours \/ day$/,
      andThen: async (phone, texts) => {
        await phone.press('Edit Past Wear Time Icon');
        await phone.sees(texts.save_changes);
      },
    },
  ],
});
