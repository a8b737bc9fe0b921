import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { navigateTo } from '@/core/navigation/navigationService';
import { isBody } from '@/core/requests/answers';
import { loadLeadQuietly } from '@/core/requests/leadRequests';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { store } from '@/core/store/store';
import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';

import { stepOf } from './leadRules';

const stepAt = (now: Dayjs) =>
  stepOf(store.getState().alignerAcquisition, { now, hasStoredSlots: false });

/** Where there is none, people stay: nobody is taken to an assessment, or home, without having asked for anything. */
const hasPageNow = () => !['assessment', 'home'].includes(stepAt(dayjs()));

/**
 * For a page whose visit may be called off or replaced while it is open: leads on to what the router has instead.
 * Whoever comes back from there stays. `isOutdated` is undefined as long as the visit is not known.
 */
export const useLeadOnFrom = (isOutdated: boolean | undefined) => {
  const leadsOn = isOutdated && hasPageNow();
  const hasLedOn = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isOutdated === false) hasLedOn.current = false;
      if (!leadsOn || hasLedOn.current) return;
      hasLedOn.current = true;
      navigateTo('AlignerAcquisition');
    }, [isOutdated, leadsOn]),
  );
};

/**
 * For a page that the router has opened: whoever comes back to it finds the lead as it is now, or is led on
 * where another page fits it by now. Nothing is done while `isInUse`.
 */
export const useLeadOnReturn = (isInUse = false) => {
  const navigation = useNavigation();
  const openedAt = useRef(dayjs());
  const look = useCallback(async () => {
    const step = stepAt(openedAt.current);
    if (step === 'home') return;
    const answer = await loadLeadQuietly();
    if (!isBody(answer) || stepAt(dayjs()) === step || !hasPageNow() || !navigation.isFocused())
      return;
    // The router may lead back to this very screen, with other params.
    openedAt.current = dayjs();
    navigateTo('AlignerAcquisition');
  }, [navigation]);
  useReloadOnReturn(isInUse ? undefined : look);
};
