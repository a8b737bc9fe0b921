import type { AnyScreenProps } from '@/core/navigation/ScreenProps';

import { lazyScreen } from './lazyScreen';
import { screens } from './screens';

/** What the root's route "NewHome" shows; the home screen is the route of that name in the first tab. */
export const Tabs = lazyScreen<AnyScreenProps, 'BottomNavigator'>(
  () => import('./BottomNavigator'),
  'BottomNavigator',
);

/** The tabs, and the screens that cover them. */
export const rootScreens = { ...screens.root, NewHome: Tabs };
