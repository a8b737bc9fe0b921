import { after, before, test } from 'node:test';
import dayjs from 'dayjs';

import { startBackend } from '../../backend/server';
import { clientFor } from '../../backend/testClient';
import { systems } from '../phones/bundles';
import { keepVisit } from '../phones/engine/keptVisits';
import type { System } from '../phones/native/outside';
import { switchOn } from '../phones/phone';
import { ofEarlierVisits, prepare, textsIn, wordsOf } from './stops';
import type { AskBackend, ListedStop } from './stops';

let backend: Awaited<ReturnType<typeof startBackend>>;

before(async () => {
  backend = await startBackend({ port: 0 });
});
after(() => backend.stop());

const askAs =
  (token?: string): AskBackend =>
  async (method, path, body) => {
    const answer = await clientFor(backend.address).ask(method, path, body, token);
    if (answer.status < 400) return answer.body;
    throw new Error(`${method} ${path}: ${answer.status} ${JSON.stringify(answer.body)}`);
  };

const addressOf = (route: string, params?: object) =>
  `dorvik://development/routes/${route}${
    params ? `?params=${encodeURIComponent(JSON.stringify(params))}` : ''
  }`;

const visit = async (system: System, { title, route, stop }: ListedStop) => {
  await askAs()('POST', '/dev/reset', { zone: dayjs().format('Z') });
  const { secrets, params } = await prepare(stop, askAs);
  const phone = switchOn(system, backend.address, {
    secrets,
    stored: { ...ofEarlierVisits, ...stop.stored },
    link: addressOf(route, params),
  });
  try {
    await phone.arrivesAt(stop.leadsTo ?? route);
    await phone.settle();
    const texts = await textsIn(phone.keptUnder('@language'));
    await phone.sees(wordsOf(stop, texts));
    await stop.andThen?.(phone, texts);
    await phone.settle();
  } finally {
    phone.switchOff();
  }
  if (system === 'android') await keepVisit(title, phone.visit);
};

/** Starts the app on each phone anew and follows a link to the route. */
export const testStop = (stop: ListedStop) => {
  for (const system of systems) test(`${stop.title} on ${system}`, () => visit(system, stop));
};
