import { listReader, recordReader, tableReader, text } from './recordReader';
import type { RecordIn } from './recordReader';

const readReferralCampaign = recordReader('ReferralCampaign', {
  start_date_phase_one: text,
  end_date_phase_one: text,
  start_date_phase_two: text,
  end_date_phase_two: text,
  announcement_date: text,
  first_prize: text,
  second_prize: text,
  third_prize: text,
});
export interface ReferralCampaign extends RecordIn<typeof readReferralCampaign> {}

export const readReferralBanner = recordReader('ReferralBanner', {
  title: text,
  url: text,
  /** By screen ("TREATMENT_DASHBOARD") where on it the card stands: "TOP", "MIDDLE" or "BOTTOM". */
  position: tableReader(text),
  social_share_text: text,
  referrer_amount: text,
  referred_amount: text,
  amount: text,
  images: recordReader('images', {
    MAIN: text,
    SMALL: text,
  }),
  /** The messenger that people of the market use most. */
  def_comm_channel: text,
  /** Only there while a campaign runs. */
  referral_campaign: readReferralCampaign,
});
export interface ReferralBanner extends RecordIn<typeof readReferralBanner> {}

const readReferralTutorial = recordReader('ReferralTutorial', {
  title: text,
  tips: listReader(
    recordReader('tips', {
      tip: text,
    }),
  ),
});

export const readReferralPage = recordReader('ReferralPage', {
  title: text,
  description: text,
  personal_info_popup_description: text,
  currency_symbol: text,
  /** Texts by the reward's status in lower case. */
  status_description: tableReader(text),
  tutorials: recordReader('tutorials', {
    referral_tutorial: readReferralTutorial,
    redeem_tutorial: readReferralTutorial,
    useful_information: readReferralTutorial,
  }),
});
export interface ReferralPage extends RecordIn<typeof readReferralPage> {}
