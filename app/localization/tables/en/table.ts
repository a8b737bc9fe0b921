import { accounts } from './accounts';
import { appointments } from './appointments';
import { assessment } from './assessment';
import { components } from './components';
import { dashboard } from './dashboard';
import { habits } from './habits';
import { home } from './home';
import { journey } from './journey';
import { photos } from './photos';
import { progress } from './progress';
import { referral } from './referral';
import { retainers } from './retainers';
import { shared } from './shared';
import { shell } from './shell';
import { shop } from './shop';
import { staff } from './staff';
import { treatment } from './treatment';
import { warranty } from './warranty';
import { wearTime } from './wearTime';

/** Every text of the app. The other tables hold the same keys in the same order. */
export const table = {
  // Without a prototype, browsers fill an object of this size three times as fast.
  __proto__: null,
  ...accounts,
  ...appointments,
  ...assessment,
  ...components,
  ...dashboard,
  ...habits,
  ...home,
  ...journey,
  ...photos,
  ...progress,
  ...referral,
  ...retainers,
  ...shared,
  ...shell,
  ...shop,
  ...staff,
  ...treatment,
  ...warranty,
  ...wearTime,
};

export type TextTable = Omit<typeof table, '__proto__'>;
