import { useLayoutEffect, useState } from 'react';
import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

export type Place = { left: number; top: number; width: number; height: number };

/** What lies under the layer may scroll, or make room for a keyboard, and tells nobody of it. */
const MEASURE_EVERY_MS = 32;

const isSame = (one: Place, other: Place) =>
  one.left === other.left &&
  one.top === other.top &&
  one.width === other.width &&
  one.height === other.height;

/**
 * Where `target` lies, from the corner of the layer that draws something over or beside it: the view
 * that takes `layerRef`. Its place in the window would not do, since phones count that from different
 * corners. A target that has gone keeps its last place.
 */
export const usePlace = (target: RefObject<ViewInstance | null>) => {
  const [layer, layerRef] = useState<ViewInstance | null>(null);
  const [place, setPlace] = useState<Place>();

  useLayoutEffect(() => {
    if (!layer) return;
    const measure = () =>
      layer.measureInWindow((layerLeft, layerTop) =>
        target.current?.measureInWindow((left, top, width, height) => {
          const found = { left: left - layerLeft, top: top - layerTop, width, height };
          setPlace((last) => (last && isSame(last, found) ? last : found));
        }),
      );
    measure();
    const timer = setInterval(measure, MEASURE_EVERY_MS);
    return () => clearInterval(timer);
  }, [layer, target]);

  return { place, layerRef };
};
