export const referral = {
  As_of: 'As of',
  HowRefferalWork_friend_uses_your_link:
    'Your friend uses your link to complete their smile assessment.',
  HowRefferalWork_receive_reward:
    'Receive your {0} after they go for their appointment and successfully pay for their Dorvik clear aligners using your link.',
  HowRefferalWork_share_your_link: 'Share your unique referral link.',
  HowRefferalWork_title: 'How referrals work',
  HowRefferalWork_unlock_reward: 'Unlock your reward in 3 simple steps:',
  Referafriend_Congratulations: 'Congratulations!',
  Referafriend_No_activity: 'There are no {0} referrals',
  Referafriend_activities: 'Referral activities',
  Referafriend_addressDetails_personal_information: 'Personal Information',
  Referafriend_addressDetails_placeholder_1: 'Full Name (i.e. Alex Tan)',
  Referafriend_addressDetails_placeholder_2: 'Phone Number (i.e. 91234567)',
  Referafriend_addressDetails_placeholder_3: 'Bank Name (i.e. ABC)',
  Referafriend_addressDetails_placeholder_4: 'Bank Account Name (i.e. Alex Tan)',
  Referafriend_addressDetails_placeholder_5: 'Bank Account Number \n(i.e. 5XX-2XXXXX-0XX)',
  Referafriend_addressDetails_placeholder_6: 'Delivery Address \n(i.e. 10 Sunny Road, #05-01)',
  Referafriend_addressDetails_placeholder_7: 'Delivery Postal Code (i.e 123456)',
  Referafriend_addressDetails_placeholder_8: 'Bank Code (i.e. 011)',
  Referafriend_addressDetails_please_share:
    'Please share the following details so we can transfer your cash reward to you.',
  Referafriend_copied: 'Copied!',
  Referafriend_copy: 'Copy',
  Referafriend_earn: 'Earn {0}',
  Referafriend_email_subject: 'Your invite for FREE Dorvik cashback! 💰🎁',
  Referafriend_endless_rewards: 'The rewards are endless! So keep referring to earn more.',
  Referafriend_every_dorvik_app_user_eligible:
    'Every Dorvik app user is eligible for our referral programme',
  Referafriend_how_do_i_earn: 'How do I earn[ {0}] cash?',
  Referafriend_how_do_i_redeem: 'How do I redeem my rewards?',
  Referafriend_how_referal_works: 'How referrals work',
  Referafriend_how_to_redeem: 'How to redeem my rewards?',
  Referafriend_invite_a_friend: 'Invite a friend.',
  Referafriend_need_help: 'Need help?',
  Referafriend_no_referral: 'You currently do not have access to a referral program, because:',
  Referafriend_no_referral_activity: 'You have no referral activities yet',
  Referafriend_not_eligible: 'You are not eligible yet, or',
  Referafriend_not_in_your_country: 'A referral program is not available in your country',
  Referafriend_once_verified_transfer_cash:
    'Once verified, we’ll transfer the cash rewards to your bank account.',
  Referafriend_reach_out_to_us_once_friend:
    'Reach out to us once your friend has paid for their Dorvik Invisible Braces.',
  Referafriend_read_the_terms:
    'Read the terms and conditions of our referral programme <1>here</1>',
  Referafriend_receive_cash:
    'Receive[ {0}] cash once your friend pays for their Dorvik Invisible Braces.',
  Referafriend_receive_cash_for_successful:
    'Receive {0} cash for every successful referral. Your friend gets {1} off their Dorvik Invisible Braces journey too!',
  Referafriend_received_your_details: 'We’ve received your details!',
  Referafriend_redeem: 'Redeem',
  Referafriend_refer_a_friend_heading: 'Refer a friend, earn {0} cash!',
  Referafriend_reward_completed_status_description:
    'Hooray! Your cash reward has been credited to your account.',
  Referafriend_reward_pending_status_description:
    'We’ve received your bank details. Hang in there, you’ll receive your cash reward soon!',
  Referafriend_reward_status:
    "Your submitted information is received.We'll update this space once your rewards are processing!",
  Referafriend_reward_status_last_updated: 'Last updated: {0}',
  Referafriend_score_cash: 'Score[ {0}] cash for every successful referral from 1 October 2024',
  Referafriend_send: 'Send',
  Referafriend_share: 'Share link',
  Referafriend_share_copy_link: 'Copy link',
  Referafriend_share_email: 'Email',
  Referafriend_share_facebook: 'Facebook',
  Referafriend_share_line: 'Line',
  Referafriend_share_messenger: 'Messenger',
  Referafriend_share_more: 'More',
  Referafriend_share_on_social: 'Share on social',
  Referafriend_share_sms: 'SMS',
  Referafriend_share_telegram: 'Telegram',
  Referafriend_share_title: 'Share with your loved ones!',
  Referafriend_share_twitter: 'Twitter',
  Referafriend_share_whatsapp: 'Whatsapp',
  Referafriend_share_your_unique_code:
    'Share your unique link and earn {0} for every Dorvik Invisible Braces user you refer.',
  Referafriend_start_earning: 'Start earning',
  Referafriend_successful: 'Successful',
  Referafriend_tap_to_redeem: 'Tap the ‘Redeem’ button to share your personal details',
  Referafriend_track_your_referrals: 'Track your referrals',
  Referafriend_unlock_your_referral: 'Unlock your referral reward in 3 easy steps:',
  Referafriend_useful_information: 'Useful information',
  Referafriend_you_have_earned: 'You’ve earned your rewards, no questions asked!',
  Referafriend_your_earnings: 'Your earnings',
  Referafriend_your_friend_must_complete:
    '<1>Referral Eligibility & Plan Transitions:</1> A referral counts only if your friend completes the free online smile check through your link before their first dentist appointment.',
  Referafriend_your_friend_must_use:
    'Your friend must use your unique link, so both of you can enjoy your rewards.',
  ReferralCampaign_booster_price_1: 'A cruise for two',
  ReferralCampaign_booster_price_2: 'A two-night hotel stay for two',
  ReferralCampaign_booster_price_3: 'A brand-new tablet',
  ReferralCampaign_booster_price_extended_till: 'Extended till {0}!',
  ReferralCampaign_booster_price_heading: 'Booster prizes',
  ReferralCampaign_booster_price_or: 'OR',
  ReferralCampaign_booster_price_subheading: 'Top the first leaderboard and take your pick:',
  ReferralCampaign_button: 'Show me those sure-win prizes!',
  ReferralCampaign_campaign_rules: 'Campaign Rules',
  ReferralCampaign_campaign_rules_heading: 'Campaign rules',
  ReferralCampaign_description:
    'Get sure-win DorvikBright™ rewards[, plus a chance to win a bonus {0}]! 🎉',
  ReferralCampaign_ended: 'ENDED',
  ReferralCampaign_ends: 'ENDS',
  ReferralCampaign_ends_capital: 'Ends',
  ReferralCampaign_guide_content_1:
    'The first leaderboard closes. Get your friends to book their consultations.',
  ReferralCampaign_guide_content_2:
    'The final leaderboard closes. Friends who have paid for their aligners count.',
  ReferralCampaign_guide_heading: 'Refer friends and win!',
  ReferralCampaign_heading: 'Refer your way to the top!',
  ReferralCampaign_hide_full_list: 'Hide',
  ReferralCampaign_leaderboard_consultations: 'Consultations',
  ReferralCampaign_leaderboard_empty_text:
    'Nothing here yet since we just started 🙇 Come back and see your position!',
  ReferralCampaign_leaderboard_rankings: 'Rankings',
  ReferralCampaign_leaderboard_title: 'You’re in {0} place',
  ReferralCampaign_paid_for_aligners: 'Paid for their aligners',
  ReferralCampaign_phase_1_description: 'Booked their consultations.',
  ReferralCampaign_phase_1_ended_description: 'On to milestone 2 to complete the race!',
  ReferralCampaign_phase_1_title: 'Dorvik Friends',
  ReferralCampaign_phase_2_title: 'Dorvik Besties',
  ReferralCampaign_phase_ends: 'Phase {0} has ended!',
  ReferralCampaign_phase_number: 'MILESTONE {0}',
  ReferralCampaign_rule1:
    'All Dorvik patients[ as of {0}, 12:00am (SGT)] are automatically entered.',
  ReferralCampaign_rule2:
    'Your friends must book their consultation[ between {0}, 12:00am and {1}, 11:59pm (SGT)].',
  ReferralCampaign_rule3:
    '[The second leaderboard closes on {0}, 11:59pm (SGT). ]Winners will be announced[ on {1}].',
  ReferralCampaign_rules_ans1:
    'All Dorvik patients[ as at {0}] join automatically. Just update your app to the latest version to see your position.',
  ReferralCampaign_rules_ans2:
    'Share your unique referral link. A friend who uses it counts towards the final prizes once they have attended their consultation and paid for their aligners.',
  ReferralCampaign_rules_ans3:
    '[The leaderboard closes on {0}. ][The top 3 win:\n1st Place: {1} Cash][\n2nd Place: {2} Cash][\n3rd Place: {3} Cash]',
  ReferralCampaign_rules_heading: 'Rules to play',
  ReferralCampaign_rules_qstn1: '1. How to participate',
  ReferralCampaign_rules_qstn2: '2. How to play?',
  ReferralCampaign_rules_qstn3: '3. Stand a chance to win big',
  ReferralCampaign_rules_sub1:
    'Only the top 3 winners will be notified of the result with the details of redemption.',
  ReferralCampaign_rules_sub2:
    'Each User can win a maximum of only 1 of the above rewards at the end of the campaign.',
  ReferralCampaign_rules_sub3: 'Campaign is subject to these rules and the Terms and Conditions.',
  ReferralCampaign_rules_sub4:
    'If several winners tie for a place, the winnings of that place are shared equally among them.',
  ReferralCampaign_see_full_list: 'See the full list',
  ReferralCampaign_started: 'STARTED',
  ReferralCampaign_starts: 'STARTS',
  ReferralCampaign_terms_1:
    'The campaign is open to all Dorvik patients with an active Dorvik app account.',
  ReferralCampaign_terms_2:
    'Only friends who attend their consultation[ by {0}] and pay for their aligners[ by {1}] count towards the final leaderboard.',
  ReferralCampaign_terms_3:
    'Friends must use your unique referral link. Referrals made in any other way will not be counted.',
  ReferralCampaign_terms_4:
    'You cannot refer yourself, or anyone who is already a Dorvik customer.',
  ReferralCampaign_terms_5:
    'If a friend cancels their treatment or is refunded, that referral will no longer be counted.',
  ReferralCampaign_terms_6: 'Cash prizes are paid to a bank account in the winner’s own name.',
  ReferralCampaign_terms_7: 'Prizes cannot be transferred, or exchanged for other products.',
  ReferralCampaign_terms_8:
    'Dorvik may disqualify anyone who abuses the campaign or breaks its rules.',
  ReferralCampaign_terms_9:
    'Dorvik may change these terms or end the campaign at any time. Dorvik’s decision on all matters of the campaign is final. Neither Apple nor Google sponsors the campaign or is involved in it in any way.',
  ReferralCampaign_terms_and_conditions: 'Terms and conditions',
  ReferralCampaign_time_duration_days: '{0} more days to go',
  ReferralCampaign_time_duration_hours: '{0} more hours to go',
  ReferralCampaign_time_duration_months: '{0} more months to go',
  ReferralCampaign_time_duration_months_and_half: '{0} and a half more months to go',
  ReferralCampaign_time_duration_weeks: '{0} more weeks to go',
  ReferralCampaign_try_luck: 'Let’s try my luck!',
  learn_more: 'Learn more',
  line: 'Line',
  name: 'Name',
  paid: 'Paid',
  referral_status_pending: 'Pending',
  referral_status_pending_small: 'pending',
  referral_status_successful: 'Successful',
  referral_status_successful_small: 'successful',
  referral_status_unsuccessful: 'Unsuccessful',
  referral_status_unsuccessful_small: 'unsuccessful',
  share_your_link: 'Share your unique referral link',
  status1: 'Status',
  user_details_input_error: 'Invalid entry, please try again.',
  whatsapp: 'Whatsapp',
};
