import { consentFormRequiredCountries } from '@/core/constants/countries';
import type { VisitTopic } from '@/core/navigation/params/journey';

export const NEXT_ANY_ENQUIRIES = 'next_any_enquiries';
export const NEXT_PAYMENT = 'next_payment';
export const RECIEVE_CONSENT_FORM = 'prepare_receive_consent_form';

export const needToKnowList = [
  { title: 'prepare_for_your_dental_visit', subtitle: 'prepare_for_your_dental_visit_subtitle' },
  {
    title: 'what_to_expect_on_your_first_dental_visit',
    subtitle: 'what_to_expect_on_your_first_dental_visit_subtitle',
  },
  { title: 'whats_next', subtitle: 'whats_next_subtitle' },
] as const;

/** Each is the name of its heading and of its picture. */
const slides = {
  prepare_for_your_dental_visit: [
    'prepare_arrive_early',
    'prepare_dos_and_donts',
    'prepare_safety_measure',
    'prepare_proceed_to_reception',
    RECIEVE_CONSENT_FORM,
  ],
  what_to_expect_on_your_first_dental_visit: [
    'expect_about_30_to_60_mins',
    'expect_xray',
    'expect_consultation',
    'expect_replicating_current_smile',
    'expect_payment',
  ],
  whats_next: ['next_treatment_plan', NEXT_PAYMENT, NEXT_ANY_ENQUIRIES],
} as const satisfies Record<VisitTopic, readonly string[]>;

export type Slide = (typeof slides)[VisitTopic][number];

export const slidesOf = (topic: VisitTopic, countryId = ''): readonly Slide[] =>
  slides[topic].filter(
    (slide) => slide !== RECIEVE_CONSENT_FORM || consentFormRequiredCountries.includes(countryId),
  );
