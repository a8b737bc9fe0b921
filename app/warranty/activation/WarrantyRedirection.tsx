import { useEffect, useEffectEvent, useState } from 'react';

import { Page } from '@/components/layout/Page';
import { resetRoot } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { isBody } from '@/core/requests/answers';
import { useSend } from '@/core/requests/useSend';
import { store } from '@/core/store/store';
import { inProfile } from '@/shell/shared/navigationFunctions';

import { WARRANTY_ACTIVATION_ERROR_CODE } from '../warrantyConstants';
import { getProductAndVariants, getUserWarrantyDevices } from '../warrantyRequests';
import { activate } from './activate';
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

/** Every way into the warranty passes here. It picks the first screen, and makes room for it. */
export const WarrantyRedirection = ({ navigation, route }: ScreenProps<'WarrantyRedirection'>) => {
  const { fromSignInScreen = false, entryPoint = '' } = route.params ?? {};
  const { send } = useSend();
  const [unloadedId, setUnloadedId] = useState<string>();

  const openForm = (more?: { isWarrantyActivationFailed: boolean }) =>
    navigation.replace('ActivateWarranty', { fromScreen: 'LoadingScreen', entryPoint, ...more });

  const callWarrantyActivationApiAndRedirect = (input: ActivationInput) =>
    send(() => activatePending(input), {
      onSuccess: ({ id, isLoaded }) => (isLoaded ? openActivatedDevice(id) : setUnloadedId(id)),
      onFailure: (error) =>
        openForm({
          isWarrantyActivationFailed: reportFailure(
            error,
            WARRANTY_ACTIVATION_ERROR_CODE,
            input.serialNo,
          ),
        }),
    });

  const handleRedirection = useEffectEvent(async () => {
    const { auth, warranty } = store.getState();
    // The serial number waits in memory only: a restart on the way through the sign-in loses it.
    if (auth.token && fromSignInScreen && warranty.serialNo)
      return callWarrantyActivationApiAndRedirect(warranty);
    if (auth.token)
      await send(getUserWarrantyDevices, {
        onSuccess: (devices) =>
          devices.length > 0 ? resetRoot(inProfile('MyWarranty', { entryPoint })) : openForm(),
        onFailure: () => openForm(),
      });
    else openForm();
    return getProductAndVariants();
  });
  useEffect(() => {
    void handleRedirection();
  }, []);

  if (unloadedId !== undefined) return <DeviceNotLoaded deviceId={unloadedId} />;
  return <Page isLoading />;
};
