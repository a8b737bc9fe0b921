/*
 * Gives pages the referral banner and the referral link, and asks the server for both through
 * `useLoad`. The hooks return what the store holds and not the answer itself, so a stored value
 * shows at once and a failed request matters only while there is none.
 */
import { formatLanguageCode } from '@/core/language/languageCode';
import { Logger } from '@/core/logging/Logger';
import type { User } from '@/core/records/User';
import { fetchReferralDetails, fetchReferralLink } from '@/core/requests/CoreApi';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';

/**
 * Null, for a user without a country or an id, holds the request back.
 */
const subjectOf = ({ countryId, id }: User) =>
  countryId && id ? ([countryId, id] as const) : null;

/** The banner record as it is stored, renewed from the server when the page opens. */
export const useReferralRecord = (user: User) => {
  const referral = useAppSelector(({ auth }) => auth.current_referral);
  const isEmpty = Object.keys(referral).length === 0;
  const { status, reload } = useLoad(async (countryId: string, userId: string) => {
    const answer = await fetchReferralDetails(countryId, await formatLanguageCode(), userId);
    // With a banner already stored a failed renewal is not logged, as the page still has something
    // to show.
    if (isEmpty && isErrorRecord(answer))
      Logger.error(new Error(`status ${answer.statusCode}`), 'Error fetching referral details');
    return answer;
  }, subjectOf(user));
  return {
    referral,
    isEmpty,
    isLoading: isEmpty && status === 'loading',
    hasFailed: isEmpty && status === 'failed',
    reload,
  };
};

/** The same for the link. It is not asked for before `isDue`. */
export const useReferralLink = (
  user: User,
  { campaign, isDue = true }: { campaign?: string; isDue?: boolean } = {},
) => {
  const link = useAppSelector(({ auth }) => auth.referralLink);
  const { status, reload, isReloading } = useLoad(
    async (countryId: string, userId: string) =>
      fetchReferralLink(countryId, await formatLanguageCode(), userId, campaign),
    isDue ? subjectOf(user) : null,
  );
  // A reload can run while the status is still `loaded`; it does not count as ended, so the link
  // is not called missing while it is being asked for again.
  const hasEnded = status === 'failed' || (status === 'loaded' && !isReloading);
  return { link, isMissing: !link && hasEnded, reload };
};
