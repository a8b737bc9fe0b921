/*
 * Serves the web pages on which a prospect sends an assessment, books a call or chooses a clinic.
 * Each address shows a form on GET and takes it on POST. The forms name no action, so the browser
 * posts back to the same address with its query, and the booking and clinic pages find the
 * opportunity again from that. The choice is then written straight onto the opportunity that
 * leadOf gives.
 */
import { appBridge } from '../appBridge';
import { at, dateOnly } from '../clock';
import { clinics, leadOf, morningIn, setLeadState } from '../leads';
import type { Opportunity } from '../leads';
import { people } from '../people';
import type { Person } from '../people';
import { refuse } from '../service';
import type { Call, Service } from '../service';
import { escapeHtml, formTexts, htmlPage } from './outside/html';

/**
 * The content is put in as markup, so callers escape any text from outside before they pass it.
 */
const page = (title: string, content: string) =>
  htmlPage(title, `<script>${appBridge}</script>${content}`);

/**
 * Each choice is a submit button, and only the pressed one sends its name and value. Labels are
 * escaped but values are not, so values have to be plain keys or times.
 */
const choices = (name: string, options: [value: string, label: string][]) =>
  `<form method="post">${options
    .map(
      ([value, label]) =>
        `<button class="plain" name="${name}" value="${value}">${escapeHtml(label)}</button>`,
    )
    .join('')}</form>`;

/**
 * People without a lead or an opportunity are passed over. If several fit, the first in the order
 * of people() is taken.
 */
const opportunityWhere = (fits: (opportunity: Opportunity, person: Person) => boolean) =>
  people()
    .flatMap((person) => {
      const opportunity = leadOf(person)?.opportunity;
      return opportunity && fits(opportunity, person) ? [opportunity] : [];
    })
    .at(0) ?? refuse(404, 'Lead not found');

/**
 * The owner has to be the username that the bookingCalendar route in leads.ts hands out. Owner and
 * page are checked before any lead is looked up.
 */
const callerIn = ({ params, query }: Call) => {
  if (params.owner !== 'farah.aziz') refuse(404, 'No such calendar');
  if (!['schedule-call', 'collect-consult-slots'].includes(params.page ?? ''))
    refuse(404, 'No such page');
  return opportunityWhere((_, { profile }) => profile.email === query.get('email'));
};

/**
 * Without the has test, an address lacking the identifier would give null and could match an
 * opportunity whose wow_identifier is null.
 */
const chooserIn = ({ query }: Call) =>
  opportunityWhere(
    ({ wow_identifier }) => query.has('identifier') && wow_identifier === query.get('identifier'),
  );

const callTimes = ['10:30', '14:00', '17:30'];
/**
 * A Map finds only the clinics themselves, whereas a plain object would also answer to inherited
 * names such as "constructor".
 */
const clinicsByName = new Map(Object.entries(clinics));

const assessment = '/website/assessment/:locale';
const booking = '/call-booking/:locale/:owner/:page';
const selection = '/website/:locale/clinic-selection/welcome';

/** The pages outside the app on which a prospect moves their lead on. */
export const service: Service = {
  routes: {
    [`GET ${assessment}` as const]: () =>
      page(
        'Smile assessment',
        '<p>In place of its questions and photos, this page sends made-up ones for an account.</p>' +
          '<form method="post"><label>Email address <input type="email" name="email" required></label>' +
          '<button>Send the assessment</button></form>',
      ),
    [`POST ${assessment}` as const]: (call) => {
      const email = formTexts(call.body).email?.toLowerCase();
      const person = people().find(({ profile }) => profile.email === email);
      if (!person) return page('No account has this address', '<p>Register in the app first.</p>');
      setLeadState(person, 'underReview');
      return page('We have your assessment', '<p>Our dentists look at your photos next.</p>');
    },
    [`GET ${booking}` as const]: (call) => {
      // Called only for its refusals, so that the form is not shown when no lead fits.
      callerIn(call);
      return page(
        'Book a call',
        `<p>Hello ${escapeHtml(call.query.get('name') ?? '')}, when may Farah call you at ${escapeHtml(call.query.get('phone') ?? '')}?</p>` +
          choices(
            'time',
            callTimes.map((time) => [time, `Tomorrow at ${time}`]),
          ),
      );
    },
    [`POST ${booking}` as const]: (call) => {
      const opportunity = callerIn(call);
      const { time = '' } = formTexts(call.body);
      // A post can carry any text, so the time must be one of those offered. The reply also puts
      // it into the page unescaped, which relies on this check.
      if (!callTimes.includes(time)) refuse(400, 'That time is not free');
      opportunity.lumcal_appt_date = at(1, time);
      return page('Your call is booked', `<p>We call you tomorrow at ${time}.</p>`);
    },
    [`GET ${selection}` as const]: (call) => {
      chooserIn(call);
      return page(
        'Choose your clinic',
        `<p>These have time in the morning of ${dateOnly(4)}.</p>` +
          choices(
            'clinic',
            [...clinicsByName].map(([key, { name }]) => [key, name]),
          ),
      );
    },
    [`POST ${selection}` as const]: (call) => {
      const opportunity = chooserIn(call);
      const clinic =
        clinicsByName.get(formTexts(call.body).clinic ?? '') ?? refuse(400, 'No such clinic');
      // A copy, so that later changes to this opportunity's clinic do not reach the entry that all
      // leads share.
      opportunity.clinic = { ...clinic };
      // The 4 has to match the dateOnly(4) on the form, or the visit would fall on another day
      // than the page promised. Earlier slots are replaced.
      opportunity.appointment.appt_slots = [morningIn(4)];
      return page('We have your request', `<p>${escapeHtml(clinic.name)} will confirm it.</p>`);
    },
  },
};
