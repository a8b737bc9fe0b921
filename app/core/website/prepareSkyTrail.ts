import { store } from '@/core/store/store';

import { openSkyTrail } from './openSkyTrail';
import type { PageType } from './openSkyTrail';
import { fetchSkyTrailToken } from './skyTrailToken';

/** Gets the token for the treatment pages of the website, and gives what then opens them. */
export const prepareSkyTrail = async (showWearTimeInfo?: boolean, pageType?: PageType) => {
  const token = await fetchSkyTrailToken();
  const { countryId, language } = store.getState().auth.user;
  return () => openSkyTrail(countryId, language, token, showWearTimeInfo, pageType);
};
