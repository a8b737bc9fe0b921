import { navigator } from './navigationService';

const currentKey = () => navigator?.getCurrentRoute()?.key;

/**
 * Notes the screen in front, and gives a way to ask later whether it still is: what a tap there was to
 * open has lapsed once the person has gone on, gone back or covered it.
 */
export const notePlace = () => {
  const key = currentKey();
  return () => key === currentKey();
};
