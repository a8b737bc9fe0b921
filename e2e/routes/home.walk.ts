import type { HomeRoutes } from '@/core/navigation/params/home';

import { walk } from './walk';

export const home = walk<HomeRoutes>({
  NewHome: [
    { person: null, shows: (texts) => texts.recommended_for_you },
    { person: 'wira', shows: /^\d\dh \d\dm \d\ds$/ },
    {
      person: 'wira',
      setUp: (ask) => ask('POST', '/dev/referral-campaign', {}),
      shows: (texts) => texts.ReferralCampaign_guide_heading,
    },
    {
      person: 'wira',
      stored: { camera_feature_popup_shown: 'false' },
      setUp: async (ask) => {
        await ask('POST', '/dev/web-application', { enabled: true });
        await ask('POST', '/dev/country', { countryCode: 'TW' });
      },
      shows: (texts) => texts.home_login_with_line,
      andThen: async (phone, texts) => {
        await phone.press(texts.home_smile_journey_modal_okay_secondary);
        await phone.sees(texts.take_photo_your_photos_live_here_now);
      },
    },
  ],
  Notifications: {
    person: 'wira',
    shows: /09:00 am$/,
    andThen: async (phone, texts) => {
      await phone.press('Your visit is booked');
      await phone.press(texts.mark_all_as_read);
    },
  },
  Surveys: { person: 'yuting', shows: 'How did we do?' },
});
