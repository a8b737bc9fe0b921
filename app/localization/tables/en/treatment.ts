export const treatment = {
  Cant_wait_to_start_aftersales:
    'Can’t wait to <1>start your treatment?</1> Just keep wearing your last aligner set!',
  Cant_wait_to_start_refinements:
    'Can’t wait to <1>start your refinements?</1> Just keep wearing your last aligner set!',
  LumSmartS2_BookAppointmentInstruction_more_information:
    'Our Customer Care Team will help you book your dental appointment. Here’s more information about your progress:',
  LumSmartS2_OthersInstruction:
    'There are some developments in your case that we’d like to discuss with you. We’ll contact you within 48 hours. Meanwhile, keep wearing your aligners.',
  LumSmartS2_OthersInstruction_more_information:
    'There are some developments in your case that we’d like to discuss with you. We’ll contact you within 48 hours. Meanwhile, keep wearing your aligners. Here’s more information about your progress:',
  LumSmartS2_SwitchAligners_follow_instructions: 'Follow these instructions:',
  LumSmartS2_Switch_continue_to_next: 'Continue to next aligner',
  LumSmartS2_Switch_wear_current_aligners: 'Wear current aligner set[ for {0} more days]',
  LumSmartS2_Switch_wear_current_aligners_singular: 'Wear current aligner set for {0} more day',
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
  YourJourney_your_journey: 'Zazir Journey',
  add_image: 'Add image',
  aligners: 'Aligners',
  as_we_review: 'As we review your photos, just keep wearing your last Lum-stage aligner set.',
  ask_about_next_aligner: 'Please ask your care team',
  ask_about_next_aligner_description:
    '{0} was to follow, but your treatment now stands at {1}. Please ask your care team before you put in another aligner.',
  before_switching_aligners:
    'Before switching aligners, do the floss test and send in your photos. <1>Read more</1>',
  bite_down: 'Bite down on your back teeth naturally and smile.',
  congrats_on_completion:
    'Congratulations on completing your treatment! Just look how far your smile has come.',
  dentist_review: 'Dentist review',
  dont_reach_for_those_lumstage:
    'Don’t reach for those Lum-stage aligners yet—first, we need to see <1>your new smile!</1> ',
  face_forward: 'Face forward',
  faq: 'FAQ',
  from_previous_treatment: 'From previous treatment',
  hours: 'hours',
  hours_cap: 'HOURS',
  keep_wearing_your_aligners_for_now:
    'Keep wearing your aligners for now! Do perform a <1>floss check</1>, if you haven’t yet.',
  looks_like_your: 'Looks like your submission is still in progress, <1>complete it now.</1>',
  my_progress_small: 'My progress',
  no_photos_available: 'No photos available',
  not_time_to_switch: 'Not time to switch yet',
  not_time_to_switch_description:
    'Please keep wearing your current aligners. Your dashboard shows what comes next.',
  photo: 'Photos',
  photo_next: 'Next photo',
  photo_previous: 'Previous photo',
  please_remove_aligners: 'Please remove your aligners',
  questions: 'Questions?',
  start_now_capital: 'Start now',
  take_photo_now: 'Take photos now',
  take_photo_to_mark_start: 'Take a photo to mark the start of your smile journey.',
  use_the_guide: 'Use the guide to align your teeth',
  wanting_to_look_at_refinement_plan:
    'Revisit your <1>refinement plan here!</1> For now, keep wearing your last aligner set.',
  we_are_here_to_help: 'We’re here to help. Reach out anytime.',
  we_have_latest_pictures:
    'Start your refinement with the latest picture after your last aligner set, or take a new one.',
  we_will_design_produce:
    'We’re working to produce more lumstage aligners for you, <1>start chat to know more!</1>',
  we_will_design_produce_no_chat: 'We’re working to produce more lumstage aligners for you.',
  wear_aligners: 'Please wear your aligners',
  your_aligners_are_being_made_for_now:
    '<1>Your aligners are being made!</1> For now, just keep wearing your last aligner set.',
  your_review_is_in_progress:
    'Do wear your last aligner set (not your Lum-stage ones!) as we review your case.',
};
