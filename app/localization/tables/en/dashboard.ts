export const dashboard = {
  Appointments_started_treatment: 'Congrats! You have successfully started your treatment.',
  Dashboard_WeeklyCalendar_click_here_to_view:
    'Tap here to view and edit your wear time from previous days.',
  Dashboard_WeeklyCalendar_history_of_weartime: 'History of wear time',
  Dashboard_lets_go: 'Let’s go',
  Dashboard_lumstages: 'LumStages',
  Dashboard_refinements: 'Refinements',
  Dashboard_swipe_to_start_lumstage: 'Swipe to start LumStages',
  Dashboard_swipe_to_start_refinements: 'Swipe to start refinements',
  Dashboard_wear_lumstage_aligner:
    'Wear your LumStage 1 aligners now and start tracking your wear-time.',
  Dashboard_wear_your_refinement_aligners:
    'Wear your first refinement aligners now and start tracking your wear-time.',
  LumSmartS2_Camera_instruction: 'Wear your retractors and don’t bite down on your teeth.',
  LumSmartS2_Guide_keep_your_current_aligners_on:
    'Keep your current aligners on! We’ll update you in 1–2 working days.',
  LumSmartS2_Guide_our_dentists_will_review:
    'After you submit your photos, our dentists will review them. You’ll see here when it’s time to switch.',
  LumSmartS2_Guide_reminder_of_expert_review: 'Reminder of expert review',
  LumSmartS2_Guide_this_will_turn_red:
    'This turns red when you’re overdue to switch your aligners.',
  LumSmartS2_Guide_this_will_turn_yellow:
    'This will turn yellow when it’s time to upload your progress photos.',
  LumSmartS2_Guide_we_will_alert_after_progress_reviewed:
    'We’ll alert you to switch aligners after your progress has been reviewed.',
  LumSmartS2_Onboarding_for_this_first_photo:
    'For this first photo, bite down on your back teeth naturally and smile.',
  LumSmartS2_PhotoOverdue_photo_overdue: 'Photo overdue!',
  LumSmartS2_PhotoUploaded_dont_switch:
    'Don’t switch aligners yet. We’ll get back to you in 1-2 working days to approve of your new aligner switch. Keep wearing your current aligners!',
  LumSmartS2_ResubmitPhotosPopUp_issues_with_photos:
    'There were issues with your photos (ie. too blurry, no retractors, or incorrect angle). Retake and reupload photos for an accurate assessment.',
  LumSmartS2_ResubmitPhotosPopUp_please_reupload_photos: 'Please reupload your photos',
  LumSmartS2_ResubmitPhotosPopUp_reupload_photo: 'Reupload photo',
  When_switch_aligner: 'When did you switch aligner sets?',
  alerts_when_overdue_to_switch: 'This turns red when you’re overdue to switch your aligners.',
  alerts_when_photo_upload: 'This alerts you when it’s time to upload a progress photo.',
  alerts_when_time_to_switch: 'This alerts you when it’s time to switch your aligners.',
  aligner_switch_alert: 'Aligner switch alert',
  aligner_switch_overdue: 'Aligner switch overdue',
  appointments: 'Appointments',
  bite_down_jp: '',
  chat_with_us: 'Chat with Customer Care',
  checked_if_you_are_ready:
    'Check if you’re ready to move to your next aligner set by doing the floss test:',
  choose_time_to_be_reminded:
    'Choose when you’d like to be reminded about switching your aligners.',
  click_here_to_start_timing:
    'Tap here to start timing when you put your aligners on, and to pause when you take them out.',
  day_before: 'Day before',
  flash_that_smile: 'Flash that smile!',
  flash_your_smile: 'Flash your smile!',
  gaps_have_narrowed:
    'If you feel some resistance, your gaps have narrowed and you’re ready to move on.',
  get_comfy_with_retractors:
    'Wear your current aligners for this photo. And get comfy with those retractors. Ready?',
  get_ready_to_smile: 'Get ready to smile!',
  great_news: 'Exciting times!',
  great_news_big: 'Great news!',
  hurray: 'Hurray! You are on set {0}',
  hurray_lumstage: 'Hurray! You are on lumstage {0}',
  i_already_switched: 'I’ve already switched',
  looks_like_you_need_more:
    'We’re working to produce more lum-stage aligners for you, start chat to know more!',
  looks_like_you_need_more_no_chat: 'We’re working to produce more lum-stage aligners for you.',
  nearly_there: 'Nearly there!',
  new_aligner_set: 'Your new aligner set is waiting for you.',
  next_switch_capital: 'Next Switch!',
  no_chat_with_us: 'No - chat with us',
  not_now_button: 'Not now',
  notification: 'Notification',
  photo_upload: 'Photo upload',
  photo_upload_success: 'Photo upload successful!',
  please_confirm_first: 'First, please confirm that:',
  ready_to_submit: 'Ready to submit your photo?',
  ready_to_submit_photos: 'Ready to submit your photos yet?',
  received_my_aligners: 'I’ve received my aligner sets',
  relax_text: 'We will remind about it. Relax! ',
  remind_me_in: 'Remind me in',
  remind_me_later: 'Remind me later',
  reminder_to_submit_photos: 'Here’s your reminder to submit your progress photos. Zazir!',
  same_day: 'Same day',
  select_start_date: 'Select date',
  select_time: 'Select time',
  set_a_date_and_time: 'Set a date & time',
  set_reminder_to_switch: 'Set reminders to switch',
  show_time_snap_a_pic:
    'It’s showtime! Use your latest picture or snap a new one, and see how your smile has changed.',
  slide_floss: 'Slide floss in between your teeth.',
  smile_for_the_camera: 'Zazir for the camera!',
  start_and_pause_timer: 'Start and pause timer',
  start_chat: 'Start chat',
  start_date_small: 'Start date',
  start_lumstage_modal_content:
    'Looks like it’s time to proceed to Lum stages. Do you have your Lum-stage aligners?',
  submit_progress_photo_now:
    'Submit your progress photos, and report your floss test results via chat with Customer Care.',
  submit_progress_photo_now_no_chat: 'Submit your progress photos.',
  swipe_to_switch: 'Swipe to switch!',
  swipe_to_take_a_photo: 'Swipe to take a photo',
  switch: 'Switch',
  switch_aligner: 'Switch Aligner',
  switch_aligner_now: 'Switch your aligners now.',
  switch_date_not_due_yet: 'Switch date for your next aligner is due in {0} days.',
  switch_later_notification:
    'It is time to switch to another aligner set, are you ready to proceed?',
  switch_now: 'Switch now',
  switch_now_upload: 'Switch now & upload',
  switch_overdue_only: 'Switch overdue!',
  take_a_look_at_your_smile: "Let us take a look at your new smile to make sure you're all set.",
  take_a_picture_now: 'Take a picture now',
  take_now: 'Take photo now',
  take_photo_later:
    'It is time to switch to another aligner set, are you ready to take a photo for this milestone?',
  this_will_be_added_to_journal:
    'This will be added to your photo journal so our dental experts can accurately track your progress.',
  time: 'Time',
  time_for_next_aligner: 'Time for your next aligner set',
  time_to_switch: 'Time to switch!',
  time_to_switch_aligner: 'Time to switch aligners!',
  time_to_switch_and_upload: 'Tap to switch & upload a photo now.',
  tm_dashboard_in_x_days:
    'After you’ve worn your last aligner set for {0} days, send your doctor photos of your new smile. If your treatment is complete, retainers will keep your teeth in place 😁',
  tm_dashboard_learn_more: 'Learn more',
  tm_dashboard_please_continue_wearing_current_aligner:
    'Please continue wearing your current aligner set until your doctor has reviewed your photos. Meanwhile, get ready for your retainers 😁',
  tm_dashboard_we_have_received: 'We’ve received your photos',
  tm_dashboard_you_are_almost_there: 'You’re almost there!',
  tool_tip: 'Tool tip',
  upload_photo: 'Upload Photo',
  upload_progress_photo: 'Upload progress photo',
  upload_progress_photo_now: 'Upload a progress photo now.',
  verdict_is_in: 'The verdict is in!',
  waiting_to_start_refinements:
    'Waiting to <1>start your refinements?</1> Just keep wearing your last aligner set!',
  we_received_your_photo:
    'We’ve received your photo. Have any questions about your treatment? We’re a click away and happy to help!',
  we_will_begin_tracking_your_treatment:
    'We’ll begin tracking your treatment journey starting on your selected date.',
  wear_them_for_a_day: 'I know that I have to wear them for 22 hours a day.',
  what_time: 'What time?',
  which_day: 'Which day(s)?',
  wow_look_at_smile: "Wow, look at that smile. We hope you're as proud of it as we are!",
  wrap_up_now: 'Wrap up now',
  you_are_on_your_last_aligner:
    'You’re on your final aligner set! Just keep wearing it till your review, through which your dentist will determine if you need Lum-stage aligners.',
  you_can_move_to_next_aligner: 'You can now move on to the next set of aligners. Keep it up!',
  you_did_it: 'You did it!',
  you_have: 'You have already set a reminder at {0}',
  you_have_unlocked_significant_smilestone:
    'You could be all set! Just let us take a look at your new smile now.',
};
