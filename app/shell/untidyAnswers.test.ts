import { getNotifications, getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import { getAppointment } from '@/core/requests/appointmentRequests';
import {
  getAppointments,
  getMedias,
  getMultiproductPurchaseHistory,
} from '@/core/requests/CoreApi';
import { fetchLeadDetails } from '@/core/requests/leadRequests';
import { getUserDeleteStatus } from '@/core/requests/UserApi';
import type { RootState } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { fetchMedia, getDailyWearTime } from '@/core/treatment/mediaRequests';
import { fetchPhotoUploadDetails } from '@/core/treatment/treatmentRequests';
import { fetchRetainerData } from '@/retainers/journey/retainerRequests';
import { getPatients } from '@/staff/staffRequests';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));

// What live services answer where the development back-end is tidier.

const answer = (body: unknown, status = 200) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({
    status,
    text: async () => (body === undefined ? '' : JSON.stringify(body)),
  } as Response);

test.each<[string, unknown, () => Promise<unknown>, unknown]>([
  ['the switch photos', '3', () => fetchPhotoUploadDetails(7, 8, 'SWITCH'), 3],
  [
    'the hours worn',
    { avg_wear_time: '21.5' },
    () => getDailyWearTime(''),
    { avg_wear_time: 21.5 },
  ],
  [
    'the next page of the inbox',
    { next_offset: '20' },
    () => getNotifications(0),
    { next_offset: 20 },
  ],
  [
    'the next page of the patients',
    { next_offset: '20' },
    () => getPatients({} as never, 0),
    { next_offset: 20 },
  ],
  [
    'what is unread',
    { count: '4', type: { SURVEY: '2' } },
    () => getUnreadNotificationCount().then(() => store.getState().utility),
    { notificationCount: 4, surveyUnreadCount: 2 },
  ],
])('%s may be counted by a text', async (_name, body, ask, expected) => {
  answer(body);
  const given = await ask();
  if (typeof expected === 'object') expect(given).toMatchObject(expected as object);
  else expect(given).toBe(expected);
});

const nothing: [string, unknown, number][] = [
  ['an answer without content', undefined, 204],
  ['null', null, 200],
];
const withoutAny: [string, () => Promise<unknown>, unknown][] = [
  ['past purchase', getMultiproductPurchaseHistory, []],
  ['retainer', fetchRetainerData, { data: undefined }],
  ['message', () => getNotifications(0), { list: [], next_offset: 0 }],
  ['photo', () => fetchMedia(''), []],
  ['photo for the staff', () => getMedias(7), { list: [] }],
];
describe.each(nothing)('%s', (_answer, body, status) => {
  test.each(withoutAny)('means that there is no %s yet', async (_name, ask, none) => {
    answer(body, status);
    expect(await ask()).toEqual(none);
  });
});

test.each([
  ['names no state', {}, 200],
  ['names none, with a null', { state: null }, 200],
  ['has no content', undefined, 204],
])('a deletion is called off where the answer %s', async (_name, body, status) => {
  answer({ state: 'DELETED_INITIATED' });
  await getUserDeleteStatus();
  answer(body, status);
  await getUserDeleteStatus();
  expect(store.getState().auth.deleteStatus).toBe('ACTIVE');
});

const consentOf = (consent_form_data: object) => ({ opportunity: { consent_form_data } });
const visit = { appointment_id: 7, appointment_status: 'COMPLETED', doctor_name: 'Lim' };

test.each<[string, [unknown, () => Promise<unknown>][], (state: RootState) => unknown, unknown]>([
  [
    'a consent form',
    [
      [{ data: consentOf({ patient: { name: 'Mei', date: 'd' }, parent: {} }) }, fetchLeadDetails],
      [{ data: consentOf({ patient: { date: null }, parent: null }) }, fetchLeadDetails],
    ],
    ({ alignerAcquisition }) => alignerAcquisition.consentFormData,
    { patient: { name: 'Mei' } },
  ],
  [
    'the photos of an assessment',
    [
      [{ data: { picture_upload_1: 'front', picture_upload_2: 'lower' } }, fetchLeadDetails],
      [{ data: { picture_upload_2: null } }, fetchLeadDetails],
    ],
    ({ alignerAcquisition: { images } }) =>
      [images.front_view, images.lower_view].map(({ imageKey }) => imageKey),
    ['front', undefined],
  ],
  [
    'a visit',
    [
      [[{ ...visit, open_surveys: [{ id: 1 }] }], () => getAppointments([1])],
      [{ appointment_id: 7, open_surveys: null }, () => getAppointment(7)],
    ],
    ({ auth }) => auth.appointments,
    [visit],
  ],
  [
    'a photo',
    [
      [[{ id: 5, aligner: 8, url: 'old' }], () => fetchMedia('')],
      [[{ id: 5, url: null }], () => fetchMedia('')],
    ],
    ({ media }) => media.byId[5],
    { id: 5, aligner: 8 },
  ],
])(
  'of %s that comes again, a null clears a field, and what is left out stays',
  async (_name, answers, held, expected) => {
    for (const [body, ask] of answers) {
      answer(body);
      await ask();
    }
    expect(held(store.getState())).toEqual(expected);
  },
);
