import { useCode } from '../device/useCode';
import type * as Phone from './qrReader';

// Few browsers read codes by themselves. For the others the camera package brings a reader, which
// would fetch its program from a public server; the app brings that program along instead.
const hasOwnReader = 'BarcodeDetector' in globalThis;

const prepare = async () => {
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
  useCode(prepare, isWanted && !hasOwnReader, onFailure) !== undefined || hasOwnReader;
