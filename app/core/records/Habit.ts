import { idIn } from './Id';
import { needed, number, recordReader, text } from './recordReader';
import type { RecordIn } from './recordReader';

/** An entry of the catalogue. Of the names, "SLEEP" and "CUSTOM" mean something to the app. */
export const readCatalogueHabit = recordReader('CatalogueHabit', {
  _id: needed(idIn),
  name: text,
  title: text,
  description: text,
});
export interface CatalogueHabit extends RecordIn<typeof readCatalogueHabit> {}

/** The first day of a run of reminders. */
export type ScheduleDay = 'SCHEDULE_TODAY' | 'SCHEDULE_TOMORROW';

export const readUserHabit = recordReader('UserHabit', {
  _id: needed(idIn),
  status: text,
  habit: recordReader('habit', {
    name: text,
    title: text,
    description: text,
  }),
  streakCount: number,
  /** Absent before the first check-in. */
  lastLogDate: text,
  createdAt: text,
});
export interface UserHabit extends RecordIn<typeof readUserHabit> {}
