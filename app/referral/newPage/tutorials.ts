/*
 * Puts together the heading, the introductory line and the tips of a tutorial sheet. The sheet
 * type picks a built-in set of text keys, and the page's own record may replace two of the texts.
 */
import type { ReferralPage } from '@/core/records/Referral';
import { formatString, translations } from '@/localization/translations';

import {
  BOTTOM_SHEET_TYPES,
  REDEEM_TIPS,
  REFERRAL_TIPS,
  USEFUL_REFERRAL_INFO,
} from '../referralConstants';
import type { SheetType } from '../referralConstants';

/**
 * The activities sheet is left out because it has no entry in builtIn.
 */
type TutorialType = Exclude<SheetType, typeof BOTTOM_SHEET_TYPES.referralActivities>;

/**
 * The literal types kept by "as const" let record index page.tutorials and the text keys index
 * translations.
 */
const builtIn = {
  [BOTTOM_SHEET_TYPES.openReferralTutorial]: {
    record: 'referral_tutorial',
    heading: 'Referafriend_how_do_i_earn',
    line: 'Referafriend_unlock_your_referral',
    tips: REFERRAL_TIPS,
    aboutCash: 'Referafriend_receive_cash',
  },
  [BOTTOM_SHEET_TYPES.openRedeemTutorial]: {
    record: 'redeem_tutorial',
    heading: 'Referafriend_how_do_i_redeem',
    line: 'Referafriend_you_have_earned',
    tips: REDEEM_TIPS,
    aboutCash: 'Referafriend_once_verified_transfer_cash',
  },
  [BOTTOM_SHEET_TYPES.usefulInformation]: {
    record: 'useful_information',
    heading: 'Referafriend_useful_information',
    line: 'Referafriend_read_the_terms',
    tips: USEFUL_REFERRAL_INFO,
    aboutCash: 'Referafriend_score_cash',
  },
} as const;

/** The server may word the heading and the tip about cash for its market. */
export const tutorialOf = (type: TutorialType, page: ReferralPage, amount: string) => {
  // aboutCash must equal the key of one of the tips in the same entry, or the server's wording
  // finds no place.
  const { record, heading, line, tips, aboutCash } = builtIn[type];
  // Of the server's tips just the first is read. An empty title or tip falls back to the built-in
  // text, and server texts are used as they come, without the amount being filled in.
  const own = page.tutorials?.[record];
  return {
    heading: own?.title || formatString(translations[heading], amount),
    line: translations[line],
    tips: tips.map(({ id, tip, icon }) => ({
      id,
      icon,
      text: (tip === aboutCash && own?.tips?.[0]?.tip) || formatString(translations[tip], amount),
    })),
  };
};
