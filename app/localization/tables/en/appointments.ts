export const appointments = {
  APP_Clinic_CSAT_ThankYou:
    "Now our dentists will review your scans and we'll get back to you within 14 business days.",
  Appointment_Booking_we_have_received: 'We have received your appointment preferences',
  Appointment_Booking_we_will_mark_appointment:
    'We’ll mark your appointment as ‘Booked’ when we can match your preferred slot with our doctor’s availabilities.',
  Appointment_Booking_you_have_selected:
    'You have selected 3 preferred slots. Select confirm to submit these preferences. Click the back button to make edits to any dates or times.',
  Appointment_CSATSubmitted_thank_you: 'Thank you!',
  Appointment_CSATSubmitted_thanks_for_sharing: 'Thanks for sharing[, {0}]!',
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
    'Your dentist will fit your new aligners, bond small attachments to your teeth where needed, and show you how to wear and care for your aligners.',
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
  Appointments_no_appointments: 'There are no appointments at the moment',
  Appointments_one_step_closer:
    'You’re one step closer to your new smile. Did you make it to your fitting?',
  Appointments_please_arrive:
    'Please arrive 15-20 minutes early so we can get a headstart on your smile journey!',
  Appointments_start_treatment: 'Start my treatment',
  Appointments_to_be_scheduled: 'To be scheduled',
  Appointments_type_extraction: 'Extraction',
  Appointments_type_recheck: 'Re-check',
  Appointments_type_rescan: 'Re-scan',
  Appointments_type_scan: 'Scan',
  Appointments_view_appointment: 'View appointment',
  Appointments_view_slots: 'View submitted slots',
  Appointments_your_appointment_booked_for: 'Your appointment has been booked for:',
  TMA_AddTimePopUp_doc_unavailable: 'Doctor unavailable',
  TMA_AddTimePopUp_overlap_time_slot: 'Overlap time slot',
  TMA_AddTimePopUp_past_slot: 'Invalid time slot',
  ZUZ_AddTimePopUp_im_available_from: "I'm available",
  ZUZ_AddTimePopUp_min_2_hour:
    'Please select a minimum 2-hour time range for each slot to allow for efficient booking.',
  ZUZ_AddTimePopUp_select_min_2_hrs: 'Select min 2 hours',
  ZUZ_AddTimePopUp_title: 'Add time',
  ZUZ_AddTimePopUp_unavailable_clinic_hrs: 'Unavailable clinic hours',
  ZUZ_EditRescheduleToast_success: 'You’ve successfully edited a slot',
  ZUZ_EditTimePopUp_slot: 'Slot',
  ZUZ_EditTimePopUp_title: 'Edit time',
  ZUZ_SelectRescheduleToast_success: 'You’ve successfully added a slot',
  ZUZ_SelectReschedule_all_day: 'All day',
  ZUZ_SelectReschedule_description:
    'Propose up to 6 preferred appointment slots. We’ll match them with clinic availability to confirm your booking. Your appointment will take 30–60 mins.',
  ZUZ_SelectReschedule_my_preferred_slots: 'My preferred slots',
  ZUZ_SelectReschedule_title: 'Select preferred slots',
  add_to_your_calendar: 'Add to \n<1>Your Calendar</1>',
  appointment: 'Appointment',
  appointment_details_content_2:
    'This gives you time to register and settle in before you see your dentist.',
  appointment_details_content_3:
    'Our clinics clean and disinfect every room and instrument between visits. Please let the clinic know beforehand if you feel unwell.',
  appointment_details_content_4:
    'Tell the reception that you have a Dorvik appointment, and show them your booking in this app.',
  appointment_details_title_2: 'Arrive 10 - 15 minutes before',
  appointment_details_title_3: 'Your safety comes first',
  appointment_details_title_4: 'Proceed to the reception',
  appointment_details_title_ipr_1: 'Interproximal Reduction (IPR)',
  appointment_type: 'APPOINTMENT BOOKING TYPE',
  doctor_in_charge: 'DOCTOR IN-CHARGE',
  dorvik_dental_appointment: 'Dorvik Dental Appointment',
  end_review_appointment: 'End treatment review',
  fitting_appointment: 'Fitting',
  get_started_to_view: 'Get started to view all your required appointments on your Dorvik journey',
  glad_that_fitting: 'How would you rate the service provided by your customer care team?',
  here_are_preferred_slots: 'Here are your preferred appointment slots.',
  how_have_journey: 'How have your journey with Dorvik been so far?',
  need_to_change_dental_appointment: 'Need to change your dental appointment?',
  no_show: 'No show',
  pending_confirmation: 'Pending confirmation',
  preferred_slot: 'Preferred slot',
  review_appointment: 'Review',
  suggested_date: 'Suggested date: {0}',
  tell_us_more_exclamation: 'Tell us more!',
  time_to_time: 'to',
  upcoming: 'Upcoming',
  we_will_mark_appointment:
    'We’ll mark your appointment as ‘Booked’ once the clinic has confirmed one of your slots.',
  will_get_back: 'We will get back to you in 2-3 days',
  your_expereince: 'your experience',
};
