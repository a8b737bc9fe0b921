import { useCode } from '../../device/useCode';
import { usesSdk } from '../services';
import { showNotOpened } from '../shared/showNotOpened';
import { provider } from './provider';
import { page } from './report';
import { standIn } from './standIn';
import type { BugReports } from './standIn';

/** Problems that people report from where they met them, and errors that the app met by itself. */
export const bugReports: BugReports = usesSdk('bug-reports') ? provider : standIn;

const loadPages = () => import('./ReportPages');

/** Draws the stand-in's form and welcome message over the app while one of them is open. */
export const BugReportHost = () => {
  const shown = page.use();
  const code = useCode(loadPages, shown !== 'closed', () => {
    page.set('closed');
    if (shown === 'form') showNotOpened();
  });
  return code && shown !== 'closed' ? <code.default /> : null;
};
