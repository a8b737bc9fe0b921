import { activateProductWarranty, getUserWarrantyDevices } from '../warrantyRequests';
import { activate } from './activate';

jest.mock('../warrantyRequests');

const silence = { error: true } as const;
const invalid = {
  error: true,
  statusCode: 404,
  details: { error: { code: 'NO_PENDING_WARRANTY_ACTIVATION' } },
} as const;

type Devices = Awaited<ReturnType<typeof getUserWarrantyDevices>>;
const owning = (serialNumber: string) => [{ id: 'w1', serialNumber }] as Devices;

const attempt = (serialNo: string, answer: typeof silence, devices: Devices) => {
  jest.mocked(activateProductWarranty).mockResolvedValue(answer);
  jest.mocked(getUserWarrantyDevices).mockResolvedValue(devices);
  return activate({ serialNo, purchaseSource: 'Shopee' });
};

const activated = { id: 'w1', isLoaded: true };

test('an activation without a reply has succeeded if the device is there, and only then', async () => {
  expect(await attempt('ds1', silence, owning('DS1'))).toEqual(activated);
  expect(await attempt('DS2', silence, owning('DS1'))).toBe(silence);
  expect(await attempt('DS2', invalid, owning('DS1'))).toBe(invalid);
});

test('after a lost reply the serial number is not called invalid while the devices are unknown', async () => {
  expect(await attempt('DS3', silence, silence)).toBe(silence);
  expect(await attempt('DS3', invalid, silence)).toBe(silence);
  expect(await attempt('DS3', invalid, owning('DS3'))).toEqual(activated);
});

test('a device that was activated long ago is not activated again', async () => {
  expect(await attempt('DS4', invalid, owning('DS4'))).toBe(invalid);
});
