import type * as Browser from './qrReader.web';

const mockBring = jest.fn();
jest.mock('barcode-detector', () => ({
  prepareZXingModule: mockBring,
  purgeZXingModule: jest.fn(),
}));
jest.mock('expo-asset', () => ({ Asset: { fromModule: () => ({ uri: '' }) } }));
jest.mock('zxing-wasm/reader/zxing_reader.wasm', () => ({ default: 1 }));
jest.mock('../device/useCode', () => ({ useCode: (load: () => unknown) => load() }));

test.each([
  ['reads QR codes', { getSupportedFormats: async () => ['qr_code'] }, 0],
  ['knows no codes', { getSupportedFormats: async () => [] }, 1],
  ['never says which it knows', { getSupportedFormats: () => new Promise(() => {}) }, 1],
  ['cannot say which it knows', {}, 1],
])('where the browser’s own reader %s', async (_case, BarcodeDetector, brought) => {
  jest.useFakeTimers();
  jest.resetModules();
  mockBring.mockClear();
  Object.assign(globalThis, { BarcodeDetector });
  jest.requireActual<typeof Browser>('./qrReader.web').useQrReader(true, () => {});
  await jest.advanceTimersByTimeAsync(3000);
  expect(mockBring).toHaveBeenCalledTimes(brought);
});

test('a reader that answers too late stays passed over, as the program in its place may have been lost', async () => {
  jest.useFakeTimers();
  jest.resetModules();
  mockBring.mockClear();
  const getSupportedFormats = jest.fn(async () => ['qr_code']);
  getSupportedFormats.mockReturnValueOnce(new Promise(() => {}));
  Object.assign(globalThis, { BarcodeDetector: { getSupportedFormats } });
  const { useQrReader } = jest.requireActual<typeof Browser>('./qrReader.web');
  useQrReader(true, () => {});
  await jest.advanceTimersByTimeAsync(3000);
  useQrReader(true, () => {});
  await jest.advanceTimersByTimeAsync(3000);
  expect(mockBring).toHaveBeenCalledTimes(2);
});
