import type { RetainersRoutes } from '@/core/navigation/params/retainers';

import { walk } from './walk';

export const retainers = walk<RetainersRoutes>({
  RetainerJourney: [
    { person: 'winnie', shows: (texts) => texts.retainer_journey_what_you_need_to_know },
    { person: 'wira', shows: (texts) => texts.retainer_journey_order_retainers },
  ],
  AboutRetainers: { person: 'winnie', shows: (texts) => texts.retainer_journey_about_retainers },
  RefillPurchase: [
    {
      person: null,
      shows: (texts) => texts.rp_onboarding_video_title,
      andThen: async (phone, texts) => {
        await phone.press(texts.rp_onboarding_video_button_label);
        await phone.sees(texts.onboarding_notification);
      },
    },
    {
      person: null,
      stored: { rp_onboarding_status: 'questionnaire_5' },
      shows: (texts) => texts.dorvik_products_bought_question,
      andThen: async (phone, texts) => {
        await phone.press(texts.others);
        await phone.sees(texts.tell_us_more);
        await phone.press(texts.next);
        await phone.press(texts.get_started_small);
        await phone.sees(texts.sign_in_or_create_an_account);
      },
    },
  ],
  InvisibleBraces: {
    person: 'aisyah',
    shows: 'Which one is yours?',
    // The logos are fetched and read before they are drawn.
    andThen: (phone) => phone.seesView('RNSVGText'),
  },
});
