import { useEffect, useState } from 'react';
import type * as Phone from './qrReader';

// Few browsers read codes by themselves. For the others the camera package brings a reader, which
// would fetch its program from a public server; the app brings that program along instead.
const prepare = async () => {
  if ('BarcodeDetector' in globalThis) return;
  const [{ setZXingModuleOverrides }, { Asset }, { default: program }] = await Promise.all([
    import('barcode-detector'),
    import('expo-asset'),
    import('zxing-wasm/reader/zxing_reader.wasm'),
  ]);
  const { uri } = Asset.fromModule(program);
  setZXingModuleOverrides({ locateFile: () => uri });
};

export const useQrReader: typeof Phone.useQrReader = (isWanted) => {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    if (isWanted) void prepare().then(() => setReady(true));
  }, [isWanted]);
  return isReady;
};
