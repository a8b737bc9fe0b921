/** @jest-environment node */
import { backendForTests } from './testBackend';

const { ask, signIn } = backendForTests();
beforeEach(async () => {
  await ask('POST', '/dev/reset');
  await ask('POST', '/dev/loose-answers', { enabled: true });
});

const shop = '?countrycode=SG&locale=sg-en';

test('what a record may lack comes as null, and amounts and ratings as texts', async () => {
  const { body: page } = await ask('GET', `/cms/v1/product-catalogue/dorvik-sonic/page${shop}`);
  expect(page.faq.map(({ answer }: { answer: unknown }) => typeof answer)).toEqual([
    'string',
    'string',
    'object',
  ]);
  const [{ rating, variants }] = page.catalogues;
  expect([rating.average, variants[0].product.price]).toEqual(['3.8', '99']);
});

test('an id that went out as a number is understood in a path, a question and, as a number alone, a body', async () => {
  const token = await signIn('wira');
  const { body: treatment } = await ask(
    'GET',
    '/control-panel/v1/treatment/v2/my',
    undefined,
    token,
  );
  expect(typeof treatment.id).toBe('number');
  const photos = `/control-panel/v1/treatment/v2/images?treatmentIds=${treatment.id}`;
  const [photo] = (await ask('GET', photos, undefined, token)).body;
  expect(photo.treatment_id).toBe(treatment.id);

  const day = { original_date: '2024-03-05T04:00:00Z' };
  const path = `/control-panel/v1/treatment/images/${photo.id}`;
  const { status, body: changed } = await ask('PUT', path, day, token);
  expect([status, changed.id, changed.aligner]).toEqual([200, undefined, photo.aligner]);

  const progress = {
    treatment_id: treatment.id,
    user_selected_date: '2024-03-05T04:00:00Z',
    app_on_boarding_status: 'PHOTO_UPLOADED',
  };
  const onboarding = '/control-panel/v1/users/app-onboarding-status';
  expect((await ask('PUT', onboarding, progress, token)).body.data.id).toBe(treatment.id);

  const asText = { ...progress, treatment_id: String(treatment.id) };
  expect((await ask('PUT', onboarding, asText, token)).status).toBe(400);
  await ask('POST', '/dev/loose-answers', { enabled: false });
  expect((await ask('PUT', onboarding, asText, token)).status).toBe(200);
});

test('a change may be accepted without a word', async () => {
  const token = await signIn('wira');
  const answer = await ask('PATCH', '/ums/v1/users/profile', { appFirstName: 'Will' }, token);
  expect(answer).toEqual({ status: 204, body: undefined });
});
