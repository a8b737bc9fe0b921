/*
 * Keeps a list of notifications for each person and serves it to whoever is signed in: a paged
 * list, counts, read marks and reminder settings. What is listed or counted passes through
 * arrived, which holds back rows dated in the future, so a scheduled reminder is simply a row
 * pushed ahead of its time. The routes push into the array that inboxes.of hands out and edit its
 * rows in place, so they count on getting the same array at the next call.
 */
import { randomUUID } from 'node:crypto';

import { activitiesOf, makeSurvey, surveyTypes } from '../activities';
import { at, dateOnly, now, nowIso } from '../clock';
import { personById } from '../people';
import type { Person } from '../people';
import { instantIn, oneOfIn, textIn } from '../readers';
import { fieldsOf, perPerson, refuse } from '../service';
import type { Service } from '../service';
import { signedIn } from '../sessions';
import { courseOf } from '../treatments';
import { command } from './outside/html';

type Notification = {
  id: string;
  message_title: string;
  message: string;
  notification_date: string;
  is_read: boolean;
  image: string;
  url: string;
  type: string;
  context: { survey?: { survey_id: string; type: string } };
};

const pageSize = 10;

/**
 * Each row gets an id of its own and starts unread. Because more is spread last, it wins over any
 * default above it, is_read and context included.
 */
const notice = (
  message_title: string,
  message: string,
  notification_date: string,
  more: Partial<Notification> = {},
): Notification => ({
  id: randomUUID(),
  message_title,
  message,
  notification_date,
  is_read: false,
  image: '',
  url: '',
  type: 'NOTIFICATION',
  context: {},
  ...more,
});

/**
 * The type stands twice: arrived filters on the one on the row, and the context names it together
 * with the survey's id.
 */
const surveyNotice = (survey_id: string, daysAgo: number) =>
  notice('How did we do?', 'Two questions, one minute.', at(-daysAgo, '09:00'), {
    type: 'NPS_SURVEY',
    context: { survey: { survey_id, type: 'NPS_SURVEY' } },
  });

const tips = [
  ['Keep your aligners in for 22 hours', 'Take them out only to eat, drink and brush your teeth.'],
  ['Rinse, do not boil', 'Hot water bends aligners. Clean them with a soft brush and cool water.'],
  ['Travelling soon?', 'Take the next two sets of aligners with you, and your case.'],
] as const;

/**
 * Keyed by the id of the person. The values are functions, so that ids and dates are worked out
 * when an inbox is filled and not when the module loads.
 */
const firstNotifications: Record<string, () => Notification[]> = {
  wira: () => [
    notice('Time to switch', 'Your next aligner is due today.', at(0, '00:30'), {
      type: 'ALIGNER_SWITCH',
    }),
    notice('Your visit is booked', 'Dr. Grace Lim sees you next week.', at(-1, '16:20'), {
      type: 'APPOINTMENT_CONFIRMED_BY_CLINIC',
    }),
    ...Array.from({ length: 12 }, (_, index) => {
      // The remainder walks through the three tips again and again: index 4 takes the second tip,
      // dated 4 + 4 * 6 = 28 days back. With the two rows above, this inbox holds 14 rows, enough
      // to need a second page.
      const [title, message] = tips[index % tips.length] ?? tips[0];
      // Only the newest tip is unread and has a picture and a link; for the others the spread of
      // false adds nothing.
      return notice(title, message, at(-4 - index * 6, '09:00'), {
        is_read: index > 0,
        ...(index === 0 && {
          image: '{backend}/pictures/products/retainers/WHITE/tile.png',
          url: '{backend}/website/aligner-care',
        }),
      });
    }),
  ],
  farah: () => [
    notice('New photos to look at', 'Mei Ling Goh has sent her switch photos.', at(-1, '21:05')),
    notice('A switch is overdue', 'Arjun Nair has worn aligner 14 for 22 days.', at(-2, '09:00')),
  ],
  winnie: () => [surveyNotice('survey-winnie-1', 3)],
  yuting: () => [surveyNotice('survey-yuting-1', 2)],
};

const welcome = () => [notice('Welcome', 'Good to have you with us.', at(-7, '10:00'))];

/**
 * Whoever has no entry in firstNotifications starts with the single welcome row.
 */
const inboxes = perPerson((person) => (firstNotifications[person.id] ?? welcome)());

/** A reminder lies in the inbox from its time on. */
const arrived = (person: Person, type: string | null) =>
  inboxes
    .of(person)
    .filter((each) => Date.parse(each.notification_date) <= now())
    .filter((each) => type !== 'SURVEY' || surveyTypes.includes(each.type))
    .sort((one, other) => other.notification_date.localeCompare(one.notification_date));

/**
 * Counts through arrived, so a reminder that is not due yet does not raise the number. A type of
 * null counts rows of every type.
 */
const unread = (person: Person, type: string | null) =>
  arrived(person, type).filter(({ is_read }) => !is_read).length;

const reminders = perPerson(() => ({
  is_set_remainder: true,
  remind_on: 'SAME',
  time: `${dateOnly(0)}T09:00:00.000Z`,
}));

