import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import {
  isRetainerScreenEnabledForCountry,
  isRetainerScreenEnabledForUser,
} from '@/core/featureFlags/retainerScreen';
import { useFeatureFlags } from '@/core/featureFlags/useFeatureFlags';
import { useIsChatRemoved } from '@/core/treatment/useIsChatRemoved';
import { useAppSelector } from '@/core/store/hooks';
import { checkShopifyRedirection } from '@/core/website/shopRedirect';
import { onAppStateChange } from '@/platform/device/appState';

import type { HomeFacts } from './homeLayout';

/** The screen stays open for days: it looks at the clock whenever somebody comes back to it. */
const useTimeOfVisit = (treatment: HomeFacts['treatment']) => {
  const [now, setNow] = useState(Date.now);
  useFocusEffect(
    useCallback(() => {
      const look = () => setNow(Date.now());
      look();
      return onAppStateChange(look);
      // eslint-disable-next-line react-hooks/exhaustive-deps -- a treatment may have begun a moment ago
    }, [treatment]),
  );
  return now;
};

export const useHomeFacts = (): HomeFacts => {
  useFeatureFlags();
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  return {
    isSignedIn: useAppSelector(({ auth }) => Boolean(auth.token)),
    user: useAppSelector(({ auth }) => auth.user),
    treatment,
    current_referral: useAppSelector(({ auth }) => auth.current_referral),
    countryCode: useAppSelector(({ auth }) => auth.countryDetails.countryCode),
    skyTrail: useAppSelector(({ featureFlag }) => featureFlag.skyTrail),
    isSkyTrailWearTimeEnabled: useAppSelector(
      ({ featureFlag }) => featureFlag.isSkyTrailWearTimeEnabled,
    ),
    isChatRemoved: useIsChatRemoved(),
    hasRetainerPage:
      isRetainerScreenEnabledForUser(treatment) && isRetainerScreenEnabledForCountry(),
    isShopExternal: checkShopifyRedirection(),
    now: useTimeOfVisit(treatment),
  };
};
