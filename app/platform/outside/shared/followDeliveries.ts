import { AppState } from 'react-native';

import { isRecord } from '../../shared/records';
import { standInAddress } from '../services';
import type { OutsideService } from '../services';
import { askService } from './askService';
import type { Answer } from './askService';
import { installationId } from './installationId';

// The app's first screen comes first.
const FIRST_AFTER = 1000;
const SHORTEST_PAUSE = 2000;
const LONGEST_PAUSE = 30000;

/**
 * Asks the service, for as long as the app is in front, what it has for this installation. What was
 * sent while the app was closed comes with the first answer.
 */
export const followDeliveries = (
  service: OutsideService,
  onDelivery: (delivery: Answer) => void,
) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stopped = !standInAddress(service);
  let pause = SHORTEST_PAUSE;

  const ask = async () => {
    if (AppState.currentState !== 'background') {
      try {
        const installation = await installationId();
        const answer = await askService(service, `/deliveries?installation=${installation}`, {
          method: 'GET',
        });
        pause = SHORTEST_PAUSE;
        const deliveries = answer?.deliveries;
        if (!stopped && Array.isArray(deliveries)) deliveries.filter(isRecord).forEach(onDelivery);
      } catch {
        pause = Math.min(pause * 2, LONGEST_PAUSE);
      }
    }
    if (!stopped) timer = setTimeout(ask, pause);
  };

  if (!stopped) timer = setTimeout(ask, FIRST_AFTER);
  return () => {
    stopped = true;
    clearTimeout(timer);
  };
};
