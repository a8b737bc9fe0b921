const whatHappens = 'What happens';
const whatsNext = 'What’s next?';

export const stagesBeforeTreatment = {
  ZUZ_your_progress_title: 'Your progress',
  ZUZ_progress_details_browse: 'While you wait, <1>browse our oral care</1> in the shop.',
  ZUZ_smile_assessment: 'Smile assessment',
  ZUZ_progress_details_stage1_info: 'Clear photos in good light help us answer sooner.',
  ZUZ_progress_details_stage1_title1: whatHappens,
  ZUZ_progress_details_stage1_desc1:
    'Our team looks at your answers and photos to see whether aligners suit you.',
  ZUZ_progress_details_stage1_title2: whatsNext,
  ZUZ_progress_details_stage1_desc2:
    'If they do, you choose a time for a visit to a partner clinic.',
  ZUZ_dental_consultation_at_clinic: 'Consultation at the clinic',
  ZUZ_progress_details_stage2_info: 'Please arrive 10 minutes early.',
  ZUZ_progress_details_stage2_title1: whatHappens,
  ZUZ_progress_details_stage2_desc1:
    'A dentist examines your teeth and takes a 3D scan and an X-ray.',
  ZUZ_progress_details_stage2_title2: whatsNext,
  ZUZ_progress_details_stage2_desc2: 'We use these records to prepare your treatment plan.',
  ZUZ_treatment_plan_preparation: 'Treatment plan preparation',
  ZUZ_progress_details_stage3_title1: whatHappens,
  ZUZ_progress_details_stage3_desc1: 'We plan how your teeth will move, aligner by aligner.',
  ZUZ_progress_details_stage3_title2: whatsNext,
  ZUZ_progress_details_stage3_desc2: 'Our doctors check the plan before you see it.',
  ZUZ_doctors_reviews: 'Doctors’ review',
  ZUZ_progress_details_stage4_title1: whatHappens,
  ZUZ_progress_details_stage4_desc1:
    'Our doctors make sure that the plan is safe and right for you.',
  ZUZ_progress_details_stage4_title2: whatsNext,
  ZUZ_progress_details_stage4_desc2: 'We send you the plan with a simulation of your new smile.',
  ZUZ_your_treatment_plan_approval: 'Your approval of the plan',
  ZUZ_progress_details_stage5_info: 'Ask us anything before you decide.',
  ZUZ_progress_details_stage5_title1: whatHappens,
  ZUZ_progress_details_stage5_desc1: 'You watch the simulation and read the summary of your plan.',
  ZUZ_progress_details_stage5_title2: whatsNext,
  ZUZ_progress_details_stage5_desc2: 'Once you approve it, you can pay for your treatment.',
  ZUZ_payment: 'Payment',
  ZUZ_progress_details_stage6_info: 'Your aligners are ordered as soon as your payment arrives.',
  ZUZ_progress_details_stage6_title1: whatHappens,
  ZUZ_progress_details_stage6_desc1: 'You choose how to pay for your treatment.',
  ZUZ_progress_details_stage6_title2: whatsNext,
  ZUZ_progress_details_stage6_desc2: 'We start making your aligners.',
  ZUZ_production_of_aligners: 'Production of aligners',
  ZUZ_progress_details_stage7_info: 'This usually takes a few weeks.',
  ZUZ_progress_details_stage7_title1: whatHappens,
  ZUZ_progress_details_stage7_desc1: 'Each aligner is made to fit your teeth.',
  ZUZ_progress_details_stage7_title2: whatsNext,
  ZUZ_progress_details_stage7_desc2:
    'We tell you when they are ready, and your treatment can begin.',
};
