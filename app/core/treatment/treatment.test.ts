import { setTimeout as wait } from 'node:timers/promises';
import { waitFor } from '@testing-library/react-native';

import {
  getAppointmentSurvey,
  isAppointmentEnabled,
  setAppointment,
  setAppointmentAttendance,
} from '@/core/requests/appointmentRequests';
import { getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import { isBody } from '@/core/requests/answers';
import { getAppointments } from '@/core/requests/CoreApi';
import { leaveSession } from '@/core/requests/session/session';
import { store } from '@/core/store/store';
import { readBytes } from '@/platform/files/files';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { appWithBackend, signIn } from '../../../backend/testApp';
import { storePhoto } from '../../../backend/photoStorage';
import { addFailure } from '../../../backend/failures';
import { requestClinicReview, skipClinicReview } from './clinicReviewRequests';
import {
  fetchAllIds,
  fetchMedia,
  getDailyWearTime,
  updateImageOriginalDate,
} from './mediaRequests';
import { checkShouldShowSurvey, fetchUserActivity, updateSurvey } from './surveys';
import { onePlace } from './photoPlaces';
import type { SentPhotos } from './photoPlaces';
import { generateFileName, NOT_CONFIRMED, treatmentImageUpload } from './treatmentImageUpload';
import {
  fetchPhotoUploadDetails,
  fetchTimerLog,
  getLatestRetainerDetails,
  switchAligner,
  updateAlignerProgress,
} from './treatmentRequests';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));
jest.mock('@/platform/files/files', () => ({ readBytes: jest.fn() }));

appWithBackend('wira');
beforeEach(() => {
  jest.mocked(readBytes).mockImplementation(async (uri) => {
    if (uri.includes('lost')) throw new Error('There is no such file.');
    return new Uint8Array([0xff, 0xd8, 0xff, 1]);
  });
});

const waitForCall = (part: string) =>
  waitFor(() =>
    expect(jest.mocked(fetch).mock.calls.some(([to]) => String(to).includes(part))).toBe(true),
  );

const auth = () => store.getState().auth;
const utc = (date: Date) => `${date.toISOString().slice(0, 19)}Z`;
const tomorrow = () => utc(new Date(Date.now() + 86_400_000));

test('a switch puts the next aligner into the store; a refused delay can stay silent', async () => {
  await switchAligner({ skip_switch: false });
  expect(auth().treatment?.current_aligner).toBe(9);

  const past = await switchAligner(
    { skip_switch: true, switch_skipped_to: '2020-01-01T00:00:00Z' },
    false,
  );
  expect(past).toMatchObject({ error: true, statusCode: 400 });
  expect(showSystemAlert).not.toHaveBeenCalled();
  expect(auth().treatment?.current_aligner).toBe(9);
});

