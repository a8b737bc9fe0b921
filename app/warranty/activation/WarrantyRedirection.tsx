import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { Page } from '@/components/layout/Page';
import { inProfile } from '@/core/navigation/landings';
import { resetRoot } from '@/core/navigation/navigationService';
import { notePlace } from '@/core/navigation/place';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { isBody } from '@/core/requests/answers';
import { useSend } from '@/core/requests/useSend';
import { store } from '@/core/store/store';

import { WARRANTY_ACTIVATION_ERROR_CODE } from '../warrantyConstants';
import { getProductAndVariants, getUserWarrantyDevices } from '../warrantyRequests';
import { activate, tellActivated } from './activate';
import type { Activated } from './activate';
import {
  NO_INPUT,
  openActivatedDevice,
  reportFailure,
  setActivateWarrantyInput,
} from './activationSteps';
import type { ActivationInput } from './activationSteps';
import { DeviceNotLoaded } from './DeviceNotLoaded';

const activatePending = async (input: ActivationInput) => {
  const device = await activate(input);
  if (isBody(device)) setActivateWarrantyInput(NO_INPUT);
  return device;
};

/**
 * Every way into the warranty passes here. It picks the first screen, and makes room for it; whoever was
 * elsewhere when it could is led on when they come back.
 */
export const WarrantyRedirection = ({ navigation, route }: ScreenProps<'WarrantyRedirection'>) => {
  const { fromSignInScreen = false, entryPoint = '' } = route.params ?? {};
  const { send } = useSend();
  const [unloaded, setUnloaded] = useState<Activated>();

  const openForm = (more?: { isWarrantyActivationFailed: boolean }) =>
    navigation.replace('ActivateWarranty', { fromScreen: 'LoadingScreen', entryPoint, ...more });

  const handleRedirection = useEffectEvent(async () => {
    const { auth, warranty } = store.getState();
    const isHere = notePlace();
    // The serial number waits in memory only: a restart on the way through the sign-in loses it.
    if (auth.token && fromSignInScreen && warranty.serialNo) {
      await send(() => activatePending(warranty), {
        leadOn: (activated) =>
          activated.device ? openActivatedDevice(activated.device) : setUnloaded(activated),
        tellElsewhere: tellActivated,
        onFailure: (error) => {
          const isWarrantyActivationFailed = reportFailure(
            error,
            WARRANTY_ACTIVATION_ERROR_CODE,
            warranty.serialNo,
            isHere(),
          );
          if (isHere()) openForm({ isWarrantyActivationFailed });
          else setActivateWarrantyInput(NO_INPUT);
        },
      });
      return;
    }
    if (auth.token)
      await send(() => getUserWarrantyDevices(), {
        leadOn: (devices) =>
          devices.length > 0 ? resetRoot(inProfile('MyWarranty', { entryPoint })) : openForm(),
        onFailure: () => isHere() && openForm(),
      });
    else openForm();
    void getProductAndVariants();
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !unloaded) void handleRedirection();
  }, [isFocused, unloaded]);

  if (unloaded) return <DeviceNotLoaded activated={unloaded} />;
  return <Page isLoading />;
};
