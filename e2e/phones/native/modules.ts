import { animations } from './animations';
import { androidDialogConstants, androidDialogs, iosDialogs } from './dialogs';
import { documentTree } from './documentTree';
import { photo, photoBase64 } from './files';
import { keyValueStorage } from './keyValueStorage';
import { outside } from './outside';
import { complainOf, guarded } from './runtime';
import { isSdk, sdkNamed } from './sdks';
import { silent, specs } from './specs';
import { screenSize } from './views';

const isAndroid = outside.system === 'android';

const size = { ...screenSize, scale: 3, fontScale: 1 };
const pixels = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };

/** What a module tells once, when the scripts first load it. */
const constants: Record<string, object> = {
  PlatformConstants: {
    Version: 35,
    Release: '15',
    Model: 'Phone',
    osVersion: '18.0',
    systemName: 'iOS',
    interfaceIdiom: 'phone',
    isTesting: false,
    reactNativeVersion: { major: 0, minor: 88, patch: 2, prerelease: null },
  },
  DeviceInfo: {
    Dimensions: isAndroid
      ? { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels }
      : { window: size, screen: size },
  },
  SourceCode: { scriptURL: 'file:///app.bundle' },
  AppState: { initialAppState: 'active' },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_SG' },
  StatusBarManager: { HEIGHT: 47, DEFAULT_BACKGROUND_COLOR: 0 },
  SettingsManager: { settings: { AppleLocale: 'en_SG', AppleLanguages: ['en-SG'] } },
  BlobModule: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null },
  RNCSafeAreaContext: {
    initialWindowMetrics: {
      frame: { x: 0, y: 0, ...screenSize },
      insets: { top: 47, right: 0, bottom: 34, left: 0 },
    },
  },
  DialogManagerAndroid: androidDialogConstants,
  KeyboardController: { keyboardBorderRadius: 0 },
  Sovran: { ON_STORE_ACTION: 'onStoreAction' },
};

const yes = async () => true;
const links = { getInitialURL: async () => outside.link ?? null, canOpenURL: yes, openURL: yes };
const capture = async (_view: unknown, { result }: { result?: string }) =>
  result === 'base64' ? photoBase64 : photo().uri;

/** Methods whose answer the scripts need. */
const answering: Record<string, object> = {
  AppState: {
    getCurrentAppState: (tell: (state: object) => void) =>
      outside.soon(() => tell({ app_state: 'active' })),
  },
  Appearance: { getColorScheme: () => 'light' },
  // Android reads a picture's size by name, iOS by place.
  ImageLoader: {
    getSize: async () => Object.assign([480, 360], { width: 480, height: 360 }),
  },
  AlertManager: iosDialogs,
  DialogManagerAndroid: androidDialogs,
  IntentAndroid: links,
  LinkingManager: links,
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,
  NativeDOMCxx: documentTree,
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (run: () => void) => outside.later(guarded(run), 0),
    cancelIdleCallback: outside.forget,
  },
  NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => outside.soon(guarded(run)) },
  NativePerformanceCxx: { now: outside.now },
  ExceptionsManager: {
    reportException: ({ message, stack }: { message: string; stack?: unknown }) =>
      complainOf(`Reported: ${message}`, stack),
  },
  Networking: {
    sendRequest: () => outside.complain('XMLHttpRequest has no stand-in: the app asks by fetch.'),
  },

  AnalyticsReactNative: { getContextInfo: async () => ({ appVersion: '1.0.0' }) },
  CookieManager: { setCookie: yes, clearAll: yes, clearAllStores: yes },
  KeyboardController: { viewPositionInWindow: async () => ({ x: 0, y: 0, ...screenSize }) },
  RNCAsyncStorage: keyValueStorage,
  RNGestureHandlerModule: { install: () => true },
  ChatPushes: { isOwn: async (message: object) => 'intercom_push_type' in message },
  Sovran: { addListener() {}, removeListeners() {} },
  RNViewShot: { captureRef: capture, captureScreen: capture },
};

const hasSdks = outside.sdks !== undefined && outside.sdks !== 'missing';

/** Native halves of the older kind: a package's, and the app's own beside the chat's SDK. */
const withoutSpec = ['Sovran', ...(hasSdks && !isAndroid ? ['ChatPushes'] : [])];
/** A build for people has none of the developer's tools, and an engine without a bridge no timers. */
const leftOut =
  /^(DevLoadingView|LogBox|RedBox|SampleTurbo|JSCHeap|Timing$|UIManager$|Native(Intersection|Mutation)Observer)/;

const made = new Map<string, object | null>();

const make = (name: string) => {
  if (isSdk(name)) return hasSdks ? sdkNamed(name) : null;
  const isThere = (name in specs.modules || withoutSpec.includes(name)) && !leftOut.test(name);
  if (!isThere) return null;
  return {
    ...silent(specs.modules[name]),
    getConstants: () => constants[name] ?? {},
    ...answering[name],
  };
};

const moduleNamed = (name: string) => {
  if (!made.has(name)) made.set(name, make(name));
  return made.get(name);
};

/** React Native's kind of native modules. */
export const installModules = () =>
  Object.assign(globalThis, {
    nativeModuleProxy: new Proxy(
      {},
      { get: (_, name) => (typeof name === 'string' ? moduleNamed(name) : undefined) },
    ),
    __nativeComponentRegistry__hasComponent: () => true,
    RN$LegacyInterop_UIManager_getConstants: () => ({
      RNCMaskedView: { NativeProps: {}, bubblingEventTypes: {}, directEventTypes: {} },
    }),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  });
