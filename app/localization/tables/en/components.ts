export const components = {
  Phone: 'Phone',
  ReferralCampaign_limited: 'Limited',
  absolutely: 'Absolutely',
  accept_proceed: 'Accept & proceed',
  all_done: 'All done!',
  allergic_reaction: 'Allergic reaction',
  allergic_reaction_content:
    'In rare cases, you might be allergic to the material of the aligners. If you notice any swelling, rash or itching, stop wearing your aligners and contact your dentist right away.',
  alternatives_benefits_risks_inconveniences:
    '{0}{1}Alternatives – Benefits, Risks & Inconveniences',
  alternatives_benefits_risks_inconveniences_info:
    'There are other ways to straighten teeth, such as metal or ceramic braces. They may suit complex cases better, but they are more visible, cannot be removed for eating and brushing, and may need more clinic visits. You may also choose to have no treatment, in which case your teeth may stay as they are or keep shifting over time.',
  and: 'and',
  benefits_of_procedure: '{0}{1}Benefits of Procedure',
  benefits_of_procedure_info:
    'Straight teeth are easier to clean, which helps to prevent tooth decay and gum disease. Treatment can also improve your bite, your smile and your confidence.',
  bite: 'Bite',
  bite_content:
    'Your bite may change during treatment and may feel different for a while. In some cases, it may need further adjustment after your treatment.',
  bonded_retainers: 'Bonded retainers',
  bonded_retainers_content:
    'If you have a bonded retainer behind your teeth, your dentist has to remove it before your treatment. The removal may be charged separately.',
  by_accepting: 'By accepting, you agree to our',
  click_to_change: 'Tap to change',
  comfortable: 'Comfortable',
  comfortable_content:
    'Smooth aligners, trimmed to your gum line, without metal wires or brackets.',
  date_part_day: 'Day',
  date_part_month: 'Month',
  date_part_year: 'Year',
  disclaimer_content:
    'The information in this app is for general information only and is not medical advice. Please speak to your dentist about any questions on your dental health or your treatment.',
  dorvik_product_description: '{0}{1}Dorvik Product Description',
  dorvik_product_description_info:
    'Dorvik Invisible Braces are a series of clear, removable aligners that are custom-made for you. Each set moves your teeth a little closer to their planned position.',
  effective: 'Effective',
  effective_content: 'Treatment will provide optimal, precise results in a short span of time.',
  explanation: 'Explanation',
  fairly_priced: 'Fairly priced',
  fairly_priced_content: 'Up to 70% cheaper than competing dental aligner systems.',
  giving_you_a_better:
    'We’re committed to giving you a better experience while keeping your personal data safe.',
  in_order_to_optimise:
    'In order to optimise your experience, we may share this information with trusted partners who help us run our services. You can withdraw your consent at any time by contacting us.',
  incomplete_treatment: 'Incomplete treatment',
  incomplete_treatment_content:
    'If you don’t respond to our care team or your dentist for three months, your treatment will be considered ended and no further aligners will be provided.',
  jaw_pain: 'Jaw pain',
  jaw_pain_content: 'You might experience pain in your jaw, headaches or ear problems.',
  likely: 'Likely',
  not_at_all: 'Not at all',
  ok_got_it: 'OK, I got it!',
  other_risks: 'Other risks',
  other_risks_content:
    'Aligners may wear down, crack or get lost, and very small parts may be swallowed by accident. Some teeth may not move as planned, and further treatment may then be needed.',
  our_dorvik_invisible_braces: 'Our Dorvik Invisible Braces are:',
  outline_of_procedure: '{0}{1}Outline of Procedure',
  outline_of_procedure_info:
    'Your dentist examines your teeth and takes X-rays and a 3D scan or impressions. From these, our dentists prepare your treatment plan, and your aligners are made once you’ve approved it. You wear each set for at least 22 hours a day, for about 7 to 10 days, before you switch to the next.',
  past_conditions: 'Past conditions',
  past_conditions_content:
    'Earlier injuries, dental work or medical conditions may affect your teeth and your treatment. Please tell your dentist about your dental and medical history, and about any medicine that you take.',
  patient_transfer: 'Patient transfer',
  patient_transfer_content:
    'If you move or wish to change your dentist, tell us as early as you can. We’ll help you transfer to another partner clinic where one is available. Additional fees may apply.',
  patients_informed_consent:
    '{0}{1}Patient’s Informed Consent Regarding \nDorvik Orthodontic Treatment',
  patients_informed_consent_info:
    'This information helps you to make an informed decision about your treatment. Please read it carefully, and ask your dentist about anything that is unclear before you give your consent.',
  periodontal_or_gum_disease_cavities: 'Gum disease and cavities',
  periodontal_or_gum_disease_cavities_content:
    'Gum disease, cavities or permanent marks may develop if you don’t brush and floss well, or if you have sugary food or drinks with your aligners on.',
  refinement_content:
    'Some teeth may not move exactly as planned. You may then need a refinement, which is a further round of aligners, to reach the planned result.',
  refresh: 'Refresh',
  removable: 'Removable',
  removable_content: 'Take your aligners out to eat, drink, brush and floss.',
  resorption_shortening_of_the_roots: 'Resorption (shortening of the roots)',
  resorption_shortening_of_the_roots_content:
    'The roots of some teeth may become shorter during treatment. This rarely has any effect, but in severe cases it can make a tooth less stable over time.',
  risks_inconveniences_of_procedure: '{0}{1}Risks & Inconveniences of Procedure',
  risks_inconveniences_of_procedure_info:
    'Like any dental treatment, aligners come with some risks and inconveniences. Most are mild and temporary. Please read them carefully, and talk to your dentist if you have any concerns.',
  survey_has_expired: 'This survey has expired',
  temporary_side_effects: 'Temporary side effects',
  temporary_side_effects_content:
    'Your speech may change slightly for a few days, and you may have more saliva or a dry mouth. Your teeth may also feel tender or a little loose while they move.',
  terms_conditions_big: 'Terms & Conditions',
  thank_you_for_taking_survey:
    'Thank you for taking the survey. Your feedback helps us to serve you better.',
  uncomfortable_feeling_in_your_mouth: 'Uncomfortable feeling in your mouth',
  uncomfortable_feeling_in_your_mouth_content:
    'Your teeth, gums, cheeks and lips may feel sore when you start your treatment, and each time you switch to a new set.',
  video_full_screen: 'Full screen',
  video_leave_full_screen: 'Leave full screen',
  video_position: 'Position in the video',
  what_are_they_reviewing: 'What are they reviewing?',
  what_are_they_reviewing_answer:
    'Our dentists look at the position of your teeth, your bite and your gums to see whether clear aligners can give you the smile that you want.',
  why_is_reviewing_needed: 'Why is a review needed?',
  why_is_reviewing_needed_answer:
    'Every smile is different. A review by dentists makes sure that aligners are a safe and effective choice for you before you start.',
  with_your_consent:
    'With your consent, we collect personal data, such as your name and contact details, and data on your device and on how you use the app.',
};
