import { INTERCOM_REMOVE_DATE } from '@/core/constants/countries';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { hasService } from '@/platform/outside/standIns';

/**
 * Whether there is no chat with the care team. People in Japan have theirs in LINE; Indonesian patients
 * keep it only when their treatment began early enough.
 */
export const getIsChatRemoved = (
  treatments: readonly Treatment[] | null | undefined,
  user: User,
): boolean => {
  if (user.countryId === 'JP') return false;
  if (!hasService('messenger')) return true;
  if (user.countryId !== 'ID') return false;
  const start = treatments?.[0]?.start_date;
  // A date alone is read as the start of the day in UTC.
  return !start || Date.parse(start) > Date.parse(INTERCOM_REMOVE_DATE);
};
