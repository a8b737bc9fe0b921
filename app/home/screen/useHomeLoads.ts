import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { ROLES } from '@/core/constants/kinds';
import { COMPLETED } from '@/core/constants/statuses';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import { answerOf, isBody } from '@/core/requests/answers';
import { getMultiproductPurchaseHistory, getMyTreatment } from '@/core/requests/CoreApi';
import { formatLanguageCode } from '@/core/requests/languageCode';
import { getReferralBanner } from '@/core/requests/referralOffer';
import { store } from '@/core/store/store';
import { setAppLastUsed } from '@/core/treatment/treatmentRequests';
import { onAppStateChange } from '@/platform/device/appState';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { mapPurchasedProducts } from '@/retainers/purchases/purchasedProducts';
import type { PurchasedProduct } from '@/retainers/purchases/purchasedProducts';
import { fetchSettings } from '@/shell/shared/settingsRequests';

import { isPatient } from './homeLayout';
import type { HomeFacts } from './homeLayout';

const ORDERS_SHOWN = 4;
const FOREGROUND_PAUSE = 10_000;

/** It goes on under other screens, which are not drawn then: the store tells who is here. */
const useForegroundReload = () =>
  useEffect(() => {
    let lastForegroundRefresh = 0;
    return onAppStateChange((state) => {
      const { token, user } = store.getState().auth;
      if (state !== 'active' || !token || !user.roles?.includes(ROLES.PATIENT)) return;
      if (Date.now() - lastForegroundRefresh <= FOREGROUND_PAUSE) return;
      lastForegroundRefresh = Date.now();
      void getMyTreatment();
    });
  }, []);

const useOrderHistory = (patientId: string | undefined) => {
  const [held, setHeld] = useState<{ patientId: string; products: PurchasedProduct[] }>();
  useFocusEffect(
    useCallback(() => {
      if (!patientId) return;
      const initialApis = async () => {
        const orders = await getMultiproductPurchaseHistory();
        if (!isBody(orders)) return;
        setHeld({ patientId, products: mapPurchasedProducts(orders).slice(0, ORDERS_SHOWN) });
        await getUnreadNotificationCount({ type: 'SURVEY' });
      };
      void answerOf(initialApis);
    }, [patientId]),
  );
  return held && held.patientId === patientId ? held.products : [];
};

/** Gives whether this person's first settings are on their way. Later ones come unnoticed. */
const useSettings = ({ user: { id = '', countryId }, countryCode }: HomeFacts) => {
  const subject = `${id} ${countryCode}`;
  const [answered, setAnswered] = useState<string>();
  useFocusEffect(
    useCallback(() => {
      let isWanted = true;
      void answerOf(async () => fetchSettings(await formatLanguageCode(), countryId)).then(
        () => isWanted && setAnswered(subject),
      );
      return () => {
        isWanted = false;
      };
    }, [countryId, subject]),
  );
  return answered !== subject;
};

/** What the home screen asks for. A failure leaves what shows, and the next visit asks again. */
export const useHomeLoads = (facts: HomeFacts) => {
  const { isSignedIn, user, treatment } = facts;
  const patient = isSignedIn && isPatient(user) ? user : undefined;
  const mayRefer = treatment?.treatment_status === COMPLETED || user.countryId === 'SG';

  useEffect(() => {
    if (patient && mayRefer) void afterFirstScreen().then(getReferralBanner);
  }, [patient, mayRefer]);
  useEffect(() => {
    if (patient) void afterFirstScreen().then(setAppLastUsed);
  }, [patient]);
  useForegroundReload();
  useFocusEffect(useCallback(() => bugReports.setScreen('Home'), []));

  return { orderHistory: useOrderHistory(patient?.id), isLoading: useSettings(facts) };
};
