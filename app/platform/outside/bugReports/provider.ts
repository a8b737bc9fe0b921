import type * as Sdk from 'instabug-reactnative';
import type { InstabugNativeModule } from 'instabug-reactnative/dist/native/NativeInstabug';
import { NativeModules, Platform } from 'react-native';

import { followInvocations } from './followInvocations';
import { attachments, facts, secretsShown } from './report';
import { inTurn } from '../shared/inTurn';
import type { BugReports } from './standIn';

/** Features that are on by default. On Android the package's own scripts for them warn as they load. */
const unasked = ['IBGAPM', 'IBGFeatureRequests', 'IBGReplies', 'IBGSessionReplay', 'IBGSurveys'];

/** No hand is as strong: the app feels shakes itself. */
const STRONGEST_SHAKE = 1e9;

/**
 * Calls the native module: the package's own `init` would replace the crash reporter's error handlers, and log every
 * request with its token. No event invokes the SDK by itself: to notice screenshots, Android would ask for all photos.
 */
const init = (sdk: typeof Sdk, token: string) => {
  const nativeHalf: InstabugNativeModule = NativeModules.Instabug;
  const { none, shake } = sdk.InvocationEvent;
  // Android's shows no hint of how to report where no event could invoke it.
  const invokedBy = Platform.OS === 'android' ? shake : none;
  // Android takes no call that lacks an argument.
  nativeHalf.init(token, [invokedBy], sdk.LogLevel.none, false, undefined);
  sdk.BugReporting.setShakingThresholdForAndroid(STRONGEST_SHAKE);

  for (const part of unasked) NativeModules[part].setEnabled(false);
  NativeModules.IBGReplies.setPushNotificationsEnabled(false);
  // On Android only its own `init` records requests.
  if (Platform.OS === 'ios') nativeHalf.setNetworkLoggingEnabled(false);
  nativeHalf.setSessionProfilerEnabled(false);
  sdk.default.setTrackUserSteps(false);
  sdk.BugReporting.setReportTypes([sdk.ReportType.bug]);
};

const { start, tell } = inTurn(async ({ token, invokedBy }: Parameters<BugReports['start']>[0]) => {
  const sdk = await import('instabug-reactnative');
  init(sdk, token);
  followInvocations(invokedBy, sdk.default.show);
  return sdk;
});

/** The screens that led to a report, without pictures of them. */
const applySteps = ({ default: { setReproStepsConfig }, ReproStepsMode }: typeof Sdk) => {
  const { disabled, enabledWithNoScreenshots } = ReproStepsMode;
  const steps = facts.hasSteps ? enabledWithNoScreenshots : disabled;
  setReproStepsConfig({ bug: steps, crash: steps, sessionReplay: disabled });
};

/** The view hierarchy holds a picture of each view. Screen recordings stay off: they ask for the microphone. */
const applyAttachments = () =>
  tell(({ BugReporting }) => {
    const { screenshot, extraScreenshot, galleryImage } = attachments.get();
    const isPictured = screenshot && secretsShown.size === 0;
    BugReporting.setEnabledAttachmentTypes(isPictured, extraScreenshot, galleryImage, false);
    BugReporting.setViewHierarchyEnabled(facts.hasViewHierarchy && isPictured);
  });

/** The bug reports through their provider's SDK. */
export const provider: BugReports = {
  start,
  reportError: (error: unknown) =>
    tell(({ CrashReporting }) => {
      const reported = error instanceof Error ? error : new Error(String(error));
      return CrashReporting.reportError(reported);
    }),
  /** At a start the person may not be known yet: it still has them from before. */
  identify: (email, name) => {
    if (email) tell((sdk) => sdk.default.identifyUser(email, name));
  },
  logout: () =>
    tell((sdk) => {
      sdk.default.logOut();
      sdk.default.clearLogs();
      // On Android `clearLogs` keeps the steps, and switching them off removes them.
      const { disabled } = sdk.ReproStepsMode;
      sdk.default.setReproStepsConfig({ all: disabled });
      applySteps(sdk);
    }),
  setScreen: (name) => tell((sdk) => sdk.default.reportScreenChange(name)),
  /** The screen tells its own name. */
  onRouteChange: () => {},
  setReproSteps: (isSent) => {
    facts.hasSteps = isSent;
    tell(applySteps);
  },
  setViewHierarchy: (isSent) => {
    facts.hasViewHierarchy = isSent;
    applyAttachments();
  },
  setAttachments: (kinds) => {
    attachments.set({ ...attachments.get(), ...kinds });
    applyAttachments();
  },
  holdScreenshots: () => {
    const secret = Symbol();
    secretsShown.add(secret);
    applyAttachments();
    return () => {
      secretsShown.delete(secret);
      applyAttachments();
    };
  },
  setCommentRequired: (isRequired) =>
    tell(({ BugReporting, InvocationOption }) =>
      BugReporting.setOptions(isRequired ? [InvocationOption.commentFieldRequired] : []),
    ),
  setWelcomeTexts: ({ title, reportStep }) =>
    tell(({ default: { setString }, StringKey }) => {
      setString(StringKey.welcomeMessageLiveWelcomeStepTitle, title);
      setString(StringKey.welcomeMessageLiveWelcomeStepContent, reportStep);
    }),
  showWelcomeMessage: (mode) =>
    tell(({ default: { setWelcomeMessageMode, showWelcomeMessage }, WelcomeMessageMode }) => {
      if (mode === 'live') showWelcomeMessage(WelcomeMessageMode.live);
      else setWelcomeMessageMode(WelcomeMessageMode.disabled);
    }),
};
