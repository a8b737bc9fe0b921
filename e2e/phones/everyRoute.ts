import type { RouteName } from '@/core/navigation/routes';

import type { accounts } from './routes/accounts.walk';
import type { appointments } from './routes/appointments.walk';
import type { assessment } from './routes/assessment.walk';
import type { dashboard } from './routes/dashboard.walk';
import type { habits } from './routes/habits.walk';
import type { home } from './routes/home.walk';
import type { journey } from './routes/journey.walk';
import type { photos } from './routes/photos.walk';
import type { progress } from './routes/progress.walk';
import type { referral } from './routes/referral.walk';
import type { retainers } from './routes/retainers.walk';
import type { shell } from './routes/shell.walk';
import type { shop } from './routes/shop.walk';
import type { staff } from './routes/staff.walk';
import type { warranty } from './routes/warranty.walk';
import type { wearTime } from './routes/wearTime.walk';

type Walked = keyof (typeof accounts &
  typeof appointments &
  typeof assessment &
  typeof dashboard &
  typeof habits &
  typeof home &
  typeof journey &
  typeof photos &
  typeof progress &
  typeof referral &
  typeof retainers &
  typeof shell &
  typeof shop &
  typeof staff &
  typeof warranty &
  typeof wearTime);

type None<Left extends never> = Left;

/** Does not compile while a route is in no feature's walk. */
export type NotWalked = None<Exclude<RouteName, Walked>>;
