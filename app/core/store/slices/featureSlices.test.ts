import type { StoreAction } from '../actions';
import * as Types from '../ActionTypes';
import { rootReducer } from '../rootReducer';
import type { RootState } from '../rootReducer';

const after = (...actions: StoreAction[]) =>
  actions.reduce<RootState>(rootReducer, rootReducer(undefined, { type: 'start' }));

test('photos keep the place and the fields with which they first came', () => {
  const first = [{ id: 3 }, { id: 1, original_url: 'a', aligner: 2 }];
  const media = after(
    { type: Types.FETCH_MEDIA_SUCCESS, res: first },
    { type: Types.FETCH_MEDIA_SUCCESS, res: [{ id: 1, original_url: 'b' }, null, {}, { id: 2 }] },
    { type: Types.FETCH_MEDIA_SUCCESS, res: { message: 'none' } },
  ).media;
  expect(media.allIds).toEqual([3, 1, 2]);
  expect(media.byId[1]).toEqual({ id: 1, original_url: 'b', aligner: 2 });
});

test.each([
  [{ is_feature_enabled: true }, { skyTrail: true, isSkyTrailWearTimeEnabled: false }],
  [
    { is_feature_enabled: false, plugins: ['ST_WEAR_TIME_LOG'] },
    { skyTrail: false, isSkyTrailWearTimeEnabled: true },
  ],
])('SkyTrail flags of %j', (res, flags) => {
  expect(after({ type: Types.FETCH_SKYTRAIL_FLAG_SUCCESS, res }).featureFlag).toEqual(flags);
});

test('settings survive a sign-in where they are the same for everybody', () => {
  const settings = {
    banners_v2: [{ id: 'b' }],
    coupons: [{ type: 'ECOMMERCE' }],
    currency: 'SGD',
    force_update_message: 'New version',
  };
  const { utility } = after(
    { type: Types.SETTINGS_FETCH_SUCCESS, res: settings },
    { type: Types.FETCH_NOTIFICATIONS_COUNT_SUCCESS, res: { count: 4, type: { SURVEY: 1 } } },
    { type: Types.USER_LOGIN_SUCCESS, res: {} },
  );
  expect(utility).toMatchObject({
    banners: [{ id: 'b' }],
    forceUpdate: { force_update: '', force_update_message: 'New version' },
    coupons: [],
    currency: '',
    notificationCount: 0,
  });
});

test('a toast takes nothing over from the one before', () => {
  const { customToast } = after(
    { type: Types.DISPLAY_TOAST, payload: { content: 'Saved', position: 'top', type: 'success' } },
    { type: Types.DISPLAY_TOAST, payload: { content: 'Sent' } },
  ).utility;
  expect(customToast).toEqual({ visible: true, content: 'Sent' });
});

test('warranty devices and products as the screens read them', () => {
  const tileImages = [{ imageUrl: 'https://tile' }, { imageUrl: 'https://other' }];
  const { warranty } = after(
    {
      type: Types.WARRANTY_GET_USER_DEVICES_SUCCESS,
      res: {
        data: [
          { id: 'd1', product: { name: 'Brush', configuration: { tileImages } } },
          { id: 'd2' },
        ],
      },
    },
    {
      type: Types.WARRANTY_GET_PRODUCT_AND_VARIANTS_SUCCESS,
      res: {
        data: [{ id: '20', variants: [{ color: 'BLACK_PINK' }, { color: 'MAUVE' }] }, { id: '3' }],
      },
    },
  );
  expect(warranty.devices.map(({ id, product }) => [id, product.tileImageUrl])).toEqual([
    ['d1', 'https://tile'],
    ['d2', undefined],
  ]);
  expect([...warranty.variants]).toEqual([
    ['20', ['#282829_#F1BDC8', undefined]],
    ['3', []],
  ]);
});
