export const journey = {
  LumCal_OpenLumCal: 'Open this page in “LumCal”?',
  LumCal_ThankYouCSNameDate:
    'We’ve received your request to speak with an agent of Dorvik. Our agent {0} will call you on {1} at {2} and help you book your clinic appointment.',
  LumCal_ThankYouHeader: 'Thank you!',
  OBTRejected_offer: 'Keep your smile healthy and bright. Use the code SMILE20 to get 20% off.',
  ZUZ_AppointmentBookingConfirmSlots_description:
    'You’ve requested the following slots. We’re currently matching them with clinic availability. Thanks for your patience.',
  ZUZ_AppointmentBookingConfirmSlots_title: 'We’ll be right with you!',
  ZUZ_InviteReschedule_description:
    'We’re sorry we missed you. Tell us which times suit you, and we’ll arrange a new appointment with the clinic.',
  ZUZ_NoShowSelectReason_clinic_location: 'Clinic location',
  ZUZ_NoShowSelectReason_considering_metal_braces: 'Considering metal braces',
  ZUZ_NoShowSelectReason_considering_other_aligner_brand: 'Considering another aligner brand',
  ZUZ_NoShowSelectReason_consultation_fees_too_high: 'Consultation fees too high',
  ZUZ_NoShowSelectReason_delaying_treatment: 'Delaying treatment',
  ZUZ_NoShowSelectReason_description:
    'We missed you at your appointment. Let us know why, so we can make your next visit easier.',
  ZUZ_NoShowSelectReason_feedback: 'What kept you from coming?',
  ZUZ_NoShowSelectReason_hi_customer: 'Hi[ {0}]!',
  ZUZ_NoShowSelectReason_not_interested_in_recommended_prior_treatment:
    'Not interested in recommended prior treatment',
  ZUZ_NoShowSelectReason_others: 'Others',
  ZUZ_NoShowSelectReason_personal_reasons: 'Personal reasons',
  ZUZ_NoShowSelectReason_skip: 'Skip',
  ZUZ_NoShowSelectReason_tell_us_more: 'Tell us more',
  ZUZ_RescheduleConfirmSlots_description:
    'Do these look OK? Click the back button to edit or add up to 6 preferred slots.',
  ZUZ_RescheduleHoldingScreen_description:
    'We’re matching your preferred slots with the clinic’s availability. We’ll let you know as soon as your appointment is confirmed.',
  ZUZ_RescheduleHoldingScreen_title: 'We’ve received your preferred slots!',
  ZUZ_ShowUpOrNoShow_did_you_show_up_question: 'Did you make it to your appointment?',
  ZUZ_ShowUpOrNoShow_i_could_not_make_it: 'I couldn’t make it',
  ZUZ_ShowUpOrNoShow_i_showed_up: 'I showed up',
  ZUZ_ShowUpOrNoShow_we_would_love_your_feedback: 'We’d love your feedback!',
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
  acknowledgement_and_acceptance: 'ACKNOWLEDGEMENT AND ACCEPTANCE',
  add_signature: 'Add signature',
  'almost_there!': 'Almost there!',
  behind_the_scenes: 'Here’s what’s happening behind the scenes',
  behind_the_scenes_content:
    'Our dentists are studying your scans and X-rays to plan your new smile. It takes about 14 business days to prepare your treatment plan. We’ll let you know as soon as it’s ready!',
  by_clicking_here_i_acknowledge:
    'By clicking here, I acknowledge that I have read and understood this consent form, and that I agree to its terms.',
  call_clinic: 'Call the clinic',
  checked_in_content: 'You’ve successfully checked in.',
  checkedin: 'Checked in',
  checkedin_content:
    'Our dentist will go through the consent form with you before proceeding to the 3D scans and X-ray.',
  clinic_check_in: 'Clinic check-in',
  concerns: 'Concerns',
  consent_form: 'Consent form',
  consent_form_acknowledge_that: 'I acknowledge that:',
  consent_form_acknowledge_that_description:
    'My dentist has explained the treatment to me, including its benefits, risks and alternatives. I have had the chance to ask questions, and they have been answered to my satisfaction. I understand that no particular result can be guaranteed, and that my result depends on how well I follow my dentist’s instructions.',
  consent_form_authorisation: 'Authorisation',
  consent_form_authorisation_description:
    'I authorise Dorvik and its partner clinics to collect and use my dental records, which include X-rays, scans, photos and impressions, and to share them with the dentists, technicians and laboratories that take part in my treatment. My records may also be used in a form that does not identify me, for training and quality purposes.',
  consent_form_considered_original: 'A copy of this consent form is considered an original',
  consent_form_considered_original_description:
    'A photocopy or an electronic copy of this signed consent form is as effective and valid as the original.',
  consent_form_guardian_details_needed:
    'A guardian who signs also needs to give their name and ID number.',
  consent_form_information_about: 'Information about your treatment',
  consent_form_information_about_description:
    'This form gives you information about orthodontic treatment with Dorvik Invisible Braces. Please read it carefully, together with the treatment information in Schedule 1, and ask your dentist about anything that is unclear before you sign.',
  consent_form_preview: 'ConsentFormPreview',
  consent_form_read_and_undertsand_terms: 'I have read and understand these terms',
  consent_form_read_and_undertsand_terms_description:
    'I have read and understand the terms of this form and the treatment information in Schedule 1. I agree to undergo the treatment, to wear my aligners as instructed, and to attend my appointments. I may withdraw my consent at any time by telling my dentist.',
  consent_form_sign_again: 'To submit the form again, please sign again.',
  'contact_us!': 'Contact us! ',
  contact_us_for_further_info: 'Contact us for further information',
  countries: {
    HongKong: 'HongKong',
    Indonesia: 'Indonesia',
    Japan: 'Japan',
    Malaysia: 'Malaysia',
    Singapore: 'Singapore',
    Taiwan: 'Taiwan',
    Thailand: 'Thailand',
    Vietnam: 'Vietnam',
  },
  customer_concerns: 'Details',
  days_from_today: '2 – 3 working days from today',
  dental_appointment: 'Dental appointment',
  edit_submisstion: 'Edit submission',
  exclusive_offer: 'Exclusive offer',
  exclusive_zuredavuvad_offer: 'Exclusive ZuredaVuvad™ offer',
  expect_about_30_to_60_mins: 'It takes about 30-60 minutes',
  expect_about_30_to_60_mins_description:
    'During your visit, the dentist will take X-rays and a 3D scan or impressions of your teeth. You’ll also have the chance to ask any questions that you have.',
  expect_consultation: 'Consultation',
  expect_consultation_description:
    'This is your time with the dentist. Ask anything that you’d like to know about your teeth and your treatment.',
  expect_payment: 'Payment at dental clinic',
  expect_payment_description:
    'At this visit, you pay only for your consultation, with the X-ray and 3D scan included. Other dental work, such as cleaning or fillings, comes at an extra cost.',
  expect_replicating_current_smile: 'Replicating your current smile',
  expect_replicating_current_smile_description:
    'It takes about 6 – 8 minutes to take a 3D scan or impressions of your teeth. We use them to plan your treatment and make your aligners.',
  expect_xray: 'X-ray',
  expect_xray_description:
    'It takes about 6 – 10 minutes to take your X-rays. They show your dentist the roots and bone around your teeth, to make sure that your teeth can be moved safely.',
  good_news: 'We have good news!',
  good_to_see_you_again_content:
    'You’ve already completed your smile assessment. Continue to create an account or sign in.',
  hear_back_around: 'You’ll hear back from us in around',
  here_are_the_photos: 'Here are the photos that you submitted for your smile assessment.',
  hi_username: 'Hi[ {0}],',
  it_is_good_to_see_you_again: 'It’s good to see you again',
  just_for_you: 'Just for you',
  location: 'LOCATION',
  name_and_signature_of_guardian: 'Name and signature of parent or guardian',
  name_and_signature_of_guardian_placeholder: 'Enter guardian’s full name',
  name_of_patient: 'Name of patient',
  name_of_patient_placeholder: 'Enter patient’s full name',
  next_any_enquiries: 'Any enquiries?',
  next_any_enquiries_description:
    'If you’d like more information, <1>reach out to us</1>. Our customer service team answers on WhatsApp during office hours, and by email at any time.',
  next_payment_description_i: 'Your approval will be confirmed by:',
  next_payment_description_ii: 'A one time payment, and/or ',
  next_payment_description_iii: 'Monthly installments.',
  next_treatment_plan: 'Treatment plan',
  next_treatment_plan_description:
    'You’ll receive your treatment plan about 14 business days later. It includes a 3D simulation of how your teeth will move.',
  no_thanks: 'No, thanks!',
  'obt_photo_rejected-Irrelevant photos': 'Please send in photos of your teeth for pre-assessment',
  'obt_photo_rejected-Lips Covering':
    'There are photos where your lips are covering your teeth; try using your fingers to unblock them',
  'obt_photo_rejected-Lower Teeth Obstructed':
    'Your lower front 8 teeth should be clearly visible in the photo',
  'obt_photo_rejected-No Side Bite Photo': 'Please re-submit your side photo',
  'obt_photo_rejected-Not Biting Down Fully':
    'Please bite down naturally on your back teeth and retake the photos',
  'obt_photo_rejected-Photos Not Uploaded':
    'Please send in photos of your teeth for pre-assessment',
  'obt_photo_rejected-Photos Unclear': 'Please send in photos of your teeth for pre-assessment',
  'obt_photo_rejected-Upper Teeth Obstructed':
    'Your upper front 8 teeth should be clearly visible in the photo',
  'obt_rejected-Already Straight':
    'Your teeth already look good and there is not much for us to improve on. 😊 We do, however, offer retainers to keep your smile as awesome as it is!',
  'obt_rejected-Anterior Open Bite':
    'Your forward top and bottom teeth appear to come together in a position where traditional braces would be the preferred treatment.',
  'obt_rejected-Arch Form':
    'The arch form of your teeth is better suited for traditional braces instead!',
  'obt_rejected-Bimax':
    'Your teeth appear to be pushing out to the extent where you may need extraction, which is something we do not offer.',
  'obt_rejected-Bite':
    'The bite form of your teeth may be better corrected with traditional braces instead.',
  'obt_rejected-Class 3':
    'Your lower teeth are projected further in front than your top ones. Traditional braces may be a better option for you!',
  'obt_rejected-Class2div2':
    'The bite form of your teeth may be better corrected with traditional braces instead.',
  'obt_rejected-Crossbite':
    'Your top and bottom teeth do not appear to come together; we think this crossbite would be better treated by traditional braces!',
  'obt_rejected-Crowding':
    'Your teeth are overcrowded, which hinders the proccess of alignment via Invisible Braces. Straightening your teeth may also require extractions, which we do not offer.',
  'obt_rejected-Deciduous Teeth':
    'Some of your deciduous (baby) teeth are not suitable to be moved with our invisible braces.',
  'obt_rejected-Gaps':
    'Your teeth appear to have a few gaps that may require traditional braces to remedy.',
  'obt_rejected-Gummy Zazir':
    'This is due to the height of your upper jaw. Further assessment by a licensed dentist may be required.',
  'obt_rejected-Midline':
    'There are specific asymmetries in your jaw bone, which may be better corrected with traditional braces.',
  'obt_rejected-Occlusal Cant':
    'The bite form of your teeth may be better corrected with traditional braces instead.',
  'obt_rejected-Periodontal Disease':
    'Certain parts of your gums may not be in an ideal state for teeth straightening treatment.',
  'obt_rejected-Poor Oral Hygiene':
    'Certain parts of your gums may not be in an ideal state for teeth straightening treatment.',
  'obt_rejected-Posterior Open Bite':
    'Your backward top and bottom teeth appear to come together in a position where traditional braces would be the preferred treatment.',
  'obt_rejected-Prosthesis (Bridge/Denture)':
    'It seems that you may have had some dental work done, which may hinder the straightening process.',
  'obt_rejected-Protrusion':
    'Your upper teeth are further in front of your lower teeth; correcting this protrusion may likely require extractions, which we do not offer.',
  'obt_rejected-Retroclined Teeth':
    'Your front teeth are tilted towards the roof of your mouth. Traditional braces might be a better option!',
  'obt_rejected-Rotation':
    'Due to rotations in your teeth, we think traditional braces would be the better option for you!',
  'obt_rejected-Skeletal Problem':
    'Your bite alignment may be better corrected with traditional braces instead. Further assessment by a licensed dentist may be required.',
  'obt_rejected-Supernumerary':
    'Your teeth are overcrowded, which hinders the possibility of alignment. Your teeth may also require extractions, which we do not offer.',
  'obt_rejected-Wearing Braces':
    'You are currently undergoing teeth straightening via other means. To avoid interfering with your treatment, we are unable to accept your case.',
  'obt_rejected-peg lateral':
    'The uniquely-shaped tooth you have requires dental restorations, and likely further consultation with a licensed dentist.',
  oh_no: 'Oh no!',
  onboarding_contact_us_content:
    'Our dentists have reviewed your photos, and you’re suitable for Dorvik Invisible Braces!',
  onboarding_image_rejected_content:
    'Our dentists have reviewed your photos. Unfortunately, Dorvik Invisible Braces aren’t the best option for you at the moment.',
  onboarding_image_rejected_others_content:
    'Our dentists need to know a little more about your teeth before they can complete your assessment.',
  onboarding_image_review_failed_content:
    'Our dentists couldn’t assess your smile with the photos that you sent. Please take them again, it only takes a minute.',
  onboarding_review_status_content:
    'Our dentists are reviewing your photos to see whether Dorvik Invisible Braces are right for you.',
  open: 'Open',
  open_in_google_maps: 'Open this page in Google Maps?',
  plan_being_reviewed: 'Your plan is being reviewed',
  plan_being_reviewed_details:
    'Our dentists are giving your treatment plan a final check before it comes to you.',
  pre_assessment: 'Pre-assessment',
  prepare_arrive_early: 'Arrive 10 - 15 minutes before',
  prepare_arrive_early_description:
    'This gives you time to register and settle in before you see your dentist.',
  prepare_dos_and_donts: 'Dos and don’ts',
  prepare_dos_and_donts_description:
    'Do brush and floss your teeth before you come. Don’t wear lipstick, earrings or necklaces, as they get in the way of your X-rays and scan.',
  prepare_for_your_dental_visit_subtitle: 'What to do before you go',
  prepare_proceed_to_reception: 'Proceed to the reception',
  prepare_proceed_to_reception_description:
    'Tell the reception that you have a Dorvik appointment, and check in with this app.',
  prepare_receive_consent_form: 'Receive your consent form',
  prepare_receive_consent_form_description:
    'After you check in, you’ll receive a consent form in this app. Read it at your own pace and sign it before your treatment.',
  prepare_safety_measure: 'Your safety comes first',
  prepare_safety_measure_description:
    'Our clinics clean and disinfect every room and instrument between visits. Please let us know beforehand if you feel unwell.',
  reason_for_rejection: 'Reason for rejection: ',
  redirecting: 'Redirecting...',
  reschedule_appointment: 'Reschedule appointment',
  resubmit: 'Resubmit',
  retake_your_photo: 'Retake your photos',
  schedule_1: 'SCHEDULE 1',
  schedule_30_min_call:
    'What’s next? Book a 15 minute call with our Customer Service team to learn more.',
  schedule_call_with_us: 'Schedule a call with us, and we’ll sort it out together.',
  signature: 'Signature',
  smile_profile_photo_accepted: 'Accepted',
  smile_profile_photo_rejected: 'Needs a retake',
  start_treatment_status_content:
    'You already have a treatment with Dorvik Invisible Braces. Continue to see where it stands.',
  submission_summary: 'Your submission summary',
  swipe_to_check_in: 'Swipe to check in',
  teeth_type: 'Teeth type',
  three_d_scan_and_xray: '3D scan and X-ray',
  under_18_year_old_patient_clause:
    '* Where patient is under 18 years of age, the parent or legal guardian must also sign to signify agreement.',
  under_review: 'Under review',
  undo_signature: 'Undo signature',
  unique_id_number: 'ID / Passport number',
  unique_id_number_placeholder: 'Enter ID or passport number',
  view_consent_form: 'View consent form',
  view_submitted_photos: 'View submitted photos',
  we_are_working_on_it: 'We’re working on it!',
  we_have_put_together: 'We’ve put together everything that you need to know for your visit.',
  we_have_questions: 'We have a few questions for you',
  welcome_: 'Welcome!',
  welcome_back: 'Welcome back!',
  what_to_expect_on_your_first_dental_visit_subtitle:
    'X-rays, a 3D scan and time with your dentist',
  what_went_wrong: 'What went wrong?',
  whats_next_subtitle: 'Your treatment plan and payment',
  yet_to_check_in_content:
    'When you arrive at the clinic, swipe to check in. This works from 15 minutes before your appointment.',
  you_got_a_date: 'You’ve got a date!',
  you_will_receive_consent_form:
    'You’ll receive this consent form at the clinic. You can read it here beforehand.',
  your_details: 'Your details',
  your_smile_profile: 'Your smile profile',
};