/**
 * Texts for the reminder types that have their own wording; sch-notify falls back to a general
 * text for other types.
 */
const reminderTexts: Record<string, [title: string, message: string]> = {
  LUM_SMART_REQUEST_RESUBMISSION: ['Photos needed', 'Please take your photos once more.'],
  LUM_SMART_UPLOAD_PHOTO_TWO_DAYS_BEFORE_ALIGNER_SWITCH: [
    'Time for your photos',
    'Send them now, so that your dentist can look before the switch.',
  ],
};

export const service: Service = {
  routes: {
    'GET /control-panel/v1/notification/user/:offset': signedIn((person, { params, query }) => {
      const offset = Number(params.offset);
      // Refuses fractions, negative numbers and whatever Number turns into NaN. Nothing is
      // returned here, so the lines below rely on refuse throwing.
      if (!Number.isInteger(offset) || offset < 0) refuse(400, 'The offset must be a number');
      const all = arrived(person, query.get('type'));
      // A next_offset of 0 tells the client that it has reached the end. With 14 rows, offset 0
      // gives ten rows and 10, and offset 10 gives four rows and 0. An offset past the end gives
      // an empty list and 0.
      const next = offset + pageSize;
      return {
        body: { list: all.slice(offset, next), next_offset: next < all.length ? next : 0 },
      };
    }),
    'GET /control-panel/v1/notification/count': signedIn((person) => ({
      body: { count: unread(person, null), type: { SURVEY: unread(person, 'SURVEY') } },
    })),
    'PUT /control-panel/v1/notification/read/:id': signedIn((person, { params }) => {
      const found = inboxes.of(person).find(({ id }) => id === params.id);
      if (!found) return refuse(404, 'Notification not found');
      found.is_read = true;
      return { body: found };
    }),
    'PUT /control-panel/v1/notification/read-all': signedIn((person, { query }) => {
      // Goes through arrived, so a reminder scheduled for later stays unread until it shows up,
      // and a type of SURVEY leaves other rows as they are.
      for (const each of arrived(person, query.get('type'))) each.is_read = true;
      return { body: { data: { read: true } } };
    }),
    'PUT /control-panel/v1/notification/ctr/:id': signedIn((person, { params }) =>
      inboxes.of(person).some(({ id }) => id === params.id)
        ? { body: { data: { counted: true } } }
        : refuse(404, 'Notification not found'),
    ),
    /** { person, title, message, type?, image?, url? }: a row of a survey's type comes with its survey. */
    'POST /dev/inbox-row': command(({ person: id = '', title = '', message = '', ...more }) => {
      const person = personById(id) ?? refuse(404, `Nobody is called ${id}`);
      // The command wrapper drops empty texts before this runs, so a form field left blank gets
      // its default here just like one that was not sent.
      const { type = 'NOTIFICATION', image = '', url = '' } = more;
      const row = notice(title, message, nowIso(), { type, image, url });
      // The row's context and the person's activities must name the same survey, so its id is
      // built from the row's id and read back from the survey that was made.
      if (surveyTypes.includes(type)) {
        const survey = makeSurvey(`survey-${row.id}`, type);
        activitiesOf(person).push(survey);
        row.context = { survey: { survey_id: survey.id, type } };
      }
      inboxes.of(person).push(row);
    }),

    'GET /control-panel/v1/notification-setting': signedIn((person, { query }) => {
      // The result is not used: the setting belongs to the person, whichever treatment the query
      // names.
      courseOf(person, query.get('treatment_id'));
      return { body: reminders.of(person) };
    }),
    'PUT /control-panel/v1/notification-setting': signedIn((person, { query, body }) => {
      const { treatment } = courseOf(person, query.get('treatment_id'));
      const fields = fieldsOf(body);
      // The new setting replaces the old one as a whole. Only a real true switches reminders on; a
      // missing field or the text "true" switches them off.
      const setting = {
        is_set_remainder: fields.is_set_remainder === true,
        remind_on: oneOfIn(fields, 'remind_on', ['SAME', 'BEFORE', 'BOTH']),
        time: textIn(fields, 'time'),
      };
      reminders.set(person, setting);
      // Moves the onboarding on from this one step only, so that changing the reminder later does
      // not set a further status back.
      if (treatment.app_on_boarding_status === 'START_DATE_SELECTED')
        treatment.app_on_boarding_status = 'REMINDER_SET';
      return { body: setting };
    }),
    'POST /control-panel/v1/users/sch-notify': signedIn((person, { body }) => {
      const fields = fieldsOf(body);
      const type = textIn(fields, 'type');
      courseOf(person, fields.treatment_id);
      const [title, message] = reminderTexts[type] ?? ['Reminder', 'You asked us to remind you.'];
      // The row goes in at once, dated notify_on, and arrived hides it until then. No timer is
      // involved.
      inboxes.of(person).push(notice(title, message, instantIn(fields, 'notify_on'), { type }));
      return { status: 201, body: { data: { scheduled: true } } };
    }),
  },
};
