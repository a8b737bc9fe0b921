/*
 * Holds the country lists, sheet names and tutorial tips that the referral pages share. The lists
 * are worked out from the market settings when the module loads, so a market changes its behaviour
 * there and not here. The tips name texts by key and are translated at the time they are shown.
 */
import type { ComponentType } from 'react';

import { ChatIcon } from '@/components/icons/ChatIcon';
import { CoinsIcon } from '@/components/icons/CoinsIcon';
import { CopyIcon } from '@/components/icons/CopyIcon';
import type { IconProps } from '@/components/icons/Icon';
import { PeopleIcon } from '@/components/icons/PeopleIcon';
import { ProfileIconSmall } from '@/components/icons/ProfileIconSmall';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { TapIcon } from '@/components/icons/TapIcon';
import { buildSetting } from '@/core/config/buildSettings';
import { marketsWhere } from '@/core/constants/countries';
import type { TextKey } from '@/localization/translations';

/**
 * Markets marked "newExceptForPartners" are not in this list; getsNewPage deals with them before
 * it looks here.
 */
export const REFER_A_FRIEND_NEW_COUNTRIES = marketsWhere(
  ({ referralPage }) => referralPage === 'new',
);
/**
 * A market has a single referralMessenger, so no country is both in this list and in the one for
 * LINE.
 */
export const FOOTER_ICON_WHATSAPP = marketsWhere(
  ({ referralMessenger }) => referralMessenger === 'whatsapp',
);
export const FOOTER_ICON_LINE = marketsWhere(
  ({ referralMessenger }) => referralMessenger === 'line',
);
/**
 * Inverted on purpose: the list names the markets where the setting is off.
 */
export const COUNTRIES_WITHOUT_EARNINGS = marketsWhere((market) => !market.hasReferralEarnings);

/** The badge is as wide as the country's currency symbol needs. */
export const CURRENCY_CONTAINER_STYLE_MAP: Readonly<Record<string, { width: number }>> = {
  SG: { width: 20 },
  HK: { width: 20 },
  TH: { width: 20 },
  VN: { width: 20 },
  MY: { width: 30 },
  ID: { width: 30 },
  TW: { width: 40 },
};

export const REFERRAL_REWARD_STATUSES = {
  PENDING: 'PENDING',
  COMPLETED: 'COMPLETED',
  REJECTED: 'REJECTED',
} as const;

/**
 * Code refers to the keys, while the values are what identifies a sheet. "as const" keeps them as
 * literals, on which SheetType and the table of tutorials depend.
 */
export const BOTTOM_SHEET_TYPES = {
  openReferralTutorial: 'open-referral-tutorial',
  openRedeemTutorial: 'open-redeem-tutorial',
  referralActivities: 'referral-activities',
  usefulInformation: 'useful-information',
} as const;

/**
 * The union of the four values, derived so that a new sheet joins it by itself.
 */
export type SheetType = (typeof BOTTOM_SHEET_TYPES)[keyof typeof BOTTOM_SHEET_TYPES];

/**
 * TextKey lets the compiler reject a tip whose text does not exist.
 */
type Tip = { id: number; tip: TextKey; icon: ComponentType<IconProps> };

/**
 * The third key is repeated as aboutCash in tutorialOf, which puts the server's wording in its
 * place. Rename it in both, or that wording is silently dropped.
 */
export const REFERRAL_TIPS: readonly Tip[] = [
  { id: 1, tip: 'share_your_link', icon: ShareIcon },
  { id: 2, tip: 'Referafriend_your_friend_must_complete', icon: ProfileIconSmall },
  { id: 3, tip: 'Referafriend_receive_cash', icon: CoinsIcon },
];

/**
 * Its tip about cash is the one on the transfer, again matched by key in tutorialOf.
 */
export const REDEEM_TIPS: readonly Tip[] = [
  { id: 1, tip: 'Referafriend_tap_to_redeem', icon: TapIcon },
  { id: 2, tip: 'Referafriend_reach_out_to_us_once_friend', icon: ChatIcon },
  { id: 3, tip: 'Referafriend_once_verified_transfer_cash', icon: CoinsIcon },
];

/**
 * Ids need to be unique within one list alone; all three lists count from 1.
 */
export const USEFUL_REFERRAL_INFO: readonly Tip[] = [
  { id: 1, tip: 'Referafriend_every_dorvik_app_user_eligible', icon: PeopleIcon },
  { id: 2, tip: 'Referafriend_your_friend_must_use', icon: CopyIcon },
  { id: 3, tip: 'Referafriend_score_cash', icon: CoinsIcon },
];

/**
 * Read once at load; programmeAddress returns it for markets with their own website.
 */
export const JP_REFERRAL_MECHANISM_LINK = buildSetting('JP_REFERRAL_MECHANISM_LINK');

export const TOAST_STAYS = 1500;
