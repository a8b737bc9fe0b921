import { getNotifications, getUnreadNotificationCount } from '@/core/notifications/inboxRequests';
import { store } from '@/core/store/store';
import { getDailyWearTime } from '@/core/treatment/mediaRequests';
import { fetchPhotoUploadDetails } from '@/core/treatment/treatmentRequests';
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
