import type { global_images } from '@/core/constants/global_images';
import type { TreatmentPageName } from '@/core/navigation/params/progress';
import type { TextKey } from '@/localization/translations';

export type StartKind = 'SET' | 'REFINEMENT';

export type StatusAction = {
  buttonType: 'Primary' | 'Secondary';
  buttonLabel: TextKey;
  hide?: boolean;
} & (
  | { does: 'chatWithIntroduction' | 'goHome' }
  | { does: 'chat'; screen: string }
  | { does: 'start'; kind: StartKind }
);

type StatusPage = {
  image: keyof typeof global_images;
  title: TextKey;
  subTitle: TextKey;
  contents: readonly TextKey[];
  /** Paragraphs with emphasis. */
  customContent?: readonly TextKey[];
  /** Aligners are being made: the page tells when they will arrive. */
  isWaiting?: boolean;
  actions: readonly StatusAction[];
};

type Patient = { isChatRemoved: boolean; isLumSmartStream2: boolean };

const pagesFor = ({ isChatRemoved: hide, isLumSmartStream2 }: Patient) => {
  const chatOrHome: StatusAction[] = [
    { buttonType: 'Primary', buttonLabel: 'chat_with_dentist', does: 'chatWithIntroduction', hide },
    { buttonType: 'Secondary', buttonLabel: 'back_to_home', does: 'goHome' },
  ];
  const startOrChat = (buttonLabel: TextKey, kind: StartKind, screen: string): StatusAction[] => [
    { buttonType: 'Primary', buttonLabel, does: 'start', kind },
    { buttonType: 'Secondary', buttonLabel: 'chat_with_dentist', does: 'chat', screen, hide },
  ];
  const waiting = (content: TextKey): StatusPage => ({
    image: 'arriving_soon',
    title: 'we_are_on_it',
    subTitle: 'aligners_being_made',
    contents: hide ? [content] : [content, 'aligners_being_made_content_2'],
    isWaiting: true,
    actions: chatOrHome,
  });
  const outcome = (subTitle: TextKey, content: TextKey): StatusPage => ({
    image: 'review_results',
    title: 'Yourjourney_review_outcome',
    subTitle,
    contents: [content],
    customContent: [
      hide
        ? 'Yourjourney_reviewoutcome_review_outcome_desc_2_no_chat'
        : 'Yourjourney_reviewoutcome_review_outcome_desc_2',
    ],
    actions: chatOrHome,
  });
  const firstAligners = waiting('aligners_being_made_content_1');
  const furtherAligners = waiting('aligners_being_made_content_1_refinement_additional_oc');

  const pages: Record<TreatmentPageName, StatusPage> = {
    ALIGNERS_ORDERED: firstAligners,
    ALIGNERS_BEING_MADE: firstAligners,
    REFINEMENT_AND_ADDITIONAL_OC_BEING_MADE: furtherAligners,
    MULTIPLE_AFTERSALES_ALIGNERS_ORDERED: furtherAligners,
    INITIATED: {
      image: 'arriving_soon',
      title: 'smile_is_on_its_way',
      subTitle: 'thanks_trusting_us',
      contents: ['aligners_processing_status_content'],
      actions: chatOrHome,
    },
    TREATMENT_ONBOARDING: {
      image: 'ready_to_begin',
      title: 'one_dream_smile',
      subTitle: isLumSmartStream2
        ? 'LumSmartS2_Onboarding_have_your_aligners'
        : 'got_your_aligners',
      contents: [
        hide
          ? 'your_aligners_may_be_still_on_their_way_no_chat'
          : 'your_aligners_may_be_still_on_their_way',
      ],
      actions: startOrChat('start_now_capital', 'SET', 'Onboarding Treatment Start'),
    },
    REFINEMENT_TREATMENT_ONBOARDING: {
      image: 'ready_to_begin',
      title: 'one_dream_smile_is_coming',
      subTitle: 'got_your_refinement_aligners',
      contents: ['still_on_the_way'],
      actions: startOrChat('start_now_cap', 'REFINEMENT', 'Dentist Review Refinements'),
    },
    REFINEMENTS_NEEDED: outcome(
      'Yourjourney_reviewoutcome_you_are_suitable_for_refinement',
      'Yourjourney_reviewoutcome_review_outcome_desc_1',
    ),
    MULTIPLE_AFTERSALES_INITIATED: outcome(
      'Yourjourney_reviewoutcome_you_are_suitable_for_treatment',
      'Yourjourney_reviewoutcome_review_outcome_desc_1_aftersales',
    ),
  };
  // A link may name any.
  return new Map<string, StatusPage>(Object.entries(pages));
};

export const statusPageOf = (type: string, patient: Patient) => pagesFor(patient).get(type);

export const offersReferral = (type: TreatmentPageName) =>
  type === 'ALIGNERS_ORDERED' || type === 'REFINEMENT_AND_ADDITIONAL_OC_BEING_MADE';
