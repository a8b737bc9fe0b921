export const appointments = {
  ZUZ2_SelectReschedule_all_day: 'All day',
  ZUZ_AddTimePopUp_im_available_from: "I'm available",
  ZUZ_AddTimePopUp_min_2_hour:
    'Please select a minimum 2-hour time range for each slot to allow for efficient booking.',
  ZUZ_AddTimePopUp_select_min_2_hrs: 'Select min 2 hours',
  ZUZ_AddTimePopUp_title: 'Add time',
  ZUZ_AddTimePopUp_unavailable_clinic_hrs: 'Unavailable clinic hours',
  ZUZ_AppointmentBookingConfirmSlots_description:
    'You’ve requested the following slots. We’re currently matching them with clinic availability. Thanks for your patience.',
  ZUZ_AppointmentBookingConfirmSlots_title: 'We’ll be right with you!',
  ZUZ_EditRescheduleToast_success: 'You’ve successfully edited a slot',
  ZUZ_EditTimePopUp_slot: 'Slot',
  ZUZ_EditTimePopUp_title: 'Edit time',
  ZUZ_InviteReschedule_description:
    'We’re sorry we missed you. Pick a new time that suits you, and we’ll save you a seat at the clinic.',
  ZUZ_NoShowSelectReason_clinic_location: 'Clinic location',
  ZUZ_NoShowSelectReason_considering_metal_braces: 'Considering metal braces',
  ZUZ_NoShowSelectReason_considering_other_aligner_brand: 'Considering another aligner brand',
  ZUZ_NoShowSelectReason_consultation_fees_too_high: 'Consultation fees too high',
  ZUZ_NoShowSelectReason_delaying_treatment: 'Delaying treatment',
  ZUZ_NoShowSelectReason_description:
    'We missed you at your appointment. Let us know why, so we can make your next visit easier.',
  ZUZ_NoShowSelectReason_feedback: 'What kept you from coming?',
  ZUZ_NoShowSelectReason_hi_customer: 'Hi {0}!',
  ZUZ_NoShowSelectReason_not_interested_in_recommended_prior_treatment:
    'Not interested in recommended prior treatment',
  ZUZ_NoShowSelectReason_others: 'Others',
  ZUZ_NoShowSelectReason_personal_reasons: 'Personal reasons',
  ZUZ_NoShowSelectReason_skip: 'Skip',
  ZUZ_NoShowSelectReason_tell_us_more: 'Tell us more',
  ZUZ_RescheduleConfirmSlots_description:
    'Do these look OK? Click the back button to edit or add up to 6 preferred slots.',
  ZUZ_RescheduleConfirmSlots_title: 'Confirm your slots',
  ZUZ_RescheduleHoldingScreen_description:
    'We’re matching your preferred slots with the clinic’s availability. We’ll let you know as soon as your appointment is confirmed.',
  ZUZ_RescheduleHoldingScreen_title: 'We’ve received your preferred slots!',
  ZUZ_SelectRescheduleToast_success: 'You’ve successfully added a slot',
  ZUZ_SelectReschedule_all_day: 'All day',
  ZUZ_SelectReschedule_description:
    'Propose up to 6 preferred appointment slots. We’ll match them with clinic availability to confirm your booking. Your appointment will take 30–60 mins.',
  ZUZ_SelectReschedule_my_preferred_slots: 'My preferred slots',
  ZUZ_SelectReschedule_title: 'Select preferred slots',
  ZUZ_ShowUpOrNoShow_did_you_show_up_question: 'Did you make it to your appointment?',
  ZUZ_ShowUpOrNoShow_i_could_not_make_it: 'I couldn’t make it',
  ZUZ_ShowUpOrNoShow_i_showed_up: 'I showed up',
  ZUZ_ShowUpOrNoShow_we_would_love_your_feedback: 'We’d love your feedback!',
  ZUZ_TP_RejectPrompt_cancel: 'Cancel',
  ZUZ_Wow_LumCal_BookClinicAppointmentMyself: 'Book my clinic appointment myself',
  ZUZ_Wow_LumCal_Button: 'View my preferred slots',
  ZUZ_Wow_LumCal_ThankYouCSNameDate:
    'We’ve received your preferred appointment slots and your request for a call. Our Dorvik agent {0} will call you on {1} at {2} to help confirm your clinic appointment.',
  ZUZ_Wow_LumCal_ThankYouCSNameDateWithoutSlots:
    'We’ve received your request for a call. Our Dorvik agent {0} will call you on {1} at {2} to help book your clinic appointment.',
  ZUZ_book_my_appointment_now: 'Book my appointment now',
  ZUZ_contact_us_content:
    'Book your first clinic visit for a 3D scan and X-ray. Your dentist will then plan the smile that’s right for you.',
  ZUZ_contact_us_subtitle: 'You’re a good fit for Dorvik Invisible Braces.',
  ZUZ_contact_us_title: 'Great news!',
  ZUZ_need_any_help: 'Need help? <1>Contact us</1>',
  APP_Clinic_CSAT_ThankYou:
    "Now our dentists will review your scans and we'll get back to you within 14 business days.",
  Appointment_Booking_we_have_received: 'We have received your appointment preferences',
  Appointment_Booking_we_will_mark_appointment:
    'We’ll mark your appointment as ‘Booked’ when we can match your preferred slot with our doctor’s availabilities.',
  Appointment_Booking_you_have_selected:
    'You have selected 3 preferred slots. Select confirm to submit these preferences. Click the back button to make edits to any dates or times.',
  Appointment_CSATSubmitted_thank_you: 'Thank you!',
  Appointment_CSATSubmitted_thanks_for_sharing: 'Thanks for sharing, {0}!',
  Appointment_CSATSubmitted_your_feedback:
    'Your feedback helps us to help you. So, cheers! You’ve made us Zazir More.',
  Appointment_CheckIn_i_could_not_make_it: 'I could not make it',
  Appointment_CheckIn_i_couldnt_make_it: 'I couldn’t make it',
  Appointment_CheckIn_i_showed_up: 'I showed up',
  Appointment_CheckIn_rate_your_experiance: 'Rate your experience',
  Appointment_CheckIn_we_understand:
    'We understand that things come up. Let us know what happened, so we can help you find a better time.',
  Appointment_Details_content_end_review:
    'Your dentist will check your final results with you and talk about how to keep your new smile in place.',
  Appointment_Details_content_extraction:
    'Your dentist will remove a tooth to make room for the others to move. The area is numbed first to keep you comfortable.',
  Appointment_Details_content_fitting:
    'Your dentist will fit your first aligners, bond small attachments to your teeth where needed, and show you how to wear and care for your aligners.',
  Appointment_Details_content_ipr:
    'Your dentist will gently polish away a thin layer of enamel between some teeth, to make room for them to move into place.',
  Appointment_Details_content_mid_review:
    'Your dentist will check how your teeth are moving and make sure that your treatment is on track.',
  Appointment_Details_content_recheck:
    'Your dentist will take another look at your teeth and aligners, to make sure that everything fits as it should.',
  Appointment_Details_content_rescan:
    'Your dentist will take a new 3D scan of your teeth, so that your next aligners fit just right.',
  Appointment_Details_content_scan:
    'Captures detailed 3D images of your teeth for a precise smile plan',
  Appointment_Details_heres_what_to_expect: 'Here’s what to expect at your appointment.',
  Appointment_Details_title_end_review: 'End treatment review',
  Appointment_Details_title_extraction: 'Tooth extraction',
  Appointment_Details_title_fitting: 'Aligner fitting',
  Appointment_Details_title_mid_review: 'Mid-treatment review',
  Appointment_Details_title_recheck: 'Re-check',
  Appointment_Details_title_rescan: 'Re-scan',
  Appointment_Details_title_scan: '3D scan',
  Appointment_NoShow_i_forgot: 'I forgot',
  Appointment_NoShow_i_was_busy: 'I was busy',
  Appointment_NoShow_not_feeling_well: 'Not feeling well',
  Appointment_NoShow_others: 'Others',
  Appointment_NoShow_personal_reasons: 'Personal reasons',
  Appointment_NoShow_tell_us_more: 'Tell us more',
  Appointments_AddTimePopUp_add_new_time: 'Add new time',
  Appointments_AddTimePopUp_im_available_from: 'Available from',
  Appointments_AddTimePopUp_min_2_hour:
    'Please select a 2-hour time block to help us assess availabilities with our clinics.',
  Appointments_all_set: 'You’re all set for your next appointment!',
  Appointments_appointment_confirmed: 'Appointment confirmed',
  Appointments_book_appointment: 'Book appointment now',
  Appointments_booked: 'Booked',
  Appointments_booking_slot_selection:
    'Share 3 preferred slots to help us secure your 30-60 min appointment quickly.',
  Appointments_cancelled: 'Cancelled',
  Appointments_cant_make_it: 'Can’t make it?',
  Appointments_confirm_appointment: 'Confirm your appointment',
  Appointments_delete_toast: 'You’ve successfully deleted a slot',
  Appointments_doctors_availability: 'Doctor’s availabilities:',
  Appointments_fitting_how_was_your_visit: 'How was your visit?',
  Appointments_got_aligners:
    'If you have your aligners with you, you’re ready to start your treatment.',
  Appointments_manage: 'View and manage all your appointments in one place.',
  Appointments_no_appointments: 'There are no appointments at the moment',
  Appointments_one_step_closer:
    'You’re one step closer to your new smile. Did you make it to your fitting?',
  Appointments_please_arrive:
    'Please arrive 15-20 minutes early so we can get a headstart on your smile journey!',
  Appointments_start_treatment: 'Start my treatment',
  Appointments_started_treatment: 'Congrats! You have successfully started your treatment.',
  Appointments_to_be_scheduled: 'To be scheduled',
  Appointments_type_extraction: 'Extraction',
  Appointments_type_recheck: 'Re-check',
  Appointments_type_rescan: 'Re-scan',
  Appointments_type_scan: 'Scan',
  Appointments_upcoming: 'Upcoming appointments',
  Appointments_view: 'View appointments',
  Appointments_view_appointment: 'View appointment',
  Appointments_view_slots: 'View submitted slots',
  Appointments_your_appointment_booked_for: 'Your appointment has been booked for:',
};
