import { AppConfig } from '@/core/config/AppConfig';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { write, writeError } from './developerConsole';
import { SentryService } from './SentryService';

export const Logger = {
  /** For developers: other builds write nothing. */
  log: (...values: unknown[]) => {
    if (AppConfig.DEBUG) write(...values);
  },

  /** Tells the crash and bug reporters in every build: never hand it a token or a request's body. */
  error: (error: unknown, label = '') => {
    if (AppConfig.DEBUG) writeError(label, error);
    SentryService.captureExceptionInSentry(error);
    bugReports.reportError(error);
  },
};
