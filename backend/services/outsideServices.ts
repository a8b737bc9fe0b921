import type { Service } from '../service';
import { analyticsRoutes } from './outside/analytics';
import { attributionRoutes } from './outside/attribution';
import { bugReportRoutes } from './outside/bugReports';
import { crashReportRoutes } from './outside/crashReports';
import { crmRoutes } from './outside/crm';
import { featureFlagRoutes } from './outside/featureFlags';
import { lineRoutes } from './outside/line';
import { messengerRoutes } from './outside/messenger';
import { overviewRoutes } from './outside/overview';
import { paymentRoutes } from './outside/payments';

/** Stands in for the outside services that the app sends to, and shows what they received. */
export const service: Service = {
  routes: {
    ...crmRoutes,
    ...attributionRoutes,
    ...messengerRoutes,
    ...bugReportRoutes,
    ...lineRoutes,
    ...paymentRoutes,
    ...crashReportRoutes,
    ...analyticsRoutes,
    ...featureFlagRoutes,
    ...overviewRoutes,
  },
};
