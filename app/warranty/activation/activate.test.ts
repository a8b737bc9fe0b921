import type { WarrantyDevice } from '@/core/records/Warranty';
import type { Answer } from '@/core/requests/apiCall';
import { WARRANTY_GET_USER_DEVICES_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { activateProductWarranty, getUserWarrantyDevices } from '../warrantyRequests';
import { activate } from './activate';
import { alreadyTold } from './activationSteps';

jest.mock('../warrantyRequests');
jest.mock('@/core/messages/showMessage');
jest.useFakeTimers();

const silence = { error: true } as const;
const busy = { error: true, statusCode: 429 } as const;
const invalid = {
  error: true,
  statusCode: 404,
  details: { error: { code: 'NO_PENDING_WARRANTY_ACTIVATION' } },
} as const;

const owning = (serialNumber: string): WarrantyDevice[] => [{ id: '7', serialNumber, product: {} }];

const attempt = (
  serialNo: string,
  answer: Awaited<ReturnType<typeof activateProductWarranty>>,
  devices: Answer<readonly WarrantyDevice[]>,
) => {
  jest.mocked(activateProductWarranty).mockResolvedValue(answer);
  jest.mocked(getUserWarrantyDevices).mockResolvedValue(devices);
  return activate({ serialNo, purchaseSource: 'Shopee' });
};

test('a reply names the device by its id, or not at all', async () => {
  const [device] = owning('DS-0');
  expect(await attempt('DS0', { id: '7' }, owning('DS-0'))).toMatchObject({ device });
  expect(await attempt('ds-0', { id: undefined }, owning('DS-0'))).toMatchObject({ device });
  expect(await attempt('DS0', { id: '7' }, silence)).toEqual({ id: '7', serialNo: 'DS0' });
});

test('an activation without a verdict has succeeded if the device is there, and only then', async () => {
  expect(await attempt('ds1', silence, owning('DS1'))).toMatchObject({ device: { id: '7' } });
  expect(await attempt('DS2', busy, owning('DS1'))).toBe(busy);
  expect(await attempt('DS2', invalid, owning('DS1'))).toBe(invalid);
});

test('a serial number that was taken is not called invalid while its device has not been seen', async () => {
  for (const [serialNo, answer] of [['DS3', silence] as const, ['DS6', { id: '7' }] as const]) {
    await attempt(serialNo, answer, silence);
    expect(await attempt(serialNo, invalid, silence)).toBe(alreadyTold);
    expect(await attempt(serialNo, invalid, owning(serialNo))).toMatchObject({
      device: { id: '7' },
    });
  }
});

test('a device that was activated long ago is not activated again', async () => {
  const res = { data: owning('DS4') };
  store.dispatch({ type: WARRANTY_GET_USER_DEVICES_SUCCESS, res });
  expect(await attempt('DS4', invalid, owning('DS4'))).toBe(invalid);
});
