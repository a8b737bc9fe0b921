export const shell = {
  back_to_app: 'BACK TO APP',
  care_team: 'Care team',
  chat_not_open: 'The chat is not open for you yet',
  chat_not_open_content: 'It opens once you are signed in and your treatment has a care team.',
  could_not_connect: 'Could not connect to the internet. Please check your network.',
  intercom_chat_info_1:
    '{0} is your customer care representative and your main contact throughout your treatment. Please note that {0} does not give medical advice.',
  intercom_chat_info_2:
    'Dr {0} and Dorvik’s board of doctors can read this chat, so that you get the right advice. {1} will reply to you as quickly as possible.',
  intercom_chat_info_3:
    'In case of a medical emergency, always contact Dr {0} directly at their clinic or call if you need immediate medical attention.',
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
  onboarding_heading_1: 'Your smile journey, made simple',
  onboarding_heading_2: 'Everything your smile needs',
  onboarding_heading_3: 'Find out if aligners suit you',
  onboarding_heading_4: 'Good reads for great smiles',
  open_link: 'Open Link',
  please_check_your_network: 'Please check your network.',
  redirect_blog: 'Redirecting you to our blog.',
  redirect_lumplus_3d_viewer: 'Redirecting you to 3D viewer',
  redirect_privacy_policy: 'Redirecting you to our privacy policy.',
  redirect_shop: 'Redirecting you to our online store.',
  redirect_terms_conditions: 'Redirecting you to our terms & conditions.',
  redirect_to_sky_trail: 'Redirecting you to our Dorvik website',
  redirect_website: 'Redirecting you to our onboarding site',
  shop_button: 'Shop',
  thanks_for_reaching_out: 'Thanks for reaching out!',
};
