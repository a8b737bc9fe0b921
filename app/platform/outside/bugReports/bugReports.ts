import { usesSdk } from '../services';
import { provider } from './provider';
import { standIn } from './standIn';
import type { BugReports } from './standIn';

/** Problems that people report from where they met them, and errors that the app met by itself. */
export const bugReports: BugReports = usesSdk('bug-reports') ? provider : standIn;
