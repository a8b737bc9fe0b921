import * as CoreApi from '@/core/requests/CoreApi';

import { sendStart } from './sendStart';
import * as startRequests from './startRequests';

const start = '2027-01-01T02:00:00Z';

afterEach(() => jest.restoreAllMocks());

test('a start is not made where its second request fails, also if the treatment had no status before', async () => {
  jest.spyOn(CoreApi, 'getMyTreatment').mockResolvedValue({ id: 'one', start_date: start });
  jest.spyOn(startRequests, 'setTreatmentStartDate').mockResolvedValue({});
  const refused = { error: true, statusCode: 500 } as const;
  jest.spyOn(startRequests, 'setOnboardingStatus').mockResolvedValue(refused);
  expect(await sendStart('one', start)).toEqual(refused);
});

test('on a connection that brings no answers, a start does not wait for a look at the treatment', async () => {
  jest.useFakeTimers();
  jest.spyOn(CoreApi, 'getMyTreatment').mockReturnValue(new Promise(() => {}));
  const put = jest
    .spyOn(startRequests, 'setTreatmentStartDate')
    .mockReturnValue(new Promise(() => {}));
  void sendStart('one', start);
  await jest.advanceTimersByTimeAsync(6000);
  expect(put).toHaveBeenCalled();
});
