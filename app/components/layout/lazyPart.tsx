import { useEffect, useState } from 'react';
import type { ComponentType } from 'react';

import { Logger } from '@/core/logging/Logger';

/**
 * A part of a screen whose code is loaded when it is first drawn. The screen does without it until
 * then, and also where a browser cannot get the code; it is asked for again when the part next opens.
 */
export const lazyPart = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  let loaded: ComponentType<Props> | undefined;

  const LazyPart = (props: Props) => {
    const [Loaded, setLoaded] = useState(() => loaded);
    useEffect(() => {
      if (Loaded) return;
      load().then(
        (part) => {
          loaded = part;
          setLoaded(() => part);
        },
        (error) => Logger.log('A part of the screen could not be loaded', error),
      );
    }, [Loaded]);
    return Loaded ? <Loaded {...props} /> : null;
  };
  return LazyPart;
};
