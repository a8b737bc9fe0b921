import { interfaceLanguage, setInterfaceLanguage } from '@/core/language/interfaceLanguage';
import { allowAttachments } from '@/core/logging/allowAttachments';
import { Logger } from '@/core/logging/Logger';
import { land } from '@/core/navigation/landings';
import { setUpNotification } from '@/core/permissions/permissions';
import { fieldOf } from '@/core/records/readRecord';
import { answerOf } from '@/core/requests/answers';
import { fetchPastPurchases, fetchShopProducts, userWhiteListCheck } from '@/core/requests/CoreApi';
import { fetchCountryApiByIP } from '@/core/requests/country';
import type { CountryRecord } from '@/core/requests/country';
import { currentSession, isSignedIn } from '@/core/requests/session/session';
import { sessionIsCleared } from '@/core/requests/session/sessionEnd';
import { createStartClock } from '@/core/requests/startClock';
import { untilLoaded } from '@/core/requests/untilLoaded';
import { fetchCatalogueFilterTags } from '@/core/shop/shopRequests';
import { getIsChatRemoved } from '@/core/treatment/rights';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { Storage } from '@/core/storage/Storage';
import { SHOP_PRODUCTS_FETCH_END } from '@/core/store/ActionTypes';
import { dropOldPhotos } from '@/core/store/photosSetAside';
import { store } from '@/core/store/store';
import { setBlogWebView, setShopWebView, setSkyTrailWebView } from '@/core/website/webViewActions';
import { getAvailableLanguages, getInterfaceLanguage } from '@/localization/translations';
import { takeLaunchNotification } from '@/platform/notifications/localNotifications';
import { messenger } from '@/platform/outside/messenger/messenger';

import { loadAgain } from '../lazyScreen';
import { initialRendering } from './initialRendering';
import { shopProducts } from './shopProducts';
import type { StartRouter } from './startRouter';
import { isEmpty, leadsHome, targetOfLaunch } from './target';
import type { Target } from './target';

const loadCatalogue = async () => {
  const answer = await untilLoaded(fetchShopProducts);
  store.dispatch({ type: SHOP_PRODUCTS_FETCH_END });
  return answer;
};

const skyTrailCheck = async () =>
  fieldOf(await untilLoaded(userWhiteListCheck), 'is_feature_enabled') === true;

/** Who is signed in has chosen a language; for everybody else it is chosen anew at every start. */
const chooseLanguage = async (
  hasSession: boolean,
  country: Promise<CountryRecord | undefined>,
): Promise<string> => {
  const chosen = hasSession && (await Storage._retrieveLanguage());
  return (
    chosen ||
    interfaceLanguage({
      deviceLanguage: getInterfaceLanguage(),
      availableLanguages: getAvailableLanguages(),
      userCountry: store.getState().auth.user.countryId,
      connectionCountry: (await country)?.countryCode ?? '',
    })
  );
};

const clearWebViewIfAny = ({ screen = '' }: Target) => {
  const { shop_webview, blog_webview, skyTrail_webview } = store.getState().auth;
  if (shop_webview.visible && !shopProducts.includes(screen))
    void store.dispatch(
      setShopWebView({
        visible: false,
        // Back from any later page would otherwise leave the reviews, and lead home.
        isReviewCollection: false,
        isInitialScreen: true,
        key: 0,
        androidHardwareAccelerationDisabled: false,
      }),
    );
  if (blog_webview.visible) void store.dispatch(setBlogWebView({ visible: false }));
  if (skyTrail_webview.visible) void store.dispatch(setSkyTrailWebView({ visible: false }));
  allowAttachments(true);
};

/** The chat's own messages say nothing that the app could read. */
const readLaunch = async (): Promise<Target> => {
  const notification = await takeLaunchNotification();
  const target = targetOfLaunch(notification);
  const isOfChat =
    notification && isEmpty(target) && (await messenger.isOwnPush(notification.data));
  return isOfChat ? { type: 'INTERCOM_CHAT', notification } : target;
};

/**
 * Finds out who is here and what they need, and opens the first screen. Requests go out as soon as
 * what they carry is known, or after the first screen where that does without them; the answers are
 * waited for in order.
 */
