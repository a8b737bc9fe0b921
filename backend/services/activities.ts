import { activitiesOf } from '../activities';
import type { Activity, Question } from '../activities';
import { appointmentsOf } from '../appointments';
import type { Person } from '../people';
import { listIn, numberIn, textIn } from '../readers';
import { fieldsOf, refuse } from '../service';
import type { Service } from '../service';
import { signedIn } from '../sessions';

const activityOf = (person: Person, id: unknown): Activity =>
  activitiesOf(person).find((activity) => activity.id === id) ?? refuse(404, 'Activity not found');

const ratings = Array.from({ length: 11 }, (_, index) => String(index));

const answer = (details: Question[], given: unknown) => {
  const fields = fieldsOf(given);
  const num = numberIn(fields, 'num');
  const question = details.find((each) => each.num === num) ?? refuse(400, 'No such question');
  const { value, emotive_text, complete } = fields;
  if (question.type === 'SLIDER' && !ratings.includes(String(value)))
    refuse(400, 'value must be a rating from 0 to 10');
  question.value = typeof value === 'string' ? value : '';
  if (typeof emotive_text === 'string') question.emotive_text = emotive_text;
  if (complete === true) question.complete = true;
};

export const service: Service = {
  routes: {
    'GET /control-panel/v1/users/activity/pending': signedIn((person, { query }) => {
      if (query.get('user_id') !== person.id) refuse(403, 'Not your account');
      return {
        body: activitiesOf(person).filter(({ complete, expired }) => !complete && !expired),
      };
    }),
    'GET /control-panel/v1/users/activity': signedIn((person, { query }) => ({
      body: activityOf(person, query.get('activity_id')),
    })),
    'POST /control-panel/v1/users/activity/progress': signedIn((person, { body }) => {
      const progress = fieldsOf(fieldsOf(body).progress);
      const activity = activityOf(person, textIn(progress, 'id'));
      if (activity.expired) refuse(400, 'The survey has expired');
      listIn(progress, 'details').forEach((given) => answer(activity.details, given));
      activity.complete = activity.details.every(({ complete }) => complete);
      const visit = appointmentsOf(person).find(({ appointment_id }) =>
        activity.id.startsWith(`${appointment_id}-`),
      );
      if (visit && activity.complete) visit.open_surveys = false;
      return { status: 201, body: activity };
    }),
  },
};
