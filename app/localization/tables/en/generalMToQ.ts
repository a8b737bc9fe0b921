import { obt_jp_questions, occupations } from './assessmentLists';

export const generalMToQ = {
  mark_all_as_read: 'Mark all as read',
  maximum_active_habit_count_reached:
    'Lets get your existing habits completed first, 5th parallel habit is a bit too much',
  meet_your_new_smile: 'Meet your new smile',
  min_cap: 'MINS',
  minus_wear_time: 'Minus wear-time',
  minutes: 'Min',
  more_deals: 'More smiles, better deals',
  my_cart: 'My cart',
  my_habits: 'My habits',
  my_notifications_small: 'My notifications',
  my_orders: 'My orders',
  my_photo_journal: 'My photo journal',
  my_progress_small: 'My progress',
  my_surveys: 'My surveys',
  my_warranty: 'My warranty',
  my_dorvik_journey: 'My Dorvik Journey',
  my_dorvikclear_journey: 'My DorvikClear™ journey',
  name: 'Name',
  name_and_signature_of_guardian: 'Name and signature of parent or guardian',
  name_and_signature_of_guardian_placeholder: 'Enter guardian’s full name',
  name_of_patient: 'Name of patient',
  name_of_patient_placeholder: 'Enter patient’s full name',
  nearly_there: 'Nearly there!',
  need_some_help: 'Need some help?',
  need_to_change_dental_appointment: 'Need to change your dental appointment?',
  new_aligner_set: 'Your new aligner set is waiting for you.',
  next: 'Next',
  next_aligner_switch: 'Next aligner switch:',
  next_any_enquiries: 'Any enquiries?',
  next_any_enquiries_description:
    'If you’d like more information, <1>reach out to us</1>. Our customer service team answers on WhatsApp during office hours, and by email at any time.',
  next_payment: 'Payment',
  next_payment_description:
    'If you’re happy with your treatment plan, you can approve it and start your treatment.',
  next_payment_description_i: 'Your approval will be confirmed by:',
  next_payment_description_ii: 'A one time payment, and/or ',
  next_payment_description_iii: 'Monthly installments.',
  next_switch_capital: 'Next Switch!',
  next_treatment_plan: 'Treatment plan',
  next_treatment_plan_description:
    'You’ll receive your treatment plan about 14 business days later. It includes a 3D simulation of how your teeth will move.',
  nice_photos_submitted: 'Nice! Photos submitted',
  no: 'NO',
  no_aligners_worn: 'No. of aligners worn',
  no_chat_with_us: 'No - chat with us',
  no_items: 'No items to display',
  no_orders_to_show: 'No Orders to show',
  no_patient_assigned: 'No patient has been assigned',
  no_photos_available: 'No photos available',
  no_show: 'No show',
  no_thanks: 'No, thanks!',
  no_lum_aligners_worn: 'No. of Lum-stage aligners worn',
  none_of_the_above: 'None of the above',
  not_a_member: 'Not a member?',
  not_applicable: 'Not applicable',
  not_at_all: 'Not at all',
  not_happy_with_photo: 'Not happy with your photo? Tap to retake',
  not_now: 'Not now',
  not_now_button: 'Not now',
  not_time_to_switch: 'Not time to switch yet',
  not_time_to_switch_description:
    'Please keep wearing your current aligners. Your dashboard shows what comes next.',
  notification: 'Notification',
  notifications: 'Notifications',
  observe_movement_of_teeth:
    'Observe how your teeth move from week to week, and how your smile looks at the end of your treatment.',
  obt_jp_questions,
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
  occupations,
  oh_no: 'Oh no!',
  ok: 'OK',
  ok_got_it: 'OK, I got it!',
  ok_small: 'Ok',
  onboarding_body_1:
    'Track your wear time, switch your aligners and follow your progress, all in one place.',
  onboarding_body_2: 'Discover oral care products that keep your smile healthy and bright.',
  onboarding_body_3:
    'Send us photos of your teeth, and our dentists will tell you whether aligners are right for you.',
  onboarding_body_4: 'Read tips from our dental experts on caring for your teeth and your smile.',
  onboarding_caption_1: 'DorvikClear Journey',
  onboarding_caption_2: 'Shop More',
  onboarding_caption_3: 'Zazir Assessment',
  onboarding_caption_4: 'Our Blog',
  onboarding_contact_us_content:
    'Our dentists have reviewed your photos, and you’re suitable for Dorvik Invisible Braces!',
  onboarding_heading_1: 'Your smile journey, made simple',
  onboarding_heading_2: 'Everything your smile needs',
  onboarding_heading_3: 'Find out if aligners suit you',
  onboarding_heading_4: 'Good reads for great smiles',
  onboarding_image_rejected_content:
    'Our dentists have reviewed your photos. Unfortunately, Dorvik Invisible Braces aren’t the best option for you at the moment.',
  onboarding_image_rejected_others_content:
    'Our dentists need to know a little more about your teeth before they can complete your assessment.',
  onboarding_image_review_failed_content:
    'Our dentists couldn’t assess your smile with the photos that you sent. Please take them again, it only takes a minute.',
  onboarding_notification:
    'Allow notifications to get first access to new products, reminders for healthy habits, app-only offers and updates on your orders.',
  onboarding_review_status_content:
    'Our dentists are reviewing your photos to see whether Dorvik Invisible Braces are right for you.',
  onboarding_terms_conditions:
    'Allow Dorvik to use your online activity, and to share it with our partners, so that you find products faster and see offers that are made for you.',
  once_you_have_reached:
    'And voila! Once you have reached a 21-days streak for each habit, it will become “completed”',
  one_dream_smile: 'One dream smile, coming right up!',
  one_dream_smile_is_coming: 'Your dream smile is coming together!',
  oops: 'Oops!',
  oops_We_are_unable_to_treat_people_under: 'Oops! We’re unable to treat people under ',
  open: 'Open',
  open_in_google_maps: 'Open this page in Google Maps?',
  open_link: 'Open Link',
  open_link_big: 'OPEN LINK',
  or_continue_as_guest: 'or continue as <1>Guest</1>',
  order_changed: 'Your order has changed',
  order_changed_description:
    'Nothing has been charged. Please check the items and the total before you go on.',
  order_confirmation_heading: 'Thanks for your order!\nOur elves are on it.',
  order_confirmation_subheading: 'We’ve also sent you a confirmation email.',
  order_date: 'Order date:',
  order_details: 'Order details',
  order_details_item_unavailable: 'An item in your cart is unavailable',
  order_elsewhere:
    'You have an order under way in another window. Please finish it there, or close that window.',
  order_gone_description:
    'These items have left your cart. Please look at your orders before you order them again.',
  order_id: 'Order #{0}',
  order_not_confirmed: 'Not confirmed yet',
  order_quantity: '{0} items',
  order_quantity_singular: '{0} item',
  order_status: {
    CancelRequested: 'CancelRequested',
    Cancelled: 'Cancelled',
    Confirmed: 'Confirmed',
    Delivered: 'Delivered',
    Failed: 'Failed',
    Ordered: 'Ordered',
    OutOfStock: 'OutOfStock',
    Packed: 'Packed',
    Pending: 'Pending',
    Picked: 'Picked',
    Return: 'Return',
    ReturnRequested: 'ReturnRequested',
    Shipped: 'Shipped',
  },
  order_under_way_description:
    'We have not heard back yet. If you leave, your order may still go through.',
  other_risks: 'Other risks',
  other_risks_content:
    'Aligners may wear down, crack or get lost, and very small parts may be swallowed by accident. Some teeth may not move as planned, and further treatment may then be needed.',
  others: 'Others',
  our_dorvik_invisible_braces: 'Our Dorvik Invisible Braces are:',
  out_of_five_stars: '{0} out of 5 stars',
  outcome: 'Outcome',
  outcome_content:
    'Your treatment is planned to reach the best result for you, but a particular outcome cannot be guaranteed. It depends on your teeth and bones, and on how well you wear your aligners.',
  outline_of_procedure: '{0}{1}Outline of Procedure',
  outline_of_procedure_info:
    'Your dentist examines your teeth and takes X-rays and a 3D scan or impressions. From these, our dentists prepare your treatment plan, and your aligners are made once you’ve approved it. You wear each set for at least 22 hours a day, for about 7 to 10 days, before you switch to the next.',
  page_first: 'First page',
  page_last: 'Last page',
  page_next: 'Next page',
  page_previous: 'Previous page',
  paid: 'Paid',
  pain: 'Pain',
  past: 'Past',
  past_conditions: 'Past conditions',
  past_conditions_content:
    'Earlier injuries, dental work or medical conditions may affect your teeth and your treatment. Please tell your dentist about your dental and medical history, and about any medicine that you take.',
  past_purchases: 'Past purchases',
  patient_transfer: 'Patient transfer',
  patient_transfer_content:
    'If you move or wish to change your dentist, tell us as early as you can. We’ll help you transfer to another partner clinic where one is available. Additional fees may apply.',
  patient_visited_app: 'Patient Visited App',
  patients: 'Patients',
  patients_informed_consent:
    '{0}{1}Patient’s Informed Consent Regarding \nDorvik Orthodontic Treatment',
  patients_informed_consent_info:
    'This information helps you to make an informed decision about your treatment. Please read it carefully, and ask your dentist about anything that is unclear before you give your consent.',
  pending_confirmation: 'Pending confirmation',
  periodontal_or_gum_disease_cavities: 'Gum disease and cavities',
  periodontal_or_gum_disease_cavities_content:
    'Gum disease, cavities or permanent marks may develop if you don’t brush and floss well, or if you have sugary food or drinks with your aligners on.',
  phone_number: 'Phone number',
  phone_number_already_exist: 'Phone number already exists. Click to <1>sign in.</1>',
  photo: 'Photos',
  photo_download: 'Download photo',
  photo_next: 'Next photo',
  photo_not_loaded: 'This photo could not be loaded.',
  photo_of_day: 'Photo from {0}',
  photo_position: 'Photo {0} of {1}',
  photo_previous: 'Previous photo',
  photo_zoom: 'Zoom',
  photo_zoom_in: 'Zoom in',
  photo_zoom_out: 'Zoom out',
  photo_added: 'You’ve successfully added a photo!',
  photo_image_saved_and_uploaded_successfully: 'Image saved and uploaded successfully!',
  photo_image_saved_to_pictures: 'Image saved to Pictures.',
  photo_journey: 'Your photo journey starts here',
  photo_journey_content: 'Take photos of your smile along the way, and watch it change.',
  photo_of_review: 'Review photo',
  photo_date_not_changed: 'The date was not changed',
  photo_date_not_changed_description:
    'The photo is saved with its old date. Please choose the date again.',
  photo_save_failed: 'Save failed',
  photo_saved: 'Saved',
  photo_select_display_photo: 'Select display photo',
  photo_upload: 'Photo upload',
  photo_upload_failed: 'Upload Failed',
  photo_upload_success: 'Photo upload successful!',
  photo_uploading_image: 'Uploading image...',
  photos_uploaded: 'Photos Uploaded',
  payment_declined: 'Payment declined',
  payment_declined_description:
    'Nothing has been charged. Your order is kept: try again, or use another card.',
  payment_not_available: 'You can’t pay by card in this app yet',
  place_order: 'Place order',
  plan_being_reviewed: 'Your plan is being reviewed',
  plan_being_reviewed_details:
    'Our dentists are giving your treatment plan a final check before it comes to you.',
  please_check_your_network: 'Please check your network.',
  please_confirm_first: 'First, please confirm that:',
  please_login_again: 'It looks like your session has expired. Please login again',
  please_remove_aligners: 'Please remove your aligners',
  postcode: 'Postcode',
  pre_assessment: 'Pre-assessment',
  preferred_slot: 'Preferred slot',
  prepare_arrive_early: 'Arrive 10 - 15 minutes before',
  prepare_arrive_early_description:
    'This gives you time to register and settle in before you see your dentist.',
  prepare_dos_and_donts: 'Dos and don’ts',
  prepare_dos_and_donts_description:
    'Do brush and floss your teeth before you come. Don’t wear lipstick, earrings or necklaces, as they get in the way of your X-rays and scan.',
  prepare_for_your_dental_visit: 'Prepare for your dental visit',
  prepare_for_your_dental_visit_description: 'A few simple steps help your visit to go smoothly.',
  prepare_for_your_dental_visit_subtitle: 'What to do before you go',
  prepare_for_your_dental_visit_title: 'Prepare for your dental visit',
  prepare_proceed_to_reception: 'Proceed to the reception',
  prepare_proceed_to_reception_description:
    'Tell the reception that you have a Dorvik appointment, and check in with this app.',
  prepare_receive_consent_form: 'Receive your consent form',
  prepare_receive_consent_form_description:
    'After you check in, you’ll receive a consent form in this app. Read it at your own pace and sign it before your treatment.',
  prepare_safety_measure: 'Your safety comes first',
  prepare_safety_measure_description:
    'Our clinics clean and disinfect every room and instrument between visits. Please let us know beforehand if you feel unwell.',
  price: 'Price',
  privacy_policy_big: 'Privacy Policy',
  proceed_to_payment: 'Proceed to payment',
  products_in_bundle: 'What’s in the bundle',
  profile: 'Profile',
  progress: 'Progress',
  promo_code: 'Promo code',
  promo_code_content:
    'Have a voucher or promo code? Enter it here, and we’ll take the discount off your total.',
  protruding_teeth: 'Protruding teeth',
  purchase_history: 'Purchase History',
  qty: 'Qty {0}',
  quantity_decrease: 'Decrease quantity',
  quantity_increase: 'Increase quantity',
  questions: 'Questions?',
};
