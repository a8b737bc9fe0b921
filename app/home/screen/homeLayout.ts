import { marketOf } from '@/core/constants/markets';
import { ROLES } from '@/core/constants/kinds';
import { COMPLETED, INITIATED, INPROGRESS } from '@/core/constants/statuses';
import type { ReferralBanner } from '@/core/records/Referral';
import type { Treatment } from '@/core/records/Treatment';
import { isPatient } from '@/core/records/User';
import type { User } from '@/core/records/User';
import { isCampaignRunningAt } from '@/core/requests/referralOffer';
import { mayChat, mayRefer } from '@/core/treatment/rights';
import { isFinished, isInTreatment, isStillAhead } from '@/core/treatment/stage';
import dayjs from '@/localization/dayjs';

import { REFER_TILE, SHOP_TILE, WARRANTY_TILE } from '../homeConstants';

export type HomeFacts = {
  isSignedIn: boolean;
  user: User;
  treatment: Treatment | null;
  current_referral: ReferralBanner;
  /** Where the connection comes from. */
  countryCode: string;
  skyTrail: boolean;
  isSkyTrailWearTimeEnabled: boolean;
  isChatRemoved: boolean;
  hasRetainerPage: boolean;
  /** The market buys in the web shop. */
  isShopExternal: boolean;
  now: number;
};

/** What the page can hold. A section that has nothing to show yet takes no room. */
export type Section =
  | 'orderHistory'
  | 'referralBanner'
  | 'alignerSlider'
  | 'timerWidget'
  | 'retainer'
  | 'sectionLine'
  | 'firstTiles'
  | 'secondTiles'
  | 'campaignCard'
  | 'referralCard'
  | 'shopRail'
  | 'trending';

const isWrappedUp = (treatment: Treatment) =>
  isFinished(treatment) ||
  (treatment.off_boarding_info?.status === COMPLETED && !treatment.upcoming_treatment);

const hasBegun = (treatment: Treatment, now: number) =>
  !isStillAhead(treatment) && !(treatment.start_date && dayjs(treatment.start_date).isAfter(now));

/** What stands for the treatment. With neither of the two, that is the journey tile. */
export const treatmentCards = (
  facts: Pick<HomeFacts, 'user' | 'treatment' | 'now' | 'skyTrail' | 'isSkyTrailWearTimeEnabled'>,
) => {
  const { user, treatment, now } = facts;
  if (!treatment?.id || !isPatient(user) || !hasBegun(treatment, now))
    return { showAlignerSlider: false, showTimerWidget: false };
  if (facts.skyTrail && isInTreatment(treatment))
    return {
      showAlignerSlider: true,
      showTimerWidget: treatment.treatment_status === INPROGRESS && facts.isSkyTrailWearTimeEnabled,
    };
  return { showAlignerSlider: false, showTimerWidget: !isWrappedUp(treatment) };
};

const referralSection = ({ user, treatment, current_referral, now }: HomeFacts) => {
  const showReferral =
    Object.keys(current_referral).length > 0 && !user.roles?.includes(ROLES.CUSTOMER);
  if (!showReferral || !mayRefer(user)) return false;
  if (
    marketOf(user.countryId).hasReferralCampaigns &&
    isCampaignRunningAt(current_referral.referral_campaign, now)
  )
    return 'campaignCard';
  return treatment !== null && isFinished(treatment) && 'referralCard';
};

/** The page's sections, from top to bottom. */
export const homeSections = (facts: HomeFacts): Section[] => {
  const { showAlignerSlider: slider, showTimerWidget: timer } = treatmentCards(facts);
  const neither = !slider && !timer;
  const { hasOwnWebsite } = marketOf(facts.user.countryId || facts.countryCode);
  const sections: (Section | false)[] = [
    neither && 'orderHistory',
    neither && 'referralBanner',
    slider && 'alignerSlider',
    timer && facts.isSkyTrailWearTimeEnabled && 'timerWidget',
    slider && 'referralBanner',
    slider && 'orderHistory',
    slider && facts.hasRetainerPage && 'retainer',
    'sectionLine',
    neither && 'firstTiles',
    !hasOwnWebsite && 'secondTiles',
    timer && !facts.isSkyTrailWearTimeEnabled && 'timerWidget',
    timer && !slider && 'orderHistory',
    timer && !slider && 'referralBanner',
    !slider && facts.hasRetainerPage && 'retainer',
    referralSection(facts),
    !hasOwnWebsite && !facts.isShopExternal && 'shopRail',
    'trending',
  ];
  return sections.filter((section) => section !== false);
};

export const secondTileRow = ({ isVidivUser }: User, sections: readonly Section[]) => {
  if (!isVidivUser) return [WARRANTY_TILE, SHOP_TILE];
  return sections.includes('firstTiles')
    ? [REFER_TILE, WARRANTY_TILE]
    : [WARRANTY_TILE, REFER_TILE];
};

export const headerIcons = ({ isSignedIn, user, treatment, ...facts }: HomeFacts) => ({
  survey: isSignedIn && treatment !== null && facts.skyTrail,
  gift: isSignedIn && mayRefer(user) && treatment?.treatment_status !== INITIATED,
  chat: mayChat.fromHome({ ...facts, user, treatment }),
});
