/**
 * Supplies the English wording for the treatment journey, photo review and aligner switching as
 * one flat object from key to text. The object holds plain strings and no logic, so code that
 * reads a text must fill {0}, {1} and {2} itself: with 4, '{0}th' becomes '4th', while first,
 * second and third have their own entries. Numbered tag pairs inside a text enclose the words to
 * be treated separately, so a rewording must keep both halves around the right words. Many keys
 * also occur in the progress table, some with different delivery wording, so an edit here does not
 * reach that table.
 */
export const journeyAndPhotoReview = {
  Refinement: 'Refinement',
  SearchBar_type_to_search: 'Type to search',
  TMA_AddTimePopUp_doc_unavailable: 'Doctor unavailable',
  TMA_AddTimePopUp_overlap_time_slot: 'Overlap time slot',
  TMA_AddTimePopUp_past_slot: 'Invalid time slot',
  View_History: 'View history',
  WHITE: 'White',
  When_switch_aligner: 'When did you switch aligner sets?',
  YourJourney_your_journey: 'Zazir Journey',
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
    'Once you approve your refinement plan, we’ll make your new aligners and ship them to you.',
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
    'We’ll ship your refinement aligners as soon as they’re ready.',
  Yourjourney_review_outcome: 'Review outcome',
  Yourjourney_reviewoutcome_after_10_days: 'After {0} days, submit your progress photos for review',
  Yourjourney_reviewoutcome_chat_with_us: 'Chat with us. We’re happy to help!',
  Yourjourney_reviewoutcome_continue_to_lumstage_1: 'Continue with your LumStage 1 aligners',
  Yourjourney_reviewoutcome_get_rescans: 'Visit your clinic for a new 3D scan',
  Yourjourney_reviewoutcome_please_continue_with_refinement:
    'Let’s perfect your smile with a refinement',
  Yourjourney_reviewoutcome_please_continue_with_lumstages: 'Please continue with your LumStages',
  Yourjourney_reviewoutcome_questions: 'Questions?',
  Yourjourney_reviewoutcome_retainers_are_recommended:
    'We recommend wearing retainers to keep your new smile in place.',
  Yourjourney_reviewoutcome_review_outcome_desc_1:
    'Your doctor has reviewed your photos and recommends a refinement to perfect your smile. We’ll be in touch with your next steps.',
  Yourjourney_reviewoutcome_review_outcome_desc_1_aftersales:
    'Your doctor has reviewed your photos and recommends a further treatment for your smile. We’ll be in touch with your next steps.',
  Yourjourney_reviewoutcome_review_outcome_desc_2:
    'In the meantime, please <1>continue wearing your last set of aligners.</1> Any questions? Chat with us!',
  Yourjourney_reviewoutcome_view_the_outcome: 'View the outcome of your doctor’s review',
  Yourjourney_reviewoutcome_we_will_be_in_touch: 'We’ll be in touch to help you with each step.',
  Yourjourney_reviewoutcome_we_will_get_refinement_aligners_soon:
    'We’ll get your refinement aligners to you soon',
  Yourjourney_reviewoutcome_well_done: 'Well done! Your treatment is complete',
  Yourjourney_reviewoutcome_you_are_suitable_for_refinement: 'You’re suitable for a refinement',
  Yourjourney_reviewoutcome_you_are_suitable_for_treatment:
    'You’re suitable for a further treatment',
  Yourjourney_reviewoutcome_you_may_finish:
    'You may finish your treatment, or continue with more LumStage aligners',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed:
    'Your doctor has reviewed your photos and is happy with your results. Enjoy your new smile!',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_refinement:
    'Your doctor has reviewed your photos. A few more aligners will bring your teeth to their best position.',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_lumstages:
    'Your doctor has reviewed your photos. LumStage aligners will tighten your teeth into their final position.',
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
  LumCal_OpenLumCal: 'Open this page in “LumCal”?',
  LumCal_ThankYouCSNameDate:
    'We’ve received your request to speak with an agent of Dorvik. Our agent {0} will call you on {1} at {2} and help you book your clinic appointment.',
  LumCal_ThankYouHeader: 'Thank you!',
  LumSmartS1_AlreadySwitchedInstruction_before_you_say_cheese: 'Before you say cheese',
  LumSmartS1_AlreadySwitchedInstruction_how_to_take:
    'Already switched? No worries. Here’s how to take your progress photos:',
  LumSmartS1_AlreadySwitchedInstruction_instruction1: 'Put on your <1>previous</1> aligner set',
  LumSmartS1_AlreadySwitchedInstruction_instruction1_underlined:
    'Put on your <1>previous aligner</1> set',
  LumSmartS1_AlreadySwitchedInstruction_instruction4: 'Switch back to your new aligner set',
  LumSmartS1_AlreadySwitchedInstruction_previous_aligner:
    'Your photos should show your teeth in the set that you’ve just finished.',
  LumSmartS1_AlreadySwitchedInstruction_previous_aligner_description:
    'Take out your new aligners and put on the set that you’ve just finished. This shows our dentists how well your teeth have followed your plan.',
  LumSmartS1_AlreadySwitchedInstruction_switch_back:
    'Put your new aligners on again after your photos.',
  LumSmartS1_AlreadySwitchedInstruction_switch_back_description:
    'Once you’ve submitted your photos, put your new aligners on again and carry on with your treatment as usual.',
  LumSmartS1_Instruction_switch_aligners: 'Put on your new aligners after your photos.',
  LumSmartS1_Instruction_switch_aligners_description:
    'Once you’ve submitted your photos, switch to your next aligner set. We’ll get in touch if our dentists notice anything.',
  LumSmartS2_BookAppointmentInstruction_more_information:
    'Our Customer Care Team will help you book your dental appointment. Here’s more information about your progress:',
  LumSmartS2_Camera_instruction: 'Wear your retractors and don’t bite down on your teeth.',
  LumSmartS2_Guide_keep_your_current_aligners_on:
    'Keep your current aligners on! We’ll update you in 1–2 working days.',
  LumSmartS2_Guide_our_dentists_will_review:
    'After you submit your photos, our dentists will review them. You’ll see here when it’s time to switch.',
  LumSmartS2_Guide_reminder_of_expert_review: 'Reminder of expert review',
  LumSmartS2_Guide_this_will_turn_red: 'This will turn red when your photos are overdue.',
  LumSmartS2_Guide_this_will_turn_yellow:
    'This will turn yellow when it’s time to upload your progress photos.',
  LumSmartS2_Guide_we_will_alert_after_progress_reviewed:
    'We’ll alert you to switch aligners after your progress has been reviewed.',
  LumSmartS2_Instruction_before_you_say_cheese: 'Before you say cheese',
  LumSmartS2_Instruction_how_to_take: 'Here’s how to take your progress photos:',
  LumSmartS2_Onboarding_3angles: 'Front, left and right.',
  LumSmartS2_Onboarding_3angles_description:
    'Take one photo from the front, one from the left and one from the right. The guide on your screen shows you how to position your smile.',
  LumSmartS2_Onboarding_3angles_why:
    'Three angles let our dentists see how every tooth is moving, not only the front ones.',
  LumSmartS2_Onboarding_dont_switch: 'Don’t switch to your next set yet.',
  LumSmartS2_Onboarding_dont_switch_description:
    'Don’t switch to your next aligner set yet. Keep your current aligners on while you take your photos.',
  LumSmartS2_Onboarding_dont_switch_why:
    'Our dentists look at how snugly your current aligners fit, to see whether your teeth are ready to move on.',
  LumSmartS2_Onboarding_expert_dentists: 'Expert dentists are watching over your smile',
  LumSmartS2_Onboarding_follow_guide:
    'Send in your photos before every switch, and our dentists will check your progress. Follow this guide to get them right:',
  LumSmartS2_Onboarding_for_this_first_photo:
    'For this first photo, bite down on your back teeth naturally and smile.',
  LumSmartS2_Onboarding_have_your_aligners: 'Have your aligners ready?',
  LumSmartS2_Onboarding_instruction1: 'Keep your <1>current</1> aligner set on',
  LumSmartS2_Onboarding_instruction2: 'Wear your retractors',
  LumSmartS2_Onboarding_instruction3: 'Take photos from 3 angles',
  LumSmartS2_Onboarding_instruction4: 'Wait for the green light',
  LumSmartS2_Onboarding_retractors_allow_us_to_get_better_view:
    'Retractors hold your lips away from your teeth, so that our dentists get a better view.',
  LumSmartS2_Onboarding_show_video: 'Watch the video to see how.',
  LumSmartS2_Onboarding_show_video_description:
    'Place the retractors on both sides of your mouth and let your lips relax around them.',
  LumSmartS2_Onboarding_try_camera: 'Try the camera',
  LumSmartS2_Onboarding_wait_for_green_light: 'We’ll tell you when to switch.',
  LumSmartS2_Onboarding_wait_for_green_light_description:
    'Keep wearing your current aligners until our dentists have reviewed your photos. We’ll update you in 1–2 working days.',
  LumSmartS2_Onboarding_wait_for_green_light_why:
    'Switching too early can make your next aligners fit poorly. A short wait keeps your treatment on track.',
  LumSmartS2_Onboarding_why: 'Why?',
  LumSmartS2_OthersInstruction_more_information:
    'There are some developments in your case that we’d like to discuss with you. We’ll contact you within 48 hours. Meanwhile, keep wearing your aligners. Here’s more information about your progress:',
  LumSmartS2_PhotoOverdue_photo_overdue: 'Photo overdue!',
  LumSmartS2_PhotoUploaded_dont_switch:
    'Don’t switch aligners yet. We’ll get back to you in 1-2 working days to approve of your new aligner switch. Keep wearing your current aligners!',
  LumSmartS2_PreviousPhotoSummary_could_not_assess:
    'We could not make an accurate assessment because your previous photos were:',
  LumSmartS2_PreviousPhotoSummary_dental_experts: 'Our dental experts need new photos from you',
  LumSmartS2_PreviousPhotoSummary_look_forward: 'We look forward to your new photos!',
  LumSmartS2_ResubmitPhotosPopUp_issues_with_photos:
    'There were issues with your photos (ie. too blurry, no retractors, or incorrect angle). Retake and reupload photos for an accurate assessment.',
  LumSmartS2_ResubmitPhotosPopUp_please_reupload_photos: 'Please reupload your photos',
  LumSmartS2_ResubmitPhotosPopUp_reupload_photo: 'Reupload photo',
  LumSmartS2_SwitchAligners_follow_instructions: 'Follow these instructions:',
  LumSmartS2_Switch_continue_to_next: 'Continue to next aligner',
  LumSmartS2_Switch_wear_current_aligners: 'Wear current aligner set for {0} more days',
  LumSmartS2_TMDashboard_book_appointment:
    'Our Customer Care Team will help you book your dental appointment.',
  LumSmartS2_TMDashboard_current_aligners_instruction:
    'You need to wear your current aligners for a few more days. <1>Show more</1>',
  LumSmartS2_TMDashboard_others:
    'We’d like to discuss your case further with you. We’ll be in touch soon! <1>Show more</1>',
  LumSmartS2_TMDashboard_resubmit_photo_instruction:
    'There were issues with your photos. Please reupload new photos. <1>Show more</1>',
  LumSmartS2_TMDashboard_switch_aligners_instruction:
    'You can continue to your next aligner set. <1>Click in to see more detail instructions</1>',
  LumSmartS2_TMDashboard_wait_for_feedback:
    'Keep your current aligners on! We’ll update you in 1–2 working days.',
};
