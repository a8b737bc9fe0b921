/*
 * Turns the link or tapped push held by the router into one decision, then carries that decision
 * out as a landing, a page over the router or an alert. A screen name goes through the link rules
 * and anything else through the push rules; both get the same facts and the same lookups. Deciding
 * can take several requests, so the session and the router's target are compared again before
 * anything opens. Reviews tapped later, while the router is already covered, skip the deciding and
 * go straight to the review page.
 */
import { signOutUser } from '@/accounts/profile/signOut';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import {
  land,
  navigateToHomeScreen,
  navigateToNotificationScreen,
} from '@/core/navigation/landings';
import { getAppointment, isRevampOn } from '@/core/requests/appointmentRequests';
import { OptimizelyManager } from '@/core/featureFlags/OptimizelyManager';
import type { Id } from '@/core/records/Id';
import type { User } from '@/core/records/User';
import { fetchUserPendingActivities } from '@/core/requests/CoreApi';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { currentSession } from '@/core/requests/session/session';
import { createStartClock } from '@/core/requests/startClock';
import { pageIdsIn } from '@/core/shop/catalogueChoices';
import { updateReviewsNotificationClickCount } from '@/core/shop/shopRequests';
import { firstScreenIsDrawn } from '@/core/navigation/drawnScreen';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';
import { fetchUserActivity } from '@/core/treatment/surveys';
import { openExternalLink } from '@/core/website/externalBrowser';
import { WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { openSkyTrail } from '@/core/website/openSkyTrail';
import { openWebsitePage } from '@/core/website/openWebsitePage';
import { setShopWebView } from '@/core/website/webViewActions';
import { formatString, translations } from '@/localization/translations';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { loadAgain } from '../lazyScreen';
import { nothingToOpen } from './decisions';
import type { Decision, Facts, Questions } from './decisions';
import { routeLink } from './deepLinks';
import { hasAcceptedPrivacy, initialRendering } from './initialRendering';
import { linkForSignedOut, recentSurvey, routePush } from './pushTypes';
import type { StartRouter } from './startRouter';
import { readTappedNotification } from './tappedNotification';
import type { TappedNotification } from './tappedNotification';
import { openPushedPage } from '../webViews/knownPages';

type Start = {
  router: StartRouter;
  /** Of the person whom all that follows is about. */
  session: number;
  facts: Facts;
  isProfileFresh: boolean;
  hasItemsToBuy: boolean;
  /** As the server sent it, or its failure. */
  catalogue: unknown;
};

/**
 * The lookups that the routing rules may make while they decide. A failed request is turned into
 * an empty list or undefined here, so the rules meet a missing answer and not an error record.
 */
const questions: Questions = {
  pendingActivities: async (userId) => {
    const answer = await fetchUserPendingActivities(userId);
    return isErrorRecord(answer) || !answer ? [] : answer;
  },
  activity: async (id, type) => {
    const answer = await fetchUserActivity(id, type);
    return isErrorRecord(answer) ? undefined : answer;
  },
  appointment: async (id) => {
    const answer = await getAppointment(id);
    return isErrorRecord(answer) ? undefined : answer;
  },
  handleAppointments: isRevampOn,
};

/**
 * Reads the stored marks at the time of deciding, so a second round after another tap sees their
 * current values. A catalogue that is not an array, such as a failure, leaves categoryIds
 * undefined, which differs from an empty list of categories.
 */
const decideOnLink = async (start: Start, screen: string): Promise<Decision> =>
  routeLink(
    {
      ...start.facts,
      screen,
      surveyId: start.router.target.surveyId,
      isProfileFresh: start.isProfileFresh,
      hasItemsToBuy: start.hasItemsToBuy,
      hasAcceptedPrivacy: await hasAcceptedPrivacy(),
      hasRefillOnboarding:
        (await Storage._retrieveDataItem('rp_onboarding_status')) === 'rp_onboarding_completed',
      categoryIds: Array.isArray(start.catalogue) ? pageIdsIn(start.catalogue) : undefined,
    },
    questions,
  );

const hasSkyTrailOnboarding = async ({ skyTrailEnabled, user }: Facts) => {
  // Leaving here spares people without the feature the wait for Optimizely below.
  if (!skyTrailEnabled) return false;
  // The flag is read after this wait, since an answer taken before the manager is ready would not
  // reflect the person's own setting.
  await createStartClock().need(OptimizelyManager.whenReady());
  return OptimizelyManager.isFeatureEnabled('skytrail_onboarding', user.id);
};

const decide = async (start: Start): Promise<Decision> => {
  const { facts, router } = start;
  const { type = '', surveyId } = router.target;
  // A named screen wins over the push type. Signed out, the type may stand for a link:
  // INTERCOM_CHAT gives 'intercom' and takes the link path. Signed in, this ends as false and the
  // push rules below decide.
  const screen = router.target.screen || (!facts.isSignedIn && linkForSignedOut(type));
  if (screen) return decideOnLink(start, screen);

  const notification = readTappedNotification(router.target.notification);
  if (!notification) return nothingToOpen;
  return routePush(
    {
      ...facts,
      type,
      surveyId,
      notification,
      hasSkyTrailOnboarding: await hasSkyTrailOnboarding(facts),
    },
    questions,
  );
};

/** The review page lies over the router, which stays until people go back from it. */
const openReviews = (url: string, { reviewIds, products }: TappedNotification) => {
  updateReviewsNotificationClickCount();
  logEvent(events.reviews_collection_push_notification_clicked.id, { products });
  // A page that has been left for another one is built anew.
  const { key, isInitialScreen } = store.getState().auth.shop_webview;
  // The key changes only if the page has moved on from its first screen: key 4 stays 4 while
  // isInitialScreen is true, and becomes 5 once it is false.
  void store.dispatch(
    setShopWebView({
      key: isInitialScreen ? key : key + 1,
      isInitialScreen: true,
      visible: true,
      url,
      isReviewCollection: true,
      shopReviewNotificationInfo: { reviewIds, products },
    }),
  );
  // At a cold start no other comes, and what lies over the screens waits for one.
  firstScreenIsDrawn();
};

const openSurveyPage = async (surveyId: Id, type: string) => {
  // A survey that recentSurvey does not return, or one without a web_link, opens nothing; the
  // notification screen that perform lands on is then all that people see.
  const survey = await recentSurvey(surveyId, type, questions);
  if (survey?.web_link) await openExternalLink(survey.web_link);
};

/** Anybody can make up a link or a push for another account, so the session ends only if its person says so. */
const askToSignOut = ({ email, phoneNumber }: User) =>
  showSystemAlert({
    title: formatString(translations.OBT_user_logout_popup_header, email || phoneNumber || ''),
    message: translations.are_you_sure_to_signout,
    buttons: [
      { text: translations.no, style: 'cancel' },
      { text: translations.yes, onPress: () => void signOutUser() },
    ],
  });

/**
 * Carries out one decision. The event is logged first, so it is sent even if a later step fails.
 * Most kinds end in land; 'reviews' may leave the router where it is.
 */
const perform = async (decision: Decision, { facts, router }: Start) => {
  if (decision.event) logEvent(decision.event.id, decision.event.properties);
  switch (decision.kind) {
    case 'open':
      if (decision.asksForReviewPhotos)
        await Storage._storeDataItem('clinic_review_picture_upload_popup', false);
      // The popup mark above is stored before this landing, so a screen that reads it on opening
      // finds it already written.
      return land(decision.landing);
    case 'initialRendering':
      return land(await initialRendering());
    case 'messenger': {
      const { IntercomService } = await loadAgain(() => import('@/core/chat/IntercomService'));
      IntercomService.displayMessenger();
      return land(await initialRendering());
    }
    case 'skyTrail': {
      const token = await createStartClock().comfort(router.getAuthToken());
      // Not awaited, so the home screen is set beneath without waiting for the website to open.
      // The token is awaited before, because the call needs it as an argument.
      void openSkyTrail(facts.user.countryId, facts.user.language, token);
      return land(navigateToHomeScreen());
    }
    case 'surveyPage':
      void openSurveyPage(decision.surveyId, decision.type);
      return land(navigateToNotificationScreen());
    case 'reviews': {
      const { url, notification } = decision;
      // A truthy result means that the review page was opened over the router, and no landing may
      // follow. Otherwise the start goes on as if nothing had been tapped.
      const isInside = openPushedPage(url, (page) => openReviews(page, notification));
      return isInside ? undefined : land(await initialRendering());
    }
    case 'blog':
      await openWebsitePage(WEBVIEW_TYPES.Blog);
      return land(navigateToHomeScreen());
    case 'otherAccount':
      // Landing comes first, so that answering "no" leaves people on the home screen of the
      // account they are in.
      land(navigateToHomeScreen());
      return askToSignOut(facts.user);
  }
};

/** Opens what a link or a tapped notification asks for; false where its person has left before that. */
export const navigateAfterApiCalls = async (start: Start): Promise<boolean> => {
  // Kept to compare by identity after the wait: a new tap puts another object in the router, and
  // the decision made for this one is then dropped and made again.
  const { target } = start.router;
  const decision = await createStartClock().need(decide(start));
  // Checked before the target, because the facts in start belong to the person of that session and
  // must not be used for somebody else, not even for a new round.
  if (start.session !== currentSession()) return false;
  // Something else was tapped meanwhile.
  if (start.router.target !== target) return navigateAfterApiCalls(start);
  // With a closed router nothing is performed, yet the result is still true: false is kept for a
  // changed session.
  if (start.router.isOpen) await perform(decision ?? nothingToOpen, start);
  return true;
};

/** Shows the reviews of another tapped push while those of the first are open over the router. */
export const shopReviewCollectionNotificationHandler = async (payload: unknown): Promise<void> => {
  // A payload that cannot be read, or one without a url, is ignored, and the page that is open
  // stays as it is.
  const notification = readTappedNotification(payload);
  if (notification?.url)
    openPushedPage(notification.url, (page) => openReviews(page, notification));
};
