import { after, before, test } from 'node:test';

import { backendPort } from '../../settings/settings';
import { startBackend } from '../../backend/server';
import { clientFor } from '../../backend/testClient';
import { ofEarlierVisits } from '../routes/stops';
import { switchOn } from './phone';

let backend: Awaited<ReturnType<typeof startBackend>>;
before(async () => {
  backend = await startBackend({ port: 0 });
});
after(() => backend.stop());

/** Android takes what another app hands over for a tapped push. */
const startWith = async (type: string, url: string) => {
  const { ask } = clientFor(backend.address);
  const { body } = await ask('POST', '/dev/sign-in', { person: 'wira' });
  return switchOn('android', backend.address, {
    secrets: { userToken: `Bearer ${body.idToken}`, refreshToken: body.refreshToken },
    stored: ofEarlierVisits,
    push: { type, url, title: 'Hello' },
  });
};

for (const type of ['NOTIFICATION', 'REVIEW_COLLECTION']) {
  test(`${type}: a page of the maker opens inside the app, and no other does`, async () => {
    const ours = await startWith(type, `http://localhost:${backendPort()}/website/reviews`);
    await ours.seesView('RNCWebView').finally(ours.switchOff);

    const foreign = await startWith(type, 'https://elsewhere.example/page');
    await foreign
      .arrivesAt('NewHome')
      .then(() => foreign.seesNoView('RNCWebView'))
      .finally(foreign.switchOff);
  });
}
