export const warranty = {
  activate_warranty_home: 'Activate Warranty',
  camera_permission: 'Permission to use camera',
  camera_permission_message: 'We need your permission to use your camera',
  select: 'Select',
  warranty_about_this_device: 'About this device',
  warranty_activate: 'Activate',
  warranty_activate_warranty: 'Activate warranty',
  warranty_activate_warranty_description:
    'Review the warranty status of your Dorvik devices by entering the serial number. <1>Your warranty activation is only valid 30 days after the date of purchase.</1>',
  warranty_activation_shall_be_accepted:
    'Warranty activation shall be accepted only <1>within 30 days from date of original purchase</1>. Your one-year warranty period begins on the <1>date of Warranty Activation</1>.',
  warranty_back_to_home: 'Back to Home',
  warranty_back_to_my_warranty: 'Back to My Warranty',
  warranty_by_continuing_you_agree_with_our_policies:
    'By continuing, you agree with our \n<1>Terms & Conditions</1> and <2>Privacy Policy</2>',
  warranty_claim_not_confirmed:
    'We’ve had no answer yet, and your claim may have arrived. Please look for our confirmation email in a few minutes, and send the claim again only if there is none.',
  warranty_date_of_activation: 'Date of activation',
  warranty_day_31st_to_one_end: 'Day 31st to end of One-Year Warranty Period',
  warranty_day_31st_to_one_end_policy_description:
    'The warranty covers defects of electro-mechanical parts that occur under normal, non-commercial use. We’ll replace your device free of charge.\n Consumable parts, such as brush heads, and damage from accidents or misuse are not covered. The warranty becomes void if your device is altered or repaired without our authorisation.\n The warranty is valid only in the country in which you purchased your device.',
  warranty_device_detail: 'Device detail',
  warranty_device_details: 'Device details',
  warranty_device_not_loaded:
    'Your warranty is active, but we couldn’t load your device. There’s no need to enter the serial number again.',
  warranty_dorvik_vidiv_go_toothbrush: 'ZuredaVuvad™ Go Toothbrush',
  warranty_dorvik_vidiv_pro_toothbrush: 'ZuredaVuvad™ Pro Toothbrush',
  warranty_dorvik_waterflosser_pro: 'Dorvik Waterflosser Pro',
  warranty_duration_year: '{0} year',
  warranty_eligible_coverage: 'Eligible coverage',
  warranty_email_us: 'Email us',
  warranty_email_us_description:
    'Tell us your name, your device and its colour, and the reason for your claim. Please attach your proof of purchase and a photo or video of the issue.',
  warranty_email_us_warranty: 'Email us your warranty claim',
  warranty_enter_serial_number: 'Enter serial number',
  warranty_first_30_days: 'First 30-day Money Back Guarantee Period',
  warranty_first_30_days_policy_description:
    'If you’re not happy with your device, you may ask for a refund or an exchange during this time.',
  warranty_for_the_following_dorvik_devices: 'For the following Dorvik devices:',
  warranty_get_help: 'Get Help',
  warranty_get_help_note:
    'Please note: your warranty has to be activated within 30 days of purchase. Claims that don’t meet this requirement will be rejected.',
  warranty_get_in_touch_with_us: 'Get in touch with us. We’ll get back to you ASAP.',
  warranty_how_to_claim_your_warranty: 'How to claim your warranty',
  warranty_how_to_find_a_serial_number: 'How to find a serial number',
  warranty_how_to_find_a_serial_number_description_1:
    'Your Dorvik device’s serial number can be found on the warranty card included in the box.',
  warranty_how_to_find_a_serial_number_description_2:
    'Your Dorvik device’s serial number can be found on the warranty card included in the box',
  warranty_how_to_reset_toothbrush: 'How to reset your toothbrush:',
  warranty_i_misplaced_my_warranty_card: 'I misplaced my warranty card',
  warranty_invalid_email_try_again: 'Invalid email. Try again',
  warranty_invalid_full_name_try_again: 'Invalid full name. Try again',
  warranty_invalid_serial_number: 'Invalid serial number',
  warranty_invalid_serial_number_try_again: 'Invalid serial number. Try again',
  warranty_misplaced_warranty_card: 'Misplaced warranty card',
  warranty_my_devices: 'My devices',
  warranty_okay: 'Okay',
  warranty_order_id: 'Order ID',
  warranty_order_id_optional: 'Order ID (optional)',
  warranty_personal_information: 'Personal information',
  warranty_photo_library: 'Photo library',
  warranty_policy: 'Warranty policy',
  warranty_problems_submit_warranty: 'Problems? Submit a warranty claim',
  warranty_purchase_from: 'Purchase from',
  warranty_purchased_from: 'Purchased from',
  warranty_receive_replacement: 'Receive your replacement',
  warranty_receive_replacement_description: 'We’ll deliver a replacement product to your door.',
  warranty_required_upload_proof_of_purchase: 'Please upload your proof of purchase',
  warranty_scan_qr_code: 'scan your Dorvik device QR code',
  warranty_select_device: 'Select device',
  warranty_select_device_color: 'Select device colour',
  warranty_serial_number_small: 'Serial number',
  warranty_show_similar_products: 'Shop similar products',
  warranty_sign_in_or_create: 'Sign in / Create account',
  warranty_sign_in_to_activate_warranty: 'Sign in / Create account \nto activate warranty',
  warranty_sign_in_to_activate_warranty_description:
    'Sign in or create an account to \nactivate your warranty, track its status \nand receive membership perks.',
  warranty_still_having_trouble: 'Still having trouble?',
  warranty_submit_screen_description_invalid_serial_no:
    'Thank you for letting us know, and we’re sorry about the invalid serial number. We’ll be in touch soon. You will receive a confirmation email at <1>{0}</1>',
  warranty_submit_screen_description_misplaced_card:
    'Thank you for letting us know, and we’re sorry that your warranty card is missing. We’ll be in touch soon. You will receive a confirmation email at <1>{0}</1>',
  warranty_success_popup_description:
    'Device warranty will expire on <1>{0}</1>.\nCheck your inbox for an email confirmation.',
  warranty_successfully_submitted: 'Successfully submitted!',
  warranty_take_a_photo: 'Take a photo',
  warranty_troubleshooting: 'Troubleshooting',
  warranty_troubleshooting_step_one: '1. Place your toothbrush on its charger.',
  warranty_troubleshooting_step_three: '3. Switch your toothbrush back on.',
  warranty_troubleshooting_step_two:
    '2. Press and hold the plus button for 5 seconds, until the 3 indicator lights blink and the toothbrush shuts down.',
  warranty_upload_file: 'Upload file',
  warranty_upload_proof_of_purchase: 'Upload proof of purchase',
  warranty_wait_for_claim: 'Wait for claim approval',
  warranty_wait_for_claim_description:
    'Once your claim is approved, we’ll email you further instructions and confirm your postal address.',
  warranty_warranty_activated: 'Warranty activated',
  warranty_warranty_activated_check_your_email:
    'Warranty activated! Check your inbox for an email confirmation.',
  warranty_warranty_expiration: 'Warranty expiration',
  warranty_warranty_expired: 'Warranty expired',
  warranty_warranty_till: 'Warranty till {0}',
  warranty_what_can_i_claim: 'What can I claim',
  warranty_where_did_you_buy_it_from: 'Where did you buy it from?',
  warranty_where_did_you_purchase: 'Where did you purchase from?',
  warranty_you_can_activate_the_warranty:
    'You can activate the warranty of additional Dorvik devices here.',
  warranty_you_can_claim_after_signing_in:
    'You can claim your warranty after signing in to your account.',
};
