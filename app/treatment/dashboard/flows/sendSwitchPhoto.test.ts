import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';
import { last, treatmentWith } from '@/core/treatment/rules/treatmentFixtures';
import { treatmentImageUpload } from '@/core/treatment/treatmentImageUpload';
import { getNetworkState } from '@/platform/device/networkState';

import { callUploadPhoto } from './sendSwitchPhoto';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics');
jest.mock('@/core/notifications/NotificationFacade');
jest.mock('@/core/treatment/treatmentImageUpload');
jest.mock('@/platform/device/networkState');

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

    await callUploadPhoto({
      treatment,
      cameraImage: 'full',
      lowResolutionImage,
      sent: new Map(),
    });

    const [record, files = {}] = jest.mocked(treatmentImageUpload).mock.lastCall ?? [];
    expect(record).toMatchObject({ aligner: 20, labels: ['FRONT,LEFT'] });
    expect(Object.values(files)).toEqual([sent]);
    expect(store.getState().photos.photos).toEqual(
      sent === 'small' ? [{ image: 'full' }] : undefined,
    );
    expect(await Storage._retrieveDataItem('show_retainers_last_aligner_popup')).toBe('to_show');
  },
);
