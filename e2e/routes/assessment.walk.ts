import type { AssessmentRoutes } from '@/core/navigation/params/assessment';

import { walk } from './walk';

export const assessment = walk<AssessmentRoutes>({
  OBTStartAssessment: { person: null, shows: (texts) => texts.start_assessment },
  OBTAssessment: [
    { person: null, shows: (texts) => texts.lets_get_to },
    { person: 'hana', shows: (texts) => texts.obt_jp_questions.prefecture_qn },
    { person: 'aisyah', params: { stage: 2 }, shows: (texts) => texts.crowding_teeth },
  ],
  OBTAssessmentComplete: [
    { person: null, params: { isSuccess: true }, shows: (texts) => texts.discover_more },
    { person: null, params: { isSuccess: false }, shows: (texts) => texts.something_wrong },
  ],
  OBTCamera: { person: null, shows: (texts) => texts.OBT_Camera_front_view_instruction },
  OBTLoading: {
    person: null,
    stored: { OBT_stage: 'Photo Upload 1' },
    leadsTo: 'OBTCamera',
    shows: (texts) => texts.OBT_Camera_guideline,
  },
  ConsentForm: {
    person: 'nadia',
    shows: (texts) => texts.name_of_patient,
    andThen: async (phone, texts) => {
      await phone.press(texts.add_signature);
      await phone.sees(texts.done_only);
    },
  },
  SmileProfile: {
    person: 'ethan',
    shows: (texts) => texts.what_went_wrong,
    andThen: async (phone, texts) => {
      await phone.seesView('RNSVGFeColorMatrix');
      await phone.choose(texts.submission_summary);
      await phone.sees(texts.your_details);
    },
  },
});
