import * as CoreApi from '@/core/requests/CoreApi';

import { sendStart } from './sendStart';
import * as startRequests from './startRequests';

test('on a connection that brings no answers, a start does not wait for a look at the treatment', async () => {
  jest.useFakeTimers();
  jest.spyOn(CoreApi, 'getMyTreatment').mockReturnValue(new Promise(() => {}));
  const put = jest
    .spyOn(startRequests, 'setTreatmentStartDate')
    .mockReturnValue(new Promise(() => {}));
  void sendStart('one', '2027-01-01T02:00:00Z');
  await jest.advanceTimersByTimeAsync(6000);
  expect(put).toHaveBeenCalled();
});
