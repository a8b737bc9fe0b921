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

/** For a page whose subject can lapse while it is open: the router knows what comes in its place. */
export const useLeadOnFrom = (isOutdated: boolean) => {
  const leadsOn = isOutdated && hasPageNow();
  useFocusEffect(
    useCallback(() => {
      if (leadsOn) navigateTo('AlignerAcquisition');
    }, [leadsOn]),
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
