import { idIn } from './Id';
import { anything, flag, listReader, number, recordReader, text } from './recordReader';
import type { RecordIn } from './recordReader';

/** Something the person is asked to do, mostly a survey. */
export const readActivity = recordReader('Activity', {
  id: idIn,
  type: text,
  tags: listReader(text),
  priority: number,
  created_date: text,
  complete: flag,
  /** Address to open outside the app. */
  web_link: text,
  /** The questions and answers so far; the survey sheet reads them. */
  details: anything,
});
export interface Activity extends RecordIn<typeof readActivity> {}

/** Whatever else waits for the person asks no questions. */
export const surveysIn = (activities: readonly Activity[]) =>
  activities.filter(({ tags }) => tags?.includes('SURVEY'));
