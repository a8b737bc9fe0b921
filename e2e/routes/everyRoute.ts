import type { RouteName } from '@/core/navigation/params/Routes';

import type { accounts } from './accounts.walk';
import type { appointments } from './appointments.walk';
import type { assessment } from './assessment.walk';
import type { dashboard } from './dashboard.walk';
import type { habits } from './habits.walk';
import type { home } from './home.walk';
import type { journey } from './journey.walk';
import type { photos } from './photos.walk';
import type { progress } from './progress.walk';
import type { referral } from './referral.walk';
import type { retainers } from './retainers.walk';
import type { shell } from './shell.walk';
import type { shop } from './shop.walk';
import type { staff } from './staff.walk';
import type { warranty } from './warranty.walk';
import type { wearTime } from './wearTime.walk';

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
