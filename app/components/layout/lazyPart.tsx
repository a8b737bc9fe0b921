import { useEffect, useState } from 'react';
import type { ComponentType } from 'react';

import { Logger } from '@/core/logging/Logger';

const Nothing = () => null;

/**
 * A part of a screen whose code is loaded when it is first drawn; `Meanwhile` keeps its place. The screen
 * does without it where a browser cannot get the code; it is asked for again when the part next opens.
 */
export const lazyPart = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Meanwhile: ComponentType<Props> = Nothing,
) => {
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
        (error) => {
          Logger.log('A part of the screen could not be loaded', error);
          setLoaded(() => Nothing);
        },
      );
    }, [Loaded]);
    const Part = Loaded ?? Meanwhile;
    return <Part {...props} />;
  };
  return LazyPart;
};
