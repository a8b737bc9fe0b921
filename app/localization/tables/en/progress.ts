/**
 * Supplies the English wording for the progress pages: the stages before treatment, the treatment
 * journey, the FAQs and the plan summary. Two headings are held in local constants, which the
 * exported object reads once, while it is being built, and stores as ordinary strings. They must
 * therefore stay above the object, because reading a const before its declaration has run throws a
 * ReferenceError. This first heading fills the title1 entry of all seven numbered stages, so one
 * edit changes it everywhere.
 */
const whatHappens = 'What happens';
/**
 * Fills the title2 entry of stages 1 to 7, the heading that goes with each desc2 text.
 * Yourjourney_doctorsreview_whats_next holds the same words as its own literal, and what_next has
 * them without the question mark, so changing this constant leaves both of those entries as they
 * are.
 */
const whatsNext = 'What’s next?';

/**
 * Numbers in the keys tie entries together, not their position: faq_qstn_10 belongs to faq_ans_10,
 * although the sorted order puts 10 to 15 before 2. A new question needs both halves under the
 * same number. Stages 3 and 4 have no info entry, so code that builds a stage key from its number
 * must allow for a missing text. Keys ending in _no_chat repeat a message without the invitation
 * to chat, so a change to one wording usually concerns its partner too. Placeholders such as {0}
 * remain in the stored strings until the reader replaces them.
 */
