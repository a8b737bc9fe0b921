import type { Routes } from '@/core/navigation/params/Routes';
import type { Screen, ScreenTable } from '@/core/navigation/ScreenProps';
import { screensByTab } from '@/core/navigation/tabRoutes';

import { accountsScreens } from './screenTables/accounts';
import { appointmentsScreens } from './screenTables/appointments';
import { assessmentScreens } from './screenTables/assessment';
import { dashboardScreens } from './screenTables/dashboard';
import { habitsScreens } from './screenTables/habits';
import { homeScreens } from './screenTables/home';
import { journeyScreens } from './screenTables/journey';
import { photosScreens } from './screenTables/photos';
import { progressScreens } from './screenTables/progress';
import { referralScreens } from './screenTables/referral';
import { retainersScreens } from './screenTables/retainers';
import { shellScreens } from './screenTables/shell';
import { shopScreens } from './screenTables/shop';
import { staffScreens } from './screenTables/staff';
import { warrantyScreens } from './screenTables/warranty';
import { wearTimeScreens } from './screenTables/wearTime';

/** The screen of every route. */
export const screenOfRoute: ScreenTable<Routes> = {
  ...accountsScreens,
  ...appointmentsScreens,
  ...assessmentScreens,
  ...dashboardScreens,
  ...habitsScreens,
  ...homeScreens,
  ...journeyScreens,
  ...photosScreens,
  ...progressScreens,
  ...referralScreens,
  ...retainersScreens,
  ...shellScreens,
  ...shopScreens,
  ...staffScreens,
  ...warrantyScreens,
  ...wearTimeScreens,
};

// A navigator gives each screen the route that it stands under in its table.
// eslint-disable-next-line @typescript-eslint/consistent-type-assertions
const entries = Object.entries(screenOfRoute) as [string, Screen][];

const only = (names: readonly string[]) =>
  Object.fromEntries(entries.filter(([name]) => names.includes(name)));

const inTabs: readonly string[] = Object.values(screensByTab).flat();

/** The screens by the stack that holds them. Only the navigators read this. */
export const screens = {
  root: Object.fromEntries(entries.filter(([name]) => !inTabs.includes(name))),
  home: only(['NewHome', ...screensByTab.NewHome]),
  // Markets that buy in the app have no shop tab: there the root's confirmation opens.
  shop: only([...screensByTab.Shop, 'OrderConfirmation']),
  camera: only(screensByTab.Camera),
  // An order opens above the list of orders, and above the tabs from everywhere else.
  profile: only([...screensByTab.Profile, 'OrderDetails']),
} satisfies Record<string, Readonly<Record<string, Screen>>>;
