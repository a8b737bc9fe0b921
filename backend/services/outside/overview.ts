import { localTime, now } from '../../clock';
import { connectedFrom } from '../../connection';
import { leadStates } from '../../leads';
import { answersLoosely } from '../../looseAnswers';
import { markets, people } from '../../people';
import { verdicts } from '../../photoReviews';
import { fieldsOf, refuse } from '../../service';
import { campaignStages } from '../../referralCampaign';
import type { Service } from '../../service';
import { skyTrailOf } from '../../skyTrail';
import { sceneNames, streamNames } from '../../treatmentScenes';
import { deliver } from './deliveries';
import { featureFlags, setFeatureFlag } from './featureFlags';
import { command, escapeHtml, htmlPage } from './html';
import { sayToPerson } from './messenger';
import { sentThings } from './sent';
import type { Sent } from './sent';

const serviceNames = {
  crm: 'CRM',
  attribution: 'Attribution',
  messenger: 'Chat',
  bugReports: 'Bug reports',
  line: 'LINE',
  crashReports: 'Crash reports',
  analytics: 'Analytics',
  featureFlags: 'Feature flags',
} satisfies Record<Sent['service'], string>;

const picture = /^data:image\/(jpeg|png|webp);base64,[\w+/=]+$/;

const contentOf = (content: unknown) => {
  const pictures: string[] = [];
  const text = JSON.stringify(
    content,
    (_name, value: unknown) => {
      if (typeof value !== 'string' || !picture.test(value)) return value;
      pictures.push(`<img alt="" src="${value}">`);
      return `picture ${pictures.length}`;
    },
    2,
  );
  return `<pre>${escapeHtml(text)}</pre>${pictures.join('')}`;
};

const listOf = (things: Sent[]) =>
  things
    .slice(0, 200)
    .map(
      ({ service, kind, name, at, content }) =>
        `<details><summary><time>${localTime(at).slice(11)}</time> ${serviceNames[service]}, ${escapeHtml(kind)}: <b>${escapeHtml(name.slice(0, 200))}</b></summary>${contentOf(content)}</details>`,
    )
    .join('') || '<p>Nothing yet. Use the app, and what it sends shows here.</p>';

const form = (title: string, action: string, fields: string, button = 'Send') =>
  `<form method="post" action="/dev/${action}"><h2>${title}</h2>${fields}<button>${button}</button></form>`;

const field = (label: string, name: string, value = '') =>
  `<label>${label}<input name="${name}" value="${escapeHtml(value)}"></label>`;

const to = () =>
  `<label>To<select name="to"><option value="">everybody</option>${people()
    .map(({ profile: { email } }) => `<option>${escapeHtml(email)}</option>`)
    .join('')}</select></label>`;

const forms = () =>
  `<div class="forms">${[
    form(
      'Push message, tapped',
      'push-tap',
      to() +
        field('Screen', 'screen', 'shop') +
        field('Type', 'type') +
        field('Title', 'title') +
        field('Message', 'message') +
        field('Link', 'url') +
        field('Context (JSON)', 'context'),
    ),
    form(
      'Deep link',
      'deep-link',
      to() +
        field('Destination', 'deep_link_value', 'shop') +
        field('Survey id', 'id') +
        field('Campaign', 'utm_campaign') +
        checkbox('The app was installed through it', 'isDeferred'),
    ),
    form(
      'Row in the inbox',
      'inbox-row',
      field('Person', 'person', 'wira') +
        field('Title', 'title', 'How are we doing?') +
        field('Message', 'message', 'Two questions, one minute.') +
        field('Type (that of a survey also makes the survey)', 'type', 'NPS_SURVEY') +
        field('Link', 'url'),
    ),
    form('Chat message', 'chat-message', to() + field('Text', 'text')),
    form(
      'In-app message',
      'in-app-message',
      to() +
        field('Title', 'title') +
        field('Message', 'message') +
        field('Button', 'button', 'OK'),
    ),
    ...Object.entries(featureFlags()).map(([name, isOn]) =>
      form(
        name,
        'feature-flag',
        `<p>${isOn ? 'On' : 'Off'} for everybody. The app asks again every 10 minutes.</p>
<input type="hidden" name="name" value="${name}"><input type="hidden" name="isOn" value="${String(!isOn)}">`,
        isOn ? 'Switch off' : 'Switch on',
      ),
    ),
  ].join('')}</div>`;

const select = (label: string, name: string, options: [string, string][], chosen?: string) =>
  `<label>${label}<select name="${name}">${options
    .map(
      ([value, text]) =>
        `<option value="${escapeHtml(value)}"${value === chosen ? ' selected' : ''}>${escapeHtml(text)}</option>`,
    )
    .join('')}</select></label>`;

const checkbox = (label: string, name: string) =>
  `<label><input type="checkbox" name="${name}" value="true"> ${label}</label>`;