export const progress = {
  Appointments_manage: 'View and manage all your appointments in one place.',
  Appointments_upcoming: 'Upcoming appointments',
  Appointments_view: 'View appointments',
  LumSmartS2_Onboarding_have_your_aligners: 'Have your aligners ready?',
  Yourjourney_FAQs: 'FAQs',
  Yourjourney_doctors_review: 'Doctor’s review',
  Yourjourney_doctorsreview_further_refinement:
    'You need a refinement with new aligners to perfect your smile',
  Yourjourney_doctorsreview_keep_wearing_your_current_set:
    'Keep wearing your current aligner set until your review is complete.',
  Yourjourney_doctorsreview_the_doctor_is_reviewing:
    'The doctor is reviewing your refinement results. We’ll let you know the outcome as soon as it’s ready.',
  Yourjourney_doctorsreview_tighten_your_teeth:
    'You need Lum-stage aligners to tighten your teeth into their final position',
  Yourjourney_doctorsreview_treatment_completed: 'Your treatment is complete',
  Yourjourney_doctorsreview_treatment_success:
    'Your treatment is a success and you’re ready for retainers',
  Yourjourney_doctorsreview_whats_next: 'What’s next?',
  Yourjourney_doctorsreview_your_dentist_reviews:
    'Your dentist reviews your photos and decides on your next step',
  Yourjourney_doctorsreview_your_dentists_review_refinement:
    'Your dentist reviews the results of your refinement',
  Yourjourney_doctorsreview_your_doctor_is_reviewing:
    'Your doctor is reviewing your photos. We’ll let you know the outcome as soon as it’s ready.',
  Yourjourney_doctorsreview_your_review_outcome: 'Your review can have one of these outcomes:',
  Yourjourney_futuredesc_1:
    'Wear your aligners for 20-22 hours a day, and switch to the next set when it’s time.',
  Yourjourney_futuredesc_2:
    'When you reach your last aligner set, we’ll remind you to take photos for your doctor to review.',
  Yourjourney_futuredesc_3:
    'Submit photos of your teeth, so that your doctor can assess the results of your treatment.',
  Yourjourney_futuredesc_4:
    'Your doctor reviews your photos and decides on the next step for your smile.',
  Yourjourney_futuredesc_5:
    'Once you approve your refinement plan, we’ll make your new aligners and send them to your clinic.',
  Yourjourney_futuredesc_6:
    'When your refinement aligners arrive, choose a start date and begin wearing your first set.',
  Yourjourney_futuredesc_7:
    'Submit photos of your teeth, so that your doctor can assess the results of your refinement.',
  Yourjourney_futuredesc_8: 'Your treatment is complete and you’re ready for retainers',
  Yourjourney_in_treatment: 'In treatment',
  Yourjourney_intreatment_any_questions: 'Any questions?',
  Yourjourney_intreatment_keep_your_aligners_clean: 'Keep your aligners clean',
  Yourjourney_intreatment_read_our_FAQ: 'Read our FAQs, or chat with us anytime.',
  Yourjourney_intreatment_remember_to_use:
    'Take them out only to eat, drink and brush. Remember to use your chewies, so that your aligners fit snugly.',
  Yourjourney_intreatment_use_your_aligner:
    'Use your aligner cleaner every day, and rinse your aligners with cool water each time you take them out.',
  Yourjourney_intreatment_wear_your_aligners: 'Wear your aligners for 20-22 hours a day',
  Yourjourney_intreatment_what_to_do_during_refinement: 'What to do during your refinement',
  Yourjourney_intreatment_what_to_do_during_treatment: 'What to do during your treatment',
  Yourjourney_lastset_congratulations: 'Congratulations!',
  Yourjourney_lastset_front_view: 'Front view',
  Yourjourney_lastset_left_profile: 'Left profile',
  Yourjourney_lastset_lower_teeth: 'Lower teeth',
  Yourjourney_lastset_right_profile: 'Right profile',
  Yourjourney_lastset_upper_teeth: 'Upper teeth',
  Yourjourney_lastset_what_to_do_when_reach_last_set: 'What to do when you reach your last set',
  Yourjourney_lastset_what_to_submit: 'What you’ll need to submit',
  Yourjourney_lastset_you_are_on_final_set:
    'You’re on your final aligner set. In {0} days, you can submit your photos for your doctor to assess your treatment outcome.',
  Yourjourney_main_treatment: 'Main treatment',
  Yourjourney_main_treatment_you_completed_main_treatment:
    'You completed your main treatment with DorvikClear™',
  Yourjourney_number_first: 'first',
  Yourjourney_number_nth: '{0}th',
  Yourjourney_number_second: 'second',
  Yourjourney_number_third: 'third',
  Yourjourney_on_last_aligner_set: 'On last aligner set',
  Yourjourney_on_last_refinements_aligner_set: 'On last refinement aligner set',
  Yourjourney_photo_submission: 'Photo submission',
  Yourjourney_photosubmission_photos_uploaded: 'Photos uploaded',
  Yourjourney_photosubmission_remove_your_aligners:
    'Remove your aligners before you take your photos.',
  Yourjourney_photosubmission_submit_the_following: 'Submit the following 5 photos:',
  Yourjourney_photosubmission_upload_photos_now: 'Upload photos now',
  Yourjourney_photosubmission_your_last_photo_submission:
    'Your last photo submission for this treatment',
  Yourjourney_photosubmission_your_last_photo_submission_refinement:
    'Your last photo submission for this refinement',
  Yourjourney_refinement: 'Refinement {0}',
  Yourjourney_refinement_planning: 'Refinement {0} treatment planning',
  Yourjourney_refinement_production: 'Refinement production',
  Yourjourney_refinement_start: 'Refinement start',
  Yourjourney_refinement_treatment_planning: 'Refinement treatment planning',
  Yourjourney_refinementplanning_approve_plan: 'Approve your plan',
  Yourjourney_refinementplanning_expect_to_receive_treatment_plan:
    'Expect to receive your refinement treatment plan soon',
  Yourjourney_refinementplanning_receive_plan: 'Receive your refinement treatment plan',
  Yourjourney_refinementplanning_we_will_get_aligners_made:
    'We’ll get your refinement aligners made',
  Yourjourney_refinementplanning_you_will_receive_soon:
    'Our dentists are planning your refinement. You’ll receive your treatment plan soon.',
  Yourjourney_refinementplanning_your_treatment_plan: 'Your refinement treatment plan',
  Yourjourney_refinementproduction_receive_aligners_soon:
    'You’ll receive your refinement aligners soon',
  Yourjourney_refinementproduction_refinement_aligners_made:
    'Your refinement aligners are being made',
  Yourjourney_refinementproduction_thanks_for_patience:
    'Thanks for your patience! Keep wearing your last aligner set, so that your teeth stay in place.',
  Yourjourney_refinementproduction_we_will_ship_aligners:
    'We’ll send your refinement aligners to your clinic as soon as they’re ready.',
  Yourjourney_review_outcome: 'Review outcome',
  Yourjourney_reviewoutcome_after_10_days: 'After {0} days, submit your progress photos for review',
  Yourjourney_reviewoutcome_chat_with_us: 'Chat with us. We’re happy to help!',
  Yourjourney_reviewoutcome_continue_to_lumstage_1: 'Continue with your LumStage 1 aligners',
  Yourjourney_reviewoutcome_get_rescans: 'Visit your clinic for a new 3D scan',
  Yourjourney_reviewoutcome_please_continue_with_lumstages: 'Please continue with your LumStages',
  Yourjourney_reviewoutcome_please_continue_with_refinement:
    'Let’s perfect your smile with a refinement',
  Yourjourney_reviewoutcome_questions: 'Questions?',
  Yourjourney_reviewoutcome_retainers_are_recommended:
    'We recommend wearing retainers to keep your new smile in place.',
  Yourjourney_reviewoutcome_review_outcome_desc_1:
    'Your doctor has reviewed your photos and recommends a refinement to perfect your smile. We’ll be in touch with your next steps.',
  Yourjourney_reviewoutcome_review_outcome_desc_1_aftersales:
    'Your doctor has reviewed your photos and recommends a further treatment for your smile. We’ll be in touch with your next steps.',
  Yourjourney_reviewoutcome_review_outcome_desc_2:
    'In the meantime, please <1>continue wearing your last set of aligners.</1> Any questions? Chat with us!',
  Yourjourney_reviewoutcome_review_outcome_desc_2_no_chat:
    'In the meantime, please <1>continue wearing your last set of aligners.</1>',
  Yourjourney_reviewoutcome_view_the_outcome: 'View the outcome of your doctor’s review',
  Yourjourney_reviewoutcome_we_will_be_in_touch: 'We’ll be in touch to help you with each step.',
  Yourjourney_reviewoutcome_we_will_get_refinement_aligners_soon:
    'We’ll get your refinement aligners to your clinic soon',
  Yourjourney_reviewoutcome_well_done: 'Well done! Your treatment is complete',
  Yourjourney_reviewoutcome_you_are_suitable_for_refinement: 'You’re suitable for a refinement',
  Yourjourney_reviewoutcome_you_are_suitable_for_treatment:
    'You’re suitable for a further treatment',
  Yourjourney_reviewoutcome_you_may_finish:
    'You may finish your treatment, or continue with more LumStage aligners',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed:
    'Your doctor has reviewed your photos and is happy with your results. Enjoy your new smile!',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_lumstages:
    'Your doctor has reviewed your photos. LumStage aligners will tighten your teeth into their final position.',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_refinement:
    'Your doctor has reviewed your photos. A few more aligners will bring your teeth to their best position.',
  Yourjourney_reviewoutcome_your_refinement_aligners:
    'Your refinement aligners will be made from your new scan',
  Yourjourney_smile_assessment: 'Smile assessment',
  Yourjourney_smileassessment_you_have_been_assessed:
    'You’ve been assessed and you’re suitable for treatment',
  Yourjourney_treatment_start: 'Treatment start',
  Yourjourney_treatmentstart_avoid_heavy_pressure:
    'Avoid heavy pressure, heat and hot water, which can change their shape',
  Yourjourney_treatmentstart_clean_them_regularly: 'Clean them regularly',
  Yourjourney_treatmentstart_grab_a_glass:
    'Grab a glass of lukewarm water and add a cleaning tablet',
  Yourjourney_treatmentstart_how_to_clean: 'How to clean your aligners',
  Yourjourney_treatmentstart_how_to_take_care: 'How to take care of your aligners',
  Yourjourney_treatmentstart_keep_them_safely:
    'Keep them safely in their case when you’re not wearing them',
  Yourjourney_treatmentstart_soak_as_instructed:
    'Soak your aligners as instructed on the pack, then rinse them well',
  Yourjourney_treatmentstart_you_have_received_aligners: 'You’ve received your aligners',
  Yourjourney_you_have_completed_refinement_treatment:
    'You completed your {0} refinement with DorvikClear™',
  ZUZ_dental_consultation_at_clinic: 'Consultation at the clinic',
  ZUZ_doctors_reviews: 'Doctors’ review',
  ZUZ_payment: 'Payment',
  ZUZ_production_of_aligners: 'Production of aligners',
  ZUZ_progress_details_browse: 'While you wait, <1>browse our oral care</1> in the shop.',
  ZUZ_progress_details_stage1_desc1:
    'Our team looks at your answers and photos to see whether aligners suit you.',
  ZUZ_progress_details_stage1_desc2:
    'If they do, you choose a time for a visit to a partner clinic.',
  ZUZ_progress_details_stage1_info: 'Clear photos in good light help us answer sooner.',
  ZUZ_progress_details_stage1_title1: whatHappens,
  ZUZ_progress_details_stage1_title2: whatsNext,
  ZUZ_progress_details_stage2_desc1:
    'A dentist examines your teeth and takes a 3D scan and an X-ray.',
  ZUZ_progress_details_stage2_desc2: 'We use these records to prepare your treatment plan.',
  ZUZ_progress_details_stage2_info: 'Please arrive 10 minutes early.',
  ZUZ_progress_details_stage2_title1: whatHappens,
  ZUZ_progress_details_stage2_title2: whatsNext,
  ZUZ_progress_details_stage3_desc1: 'We plan how your teeth will move, aligner by aligner.',
  ZUZ_progress_details_stage3_desc2: 'Our doctors check the plan before you see it.',
  ZUZ_progress_details_stage3_title1: whatHappens,
  ZUZ_progress_details_stage3_title2: whatsNext,
  ZUZ_progress_details_stage4_desc1:
    'Our doctors make sure that the plan is safe and right for you.',
  ZUZ_progress_details_stage4_desc2: 'We send you the plan with a simulation of your new smile.',
  ZUZ_progress_details_stage4_title1: whatHappens,
  ZUZ_progress_details_stage4_title2: whatsNext,
  ZUZ_progress_details_stage5_desc1: 'You watch the simulation and read the summary of your plan.',
  ZUZ_progress_details_stage5_desc2: 'Once you approve it, you can pay for your treatment.',
  ZUZ_progress_details_stage5_info: 'Ask us anything before you decide.',
  ZUZ_progress_details_stage5_title1: whatHappens,
  ZUZ_progress_details_stage5_title2: whatsNext,
  ZUZ_progress_details_stage6_desc1: 'You choose how to pay for your treatment.',
  ZUZ_progress_details_stage6_desc2: 'We start making your aligners.',
  ZUZ_progress_details_stage6_info: 'Your aligners are ordered as soon as your payment arrives.',
  ZUZ_progress_details_stage6_title1: whatHappens,
  ZUZ_progress_details_stage6_title2: whatsNext,
  ZUZ_progress_details_stage7_desc1: 'Each aligner is made to fit your teeth.',
  ZUZ_progress_details_stage7_desc2:
    'We tell you when they are ready, and your treatment can begin.',
  ZUZ_progress_details_stage7_info: 'This usually takes a few weeks.',
  ZUZ_progress_details_stage7_title1: whatHappens,
  ZUZ_progress_details_stage7_title2: whatsNext,
  ZUZ_smile_assessment: 'Smile assessment',
  ZUZ_treatment_plan_preparation: 'Treatment plan preparation',
  ZUZ_your_progress_title: 'Your progress',
  ZUZ_your_treatment_plan_approval: 'Your approval of the plan',
  aligners_being_made: 'Your aligners are being made',
  aligners_being_made_content_1:
    'We’re crafting your aligners to fit your teeth perfectly. We’ll ship them to you as soon as they’re ready.',
  aligners_being_made_content_1_refinement_additional_oc:
    'We’re crafting your aligners to fit your teeth perfectly. We’ll send them to your clinic as soon as they’re ready.',
  aligners_being_made_content_2: 'Any questions while you wait? Chat with us!',
  aligners_processing_status_content:
    'We’re getting everything ready to make your aligners. We’ll update you here at every step.',
  daily_wear_time: 'Daily wear time',
  download_pdf: 'Download PDF',
  faq_ans_1:
    'Rinse your aligners with cool water each time you take them out, and brush them gently with a soft toothbrush. Soak them in a cleaning solution once a day. Never use hot water, as it can change the shape of your aligners.',
  faq_ans_10:
    'You can keep them on for a swim. For diving and water sports, take them out and keep them in their case, as they can get lost or get in the way of your mouthpiece.',
  faq_ans_11:
    'Yes, you can wear them for most sports. For contact sports, take them out and wear a mouthguard instead. Put your aligners on again right after.',
  faq_ans_12:
    'Yes. Teeth can feel a little loose while they move, and become firm again once they’re in their new place. If a tooth feels very loose or hurts, contact your dentist.',
  faq_ans_13:
    'Start at the back teeth on one side, and loosen the aligner from the inside with your fingertip. Do the same on the other side, then lift it off towards the front. Dry hands or an aligner removal tool can help.',
  faq_ans_14:
    'Ulcers can appear while your mouth gets used to your aligners. Rinse with salt water, smooth any rough edges and cover them with orthodontic wax. If the ulcer doesn’t heal within two weeks, see your dentist.',
  faq_ans_15:
    'Aligners protect your teeth when you grind them, but they may wear down faster. Check them for cracks, and contact us if one breaks or no longer fits.',
  faq_ans_2:
    'Gently smooth the rough edge with a clean nail file, a little at a time, then rinse your aligner. You can also place some orthodontic wax over the spot. If it still hurts, contact us.',
  faq_ans_3:
    'Gums often bleed when plaque has built up around them. Brush gently after every meal and floss every day. If the bleeding lasts for more than a week, see your dentist.',
  faq_ans_4:
    'Yes. Some pressure or soreness is normal in the first few days of each new set, and shows that your teeth are moving. Switching to a new set at bedtime can help. If the pain is severe or doesn’t get better after a few days, contact your dentist.',
  faq_ans_5:
    'If the crack is small and your aligner still fits, keep wearing it. If it’s broken or no longer fits, put on your previous set so that your teeth don’t move back, and contact us right away.',
  faq_ans_6:
    'Small gaps are common in the first days of a new set. Bite on your chewies for 5 to 10 minutes a few times a day, and wear your aligners for 22 hours a day. If the gaps are still there when it’s time to switch, stay on your current set and contact us.',
  faq_ans_7:
    'Yes, keep every used set, clean and in its case, until your treatment is complete. If you lose or break an aligner, your previous set can hold your teeth in place.',
  faq_ans_8:
    'Your teeth may not have moved as planned. Wear your current set for a few more days before you switch, and make sure that it fits snugly. If your next set feels too tight, go back to your current one and contact us.',
  faq_ans_9:
    'It’s best to take your aligners out. Alcoholic drinks can stain them, and sugar that is trapped under them can harm your teeth. Rinse your mouth before you put your aligners on again.',
  faq_qstn_1: 'How do I clean my aligners?',
  faq_qstn_10: 'Can I wear my aligners when I swim or dive?',
  faq_qstn_11: 'Can I wear my aligners when I do sports?',
  faq_qstn_12: 'My teeth feel loose. Is this normal?',
  faq_qstn_13: 'I have trouble taking my aligners out. What can I do?',
  faq_qstn_14: 'I have an ulcer. What should I do?',
  faq_qstn_15: 'I grind my teeth. Will this damage my aligners?',
  faq_qstn_2: 'The edges of my aligners are cutting into my gums or tongue. What should I do?',
  faq_qstn_3: 'Why are my gums bleeding?',
  faq_qstn_4: 'Is it normal to feel pain or discomfort?',
  faq_qstn_5: 'My aligner has cracked. What should I do?',
  faq_qstn_6:
    'There are still gaps between my aligners and my teeth, even though I use chewies. What should I do?',
  faq_qstn_7: 'Should I keep my used aligners?',
  faq_qstn_8: 'I wore my aligners for fewer than 20 hours a day. What should I do?',
  faq_qstn_9: 'Can I drink alcohol with my aligners on?',
  file_is_already_downloaded: 'The file is already downloaded',
  got_your_refinement_aligners: 'Got your refinement aligners?',
  great_news_our_council_of_dental:
    'Great news! Our council of dental experts has approved your treatment plan.',
  have_better_understanding:
    'Explore your summary to have a better understanding of your treatment.',
  i_would_love_to_introduce:
    'I love my new smile, and I’d love to introduce you to Dorvik! You’ll get rewards too 😁🎁',
  let_us_know_: 'Let us know what you think',
  meet_your_new_smile: 'Meet your new smile',
  my_dorvik_journey: 'My Dorvik Journey',
  my_photo_journal: 'My photo journal',
  no_aligners_worn: 'No. of aligners worn',
  no_lum_aligners_worn: 'No. of Lum-stage aligners worn',
  observe_movement_of_teeth:
    'Observe how your teeth move from week to week, and how your smile looks at the end of your treatment.',
  one_dream_smile: 'One dream smile, coming right up!',
  one_dream_smile_is_coming: 'Your dream smile is coming together!',
  ready_to_begin: 'Ready to begin?',
  ready_to_begin_content:
    'Your refinement plan is ready. Start now, and we’ll guide you through the next steps.',
  refinement_plan: 'Refinement plan',
  refinement_plan_next_content:
    'Have a look at your refinement plan. If you’re happy with it, or if you have any questions, chat with us. We’ll get your new aligners made once you approve.',
  refinement_plan_next_content_no_chat:
    'Have a look at your refinement plan. If you’re happy with it, or if you have any questions, please contact us. We’ll get your new aligners made once you approve.',
  share_your_picture: 'Share your picture',
  show_3d_viewer: 'Show 3D Viewer',
  slide_to_browse_tabs: 'Slide to browse the tabs and see more of your progress.',
  smile_is_on_its_way: 'Your new smile is on its way!',
  still_on_the_way:
    'If your refinement aligners are still on the way, just keep wearing your last aligner set.',
  thanks_trusting_us: 'Thanks for trusting us with your smile',
  this_is_simulation_for_illustration:
    'This simulation is for illustration only. Your actual result may differ.',
  threeD_viewer: '3D viewer',
  total_days: 'Total days',
  watch_video_to_see_teeth_structure:
    'Watch the video to see how the structure of your teeth will change.',
  we_also_cannot_treat: 'We also cannot treat for the following: {0}',
  we_are_on_it: 'We’re on it!',
  what_next: 'What’s next',
  what_to_look_out_for: 'What to look out for',
  your_aligners_may_be_still_on_their_way:
    'Your aligners may still be on their way. If they haven’t arrived yet, chat with us!',
  your_aligners_may_be_still_on_their_way_no_chat:
    'Your aligners may still be on their way. Start as soon as they arrive.',
  your_dorvikclear_journey: 'Your DorvikClear™ journey',
  your_smile_summary: 'Your smile summary',
};