describe('a treatment photo', () => {
  const record = { img_src: 'SWITCH', labels: ['FRONT', 'LEFT'], aligner: 8 } as const;
  const send = async (files: Record<string, string>, sent?: SentPhotos) => {
    const answer = await treatmentImageUpload(record, files, 'treatment-wira', { sent });
    // Storage keys tell the time to the hundredth of a second, and nothing is stored twice under one.
    await wait(10);
    return answer;
  };
  const lost = { path: '*/v4/image', times: 1, noAnswer: true, afterWork: true };
  const filed = async () => {
    const photos = await fetchMedia('treatmentIds=treatment-wira');
    return Array.isArray(photos) ? photos.slice(7) : [];
  };

  test('is stored under its treatment and purpose, and filed with it', async () => {
    const name = 'x'.repeat(300) + '.jpeg';
    expect(await send({ 'front.jpeg': 'file:///front', [name]: 'file:///left' })).toMatchObject({
      data: { id: 'treatment-wira', switch_photo_upload_skipped: false },
    });
    const photos = await fetchMedia('treatmentIds=treatment-wira');
    const [front, left] = Array.isArray(photos) ? photos.slice(-2) : [];
    const folder = String.raw`/images/treatments/treatment-wira/SWITCH/\d{16}_`;
    expect(front).toMatchObject({ labels: ['FRONT'], aligner: 8, aligner_in_effect: 8 });
    expect(front.url).toMatch(new RegExp(`${folder}front.jpeg\\?`));
    expect(left.url).toMatch(new RegExp(`${folder}x{237}.jpeg\\?`));
    expect(await fetchPhotoUploadDetails('treatment-wira', 8, 'SWITCH')).toBe(2);

    const day = '2024-05-01T10:00:00.000Z';
    expect(await updateImageOriginalDate(front.id, day)).toMatchObject({ original_date: day });
    addFailure({ path: '*/treatment/images/*', status: 200, body: { aligner_in_effect: 7 } });
    expect(await updateImageOriginalDate(front.id, day)).toEqual({ aligner_in_effect: 7 });
  });

  test.each([
    ['upload', '/photos/', {}],
    ['look for the one before', '/v2/images', { replace: true, replace_ids: [7] }],
    ['record', '/v4/image', {}],
  ])(
    'whose %s outlives a sign-out is filed by nobody, and nobody hears of it',
    async (_, path, replacing) => {
      const asked = jest.mocked(fetch).mock.calls;
      addFailure({ path: `*${path}*`, delay: 500 });
      const files = { 'front.jpeg': 'file:///front' };
      const upload = treatmentImageUpload({ ...record, ...replacing }, files, 'treatment-wira');
      await waitForCall(path);
      leaveSession();
      await signIn('ploy');
      const askedBefore = asked.length;
      expect(await upload).toBeUndefined();
      expect(asked.slice(askedBefore)).toEqual([]);
      expect(showSystemAlert).not.toHaveBeenCalled();
    },
  );

  test('that does not reach storage is not filed, and fails', async () => {
    const filed = jest.mocked(fetch).mock.calls;
    expect(await send({ 'front.jpeg': 'file:///front', 'left.jpeg': 'file:///lost' })).toEqual({
      error: true,
    });
    expect(filed.map(([address]) => String(address)).join()).not.toContain('/v4/image');
  });

  test('that had arrived when another broke off is not uploaded again', async () => {
    const uploads = () =>
      jest.mocked(fetch).mock.calls.flatMap(([to]) => /\d_(\w+)\.jpeg/.exec(String(to))?.[1] ?? []);
    const files = { 'front.jpeg': 'file:///front2', 'left.jpeg': 'file:///left2' };
    addFailure({ path: '*left.jpeg*', times: 1, noAnswer: true });
    expect(await send(files)).toEqual({ error: true });
    expect(isBody(await send(files))).toBe(true);
    expect(uploads()).toEqual(['front', 'left', 'left']);
    expect(
      (await filed()).map(({ url, labels }) => [labels, url?.match(/\w+\.jpeg/)?.[0]]),
    ).toEqual([
      [['FRONT'], expect.stringMatching(/front/)],
      [['LEFT'], expect.stringMatching(/left/)],
    ]);
  });

  test.each([
    ['was confirmed', { times: 0 }, true],
    ['was refused', { status: 500 }, false],
    ['never got its reply', lost, true],
    ['was cut off on its way', { noAnswer: true }, false],
  ])('that %s is filed once when it is sent again', async (name, failure, isDone) => {
    const files = { 'front.jpeg': `file:///${name}` };
    const sent = onePlace();
    addFailure({ path: '*/v4/image', times: 1, ...failure });
    expect(isBody(await send(files, sent))).toBe(isDone);
    expect(showSystemAlert).toHaveBeenCalledTimes(isDone ? 0 : 1);
    // Another photo is on its way at the same time.
    const other = { 'other.jpeg': 'file:///other' };
    await treatmentImageUpload({ ...record, aligner: 7 }, other, 'treatment-wira', {});
    expect(isBody(await send(files, sent))).toBe(true);
    expect(await fetchPhotoUploadDetails('treatment-wira', 8, 'SWITCH')).toBe(1);
  });

  test('that never arrived is sent again, also where the server has no content to list', async () => {
    const sent = onePlace();
    addFailure({ path: '*/v4/image', times: 1, noAnswer: true });
    addFailure({ path: '*/v2/images', status: 204 });
    const isFiled = async () => isBody(await send({ 'a.jpeg': 'file:///first' }, sent));
    expect([await isFiled(), await isFiled()]).toEqual([false, true]);
    expect(await fetchPhotoUploadDetails('treatment-wira', 8, 'SWITCH')).toBe(1);
  });

  test('that may still arrive is not sent again, nor another in its place, until it can’t any more', async () => {
    const sent = onePlace();
    // A gateway has given up on the server.
    addFailure({ path: '*/v4/image', times: 1, status: 504 });
    for (const photo of ['first', 'first', 'second'])
      expect(await send({ 'a.jpeg': `file:///${photo}` }, sent)).toBe(NOT_CONFIRMED);
    expect(showSystemAlert).toHaveBeenCalledTimes(3);
    expect(await filed()).toEqual([]);

    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
    expect(isBody(await send({ 'b.jpeg': 'file:///second' }, sent))).toBe(true);
    clock.mockRestore();
    expect(await filed()).toHaveLength(1);
  });

  test('for one that was replaced elsewhere stands beside the new one, and is not sent twice for that', async () => {
    const retake = (photo: string) =>
      treatmentImageUpload(
        { ...record, img_src: 'MY_PROGRESS', replace: true, replace_ids: ['gone'] },
        { [`${photo}.jpeg`]: `file:///${photo}` },
        'treatment-wira',
      );
    addFailure({ path: '*/v4/image', times: 1, status: 504 });
    expect(await retake('first')).toBe(NOT_CONFIRMED);
    expect(await retake('second')).toBe(NOT_CONFIRMED);
    expect(await filed()).toEqual([]);
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
    expect(isBody(await retake('third'))).toBe(true);
    clock.mockRestore();
    expect(await filed()).toMatchObject([{ aligner: 8 }]);
  });

  test('of a series that was taken anew after a lost reply takes the place of the one before', async () => {
    const held = [onePlace(), onePlace()] as const;
    const placeOf = (photo: string) => held[photo.includes('front') ? 0 : 1];
    const sent: SentPhotos = {
      get: (photo) => placeOf(photo).get(photo),
      set: (photo, all) => placeOf(photo).set(photo, all),
    };
    addFailure(lost);
    addFailure({ path: '*/v2/images', times: 1, noAnswer: true });
    const first = await send(
      { 'front.jpeg': 'file:///front', 'left.jpeg': 'file:///blurred' },
      sent,
    );
    expect(first).toBe(NOT_CONFIRMED);
    await send({ 'front.jpeg': 'file:///front', 'sharp.jpeg': 'file:///sharp' }, sent);
    expect(
      (await filed()).map(({ url, labels }) => [labels, url?.match(/\w+\.jpeg/)?.[0]]),
    ).toEqual([
      [['FRONT'], expect.stringMatching(/front/)],
      [['LEFT'], expect.stringMatching(/sharp/)],
    ]);
  });

  test('can be put off, with nothing to upload', async () => {
    await treatmentImageUpload({ img_src: 'SWITCH', skip: true, skip_to: tomorrow() });
    expect(auth().treatment?.switch_photo_upload_skipped).toBe(true);
    expect(readBytes).not.toHaveBeenCalled();
  });

  test.each([
    ['x'.repeat(242), 242],
    ['x'.repeat(243), 242],
    ['a.jpeg', 6],
  ])('keeps the end of its name', (name, length) => {
    expect(generateFileName(name)).toHaveLength(length);
  });
});

