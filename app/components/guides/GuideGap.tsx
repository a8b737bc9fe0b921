import { useEffect, useState } from 'react';
import type { RefObject } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewInstance, ViewStyle } from 'react-native';

/** A tour explains one element at a time, so one gap is open. */
let openGap: ViewInstance | null = null;

const follow = (gap: ViewInstance | null) => {
  openGap = gap;
  return () => {
    if (openGap === gap) openGap = null;
  };
};

/** Stands in the place of the element that a tour draws again over its veil. */
export const GuideGap = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View ref={follow} collapsable={false} style={style} />
);

/** The page under a tour scrolls, and tells nobody of it. */
const MEASURE_EVERY_MS = 32;

/** Where the open gap's edges last were, measured from the top of `layer`. */
export const useGuideGap = (layer: RefObject<ViewInstance | null>) => {
  const [top, setTop] = useState<number>();
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const measure = () =>
      layer.current?.measureInWindow((_left, layerTop) =>
        openGap?.measureInWindow((_x, gapTop, _width, gapHeight) => {
          setTop(Math.round(gapTop - layerTop));
          setHeight(Math.round(gapHeight));
        }),
      );
    const timer = setInterval(measure, MEASURE_EVERY_MS);
    return () => clearInterval(timer);
  }, [layer]);
  return top === undefined ? undefined : { top, bottom: top + height };
};
