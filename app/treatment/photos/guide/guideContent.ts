import type { ImageSourcePropType } from 'react-native';

import { global_images } from '@/core/constants/global_images';
import type { TextKey } from '@/localization/translations';

/** What follows the photos: a review, the switch, or, where that is made, the way back to the new set. */
type GuideCase = 'waitForReview' | 'switchAfterPhotos' | 'alreadySwitched';

export const guideCaseOf = (isLumSmartStream1: boolean, aligner: string | undefined): GuideCase => {
  if (!isLumSmartStream1) return 'waitForReview';
  return aligner === 'previousAligner' ? 'alreadySwitched' : 'switchAfterPhotos';
};

export const headingsOf = (guideCase: GuideCase, isOnboarding: boolean): [TextKey, TextKey] => {
  if (guideCase === 'alreadySwitched')
    return [
      'LumSmartS1_AlreadySwitchedInstruction_before_you_say_cheese',
      'LumSmartS1_AlreadySwitchedInstruction_how_to_take',
    ];
  return guideCase === 'waitForReview' && isOnboarding
    ? ['LumSmartS2_Onboarding_expert_dentists', 'LumSmartS2_Onboarding_follow_guide']
    : ['LumSmartS2_Instruction_before_you_say_cheese', 'LumSmartS2_Instruction_how_to_take'];
};

type Texts = {
  title: TextKey;
  subtitle: TextKey;
  /** Of its page, where that is not the title. */
  heading?: TextKey;
  content: TextKey;
};

export type Instruction = Texts & {
  reason: TextKey;
  picture?: ImageSourcePropType;
  /** Its path in the file store. */
  video?: string;
  isTinted?: boolean;
};

const keepCurrentSet: Texts = {
  title: 'LumSmartS2_Onboarding_instruction1',
  subtitle: 'LumSmartS2_Onboarding_dont_switch',
  content: 'LumSmartS2_Onboarding_dont_switch_description',
};

const wearPreviousSet: Texts = {
  title: 'LumSmartS1_AlreadySwitchedInstruction_instruction1_underlined',
  subtitle: 'LumSmartS1_AlreadySwitchedInstruction_previous_aligner',
  heading: 'LumSmartS1_AlreadySwitchedInstruction_instruction1',
  content: 'LumSmartS1_AlreadySwitchedInstruction_previous_aligner_description',
};

const afterwards: Record<GuideCase, Texts> = {
  waitForReview: {
    title: 'LumSmartS2_Onboarding_instruction4',
    subtitle: 'LumSmartS2_Onboarding_wait_for_green_light',
    content: 'LumSmartS2_Onboarding_wait_for_green_light_description',
  },
  alreadySwitched: {
    title: 'LumSmartS1_AlreadySwitchedInstruction_instruction4',
    subtitle: 'LumSmartS1_AlreadySwitchedInstruction_switch_back',
    content: 'LumSmartS1_AlreadySwitchedInstruction_switch_back_description',
  },
  switchAfterPhotos: {
    title: 'switch_to_next_aligner_set',
    subtitle: 'LumSmartS1_Instruction_switch_aligners',
    content: 'LumSmartS1_Instruction_switch_aligners_description',
  },
};

export const instructionsOf = (guideCase: GuideCase): readonly Instruction[] => [
  {
    ...(guideCase === 'alreadySwitched' ? wearPreviousSet : keepCurrentSet),
    reason: 'LumSmartS2_Onboarding_dont_switch_why',
    picture: global_images.dentist_review,
  },
  {
    title: 'LumSmartS2_Onboarding_instruction2',
    subtitle: 'LumSmartS2_Onboarding_show_video',
    content: 'LumSmartS2_Onboarding_show_video_description',
    reason: 'LumSmartS2_Onboarding_retractors_allow_us_to_get_better_view',
    video: 'videos/LumSmart_Video+1.mp4',
  },
  {
    title: 'LumSmartS2_Onboarding_instruction3',
    subtitle: 'LumSmartS2_Onboarding_3angles',
    content: 'LumSmartS2_Onboarding_3angles_description',
    reason: 'LumSmartS2_Onboarding_3angles_why',
    video: 'videos/LumSmart_Video+2.mp4',
  },
  {
    ...afterwards[guideCase],
    reason: 'LumSmartS2_Onboarding_wait_for_green_light_why',
    picture: global_images.good_to_see_you_again_img,
    isTinted: true,
  },
];
