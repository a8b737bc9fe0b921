import type { BarcodeDetector } from 'barcode-detector';

import { withinTime } from '../device/timeLimit';
import { useCode } from '../device/useCode';
import type * as Phone from './qrReader';

// Few browsers read codes by themselves, and some have a reader that knows none. For the others the camera
// package brings one, which would fetch its program from a public server; the app brings that program along
// instead.
let ownReader: typeof BarcodeDetector | undefined = Reflect.get(globalThis, 'BarcodeDetector');

/** A browser's reader that has not said by then which codes it knows is passed over. */
const READER_LIMIT = 2000;

const prepare = async () => {
  const known = await withinTime(READER_LIMIT, async () => ownReader?.getSupportedFormats()).catch(
    () => undefined,
  );
  if (known?.includes('qr_code')) return {};
  // Should it answer next time, the camera package would still be without it.
  ownReader = undefined;
  // The camera package would take it all the same.
  Reflect.deleteProperty(globalThis, 'BarcodeDetector');
  const [{ prepareZXingModule, purgeZXingModule }, { Asset }, { default: program }] =
    await Promise.all([
      import('barcode-detector'),
      import('expo-asset'),
      import('zxing-wasm/reader/zxing_reader.wasm'),
    ]);
  const { uri } = Asset.fromModule(program);
  // The reader would remember a program that failed to come.
  purgeZXingModule();
  return prepareZXingModule({ overrides: { locateFile: () => uri }, fireImmediately: true });
};

export const useQrReader: typeof Phone.useQrReader = (isWanted, onFailure) =>
  useCode(prepare, isWanted, onFailure) !== undefined;
