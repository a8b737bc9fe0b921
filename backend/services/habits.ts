/*
 * Lets a signed-in person choose habits, check in on them, read their log and set reminder times.
 * What each person follows is kept in followedHabits; the handlers change those habits in place
 * and answer with what recordOf makes of them. Requests that carry a user id are held against the
 * session's person first. The /dev route needs no session and replaces a person's whole list.
 */
import {
  catalogue,
  checkIn,
  followedHabits,
  habitWithStreak,
  isActive,
  MOST_ACTIVE,
  newHabit,
  recordOf,
} from '../habits';
import type { Habit } from '../habits';
import { personById } from '../people';
import type { Person } from '../people';
import { listIn, numberIn, oneOfIn, textIn, textsIn } from '../readers';
import { fieldsOf, refuse } from '../service';
import type { Service } from '../service';
import { signedIn } from '../sessions';

const messages = {
  morning: [
    'Good morning! Think of your habit while you brush.',
    'A new day, and one more step towards 21.',
    'Small things, done daily, add up.',
  ],
  evening: [
    'How did it go today? Check in before bed.',
    'Keep your streak going: it takes one tap.',
    'Teeth brushed? Then it is time to check in.',
  ],
};

/**
 * The comparison is strict, so a missing id, or a number in place of a text, is refused like
 * somebody else's id.
 */
const mustBeOneself = (person: Person, id: unknown) => {
  if (person.id !== id) refuse(403, 'Not your account');
};

/**
 * Only this person's habits are searched, so the id of another person's habit gives the same 404
 * as an unknown one.
 */
const habitOf = (person: Person, id?: string) =>
  followedHabits.of(person).find(({ _id }) => _id === id) ?? refuse(404, 'Habit not found');

/**
 * Hours need two digits on a 24-hour clock: 08:30 and 23:59 pass, 8:30 and 24:00 do not.
 */
const timeIn = (fields: Record<string, unknown>, name: string) => {
  const time = textIn(fields, name);
  return /^([01]\d|2[0-3]):[0-5]\d$/.test(time) ? time : refuse(400, `${name} must be HH:mm`);
};

/**
 * A missing or unreadable value makes Date.parse return NaN, which is falsy and so leads to the
 * refusal.
 */
const momentIn = (query: URLSearchParams, name: string) =>
  Date.parse(query.get(name) ?? '') || refuse(400, `${name} must be a date-time`);

const ownHabitIn = (fields: Record<string, unknown>): Habit => ({
  name: oneOfIn(fields, 'name', ['CUSTOM']),
  title: textIn(fields, 'title'),
  description: textIn(fields, 'description'),
});

/**
 * The catalogue's CUSTOM entry cannot be chosen by its id, as it needs a title and description
 * from customUserHabit. Habits from the catalogue come first and the person's own comes last. One
 * unknown id refuses the whole request.
 */
const habitsIn = (fields: Record<string, unknown>): Habit[] => [
  ...textsIn(fields, 'habitIds').map(
    (id) =>
      catalogue.find(({ _id, name }) => _id === id && name !== 'CUSTOM') ??
      refuse(400, `There is no habit ${id}`),
  ),
  ...(fields.customUserHabit ? [ownHabitIn(fieldsOf(fields.customUserHabit))] : []),
];

/** Builds that log send their time as "date". The back-end's own clock counts all the same. */
export const service: Service = {
  routes: {
    'GET /habit-tracker/v3/habits/': signedIn(() => ({ body: { data: catalogue } })),
    'GET /habit-tracker/v3/reminder/messages': signedIn((person, { query }) => {
      mustBeOneself(person, query.get('userId'));
      return { body: { data: messages } };
    }),
    'GET /habit-tracker/v2/user-habits': signedIn((person) => {
      const followed = followedHabits.of(person);
      // Somebody who follows nothing gets a 204 without a body, not an empty list.
      return followed.length > 0 ? { body: { data: followed.map(recordOf) } } : { status: 204 };
    }),
    'POST /habit-tracker/v2/user-habits': signedIn((person, { body }) => {
      mustBeOneself(person, fieldsOf(body).userId);
      const added = habitsIn(fieldsOf(body)).map(newHabit);
      const followed = followedHabits.of(person);
      if (added.length === 0) refuse(400, 'Choose a habit');
      // Habits that are no longer active do not count. The new ones are taken together or not at
      // all: under a limit of 3, two active habits and two new ones make 4, and neither is added.
      if (followed.filter(isActive).length + added.length > MOST_ACTIVE)
        refuse(400, `At most ${MOST_ACTIVE} habits can be active`);
      followed.push(...added);
      return { status: 201, body: { data: added.map(recordOf) } };
    }),
    'GET /habit-tracker/v2/user-habits/:id/log': signedIn((person, { params, query }) => {
      // Both moments are required, and a check-in exactly at either end is part of the result.
      const [start, end] = [momentIn(query, 'start'), momentIn(query, 'end')];
      const logs = habitOf(person, params.id).logs.filter(
        (log) => Date.parse(log) >= start && Date.parse(log) <= end,
      );
      return { body: { data: logs.map((updatedAt) => ({ updatedAt })) } };
    }),
    'POST /habit-tracker/v2/user-habits/:id/log': signedIn((person, { params }) => {
      // The record is built after the check-in, so the reply already includes it.
      const followed = habitOf(person, params.id);
      checkIn(followed);
      return { status: 201, body: { data: recordOf(followed) } };
    }),
    'PATCH /ums/v1/users/:id/habit-reminders': signedIn((person, { params, body }) => {
      mustBeOneself(person, params.id);
      // Both times are read before Object.assign runs, so a bad evening time leaves the morning
      // time unchanged as well.
      Object.assign(person.profile, {
        habitReminderTimeAM: timeIn(fieldsOf(body), 'habitReminderTimeAM'),
        habitReminderTimePM: timeIn(fieldsOf(body), 'habitReminderTimePM'),
      });
      return { body: { data: person.profile } };
    }),

    // Replaces somebody's habits: { person, habits: [{ name, streak, daysAgo }] }.
    'POST /dev/habits': ({ body }) => {
      const person = personById(textIn(fieldsOf(body), 'person')) ?? refuse(404, 'No such person');
      const habits = listIn(fieldsOf(body), 'habits').map((habit) => {
        // The default stands before the spread so that a daysAgo in the request wins; streak has
        // no default.
        const fields = { daysAgo: 1, ...fieldsOf(habit) };
        const [streak, daysAgo] = [numberIn(fields, 'streak'), numberIn(fields, 'daysAgo')];
        return habitWithStreak(textIn(fields, 'name'), streak, daysAgo);
      });
      // The old habits are replaced only once every entry has been read, so a bad entry leaves
      // them in place.
      followedHabits.set(person, habits);
      return { body: { data: habits.map(recordOf) } };
    },
  },
};
