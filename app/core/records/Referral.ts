import { isRecord } from './readRecord';

export interface ReferralCampaign {
  readonly start_date_phase_one?: string;
  readonly end_date_phase_one?: string;
  readonly start_date_phase_two?: string;
  readonly end_date_phase_two?: string;
  readonly announcement_date?: string;
  readonly first_prize?: string;
  readonly second_prize?: string;
  readonly third_prize?: string;
}

export interface ReferralBanner {
  readonly title?: string;
  readonly url?: string;
  /** By screen ("TREATMENT_DASHBOARD") where on it the card stands: "TOP", "MIDDLE" or "BOTTOM". */
  readonly position?: Readonly<Record<string, string | undefined>>;
  readonly social_share_text?: string;
  readonly referrer_amount?: string;
  readonly referred_amount?: string;
  readonly amount?: string;
  readonly images?: { readonly MAIN?: string; readonly SMALL?: string };
  /** The messenger that people of the market use most. */
  readonly def_comm_channel?: string;
  /** Only there while a campaign runs. */
  readonly referral_campaign?: ReferralCampaign | null;
}

interface ReferralTutorial {
  readonly title?: string;
  readonly tips?: readonly { readonly tip?: string }[];
}

export interface ReferralPage {
  readonly title?: string;
  readonly description?: string;
  readonly personal_info_popup_description?: string;
  readonly currency_symbol?: string;
  /** Texts by the reward's status in lower case. */
  readonly status_description?: Readonly<Record<string, string>>;
  readonly tutorials?: {
    readonly referral_tutorial?: ReferralTutorial;
    readonly redeem_tutorial?: ReferralTutorial;
    readonly useful_information?: ReferralTutorial;
  };
}

export const isReferralBanner = (value: unknown): value is ReferralBanner => isRecord(value);
export const isReferralPage = (value: unknown): value is ReferralPage => isRecord(value);
