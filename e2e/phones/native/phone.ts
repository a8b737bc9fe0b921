import { installEncodings } from './bytes';
import { noteAppState } from './dialogs';
import { expoModuleNamed, installExpo } from './expo';
import { keptUnder } from './keyValueStorage';
import { installModules } from './modules';
import { person } from './person';
import { installRuntime, scripts } from './runtime';
import { askedOfSdks } from './sdks';
import { attendToViews, installViews } from './views';
import { installWorklets } from './worklets';

installEncodings();
installRuntime();
installViews();
installModules();
installWorklets();
installExpo();

const phone = {
  ...person,
  /** A phone asks for the root component as soon as it has read the bundle. */
  start: () =>
    scripts('AppRegistry').runApplication?.(
      'main',
      { rootTag: 1, initialProps: {}, fabric: true },
      1,
    ),
  attendToViews,
  /** What the app keeps in the phone's storage. */
  keptUnder,
  askedOfSdks,
  /** What the native half tells of its own accord; Expo's modules tell it themselves. */
  tell: (event: string, payload: unknown, module?: string) => {
    if (event === 'appStateDidChange') noteAppState(Object(payload).app_state);
    const teller = module ? expoModuleNamed(module) : scripts('RCTDeviceEventEmitter');
    teller?.emit?.(event, payload);
  },
};

export type NativePhone = typeof phone;

Object.assign(globalThis, { phone });
