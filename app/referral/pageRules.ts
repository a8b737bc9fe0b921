/*
 * Decides from a user's profile which referral page, card and actions apply. Most of the answer
 * lies in the market's settings, reached through the country; the profile adds tags, codes and
 * bank details.
 */
import { marketOf } from '@/core/constants/markets';
import { SkyTrailLocale } from '@/core/constants/websiteLocales';
import type { User } from '@/core/records/User';
import { WEBSITE_BASE_URL } from '@/core/website/externalUrls';
import { localeKey } from '@/core/website/localeKey';

import { JP_REFERRAL_MECHANISM_LINK, REFER_A_FRIEND_NEW_COUNTRIES } from './referralConstants';

/**
 * Any one of these tags makes a user a partner.
 */
const PARTNER_TAGS = ['INFLUENCER', 'AFFILIATE_MEMBER'];

export const getsNewPage = ({ countryId = '', tags }: User) => {
  // Without tags this is undefined, which counts as no partner below.
  const isPartner = tags?.some((tag) => PARTNER_TAGS.includes(tag));
  return marketOf(countryId).referralPage === 'newExceptForPartners'
    ? !isPartner
    : REFER_A_FRIEND_NEW_COUNTRIES.includes(countryId);
};

/** Needs the profile as the server has it: the stored one never holds bank details. */
export const mayRedeem = ({ bankDetails, referralAddress, countryId }: User) =>
  !bankDetails && !referralAddress && !marketOf(countryId).hasOpenRewards;

/**
 * A code from either source is enough; markets with open rewards need none.
 */
export const hasRewardsCard = ({ crmCode, countryId }: User, patientCode?: string) =>
  Boolean(patientCode || crmCode) || marketOf(countryId).hasOpenRewards;

/**
 * Markets with their own website ignore the language.
 */
export const programmeAddress = ({ countryId, language }: User) => {
  if (marketOf(countryId).hasOwnWebsite) return JP_REFERRAL_MECHANISM_LINK;
  // A missing language counts as English, and a pair of country and language without a locale
  // leads to the sg_en pages.
  const locale = SkyTrailLocale[localeKey(countryId, language || 'en')] ?? SkyTrailLocale.sg_en;
  return `${WEBSITE_BASE_URL}/${locale}/referrals-mechanism`;
};
