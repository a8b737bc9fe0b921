import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import type * as Phone from './PrivatePicture';
import { download } from '../files/download.web';

/** Given the address itself, the browser would keep the picture for as long as its server allows. */
export const PrivatePicture: typeof Phone.PrivatePicture = ({ uri, fit, onLoad, onError }) => {
  const [fetched, setFetched] = useState<{ uri: string; address: string }>();
  const fail = useEffectEvent(() => onError?.());

  useEffect(() => {
    let isShown = true;
    let address: string | undefined;
    download(uri).then(
      (bytes) => {
        if (!isShown) return;
        address = URL.createObjectURL(bytes);
        setFetched({ uri, address });
      },
      () => isShown && fail(),
    );
    return () => {
      isShown = false;
      if (address) URL.revokeObjectURL(address);
    };
  }, [uri]);

  if (fetched?.uri !== uri) return null;
  return (
    <Image
      aria-hidden
      source={{ uri: fetched.address }}
      resizeMode={fit}
      onLoad={onLoad}
      onError={onError}
      style={StyleSheet.absoluteFill}
    />
  );
};
