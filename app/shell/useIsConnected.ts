import { useEffect, useState } from 'react';

import { getNetworkState, useNetworkState } from '@/platform/device/networkState';
import type { NetworkState } from '@/platform/device/networkState';

/** Whether the phone has a connection. Somebody who has just found one may say so. */
export const useIsConnected = () => {
  const network = useNetworkState();
  const [found, setFound] = useState<{ isConnected: boolean; during: NetworkState }>();
  const isUnknown = network.type === 'unknown';

  useEffect(() => {
    if (!isUnknown) return;
    let isCurrent = true;
    void getNetworkState().then(({ isConnected }) => {
      if (isCurrent) setFound({ isConnected: isConnected === true, during: network });
    });
    return () => {
      isCurrent = false;
    };
  }, [isUnknown, network]);

  const isConnected =
    found?.during === network ? found.isConnected : isUnknown || network.isConnected === true;
  const setIsConnected = (nowConnected: boolean) =>
    setFound({ isConnected: nowConnected, during: network });
  return [isConnected, setIsConnected] as const;
};
