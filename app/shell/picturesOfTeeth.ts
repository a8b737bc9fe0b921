import type { RouteName } from '@/core/navigation/params/Routes';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { photosScreens } from './screenTables/photos';

const others: readonly RouteName[] = [
  'OBTCamera',
  'PatientPhotos',
  'PictureViewer',
  'SmileProfile',
  'TMMyProgress',
];
const routes = new Set<string>([...Object.keys(photosScreens), ...others]);

let letGo: (() => void) | undefined;

/** Where photos of teeth show, a report begins without a picture of the screen. People may still add one. */
export const keepTeethOutOfReports = (route = '') => {
  const earlier = letGo;
  letGo = routes.has(route) ? bugReports.holdScreenshots() : undefined;
  earlier?.();
};
