/*
 * Takes bug reports and errors from the app and keeps them under the comment or message they
 * carry. Both routes go through received first.
 */
import { fieldsOf, refuse } from '../../service';
import type { Call, Service } from '../../service';
import { encryptedAppSetting } from './appSettings';
import { keepSent } from './sent';

/**
 * Checks the token before it reads the body, so a call with an unknown token is refused before
 * anything is kept. The token of either platform is accepted.
 */
const received = ({ headers, body }: Call) => {
  const tokens = ['INSTABUG_APP_TOKEN_ANDROID', 'INSTABUG_APP_TOKEN_IOS'].map(encryptedAppSetting);
  if (!tokens.includes((headers.authorization ?? '').replace('Bearer ', '')))
    refuse(401, 'Unknown app token');
  return fieldsOf(body);
};

export const bugReportRoutes: Service['routes'] = {
  'POST /outside/bug-reports/reports': (call) => {
    const report = received(call);
    keepSent('bugReports', 'report', String(report.comment), report);
    return { status: 201, body: { received: true } };
  },
  'POST /outside/bug-reports/errors': (call) => {
    const error = received(call);
    keepSent('bugReports', 'error', String(error.message), error);
    return { status: 201, body: { received: true } };
  },
};
