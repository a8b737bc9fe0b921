import { needed, readList, recordReader, text } from '@/core/records/recordReader';
import type { Read, RecordIn } from '@/core/records/recordReader';
import { AppConfig } from '@/core/config/AppConfig';
import { readCatalogueHabit, readUserHabit } from '@/core/records/Habit';
import type { Id } from '@/core/records/Id';
import { fieldOf, isText, listOf } from '@/core/records/readRecord';
import { apiCall } from '@/core/requests/apiCall';
import type { ExtraPayload } from '@/core/requests/apiCall';
import { silent } from '@/core/requests/onFailure';
import * as types from '@/core/store/ActionTypes';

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
      TYPES: {
        requestType: types.HABITS_ADD_INIT,
        successType: types.HABITS_ADD_SUCCESS,
        failureType: types.HABITS_ADD_FAIL,
      },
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
      TYPES: {
        requestType: types.HABITS_FETCH_INIT,
        successType: types.HABITS_FETCH_SUCCESS,
        failureType: types.HABITS_FETCH_FAIL,
      },
    },
    listOfData(readUserHabit),
  );

export const fetchHabitMessages = (userId: string) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      url: `/habit-tracker/v3/reminder/messages?userId=${encodeURIComponent(userId)}`,
      needExtention: false,
      TYPES: {
        requestType: types.MESSAGES_FETCH_INIT,
        successType: types.MESSAGES_FETCH_SUCCESS,
        failureType: types.MESSAGES_FETCH_FAIL,
      },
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
      TYPES: {
        requestType: types.FETCH_ALL_HABITS_INIT,
        successType: types.FETCH_ALL_HABITS_SUCCESS,
        failureType: types.FETCH_ALL_HABITS_FAIL,
      },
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
      TYPES: {
        requestType: types.GET_HABIT_LOG_INIT,
        successType: types.GET_HABIT_LOG_SUCCESS,
        failureType: types.GET_HABIT_LOG_FAIL,
      },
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
      TYPES: {
        requestType: types.SET_HABIT_REMINDER_INIT,
        successType: types.SET_HABIT_REMINDER_SUCCESS,
        failureType: types.SET_HABIT_REMINDER_FAIL,
      },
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
      TYPES: {
        requestType: types.MARK_HABIT_PROGRESS_INIT,
        successType: types.MARK_HABIT_PROGRESS_SUCCESS,
        failureType: types.MARK_HABIT_PROGRESS_FAIL,
      },
    },
    readData,
  );
