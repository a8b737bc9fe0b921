/** @jest-environment node */
import { createHmac } from 'node:crypto';

import { backendForTests } from './testBackend';
import { fetchOverHttp } from './testClient';

const backend = backendForTests();

const signatureOf = (text: string, key = 'development-assessment-key') => ({
  'x-sf-integration-auth': `sha1=${createHmac('sha1', key).update(text).digest('hex')}`,
});

const update = async (body: string, signature: object) => {
  const headers = { 'content-type': 'application/json', ...signature };
  const address = `${backend.address}/integrations/salesforce/userdetails`;
  return (await fetchOverHttp(address, { method: 'PUT', headers, body })).status;
};

const about = (lead: object) => JSON.stringify({ identifier: { email: 'linh@example.com' }, lead });
const answers = about({
  lead_stage: 'smile_assessment',
  age_category: '18-25',
  describe_your_teeth: 'Crowding',
  invisible_braces_concern: 'Pain',
});
const strangePhotos = about({
  lead_stage: 'photos_submitted',
  ...Object.fromEntries([1, 2, 3, 4].map((number) => [`picture_upload_${number}`, 'strange'])),
});

test.each([
  ['the signed bytes', answers, signatureOf(answers), 200],
  ['the same fields in other bytes', `${answers} `, signatureOf(answers), 401],
  ['another key', answers, signatureOf(answers, 'guessed'), 401],
  ['no signature', answers, {}, 401],
  ['photos that were never uploaded', strangePhotos, signatureOf(strangePhotos), 400],
])('an update with %s', async (_case, body, signature, status) => {
  expect(await update(body, signature)).toBe(status);
});

test.each([
  ['side_view', 201],
  ['front_view', 401],
])('an upload signed for the side, and sent as %s', async (imageType, status) => {
  const texts = {
    email: 'linh@example.com',
    imageType: 'side_view',
    obt_drop_off: 'Summary page',
    lead_source: 'App',
    country_code: 'vn',
  };
  const part = (name: string, value: string, more = '') =>
    `--edge\r\nContent-Disposition: form-data; name="${name}"${more}\r\n\r\n${value}\r\n`;
  const body = [
    part('image', 'bytes', '; filename="a.jpeg"\r\nContent-Type: image/jpeg'),
    ...Object.entries({ ...texts, imageType }).map(([name, value]) => part(name, value)),
    '--edge--\r\n',
  ].join('');
  const headers = {
    'content-type': 'multipart/form-data; boundary=edge',
    ...signatureOf(JSON.stringify(texts)),
  };
  const address = `${backend.address}/integrations/s3/userdetails/image`;
  expect((await fetchOverHttp(address, { method: 'POST', headers, body })).status).toBe(status);
});
