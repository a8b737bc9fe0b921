/** An event as the outside services know it. */
export type AnalyticsEvent = {
  readonly id: string;
  /** Reports are built on these names: each goes out as it is written, blanks and slips included. */
  readonly name: string;
  /** Properties that are always sent, whatever the caller gives under their names. */
  readonly data?: Readonly<Record<string, string>>;
};

export const events = {
  _3d_viewer_opened: { id: '_3d_viewer_opened', name: '3D Viewer Opened' },
  account_deletion_request_cancelled: {
    id: 'account_deletion_request_cancelled',
    name: 'Account Deletion Request Cancelled',
  },
  account_deletion_request_initiated: {
    id: 'account_deletion_request_initiated',
    name: 'Account Deletion Request Initiated',
  },
  account_deletion_request_sent: {
    id: 'account_deletion_request_sent',
    name: 'Account Deletion Request Sent',
  },
  add_quantity: { id: 'add_quantity', name: 'Add Quantity' },
  add_to_calendar: { id: 'add_to_calendar', name: 'Add to Calendar Clicked' },
  add_wear_time: { id: 'add_wear_time', name: 'Add Wear Time' },
  aligner_switch_later_clicked: {
    id: 'aligner_switch_later_clicked',
    name: 'Aligner Switch Later Clicked ',
  },
  aligner_switch_now_clicked: {
    id: 'aligner_switch_now_clicked',
    name: 'Aligner Switch Now Clicked',
  },
  aligner_switched: { id: 'aligner_switched', name: 'Aligner Switched' },
  aligner_switched_done: { id: 'aligner_switched_done', name: 'Aligner Switched Done' },
  aligner_switched_offline_done: {
    id: 'aligner_switched_offline_done',
    name: 'Aligner Switched Offline Done',
  },
  zuz_council_accepted_lumcal_clicked: {
    id: 'zuz_council_accepted_lumcal_clicked',
    name: 'ZUZ Council Accepted LumCal Clicked',
  },
  zuz_council_deferred_others_lumcal_clicked: {
    id: 'zuz_council_deferred_others_lumcal_clicked',
    name: 'ZUZ Council Deferred - Others LumCal Clicked',
  },
  zuz_council_deferred_pending_sales_lumcal_clicked: {
    id: 'zuz_council_deferred_pending_sales_lumcal_clicked',
    name: 'ZUZ Council Deferred - Pending Sales LumCal Clicked',
  },
  zuz_guest_signin_here_clicked: {
    id: 'zuz_guest_signin_here_clicked',
    name: 'ZUZ Guest Sign In Here Clicked',
  },
  zuz_homepage_tile_clicked: { id: 'zuz_homepage_tile_clicked', name: 'ZUZ Homepage Tile Clicked' },
  zuz_pre_photo_capture_screen_clicked: {
    id: 'zuz_pre_photo_capture_screen_clicked',
    name: 'ZUZ Pre-Photo Capture Screen Clicked',
  },
  application_opened_via_deeplink: {
    id: 'application_opened_via_deeplink',
    name: 'Application Opened via Deeplink',
  },
  appointment_attendance_marked: {
    id: 'appointment_attendance_marked',
    name: 'Appointment Attendance Marked',
  },
  appointment_booking_clicked: {
    id: 'appointment_booking_clicked',
    name: 'Appointment Booking Clicked',
  },
  appointment_clicked: { id: 'appointment_clicked', name: 'Appointment Clicked' },
  appointment_confirmation_clicked: {
    id: 'appointment_confirmation_clicked',
    name: 'Appointment Confirmation Clicked',
  },
  appointment_confirmation_contact_clicked: {
    id: 'appointment_confirmation_contact_clicked',
    name: 'Appointment Confirmation Contact Clicked',
  },
  appointment_reschedule_clicked: {
    id: 'appointment_reschedule_clicked',
    name: 'Appointment Reschedule Clicked',
  },
  appointment_same_day_add_time_slot_clicked: {
    id: 'appointment_same_day_add_time_slot_clicked',
    name: 'Same Day Add Time Slot Clicked',
  },
  appointment_same_day_edit_time_slot_clicked: {
    id: 'appointment_same_day_edit_time_slot_clicked',
    name: 'Same Day Edit Time Slot Clicked',
  },
  appointment_show_up: { id: 'appointment_show_up', name: 'Appointment Show Up' },
  appointment_slot_add_time_error: {
    id: 'appointment_slot_add_time_error',
    name: 'Appointmnet Slot Add Time Error',
  },
  appointment_slot_add_time_saved: {
    id: 'appointment_slot_add_time_saved',
    name: 'Appointment Slot Add Time Saved',
  },
  appointment_slot_added_success: {
    id: 'appointment_slot_added_success',
    name: 'Slot Added Success',
  },
  appointment_slot_all_day_toggled: {
    id: 'appointment_slot_all_day_toggled',
    name: 'All Day Toggled',
  },
  appointment_slot_confirmed_clicked: {
    id: 'appointment_slot_confirmed_clicked',
    name: 'Appointment Slot Confirmed Clicked',
  },
  appointment_slot_deleted: { id: 'appointment_slot_deleted', name: 'Appointment Slot Deleted' },
  appointment_slot_edit_time_saved: {
    id: 'appointment_slot_edit_time_saved',
    name: 'Appointment Slot Edit Time Saved',
  },
  appointment_slot_edited_success: {
    id: 'appointment_slot_edited_success',
    name: 'Slot Edited Success',
  },
  appointment_slot_selected: { id: 'appointment_slot_selected', name: 'Appointment Slot Selected' },
  appointment_slot_selection_removed: {
    id: 'appointment_slot_selection_removed',
    name: 'Appointment Slot Selection Removed',
  },
  appointment_slot_submitted: {
    id: 'appointment_slot_submitted',
    name: 'Appointment Slot Submitted',
  },
  appointment_slot_time_selection_error: {
    id: 'appointment_slot_time_selection_error',
    name: 'Slot Time Selection Error',
  },
  appointment_slots_clinic_hours_expanded: {
    id: 'appointment_slots_clinic_hours_expanded',
    name: 'Appointment Slots Clinic Hours Expanded',
  },
  appointment_to_rate_clicked: {
    id: 'appointment_to_rate_clicked',
    name: 'Appointment To Rate Clicked',
  },
  appointment_to_schedule_clicked: {
    id: 'appointment_to_schedule_clicked',
    name: 'Appointment To Schedule Clicked',
  },
  appointment_welcome_contact_clicked: {
    id: 'appointment_welcome_contact_clicked',
    name: 'Appointment Welcome Contact Clicked',
  },
  appointments_notifications_clicked: {
    id: 'appointments_notifications_clicked',
    name: 'Appointments Notifications Clicked',
  },
  billing_address_checked: { id: 'billing_address_checked', name: 'Billing Address Checked' },
  bundle_clicked: { id: 'bundle_clicked', name: 'Bundle Clicked' },
  buy_again_clicked: { id: 'buy_again_clicked', name: 'Buy Again Clicked' },
  cart_viewed: { id: 'cart_viewed', name: 'Cart Viewed' },
  chat_opened: { id: 'chat_opened', name: 'Chat Opened' },
  chat_with_cc_clicked: { id: 'chat_with_cc_clicked', name: 'Chat with CC Clicked' },
  check_in_slided: { id: 'check_in_slided', name: 'Check in Slided' },
  checkout_started: { id: 'checkout_started', name: 'Checkout Started' },
  colour_picked: { id: 'colour_picked', name: 'Colour Picked' },
  consent_field_filled: { id: 'consent_field_filled', name: 'Consent Field Filled' },
  consent_form_submitted: { id: 'consent_form_submitted', name: 'Consent Form Submitted' },
  country_details_fetch_fail: { id: 'country_fetch_faild', name: 'Country fetch Failed' },
  coupon_code_applied: { id: 'coupon_code_applied', name: 'Coupon Code Applied' },
  coupon_code_failed: { id: 'coupon_code_failed', name: 'Coupon Code Failed' },
  cp_onboarding_goals_selected: {
    id: 'cp_onboarding_goals_selected',
    name: 'CP Onboarding Goals Selected',
  },
  cp_onboarding_platform_selected: {
    id: 'cp_onboarding_platform_selected',
    name: 'CP Onboarding Platform Selected',
  },
  cp_onboarding_products_selected: {
    id: 'cp_onboarding_products_selected',
    name: 'CP Onboarding Products Selected',
  },
  cross_sell_pop_up_clicked: { id: 'cross_sell_pop_up_clicked', name: 'Cross Sell Pop Up Clicked' },
  cross_sell_pop_up_closed: { id: 'cross_sell_pop_up_closed', name: 'Cross Sell Pop Up Closed' },
  cross_sell_pop_up_viewed: { id: 'cross_sell_pop_up_viewed', name: 'Cross Sell Pop Up Viewed' },
  did_not_check_in: { id: 'did_not_check_in', name: 'Did Not Check In' },
  edit_photo_canceled: { id: 'edit_photo_canceled', name: 'Edit Photo Canceled' },
  edit_photo_saved: { id: 'edit_photo_saved', name: 'Edit Photo Saved' },
  edit_wear_time_clicked: { id: 'edit_wear_time_clicked', name: 'Edit Wear Time Clicked' },
  end_treatment_photo_initiated: {
    id: 'end_treatment_photo_initiated',
    name: 'End Treatment Photo Initiated',
  },
  end_treatment_photo_results_shared: {
    id: 'end_treatment_photo_results_shared',
    name: 'End Treatment Photo Results Shared',
  },
  faq_opened: { id: 'faq_opened', name: 'FAQ Opened' },
  google_maps_open_clicked: { id: 'google_maps_open_clicked', name: 'Google Maps Opened Clicked' },
  google_maps_opened: { id: 'google_maps_opened', name: 'Google Maps Opened' },
  install_via_deeplink_attributed: {
    id: 'install_via_deeplink_attributed',
    name: 'Install via Deeplink Attributed',
  },
  journey_card_clicked: { id: 'journey_card_clicked', name: 'Journey Card Clicked' },
  journey_clicked: { id: 'journey_clicked', name: 'Journey Clicked' },
  journey_cta_clicked: { id: 'journey_cta_clicked', name: 'Journey CTA Clicked' },
  limited_referral_campaign_campaign_rules: {
    id: 'limited_referral_campaign_campaign_rules',
    name: 'Limited Referral Campaign Campaign Rules',
  },
  limited_referral_campaign_pop_up_try_clicked: {
    id: 'limited_referral_campaign_pop_up_try_clicked',
    name: 'Limited Referral Campaign Pop Up Try Clicked',
  },
  limited_referral_campaign_referral_screen_cta_clicked: {
    id: 'limited_referral_campaign_referral_screen_cta_clicked',
    name: 'Limited Referral Campaign Referral Screen CTA Clicked',
  },
  limited_referral_campaign_share_clicked: {
    id: 'limited_referral_campaign_share_clicked',
    name: 'Limited Referral Campaign Share Clicked',
  },
  limited_referral_campaign_tcs: {
    id: 'limited_referral_campaign_tcs',
    name: 'Limited Referral Campaign T&Cs',
  },
  login_app: { id: 'login_app', name: 'Login (App)' },
  login_failed_app: { id: 'login_failed_app', name: 'Login Failed (App)' },
  login_otp_sent: { id: 'login_otp_sent', name: 'Login OTP Sent' },
  lumSmart_s1_photo_instructions_clicked: {
    id: 'lumSmart_s1_photo_instructions_clicked',
    name: 'LumSmart S1 Photo Instructions Clicked',
  },
  lumSmart_s2_aligner_switch_now_slided: {
    id: 'lumSmart_s2_aligner_switch_now_slided',
    name: 'LumSmart S2 Aligner Switch Now Slided',
  },
  lumSmart_s2_aligner_switched_offline_done: {
    id: 'lumSmart_s2_aligner_switched_offline_done',
    name: 'LumSmart S2 Aligner Switched Offline Done',
  },
  lumSmart_s2_delay_reminder_set: {
    id: 'lumSmart_s2_delay_reminder_set',
    name: 'LumSmart S2 Delay Reminder Set',
  },
  lumSmart_s2_detailed_instructions_clicked: {
    id: 'lumSmart_s2_detailed_instructions_clicked',
    name: 'LumSmart S2 Detailed Instructions Clicked',
  },
  lumSmart_s2_instructions_viewed: {
    id: 'lumSmart_s2_instructions_viewed',
    name: 'LumSmart S2 Instructions Viewed',
  },
  lumSmart_s2_notifications_clicked: {
    id: 'lumSmart_s2_notifications_clicked',
    name: 'LumSmart S2 Notifications Clicked',
  },
  lumSmart_s2_photo_help_clicked: {
    id: 'lumSmart_s2_photo_help_clicked',
    name: 'LumSmart S2 Photo Help Clicked',
  },
  lumSmart_s2_photo_instructions_clicked: {
    id: 'lumSmart_s2_photo_instructions_clicked',
    name: 'LumSmart S2 Photo Instructions Clicked',
  },
  lumSmart_s2_photo_instructions_video_played: {
    id: 'lumSmart_s2_photo_instructions_video_played',
    name: 'LumSmart S2 Photo Instructions Video Played',
  },
  lumSmart_s2_photo_submit_success: {
    id: 'lumSmart_s2_photo_submit_success',
    name: 'LumSmart S2 Photo Submit Success',
  },
  lumSmart_s2_photo_submitted_success: {
    id: 'lumSmart_s2_photo_submitted_success',
    name: 'LumSmart S2 Photo Submitted Success',
  },
  lumSmart_s2_photo_taken: { id: 'lumSmart_s2_photo_taken', name: 'LumSmart S2 Photo Taken' },
  lumSmart_s2_resubmit_photos: {
    id: 'lumSmart_s2_resubmit_photos',
    name: 'LumSmart S2 Resubmit Photos',
  },
  lumSmart_s2_resubmit_photos_initiated: {
    id: 'lumSmart_s2_resubmit_photos_initiated',
    name: 'LumSmart S2 Resubmit Photos Initiated',
  },
  lumSmart_s2_retake_photos_clicked: {
    id: 'lumSmart_s2_retake_photos_clicked',
    name: 'LumSmart S2 Retake Photos Clicked',
  },
  lumSmart_s2_submit_photos_initiated: {
    id: 'lumSmart_s2_submit_photos_initiated',
    name: ' LumSmart S2 Submit Photos Initiated',
  },
  lumstage_active: { id: 'lumstage_active', name: 'Lumstage Active' },
  my_orders_clicked: { id: 'my_orders_clicked', name: 'My Orders Clicked' },
  no_show_reason_others_filled: {
    id: 'no_show_reason_others_filled',
    name: 'No Show Reason Others Filled',
  },
  no_show_reason_selected: { id: 'no_show_reason_selected', name: 'No Show Reason Selected' },
  no_show_reason_skip_clicked: {
    id: 'no_show_reason_skip_clicked',
    name: 'No Show Reason Skip Clicked',
  },
  no_show_reason_submitted: { id: 'no_show_reason_submitted', name: 'No Show Reason Submitted' },
  no_survey: { id: 'no_survey', name: 'No Survey' },
  notifications_allowed: { id: 'notifications_allowed', name: 'Notifications Allowed (IOS)' },
  notifications_clicked: { id: 'notifications_clicked', name: 'Notifications Clicked' },
  notifications_not_allowed: {
    id: 'notifications_not_allowed',
    name: 'Notifications Not Allowed (IOS)',
  },
  obt_assessment_completed: {
    id: 'obt_assessment_completed',
    name: 'OBT Assessment Completed',
    data: { obt_from: 'app', stage: 'OBT Assessment Complete' },
  },
  obt_assessment_photo_uploaded: {
    id: 'obt_assessment_photo_uploaded',
    name: 'OBT Assessment Photo Uploaded',
    data: { obt_from: 'app' },
  },
  obt_assessment_started: {
    id: 'obt_assessment_started',
    name: 'OBT Assessment Started',
    data: { stage: 'Start OBT' },
  },
  obt_lead_form_submitted: {
    id: 'obt_lead_form_submitted',
    name: 'OBT Lead Form Submitted',
    data: { obt_from: 'app', stage: 'OBT Lead Contact Dropped' },
  },
  obt_photo_summary: {
    id: 'obt_photo_summary',
    name: 'OBT Photo Summary',
    data: { obt_from: 'app' },
  },
  obt_smile_questions_submitted: {
    id: 'obt_smile_questions_submitted',
    name: 'OBT Zazir Questions Submitted',
    data: { obt_from: 'app', stage: 'OBT Zazir Questions' },
  },
  offboarding_dentist_review_started: {
    id: 'offboarding_dentist_review_started',
    name: 'Offboarding Dentist Review Started',
  },
  onboarding_tooltip_skipped: {
    id: 'onboarding_tooltip_skipped',
    name: 'Onboarding Tooltip Skipped',
  },
  order_completed: { id: 'order_completed', name: 'Order Completed' },
  past_wear_calendar_clicked: {
    id: 'past_wear_calendar_clicked',
    name: 'Past Wear Calendar Clicked',
  },
  past_wear_date_clicked: { id: 'past_wear_date_clicked', name: 'Past Wear Date Clicked' },
  past_wear_time_clicked: { id: 'past_wear_time_clicked', name: 'Past Wear Time Clicked' },
  patient_offboarded_completed: {
    id: 'patient_offboarded_completed',
    name: 'Patient Offboarded Completed',
  },
  pause_clicked: { id: 'pause_clicked', name: 'Pause Clicked' },
  payment_info_filled: { id: 'payment_info_filled', name: 'Payment Info Filled' },
  payment_unsuccessful: { id: 'payment_unsuccessful', name: 'Payment Unsuccessful' },
  photo_delay_reminder_set: { id: 'photo_delay_reminder_set', name: 'Photo Delay Reminder Set' },
  photo_initiation_reminder_set: {
    id: 'photo_initiation_reminder_set',
    name: 'Photo Initiation Reminder Set',
  },
  photo_journal_add_aligner_image: {
    id: 'photo_journal_add_aligner_image',
    name: 'Photo Journal Add Aligner Image',
  },
  photo_journal_add_aligner_set: {
    id: 'photo_journal_add_aligner_set',
    name: 'Photo Journal Add Aligner Set',
  },
  photo_journal_swiped: { id: 'photo_journal_swiped', name: 'Photo Journal Swiped' },
  photo_journal_updated: { id: 'photo_journal_updated', name: 'Photo Journal Updated' },
  photo_module_opened: { id: 'photo_module_opened', name: 'Photo Module Opened' },
  photo_submitted: { id: 'photo_submitted', name: 'Photo Submitted' },
  photo_taken: { id: 'photo_taken', name: 'Photo Taken' },
  photo_uploaded: { id: 'photo_uploaded', name: 'Photo Uploaded' },
  play_clicked: { id: 'play_clicked', name: 'Play Clicked' },
  preferred_slots_confirmed: { id: 'preferred_slots_confirmed', name: 'Preferred Slots Confirmed' },
  preferred_slots_initiated: { id: 'preferred_slots_initiated', name: 'Preferred Slots Initiated' },
  product_added: { id: 'product_added', name: 'Product Added' },
  product_info_opened: { id: 'product_info_opened', name: 'Product Info Opened' },
  product_removed: { id: 'product_removed', name: 'Product Removed' },
  profile_changed: { id: 'profile_changed', name: 'Profile Changed' },
  push_notification_tapped: { id: 'push_notification_tapped', name: 'Push Notification Tapped' },
  pw_book_clinic_appointment_myself_clicked: {
    id: 'pw_book_clinic_appointment_myself_clicked',
    name: '[PW] Book clinic appointment myself Clicked',
  },
  pw_book_my_appointment_clicked: {
    id: 'pw_book_my_appointment_clicked',
    name: '[PW] Book My Appointment Clicked',
  },
  pw_view_preferred_slots_clicked: {
    id: 'pw_view_preferred_slots_clicked',
    name: '[PW] View preferred slots Clicked',
  },
  redeem_button_clicked: { id: 'redeem_button_clicked', name: 'Redeem button clicked' },
  redeem_on_app_clicked: { id: 'redeem_on_app_clicked', name: 'Redeem on App Clicked' },
  referral_card_clicked: { id: 'referral_card_clicked', name: 'Referral Card Clicked' },
  referral_card_rules_pop_up: {
    id: 'referral_card_rules_pop_up',
    name: 'Referral Card Rules Pop Up',
  },
  referral_card_tooltip_dismissed: {
    id: 'referral_card_tooltip_dismissed',
    name: 'Referral Card Tooltip Dismissed',
  },
  referral_screen_reward_tile_clicked: {
    id: 'referral_screen_reward_tile_clicked',
    name: 'Referral Screen Reward Tile Clicked',
  },
  referrals_help_clicked: { id: 'referrals_help_clicked', name: 'Referrals Help Clicked' },
  refinement_started_continue_photo: {
    id: 'refinement_started_continue_photo',
    name: 'Refinement Started Continue Photo',
  },
  refinement_started_retake_photo: {
    id: 'refinement_started_retake_photo',
    name: 'Refinement Started Retake Photo',
  },
  reorder_all_clicked: { id: 'reorder_all_clicked', name: 'Reorder All Clicked' },
  reschedule_appointment_pending_clicked: {
    id: 'reschedule_appointment_pending_clicked',
    name: 'Reschedule Appointment Pending Clicked',
  },
  reschedule_selected_ok_clicked: {
    id: 'reschedule_selected_ok_clicked',
    name: 'Reschedule Selected OK Clicked',
  },
  reschedule_selecting_confirm_clicked: {
    id: 'reschedule_selecting_confirm_clicked',
    name: 'Reschedule Selecting Confirm Clicked',
  },
  reschedule_selecting_submit_clicked: {
    id: 'reschedule_selecting_submit_clicked',
    name: 'Reschedule Selecting Submit Clicked',
  },
  restore_original_clicked: { id: 'restore_original_clicked', name: 'Restore Original Clicked' },
  retainers_pop_up_closed: { id: 'retainers_pop_up_closed', name: 'Retainers Pop Up Closed' },
  retainers_pop_up_cta_clicked: {
    id: 'retainers_pop_up_cta_clicked',
    name: 'Retainers Pop Up CTA Clicked',
  },
  retainers_pop_up_viewed: { id: 'retainers_pop_up_viewed', name: 'Retainers Pop Up Viewed' },
  reviews_collection_push_notification_clicked: {
    id: 'reviews_collection_push_notification_clicked',
    name: 'Reviews Collection Push Notification Clicked',
  },
  reviews_expanded: { id: 'reviews_expanded', name: 'Reviews Expanded' },
  reviews_minimised: { id: 'reviews_minimised', name: 'Reviews Minimised' },
  reviews_page_completed: { id: 'reviews_page_completed', name: 'Reviews Page Completed' },
  rewards_help_clicked: { id: 'rewards_help_clicked', name: 'Rewards Help Clicked' },
  same_day_edit_time_slot_deleted: {
    id: 'same_day_edit_time_slot_deleted',
    name: 'Same Day Edit Time Slot Deleted',
  },
  saved_new_address: { id: 'saved_new_address', name: 'Saved New Address' },
  share_referral_clicked: { id: 'share_referral_clicked', name: 'Share Referral Clicked' },
  shipping_info_failed: { id: 'shipping_info_failed', name: 'Shipping Info Failed' },
  shipping_info_filled: { id: 'shipping_info_filled', name: 'Shipping Info Filled' },
  shop_clicked: { id: 'shop_clicked', name: 'Shop Clicked' },
  signup_app: { id: 'signup_app', name: 'Signed Up (App)' },
  signup_failed_app: { id: 'signup_failed_app', name: 'Signup Failed (App)' },
  signup_otp_sent: { id: 'signup_otp_sent', name: 'Signup OTP Sent' },
  skytrail_login_without_token: {
    id: 'skytrail_login_without_token',
    name: 'Skytrail login without token',
  },
  sp_address_filled: { id: 'sp_address_filled', name: 'Shipping Info Address Filled' },
  sp_email_filled: { id: 'sp_email_filled', name: 'Shipping Info Email Filled' },
  sp_name_filled: { id: 'sp_name_filled', name: 'Shipping Info Name Filled' },
  sp_number_filled: { id: 'sp_number_filled', name: 'Shipping Info Phone Number Filled' },
  subtract_quantity: { id: 'subtract_quantity', name: 'Subtract Quantity' },
  subtract_wear_time: { id: 'subtract_wear_time', name: 'Subtract Wear Time' },
  survey_rating_selected: { id: 'survey_rating_selected', name: 'Survey Rating Selected' },
  survey_submitted: { id: 'survey_submitted', name: 'Survey Submitted' },
  switch_delay_reminder_set: { id: 'switch_delay_reminder_set', name: 'Switch Delay Reminder Set' },
  switch_reminder_set: { id: 'switch_reminder_set', name: 'Switch Reminder Set' },
  take_photo_clicked: { id: 'take_photo_clicked', name: 'Take Photo Clicked' },
  take_photo_later_clicked: { id: 'take_photo_later_clicked', name: 'Take Photo Later Clicked' },
  tc_accepted: { id: 'tc_accepted', name: 'T&C Accepted' },
  teeth_simulation_played: { id: 'teeth_simulation_played', name: 'Teeth Simulation Played' },
  timer_widget_selected: { id: 'timer_widget_selected', name: 'Timer Widget Selected' },
  tooltip_clicked: { id: 'tooltip_clicked', name: 'Tooltip Clicked' },
  treatment_adherence: { id: 'treatment_adherence', name: 'Treatment Adherence' },
  treatment_completed_clicked: {
    id: 'treatment_completed_clicked',
    name: 'Treatment Completed Clicked',
  },
  treatment_completed_photo_initiated: {
    id: 'treatment_completed_photo_initiated',
    name: 'Treatment Completed Photo Initiated',
  },
  treatment_ended: { id: 'treatment_ended', name: 'Treatment Ended' },
  treatment_offboarding_photo_initiated: {
    id: 'treatment_offboarding_photo_initiated',
    name: 'Treatment Offboarding Photo Initiated',
  },
  treatment_on_boarding: { id: 'treatment_on_boarding', name: 'Treatment OnBoarding' },
  treatment_start_date_selected: {
    id: 'treatment_start_date_selected',
    name: 'Treatment Start Date Selected',
  },
  treatment_start_time_selected: {
    id: 'treatment_start_time_selected',
    name: 'Treatment Start Time Selected',
  },
  treatment_started: { id: 'treatment_started', name: 'Treatment Started' },
  warranty_activated_success_viewed: {
    id: 'warranty_activated_success_viewed',
    name: 'Warranty Activated Success Viewed',
  },
  warranty_activation_claim_help_clicked: {
    id: 'warranty_activation_claim_help_clicked',
    name: 'Warranty Activation Claim Help Clicked',
  },
  warranty_activation_email_claim_clicked: {
    id: 'warranty_activation_email_claim_clicked',
    name: 'Warranty Activation Email Claim Clicked',
  },
  warranty_activation_failed_viewed: {
    id: 'warranty_activation_failed_viewed',
    name: 'Warranty Activation Failed Viewed',
  },
  warranty_activation_help_clicked: {
    id: 'warranty_activation_help_clicked',
    name: 'Warranty Activation Help Clicked',
  },
  warranty_activation_initiated_clicked: {
    id: 'warranty_activation_initiated_clicked',
    name: 'Warranty Activation Initiated Clicked',
  },
  warranty_activation_purchased_platform_selected: {
    id: 'warranty_activation_purchased_platform_selected',
    name: 'Warranty Activation Purchased Platform Selected',
  },
  warranty_activation_troubleshoot_help_clicked: {
    id: 'warranty_activation_troubleshoot_help_clicked',
    name: 'Warranty Activated Troubleshoot Help Clicked',
  },
  warranty_activation_troubleshoot_played: {
    id: 'warranty_activation_troubleshoot_played',
    name: 'Warranty Activated Troubleshoot Played',
  },
  warranty_activation_view_similar_products_clicked: {
    id: 'warranty_activation_view_similar_products_clicked',
    name: 'Warranty Activation View Similar Products Clicked',
  },
  warranty_card_misplaced_claim_submitted: {
    id: 'warranty_card_misplaced_claim_submitted',
    name: 'Warranty Card Misplaced Claim Submitted',
  },
  warranty_card_misplaced_claim_submitted_success: {
    id: 'warranty_card_misplaced_claim_submitted_success',
    name: 'Warranty Card Misplaced Claim Submitted Success',
  },
  warranty_card_misplaced_click: {
    id: 'warranty_card_misplaced_click',
    name: 'Warranty Card Misplaced Click',
  },
  warranty_coverage_policy: { id: 'warranty_coverage_policy', name: 'Warranty Coverage Policy' },
  warranty_device_list: { id: 'warranty_device_list', name: 'Warranty Device List' },
  warranty_invalid_serial_number_submitted: {
    id: 'warranty_invalid_serial_number_submitted',
    name: 'Warranty Invalid Serial Number Submitted',
  },
  warranty_serial_number_claim_submitted_success: {
    id: 'warranty_serial_number_claim_submitted_success',
    name: 'Warranty Serial Number Claim Submitted Success',
  },
} as const satisfies Readonly<Record<string, AnalyticsEvent>>;

export type EventId = (typeof events)[keyof typeof events]['id'];