test('the wear timer in the store follows what is entered', async () => {
  const zone = 'UTC+05:30';
  const entry = { user_time_in_utc: utc(new Date()), user_time_zone: zone };
  await updateAlignerProgress('treatment-wira', { type: 'PAUSE', ...entry });
  expect(auth().wear_time?.is_paused).toBe(true);
  await updateAlignerProgress('treatment-wira', { type: 'PLAY', ...entry });
  expect(await fetchTimerLog('treatment-wira', encodeURIComponent(zone))).toMatchObject({
    is_paused: false,
  });
  expect(auth().wear_time?.is_paused).toBe(false);
  const query = `${encodeURIComponent(zone)}&treatmentIds=treatment-wira`;
  expect(await getDailyWearTime(query)).toEqual({ avg_wear_time: expect.any(Number) });
});

test('the last of several treatments is the current one; its review can be asked for or skipped', async () => {
  await signIn('winnie');
  expect(await fetchAllIds()).toHaveLength(2);
  expect(auth().treatment?.id).toBe('refinement-winnie');
  expect(await getLatestRetainerDetails()).toEqual({ payment_status: 'COMPLETED' });

  await skipClinicReview('refinement-winnie');
  expect(auth().treatment?.off_boarding_info?.status).toBe('REVIEW_SKIPPED');
  storePhoto('images/a', { bytes: Buffer.from([]), type: 'image/jpeg' });
  const review = { images: ['images/a'], comment: '', review_type: 'POST-SET' } as const;
  expect(await requestClinicReview('refinement-winnie', review)).not.toHaveProperty('error');
  expect(await requestClinicReview('treatment-wira', review)).toMatchObject({ statusCode: 404 });
});

