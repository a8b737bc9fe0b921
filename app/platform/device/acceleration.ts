import { Accelerometer } from 'expo-sensors';

type Acceleration = { x: number; y: number; z: number };

/** One pace for all who listen, as the sensor has no other: a shake is over within four slower steps. */
const EVERY_MS = 100;

/** How the phone is moved, in multiples of gravity. */
export const onAcceleration = (listener: (acceleration: Acceleration) => void) => {
  Accelerometer.setUpdateInterval(EVERY_MS);
  const subscription = Accelerometer.addListener(listener);
  return () => subscription.remove();
};

export const canFeelAcceleration = () => Accelerometer.isAvailableAsync();
