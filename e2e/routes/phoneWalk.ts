import { after, before, test } from 'node:test';
import dayjs from 'dayjs';

import { startBackend } from '../../backend/server';
import { clientFor } from '../../backend/testClient';
import { systems } from '../phones/bundles';
import type { System } from '../phones/native/outside';
import { switchOn } from '../phones/phone';
import { ofEarlierVisits, prepare, textsIn, wordsOf } from './stops';
import type { AnyStop, AskBackend, ListedStop } from './stops';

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

const visit = async (system: System, route: string, stop: AnyStop) => {
  await askAs()('POST', '/dev/reset', { zone: dayjs().format('Z') });
  const { secrets, params } = await prepare(stop, askAs);
  const phone = switchOn(system, backend.address, {
    secrets,
    stored: { ...ofEarlierVisits, ...stop.stored },
  });
  try {
    await phone.settle();
    phone.openLink(addressOf(route, params));
    await phone.settle();
    const texts = await textsIn(phone.keptUnder('@language'));
    await phone.sees(wordsOf(stop, texts));
    await stop.andThen?.(phone, texts);
    await phone.settle();
  } finally {
    phone.switchOff();
  }
};

/** Starts the app on each phone anew and follows a link to the route. */
export const testStop = ({ title, route, stop }: ListedStop) => {
  for (const system of systems) test(`${title} on ${system}`, () => visit(system, route, stop));
};
