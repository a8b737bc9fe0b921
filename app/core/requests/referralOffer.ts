import { formatLanguageCode } from '@/core/language/languageCode';
import { Logger } from '@/core/logging/Logger';
import type { ReferralCampaign } from '@/core/records/Referral';
import { store } from '@/core/store/store';
import dayjs from '@/localization/dayjs';

import { fetchReferralDetails } from './CoreApi';
import { isErrorRecord } from './errorRecord';

/** Fills `current_referral`. */
export const getReferralBanner = async () => {
  const { countryId = '', id = '' } = store.getState().auth.user;
  const answer = await fetchReferralDetails(countryId, await formatLanguageCode(), id);
  if (isErrorRecord(answer))
    Logger.error(new Error(`status ${answer.statusCode}`), 'Error fetching referral details');
  return answer;
};

/** Both ends count. With a missing or unreadable date it does not run. */
export const isCampaignRunningAt = (campaign: ReferralCampaign | null | undefined, now: number) =>
  dayjs(campaign?.start_date_phase_one ?? '').valueOf() <= now &&
  now <= dayjs(campaign?.end_date_phase_two ?? '').valueOf();
