import { createHmac } from 'node:crypto';

import { aesDecryption } from '@/core/config/aesDecryption';
import { beginSession } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import { STORE_RESET } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import {
  registerOBTAssessment,
  submitPhotos,
  uploadAssessmentPhotoToS3,
} from './assessmentRequests';
import { getAPIKey } from './signature';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/config/aesDecryption', () => ({ aesDecryption: jest.fn(() => 'key') }));
jest.mock('@/core/requests/leadRequests');
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));

const fetched = jest.spyOn(globalThis, 'fetch');
const answerWith = (status: number, body: object) =>
  fetched.mockResolvedValue({ status, text: async () => JSON.stringify(body) } as Response);
const signed = (key: string, text: string) => createHmac('sha1', key).update(text).digest('hex');
const pending = () => store.getState().alignerAcquisition.pendingOBTImages;

beforeEach(async () => {
  jest.clearAllMocks();
  store.dispatch({ type: STORE_RESET });
  await beginSession({ idToken: 'abc', refreshToken: 'r' });
});

test.each([
  ['"key"', 'key'],
  ['"k"ey', 'k"ey'],
  ['""key""', '"key"'],
  ['', ''],
])('the key %s signs as %s', (opened, key) => {
  jest.mocked(aesDecryption).mockReturnValueOnce(opened);
  expect(getAPIKey('佐藤 😁')).toBe(signed(key, '佐藤 😁'));
});

test('the very text that is sent is signed, and no token goes with it', async () => {
  answerWith(201, { data: {} });
  await registerOBTAssessment({ name: '佐藤', lead_stage: 'of a link' }, 'US');

  const body =
    '{"name":"佐藤","lead_stage":"hello_page","country_code":"us","lead_source":"Onboarding Flow - App",' +
    '"crm_id":null,"agree_to_continue":"true","whatsapp_consent":true,"obt_drop_off":"Zazir questions page"}';
  const sent = fetched.mock.calls[0]?.[1];
  expect(sent?.body).toBe(body);
  expect(sent?.headers).toEqual({
    Accept: 'application/json',
    'Content-Type': 'application/json',
    app_locale: 'en',
    'x-sf-integration-auth': `sha1=${signed('key', body)}`,
  });
});

test.each([
  [401, 'Invalid signature'],
  [401, 'The incoming token has expired'],
  [403, 'Forbidden resource'],
])('%i "%s" is an ordinary failure', async (status, message) => {
  answerWith(status, { message });
  expect(await registerOBTAssessment({}, 'SG')).toMatchObject({ error: true, statusCode: status });
  expect(fetched).toHaveBeenCalledTimes(1);
  expect(showSystemAlert).toHaveBeenCalledWith(expect.objectContaining({ title: message }));
  expect(await Storage._retrieveUserToken()).toBe('Bearer abc');
});

test('only a retake becomes pending, and stays so until a resubmission is accepted', async () => {
  answerWith(201, { data: { s3Urls: { 'image-0': { signedUrl: 'address', key: 'new' } } } });
  await uploadAssessmentPhotoToS3([], '{"imageType":"front_view"}');
  await uploadAssessmentPhotoToS3([], '{"imageType":"side_view"}', true);
  answerWith(500, {});
  await submitPhotos('{}');
  expect(pending()).toEqual({ side_view: { url: 'address', key: 'new' } });

  answerWith(200, { data: {} });
  await submitPhotos('{}');
  expect(pending()).toEqual({});
});
