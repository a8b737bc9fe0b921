import type { DashboardRoutes } from '@/core/navigation/params/dashboard';

import { backendPort } from '../../settings/settings';
import { walk } from './walk';

const backend = `http://localhost:${backendPort()}`;

export const dashboard = walk<DashboardRoutes>({
  TMHome: [
    { person: 'wira', shows: (texts) => texts.start_and_pause_timer },
    {
      person: 'wira',
      stored: { tm_home_guided: 'true' },
      shows: (texts) => texts.time_to_switch,
      andThen: async (phone, texts) => {
        await phone.press(texts.remind_me_later);
        await phone.sees(texts.remind_me_in);
      },
    },
    {
      person: 'wira',
      stored: { tm_home_guided: 'true' },
      shows: (texts) => texts.swipe_to_switch,
      andThen: async (phone, texts) => {
        await phone.choose(texts.swipe_to_switch);
        await phone.sees(texts.flash_your_smile);
      },
    },
    {
      person: 'wira',
      stored: { tm_home_guided: 'true' },
      params: { notificationType: 'PHOTO-LATER-REMINDER' },
      shows: (texts) => texts.flash_your_smile,
      andThen: async (phone, texts) => {
        await phone.press(texts.take_now);
        await phone.sees(texts.face_forward);
      },
    },
    {
      person: 'wira',
      setUp: (ask) =>
        ask('POST', '/dev/treatment-scene', { person: 'wira', scene: 'ready to wrap up' }),
      shows: (texts) => texts.wrap_up_now,
      andThen: async (phone, texts) => {
        await phone.press('Three Dots Menu Icon');
        await phone.sees(texts.tool_tip);
      },
    },
  ],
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
  TMFaq: { person: 'wira', shows: (texts) => texts.faq_qstn_15 },
  TMRefinementPlan: {
    person: 'wira',
    params: {
      treatmentPlan: {
        treatment_plan: `${backend}/videos/teeth-simulation.mp4`,
        smile_summary_url: `${backend}/website/files/plan.pdf`,
      },
    },
    shows: (texts) => texts.download_pdf,
    andThen: async (phone, texts) => {
      await phone.press(texts.download_pdf);
      if (phone.system === 'android') await phone.sees(texts.file_downloaded);
    },
  },
});
