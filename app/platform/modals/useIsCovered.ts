import { use, useSyncExternalStore } from 'react';

import { LayersContext } from './layers';

const hearNothing = () => () => {};

/** Whether anything but a toast lies over the screens: a sheet, an alert, the chat, a web page. */
export const useIsCovered = () => {
  const host = use(LayersContext);
  return useSyncExternalStore(
    host?.subscribe ?? hearNothing,
    () => host?.get().stack.some(({ level }) => level !== 'notice') ?? false,
  );
};
