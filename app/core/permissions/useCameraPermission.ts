import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { Logger } from '@/core/logging/Logger';
import { checkPermission, openAppSettings } from '@/platform/device/permissions';
import type { PermissionState } from '@/platform/device/permissions';

import { askForPermission } from './permissions';

const openSettings = () =>
  openAppSettings().catch((error: unknown) => Logger.error(error, 'Opening the settings failed'));

/** Asks for the camera when the screen opens. `grant` asks again, or leads to the settings where only they can. */
export const useCameraPermission = () => {
  const [state, setState] = useState<PermissionState>();

  useEffect(() => {
    const fail = (error: unknown) => {
      Logger.error(error, 'Camera permission init failed');
      setState('denied');
    };
    askForPermission('camera').then(setState, fail);
    // People come back from the settings.
    const returns = AppState.addEventListener('change', (next) => {
      if (next === 'active') checkPermission('camera').then(setState, fail);
    });
    return () => returns.remove();
  }, []);

  const grant = async () => {
    try {
      const answer = await askForPermission('camera');
      setState(answer);
      if (answer === 'blocked') await openSettings();
    } catch (error) {
      Logger.error(error, 'Camera permission request failed');
      await openSettings();
    }
  };

  return {
    isKnown: state !== undefined,
    isGranted: state === 'granted',
    grant: () => void grant(),
  };
};
