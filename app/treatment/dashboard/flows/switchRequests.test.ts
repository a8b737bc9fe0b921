import type { Treatment } from '@/core/records/Treatment';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';
import { treatmentImageUpload } from '@/core/treatment/treatmentImageUpload';
import { switchAligner } from '@/core/treatment/treatmentRequests';
import { getNetworkState } from '@/platform/device/networkState';

import { last, march, stream1, stream2, treatmentWith } from '../rules/treatmentFixtures';
import { callSwitchAligner } from './callSwitchAligner';
import { callUploadPhoto } from './switchPhotos';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics');
jest.mock('@/core/notifications/NotificationFacade');
jest.mock('@/core/treatment/treatmentImageUpload');
jest.mock('@/core/treatment/treatmentRequests');
jest.mock('@/platform/device/networkState');
jest.useFakeTimers({ now: march(15).toDate() });

const RETAINERS = 'show_retainers_last_aligner_popup';

beforeEach(async () => {
  jest.runOnlyPendingTimers();
  await Storage._clearDataItem(RETAINERS);
});

const lastButOne = { aligner_in_effect: 19 };

test.each<[name: string, parts: Treatment[], toast: string | false, retainers: string | null]>([
  ['a plain switch onto the last aligner', [lastButOne], false, null],
  ['one in stream 1', [lastButOne, stream1], false, 'to_show'],
  ['one in stream 2', [lastButOne, stream2()], 'Hurray! You are on set 20/20', 'to_show'],
  ['an earlier one in stream 2', [stream2()], 'Hurray! You are on set 9/20', null],
  ['the switch into the LumStages', [last], 'Hurray! You are on lumstage 1', null],
])('after %s, also where the reload after it fails', async (_name, parts, toast, retainers) => {
  const treatment = treatmentWith(...parts);
  const data = { ...treatment, aligner_in_effect: (treatment.aligner_in_effect ?? 0) + 1 };
  jest.mocked(switchAligner).mockResolvedValue({ data });

  const reload = jest.fn().mockResolvedValueOnce(treatment);
  expect(await callSwitchAligner({ treatment, overdueDays: 0, reload })).toBe(true);

  const { visible = false, content } = store.getState().utility.customToast ?? {};
  expect(visible && content).toBe(toast);
  expect(await Storage._retrieveDataItem(RETAINERS)).toBe(retainers);
});

test.each([
  ['wifi', true, 'small', 'full'],
  ['cellular', false, 'small', 'full'],
  ['cellular', true, '', 'full'],
  ['cellular', true, 'small', 'small'],
])(
  'over %s, saving data: %s, with the copy "%s", the %s photo is sent',
  async (type, upload_on_wifi, lowResolutionImage, sent) => {
    jest.mocked(getNetworkState).mockResolvedValue({ type, isConnected: true });
    jest.mocked(treatmentImageUpload).mockResolvedValue({});
    const treatment = treatmentWith(last, {
      patient: { upload_on_wifi },
      photo_upload_specifications: [{ photo_view_list: ['FRONT', 'LEFT'] }],
    });

    await callUploadPhoto({ treatment, cameraImage: 'full', lowResolutionImage });

    const [record, files = {}] = jest.mocked(treatmentImageUpload).mock.lastCall ?? [];
    expect(record).toMatchObject({ aligner: 20, labels: ['FRONT,LEFT'] });
    expect(Object.values(files)).toEqual([sent]);
    expect(store.getState().photos.photos).toEqual(
      sent === 'small' ? [{ image: 'full' }] : undefined,
    );
    expect(await Storage._retrieveDataItem(RETAINERS)).toBe('to_show');
  },
);
