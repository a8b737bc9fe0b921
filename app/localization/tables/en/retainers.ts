export const retainers = {
  are_you_sure: 'Are you sure?',
  are_you_sure_content: 'Creating a Dorvik account lets you have an improved app experience.',
  breath_shield: 'Breath Shield',
  create_account: 'Create account',
  dorvik_invisible_braces: 'Dorvik Invisible Braces',
  dorvik_products_bought_question: 'Where have you bought Dorvik products?',
  dorvik_products_tried_question: 'What Dorvik products have you tried before?',
  floss: 'Floss',
  from: 'From',
  get_started_small: 'Get started',
  lazada: 'Lazada',
  not_applicable: 'Not applicable',
  onboarding_notification:
    'Allow notifications to get first access to new products, reminders for healthy habits, app-only offers and updates on your orders.',
  onboarding_terms_conditions:
    'Allow Dorvik to use your online activity, and to share it with our partners, so that you find products faster and see offers that are made for you.',
  or_continue_as_guest: 'or continue as <1>Guest</1>',
  price_from: 'From {0}',
  refill_purchase_activate_your_warranty: 'Activate your warranty',
  refill_purchase_activate_your_warranty_content:
    'Register your device in the app within 30 days of purchase to start your warranty.',
  refill_purchase_book_appointments_track_aligner_montior:
    'Book appointments, track your wear time and follow the progress of your treatment.',
  refill_purchase_browse_our_full_products:
    'Browse our full product range and enjoy special discounts.',
  refill_purchase_see_your_smile_transform: 'See your smile transform',
  refill_purchase_shop_oral_products: 'Shop oral care products',
  retainer_journey_a_slight_relapse:
    'Yes, a slight relapse is common, as teeth naturally tend to shift over time. Wearing your retainers as instructed keeps this to a minimum.',
  retainer_journey_about_retainers: 'Everything about retainers',
  retainer_journey_after_your_invisible_braces:
    'After your invisible braces treatment, the bone and gums around your teeth need time to settle. Retainers hold your teeth in place, so that your smile stays the way you love it.',
  retainer_journey_designed_to_stabilise: 'Designed to stabilise your bite',
  retainer_journey_dorvikFresh: 'DorvikFresh™',
  retainer_journey_dorvik_retainers: 'Dorvik Retainers',
  retainer_journey_find_out_more: 'Find out more',
  retainer_journey_find_out_more_about_retainers: 'Find out more about retainers here',
  retainer_journey_follow_us: 'Follow us on social media',
  retainer_journey_gently_push_the_retainer:
    'Gently push the retainer over your teeth with your fingertips until it sits snugly. Don’t bite it into place, as this can damage it.',
  retainer_journey_get_an_update: 'Get an update \nfrom us!',
  retainer_journey_get_your_retainers: 'Get your Dorvik retainers!',
  retainer_journey_help_you_adapt: 'Retainers help you to adapt to your new bite.',
  retainer_journey_helps_stabilise:
    'Wearing them helps to stabilise your teeth while your gums and bone settle.',
  retainer_journey_heres_what_you_need_to_know:
    'Here’s what you need to know for that long-lasting and beautiful smile.',
  retainer_journey_heres_your_grin_routine: 'Hello, here’s your new \ngrin routine: DorvikFresh™',
  retainer_journey_how_do_you_wear: 'How do you wear retainers?',
  retainer_journey_how_long_should_you_wear: 'How long should you wear retainers?',
  retainer_journey_how_may_types: 'How many types of retainers are there?',
  retainer_journey_is_it_common: 'Is it common for teeth to shift after treatment?',
  retainer_journey_keep_your_smile_forever:
    'Keep your smile forever after you finish your invisible braces treatment',
  retainer_journey_keeps_teeth_in_place: 'Keeps your teeth in place',
  retainer_journey_once_you_purchase:
    'Once you’ve purchased your retainers, we’ll make them to fit your teeth and let you know when they’re ready. Until then, keep wearing your last aligner set.',
  retainer_journey_order_retainers: 'Order retainers',
  retainer_journey_purchased_on: 'Purchased on',
  retainer_journey_reatiners_keep_your_teeth_straight:
    'Retainers keep your teeth straight after your treatment.',
  retainer_journey_reduces_teeth_movement: 'Reduces teeth movement',
  retainer_journey_replace_reatiners_every_six:
    'Replace retainers every six months to keep your smile straight! ',
  retainer_journey_retainer_info:
    'A retainer is a custom-made device that fits over your teeth and keeps them in their new position after your treatment.',
  retainer_journey_retainer_types:
    'There are two types. Removable retainers are clear and can be taken out to eat and clean. Bonded retainers are thin wires that your dentist fixes behind your teeth.',
  retainer_journey_retainer_wear_and_care: 'Retainer wear and care',
  retainer_journey_retainers_need_to_be_worn:
    'Retainers need to be worn for 22 hours a day in the first months, and every night after that. Your dentist will tell you what’s best for you.',
  retainer_journey_wanted_more_information: 'Wanted more information',
  retainer_journey_what_is_retainer: 'What is a retainer?',
  retainer_journey_what_you_need_to_know: 'What you need to know',
  retainer_journey_when_can_you_start: 'When can you start wearing retainers?',
  retainer_journey_when_i_purchase: 'When I purchase my retainers, what happens next?',
  retainer_journey_when_you_can_start: 'When can you start wearing \nretainers? ',
  retainer_journey_why_is_it_important: 'Why is it important to wear retainers?',
  retainer_journey_why_wear_retainers: 'Why wear retainers ',
  retainer_journey_your_treating_denstist:
    'Your treating dentist will tell you when your treatment is complete and you can start wearing your retainers.',
  rp_onboarding_video_button_label: 'Let’s get started!',
  rp_onboarding_video_description:
    'Your account is your ticket to personalised special offers you won’t want to miss.',
  rp_onboarding_video_title: 'Sign up for the VIP treatment.',
  shopee: 'Shopee',
  smile_goal_1: 'I want straighter teeth / to fix my bite.',
  smile_goal_2: 'I want better oral hygiene.',
  smile_goal_3: 'I want to whiten my teeth.',
  smile_goal_4: 'Others.',
  smile_goals_info: 'This helps us better personalise your Dorvik app experience.',
  smile_goals_question: 'What’s your smile goal?',
  toothbrushes: 'Toothbrushes',
  toothpastes: 'Toothpastes',
};
