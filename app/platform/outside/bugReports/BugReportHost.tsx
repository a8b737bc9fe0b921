import { useCode } from '../../device/useCode';
import { showNotOpened } from '../shared/showNotOpened';
import { page } from './report';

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
