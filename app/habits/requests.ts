import { needed, readList, recordReader, text } from '@/core/records/recordReader';
import type { Read, RecordIn } from '@/core/records/recordReader';
import { AppConfig } from '@/core/config/AppConfig';
import { readCatalogueHabit, readUserHabit } from '@/core/records/Habit';
import type { Id } from '@/core/records/Id';
import { fieldOf, isText, listOf } from '@/core/records/readRecord';
import { apiCall } from '@/core/requests/apiCall';
import type { ExtraPayload } from '@/core/requests/apiCall';
import { silent } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';

const USER_HABITS = '/habit-tracker/v2/user-habits';

type NewHabits = {
  userId: Id;
  habitIds: readonly Id[];
  customUserHabit?: { name: 'CUSTOM'; title: string; description: string };
};

const readHabitLog = recordReader('HabitLog', { updatedAt: needed(text) });
export interface HabitLog extends RecordIn<typeof readHabitLog> {}

export type ReminderMessages = Record<'morning' | 'evening', readonly string[]>;

const listOfData =
  <Item>(read: Read<Item>) =>
  (body: unknown) => ({ data: readList(fieldOf(body, 'data'), read) });

const readData = (body: unknown) => ({ data: fieldOf(body, 'data') });

/** Test builds name the phone's time, so that testers can move through the days. */
const dateSuffix = () =>
  AppConfig.DEBUG ? `?date=${new Date().toISOString().replace(/[-:.]/g, '')}` : '';

const logOf = (habitId: Id) => `${USER_HABITS}/${encodeURIComponent(habitId)}/log`;

/** Without an alert: what seems to have failed may have arrived. */
export const addHabit = (record: NewHabits) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data: record },
      url: USER_HABITS,
      needExtention: false,
      extraPayload: silent,
      TYPES: phasesOf('HABITS_ADD'),
    },
    readData,
  );

/** Refills the store's habits too. */
export const fetchHabits = (extraPayload?: ExtraPayload) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      url: `${USER_HABITS}${dateSuffix()}`,
      needExtention: false,
      ifNone: {},
      extraPayload,
      TYPES: phasesOf('HABITS_FETCH'),
    },
    listOfData(readUserHabit),
  );

export const fetchHabitMessages = (userId: string) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      url: `/habit-tracker/v3/reminder/messages?userId=${encodeURIComponent(userId)}`,
      needExtention: false,
      TYPES: phasesOf('MESSAGES_FETCH'),
    },
    (body): { data: ReminderMessages } => {
      const textsOf = (part: string) => listOf(fieldOf(fieldOf(body, 'data'), part), isText);
      return { data: { morning: textsOf('morning'), evening: textsOf('evening') } };
    },
  );

export const getHabitsList = () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      url: '/habit-tracker/v3/habits/',
      needExtention: false,
      TYPES: phasesOf('FETCH_ALL_HABITS'),
    },
    listOfData(readCatalogueHabit),
  );

export const getHabitLogs = (
  habitId: Id,
  start: string,
  end: string,
  extraPayload?: ExtraPayload,
) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      url: `${logOf(habitId)}?start=${encodeURIComponent(start)}&end=${encodeURIComponent(end)}`,
      needExtention: false,
      extraPayload,
      TYPES: phasesOf('GET_HABIT_LOG'),
    },
    listOfData(readHabitLog),
  );

/** The times are "HH:mm". It shows no alert either. */
export const setHabitReminderTime = (userId: Id, morning: string, evening: string) =>
  apiCall(
    {
      API_CALL: {
        method: 'PATCH',
        data: JSON.stringify({ habitReminderTimeAM: morning, habitReminderTimePM: evening }),
      },
      url: `/users/${encodeURIComponent(userId)}/habit-reminders`,
      service: 'UMS',
      extraPayload: silent,
      TYPES: phasesOf('SET_HABIT_REMINDER'),
    },
    readData,
  );

/** Shows no alert: a second check-in of a day is refused with 409, and that is no failure. */
export const updateProgress = (habitId: Id) =>
  apiCall(
    {
      API_CALL: { method: 'POST' },
      url: `${logOf(habitId)}${dateSuffix()}`,
      needExtention: false,
      extraPayload: silent,
      TYPES: phasesOf('MARK_HABIT_PROGRESS'),
    },
    readData,
  );