export const authLoading = async (router: StartRouter): Promise<void> => {
  const clock = createStartClock();
  const session = currentSession();
  const steps = isSignedIn() ? await loadAgain(() => import('./signedInStart')) : undefined;
  const skyTrail = steps ? skyTrailCheck() : Promise.resolve(false);

  const country = clock.comfort(store.dispatch(fetchCountryApiByIP()));
  await clock.need(setInterfaceLanguage(await chooseLanguage(Boolean(steps), country)));
  const loading = steps?.retrieveUserToken(router, skyTrail, clock);
  // The shop answers for the country, in the language.
  await country;
  let askedCatalogue: ReturnType<typeof loadCatalogue> | undefined;
  const catalogue = () => (askedCatalogue ??= loadCatalogue());
  // Only a link can lead to one of its pages. The home screen draws it last.
  void (router.target.screen ? Promise.resolve() : afterFirstScreen()).then(catalogue);
  const pastPurchases = steps && untilLoaded(fetchPastPurchases);

  const person = await loading;
  void steps?.registerForMessages(store.getState().auth.user);

  if (router.mayReadLaunch && isEmpty(router.target)) {
    const launch = (await clock.comfort(readLaunch())) ?? {};
    // A tap may have come meanwhile.
    if (isEmpty(router.target)) router.target = launch;
  }

  const shopCatalogue = router.target.screen ? await clock.need(catalogue()) : undefined;
  clearWebViewIfAny(router.target);
  const hasItemsToBuy =
    pastPurchases && (await steps.loadPurchases(router.target, pastPurchases, clock));
  if ((await Storage.getIsNotificationInitialRequestMade()) === 'true') void setUpNotification();
  const skyTrailEnabled = (await clock.need(skyTrail)) ?? false;
  // Of somebody whose session has ended meanwhile nothing is left, not even their market: the start begins anew.
  await clock.need(sessionIsCleared());
  if (session !== currentSession()) return authLoading(router);

  void afterFirstScreen().then(fetchCatalogueFilterTags);
  void afterFirstScreen().then(() => answerOf(() => dropOldPhotos(store.getState())));
  const treatment = person?.treatment ?? null;
  steps?.getUserActivityStatus(router.target, treatment);
  const usual = leadsHome(router.target) && (await initialRendering());
  // A tap may have come while that was looked up.
  if (usual && leadsHome(router.target)) {
    if (router.isOpen) land(usual);
    return;
  }
  const { user, allTreatment, appointments } = store.getState().auth;
  const { navigateAfterApiCalls } = await loadAgain(() => import('./navigateAfterApiCalls'));
  const isLed = await navigateAfterApiCalls({
    router,
    session,
    facts: {
      isSignedIn: isSignedIn(),
      user,
      treatment,
      appointments: person?.appointments ?? appointments,
      skyTrailEnabled,
      isChatRemoved: getIsChatRemoved(allTreatment, user),
      now: new Date(),
    },
    isProfileFresh: person?.isProfileFresh ?? false,
    hasItemsToBuy: hasItemsToBuy ?? false,
    catalogue: shopCatalogue,
  });
  if (!isLed) await authLoading(router);
};

/** Nobody is left before the loader, whatever fails. */
const start = async (router: StartRouter) => {
  try {
    await authLoading(router);
  } catch (error) {
    Logger.error(error, 'The start went wrong');
    // The home screen waits for the shop's products.
    void loadCatalogue();
    if (router.isOpen) land(await initialRendering());
  }
};

export const createStartRouter = (getAuthToken: StartRouter['getAuthToken']) => {
  const router: StartRouter = { target: {}, mayReadLaunch: true, isOpen: true, getAuthToken };
  let state: 'new' | 'running' | 'ended' = 'new';

  const run = async () => {
    state = 'running';
    await start(router);
    state = 'ended';
  };

  return {
    /** A start that runs goes on to the new target. One that has ended left a page of reviews over the router. */
    lead: (target: Target, mayReadLaunch: boolean) => {
      // The end of a session asks for nothing: what somebody has opened still counts.
      if (state === 'running' && isEmpty(target)) return;
      Object.assign(router, { target, mayReadLaunch });
      if (state === 'ended' && target.type === 'REVIEW_COLLECTION')
        void import('./navigateAfterApiCalls').then((routing) =>
          routing.shopReviewCollectionNotificationHandler(target.notification),
        );
      else if (state !== 'running') void run();
    },
    close: () => {
      router.isOpen = false;
    },
  };
};
