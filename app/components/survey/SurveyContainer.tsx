/** The name under which screens know the survey sheet; its alerts are the app's own. */
export { Survey as SurveyContainer } from './Survey';
