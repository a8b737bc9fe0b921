/** The values are kept on the device, so that the flow resumes where it was left. */
export const ONBOARDING_SCREENS = {
  Video: 'video',
  Questionnaire1: 'questionnaire_1',
  Questionnaire2: 'questionnaire_2',
  Questionnaire3: 'questionnaire_3',
  Questionnaire4: 'questionnaire_4',
  Questionnaire5: 'questionnaire_5',
  Onboarding: 'onboarding',
  RpOnboardingCompleted: 'rp_onboarding_completed',
} as const;

export type Step = (typeof ONBOARDING_SCREENS)[keyof typeof ONBOARDING_SCREENS];

export type StepProps = { onNext: (step: Step) => void };

export const QUESTION_NUMBERS = [1, 2, 3, 4, 5] as const;

export type QuestionNumber = (typeof QUESTION_NUMBERS)[number];

/** Whatever else the device holds begins the flow anew. */
export const stepOf = (saved: unknown): Step =>
  Object.values(ONBOARDING_SCREENS).find((step) => step === saved) ?? ONBOARDING_SCREENS.Video;

const stepOfQuestion = (number: QuestionNumber) => ONBOARDING_SCREENS[`Questionnaire${number}`];

export const questionOf = (step: Step) =>
  QUESTION_NUMBERS.find((number) => stepOfQuestion(number) === step);

export const stepAfter = (question: QuestionNumber): Step => {
  const next = QUESTION_NUMBERS.find((number) => number > question);
  return next ? stepOfQuestion(next) : ONBOARDING_SCREENS.Onboarding;
};