test('a survey is read, answered and then no longer pending', async () => {
  await signIn('winnie');
  expect(await getUnreadNotificationCount({ type: 'SURVEY' })).toEqual({
    count: 1,
    type: { SURVEY: 1 },
  });
  expect(store.getState().utility.surveyUnreadCount).toBe(1);
  const [id, type] = ['survey-winnie-1', 'NPS_SURVEY'];
  await fetchUserActivity(id, type);
  expect(auth().current_survey).toMatchObject({ id, complete: false });
  const details = [1, 2].map((num) => ({ num, type: '', value: '9', complete: true }));
  await updateSurvey({ type, progress: { id, details } });
  expect(auth().current_survey).toMatchObject({ id, complete: true });
});

test('a visit is planned, confirmed and, once over, asked about', async () => {
  const visits = await getAppointments(['treatment-wira']);
  const open =
    Array.isArray(visits) &&
    visits.find((visit) => visit.appointment_status === 'PREFERRED_SLOTS_REQUESTED');
  const id = open ? open.appointment_id : '';
  const inDays = (days: number) => utc(new Date(Date.now() + days * 86_400_000));
  const slots = [1, 3, 5].map((day) => ({
    from: inDays(day),
    to: inDays(day + 1),
    isAllDay: 'true' as const,
  }));
  expect(
    await setAppointment(id, {
      appointment_status: 'PREFERRED_SLOTS_SUBMITTED',
      patient_preferred_slots_date_time: slots,
    }),
  ).toMatchObject({
    data: { patient_preferred_slots_date_time: slots.map(() => ({ isAllDay: 'true' })) },
  });
  expect(await setAppointmentAttendance(id, { appointment_status: 'COMPLETED' })).toMatchObject({
    statusCode: 400,
  });
  expect(await getAppointmentSurvey(id)).toEqual([]);

  expect(await isAppointmentEnabled()).toEqual({ is_appointment_revamp_enabled: true });
  expect(auth().appointment_revamp_enabled).toBe(true);
  jest.clearAllMocks();
  addFailure({ path: '*/users/feature', status: 500 });
  expect(await isAppointmentEnabled()).toMatchObject({ error: true });
  expect(showSystemAlert).not.toHaveBeenCalled();
});

test.each([
  ['2024-05-21T23:59', '2024-05-22T00:01', true],
  ['2024-05-02T00:00', '2024-05-22T23:59', true],
  ['2024-05-01T23:59', '2024-05-22T00:01', false],
])('a survey of %s at %s: %s', (created, now, isShown) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(checkShouldShowSurvey(created)).toBe(isShown);
  jest.useRealTimers();
});