const switches = () =>
  `<div class="forms">${[
    form(
      'Country of the connection',
      'country',
      select(
        'Country',
        'countryCode',
        Object.entries(markets).map(([code, { name }]) => [code, name]),
        connectedFrom(),
      ) + '<p>The app asks when it starts.</p>',
      'Connect from there',
    ),
    form(
      'Before the treatment',
      'lead-state',
      select(
        'Prospect',
        'person',
        people()
          .filter(({ profile }) => profile.roles.includes('CUSTOMER'))
          .map(({ id, profile }) => [id, profile.email]),
        'nadia',
      ) +
        select(
          'Lead',
          'state',
          Object.keys(leadStates).map((state) => [state, state]),
        ),
      'Set the lead',
    ),
    form(
      'Photo review',
      'photo-review',
      select(
        'Patient',
        'person',
        people()
          .filter(({ profile }) => profile.roles.includes('PATIENT'))
          .map(({ id, profile }) => [id, profile.email]),
        'hana',
      ) +
        select(
          'Verdict',
          'verdict',
          verdicts.map((verdict) => [verdict, verdict]),
        ) +
        field('Reasons, with ";" between them', 'reasons') +
        field('Days more in the current aligner', 'days', '5') +
        '<p>For switch photos that were sent and wait for it.</p>',
      'Give the verdict',
    ),
    form(
      'SkyTrail',
      'web-application',
      select(
        'Person',
        'person',
        people().map((person) => [
          person.id,
          `${person.profile.email}: ${skyTrailOf(person).enabled ? 'on' : 'off'}`,
        ]),
      ) +
        checkbox('Switched on', 'enabled') +
        checkbox('With wear time', 'wearTime') +
        '<p>The app asks when it starts.</p>',
      'Save',
    ),
    form(
      'Point of the treatment',
      'treatment-scene',
      select(
        'Patient, or prospect who becomes one',
        'person',
        people()
          .filter(({ profile }) =>
            profile.roles.some((role) => role === 'PATIENT' || role === 'CUSTOMER'),
          )
          .map(({ id, profile }) => [id, profile.email]),
      ) +
        select(
          'Point',
          'scene',
          sceneNames.map((name) => [name, name]),
        ) +
        select(
          'Photos',
          'stream',
          streamNames.map((name) => [name, name]),
        ) +
        '<p>It takes the place of their treatments. Open the dashboard anew.</p>',
      'Go there',
    ),
    form(
      'Referral campaign',
      'referral-campaign',
      select(
        'Stage',
        'stage',
        campaignStages.map((stage) => [stage, stage]),
        'phase one',
      ) + '<p>For patients in Singapore. The app asks when it starts.</p>',
      'Go to that stage',
    ),
    form(
      'Answers of a looser server',
      'loose-answers',
      `<p>${answersLoosely() ? 'On' : 'Off'}. Records lack what they may, ids come as numbers, ratings and amounts as texts.</p>
<input type="hidden" name="enabled" value="${String(!answersLoosely())}">`,
      answersLoosely() ? 'Switch off' : 'Switch on',
    ),
    form(
      'Patients of the practice',
      'patients',
      field('How many', 'count', '1000') + '<p>For the list of drlim and farah.</p>',
      'Fill the list',
    ),
    form(
      'Clock',
      'clock',
      `<p>Here it is ${localTime(now()).slice(0, 16)}. The app goes by its device's clock: set that to the same.</p>` +
        field('Days', 'days') +
        field('Hours', 'hours') +
        field('Then on until (HH:mm)', 'until'),
      'Let time pass',
    ),
    form(
      'Everything',
      'reset',
      '<p>People, switches and the clock go back to how they began, and everybody is signed out.</p>',
      'Start over',
    ),
  ].join('')}</div>`;

const filters = (query: URLSearchParams) =>
  `<p>${Object.entries({ '': 'All', ...serviceNames })
    .map(([service, name]) =>
      (query.get('service') ?? '') === service
        ? `<b>${name}</b>`
        : `<a href="/dev?service=${service}">${name}</a>`,
    )
    .join(' · ')}</p>`;

// Keeps what is unfolded and typed as it is, and puts the news on top.
const follow = `<script>setInterval(async () => {
  const page = new DOMParser().parseFromString(await (await fetch(location)).text(), 'text/html');
  const news = page.querySelector('#sent'), list = document.querySelector('#sent');
  if (news.innerHTML !== list.dataset.last && !list.querySelector('[open]')) list.innerHTML = news.innerHTML;
  list.dataset.last = news.innerHTML;
}, 2000)</script>`;

export const overviewRoutes: Service['routes'] = {
  'GET /dev': ({ query }) =>
    htmlPage(
      'What the app sent',
      `${filters(query)}<div id="sent">${listOf(sentThings(query))}</div><h1>Send to the app</h1>${forms()}<h1>Set the scene</h1>${switches()}${follow}`,
    ),
  'GET /dev/sent': ({ query }) => ({ body: { sent: sentThings(query) } }),
  'POST /dev/push-tap': command(({ to = '', ...payload }) =>
    deliver('crm', 'pushTap', payload, to),
  ),
  'POST /dev/in-app-message': command(({ to = '', ...message }) =>
    deliver('crm', 'inApp', message, to),
  ),
  'POST /dev/deep-link': command(({ to = '', isDeferred, ...data }, { body }) => {
    const params = fieldsOf(body).app_destination_params;
    const link = {
      isDeferred: isDeferred === 'true',
      data: params ? { ...data, app_destination_params: params } : data,
    };
    deliver('attribution', link.isDeferred ? 'installLink' : 'link', link, to);
  }),
  'POST /dev/chat-message': command(({ to = '', text = '' }) => {
    if (!text) refuse(400, 'text is needed');
    if (to) return sayToPerson(to, text);
    people().forEach(({ id }) => sayToPerson(id, text));
  }),
  'POST /dev/feature-flag': command(({ name = '', isOn }) => setFeatureFlag(name, isOn === 'true')),
};
