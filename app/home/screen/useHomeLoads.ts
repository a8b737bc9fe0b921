import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo } from 'react';

import { formatLanguageCode } from '@/core/language/languageCode';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import { isPatient } from '@/core/records/User';
import { isBody } from '@/core/requests/answers';
import { getMultiproductPurchaseHistory } from '@/core/requests/CoreApi';
import { getReferralBanner } from '@/core/requests/referralOffer';
import { fetchSettings } from '@/core/requests/settingsRequests';
import { untilLoaded } from '@/core/requests/untilLoaded';
import { useLoad } from '@/core/requests/useLoad';
import { useReloadEachTime } from '@/core/requests/useReloadOnReturn';
import { seesReferralOffer } from '@/core/treatment/rights';
import { setAppLastUsed } from '@/core/treatment/treatmentRequests';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { mapPurchasedProducts } from '@/shop/purchases/purchasedProducts';

import type { HomeFacts } from './homeLayout';

const ORDERS_SHOWN = 4;

const countSurveys = () => getUnreadNotificationCount({ type: 'SURVEY' });

const loadOrders = async (_patientId: string) => {
  const orders = await getMultiproductPurchaseHistory();
  if (isBody(orders)) void untilLoaded(countSurveys);
  return orders;
};

const useOrderHistory = (patientId: string | undefined) => {
  const { body, reload } = useLoad(loadOrders, patientId ? [patientId] : null);
  useReloadEachTime(reload);
  return useMemo(() => mapPurchasedProducts(body).slice(0, ORDERS_SHOWN), [body]);
};

/** What else it depends on is read from the store. */
const loadSettings = async (countryId: string | undefined, ..._subject: unknown[]) =>
  fetchSettings(await formatLanguageCode(), countryId);

/** Gives whether this person's first settings are on their way. Later ones come unnoticed. */
const useSettings = ({ user: { id, countryId }, countryCode }: HomeFacts) => {
  const { status, reload } = useLoad(loadSettings, [countryId, id, countryCode]);
  useReloadEachTime(reload);
  return status === 'loading';
};

/** What the home screen asks for. A failure leaves what shows; it is asked for again with the connection, or at the next visit. */
export const useHomeLoads = (facts: HomeFacts) => {
  const { isSignedIn, user, treatment } = facts;
  const patient = isSignedIn && isPatient(user) ? user : undefined;
  const seesOffer = seesReferralOffer(treatment, user);

  useEffect(() => {
    if (patient && seesOffer) void afterFirstScreen().then(() => untilLoaded(getReferralBanner));
  }, [patient, seesOffer]);
  useEffect(() => {
    if (patient) void afterFirstScreen().then(setAppLastUsed);
  }, [patient]);
  useFocusEffect(useCallback(() => bugReports.setScreen('Home'), []));

  return { orderHistory: useOrderHistory(patient?.id), isLoading: useSettings(facts) };
};
