import { showMessage } from '@/core/messages/showMessage';
import type { WarrantyDevice } from '@/core/records/Warranty';
import type { Answer } from '@/core/requests/apiCall';
import { askFailedAgain } from '@/core/requests/failedLoads';

import { activateProductWarranty, getUserWarrantyDevices } from '../warrantyRequests';
import { activate } from './activate';

jest.mock('../warrantyRequests');
jest.mock('@/core/messages/showMessage');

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

test('after a lost reply the serial number is not called invalid while the devices are unknown', async () => {
  expect(await attempt('DS3', silence, silence)).toBe(silence);
  expect(await attempt('DS3', invalid, silence)).toBe(silence);
  expect(await attempt('DS3', invalid, owning('DS3'))).toMatchObject({ device: { id: '7' } });
});

test('nor is it after an activation whose device has not been seen yet', async () => {
  await attempt('DS6', { id: '7' }, silence);
  expect(await attempt('DS6', invalid, owning('DS6'))).toMatchObject({ device: { id: '7' } });
  expect(await attempt('DS6', invalid, owning('DS6'))).toBe(invalid);
});

test('a device that was activated long ago is not activated again', async () => {
  expect(await attempt('DS4', invalid, owning('DS4'))).toBe(invalid);
});

const soon = () => new Promise(setImmediate);

test('the person hears of a lost activation once the devices can be had again', async () => {
  await attempt('DS5', silence, silence);
  await soon();
  jest.mocked(getUserWarrantyDevices).mockResolvedValue(owning('DS5'));
  expect(showMessage).not.toHaveBeenCalled();
  askFailedAgain();
  await soon();
  expect(jest.mocked(showMessage).mock.calls).toEqual([
    [{ title: 'Warranty activated', description: 'Serial number: DS5' }],
  ]);
});
