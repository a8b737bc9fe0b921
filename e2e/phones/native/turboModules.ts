import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { makePhoto } from './expoModules';
import { specs } from './specs';

export const windowSize = { width: 390, height: 844 };

/** Every method that the module declares, doing nothing. */
const silent = (name: string) =>
  Object.fromEntries(
    (specs.modules[name] ?? []).map(({ name: method, typeAnnotation }) => {
      const isAsync = typeAnnotation.returnTypeAnnotation?.type === 'PromiseTypeAnnotation';
      return [method, () => (isAsync ? Promise.resolve() : undefined)];
    }),
  );

const asyncStorage = (stored: Readonly<Record<string, string>>) => {
  const values = new Map(Object.entries(stored));
  const answer = (done: (error: null, result: unknown) => void, result?: unknown) =>
    void Promise.resolve().then(() => done(null, result));
  type Done = Parameters<typeof answer>[0];
  return {
    multiGet: (keys: string[], done: Done) =>
      answer(
        done,
        keys.map((key) => [key, values.get(key) ?? null]),
      ),
    multiSet: (pairs: [string, string][], done: Done) =>
      answer(
        done,
        pairs.forEach(([key, value]) => values.set(key, value)),
      ),
    multiRemove: (keys: string[], done: Done) =>
      answer(
        done,
        keys.forEach((key) => values.delete(key)),
      ),
    getAllKeys: (done: Done) => answer(done, [...values.keys()]),
    clear: (done: Done) => answer(done, values.clear()),
  };
};

const withConstants = (constants: object) => ({ ...constants, getConstants: () => constants });
const capture = async (...given: unknown[]) => {
  const { uri } = await makePhoto();
  const { result } = Object(given.at(-1));
  return result === 'base64' ? readFileSync(join(__dirname, 'photo.jpg'), 'base64') : uri;
};
const yes = async () => true;

/** React Native's kind of native modules, by name. One that has to answer something is told here. */
export const turboModules = (stored: Readonly<Record<string, string>>) => {
  const size = { ...windowSize, scale: 3, fontScale: 1 };
  const answering: Record<string, object> = {
    DeviceInfo: withConstants({ Dimensions: { window: size, screen: size } }),
    PlatformConstants: withConstants({
      Version: 35,
      osVersion: '18.0',
      interfaceIdiom: 'phone',
      isTesting: true,
      reactNativeVersion: { major: 0, minor: 85, patch: 3 },
    }),
    RNCAsyncStorage: asyncStorage(stored),
    RNCSafeAreaContext: withConstants({
      initialWindowMetrics: {
        frame: { x: 0, y: 0, ...windowSize },
        insets: { top: 47, right: 0, bottom: 34, left: 0 },
      },
    }),
    KeyboardController: {
      ...withConstants({ keyboardBorderRadius: 0 }),
      viewPositionInWindow: async () => ({ x: 0, y: 0, ...windowSize }),
    },
    // Android reads a picture's size by name, iOS by place.
    ImageLoader: { getSize: async () => Object.assign([480, 360], { width: 480, height: 360 }), prefetchImage: yes },
    RNGestureHandlerModule: { install: () => true },
    RNViewShot: { captureRef: capture, captureScreen: capture },
    CookieManager: { setCookie: yes, clearAll: yes, clearAllStores: yes },
    RNSentry: {
      initNativeSdk: yes,
      captureEnvelope: yes,
      fetchNativeRelease: async () => ({ id: 'app', version: '1.0.0', build: '1' }),
    },
    AnalyticsReactNative: { getContextInfo: async () => ({ appVersion: '1.0.0' }) },
    Sovran: { ...withConstants({ ON_STORE_ACTION: 'onStoreAction' }), addListener() {}, removeListeners() {} },
  };
  const names = new Set([...Object.keys(specs.modules), ...Object.keys(answering)]);
  return [...names].map((name) => [name, { ...silent(name), ...answering[name] }] as const);
};
