import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { useEffect } from 'react';
import type { RefObject } from 'react';
import { Platform } from 'react-native';
import type { ViewInstance } from 'react-native';

import { onAcceleration } from '../device/acceleration';
import { turnOf } from './deviceTurn';
import type { DeviceTurn } from './deviceTurn';

// A picture stands upright when it is turned against the phone.
const locks = {
  'LANDSCAPE-LEFT': OrientationLock.LANDSCAPE_RIGHT,
  'LANDSCAPE-RIGHT': OrientationLock.LANDSCAPE_LEFT,
  PORTRAIT: OrientationLock.PORTRAIT_UP,
} satisfies Record<DeviceTurn, OrientationLock>;

const lock = (turn: DeviceTurn) => {
  lockAsync(locks[turn]).catch(() => undefined);
};

// iOS measures the pull, Android what holds against it.
const upwards = Platform.OS === 'ios' ? -1 : 1;

/**
 * Lets a page turn with the phone, even where the phone's own rotation is locked. Gives what puts
 * the app upright again, to be called before the page closes.
 */
export const useWholeScreen = (
  _page: RefObject<ViewInstance | null>,
  _onLeave: () => void,
): (() => void) => {
  useEffect(() => {
    let turn: DeviceTurn = 'PORTRAIT';
    const stopFeeling = onAcceleration(({ x, y, z }) => {
      const next = turnOf({ x: x * upwards, y: y * upwards, z }, turn);
      if (next !== turn) lock(next);
      turn = next;
    });
    return () => {
      stopFeeling();
      lock('PORTRAIT');
    };
  }, []);

  return () => lock('PORTRAIT');
};
