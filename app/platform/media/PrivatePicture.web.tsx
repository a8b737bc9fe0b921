import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import type * as Phone from './PrivatePicture';

/** Given the address itself, the browser would keep the picture for as long as its server allows. */
export const PrivatePicture: typeof Phone.PrivatePicture = ({ uri, fit, onLoad, onError }) => {
  const [fetched, setFetched] = useState<{ uri: string; address: string }>();
  const fail = useEffectEvent(() => onError?.());

  useEffect(() => {
    const request = new AbortController();
    const { signal } = request;
    const load = async () => {
      const reply = await fetch(uri, { cache: 'no-store', signal });
      if (!reply.ok) return fail();
      const bytes = await reply.blob();
      if (signal.aborted) return;
      const address = URL.createObjectURL(bytes);
      signal.addEventListener('abort', () => URL.revokeObjectURL(address));
      setFetched({ uri, address });
    };
    load().catch(() => signal.aborted || fail());
    return () => request.abort();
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
