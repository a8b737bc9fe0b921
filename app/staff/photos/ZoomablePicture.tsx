import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { useAppWindow } from '@/components/layout/useAppWindow';
import { CustomLoader } from '@/components/loading/CustomLoader';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { ZoomView } from '@/components/zoom/ZoomView';
import type { ZoomHandle } from '@/components/zoom/ZoomView';
import type { MediaItem } from '@/core/records/Patient';
import { translations } from '@/localization/translations';
import { PrivatePicture } from '@/platform/media/PrivatePicture';

import { outOfReach, staffLook } from '../staffLook';

type Props = {
  image: MediaItem;
  /** False beside the one in view, where it goes back to its own size. */
  isShown?: boolean;
  onZoomedChange?: (isZoomed: boolean) => void;
};

export const ZoomablePicture = ({ image, isShown = true, onZoomedChange }: Props) => {
  const { width, height } = useAppWindow();
  const zoom = useRef<ZoomHandle>(null);
  const first = image.image ? 'loading' : 'failed';
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>(first);
  useEffect(() => {
    if (!isShown) zoom.current?.reset();
  }, [isShown]);

  const fail = () => {
    zoom.current?.reset();
    setStatus('failed');
  };

  return (
    <View {...outOfReach(!isShown)} style={{ width, height }}>
      {status === 'failed' ? (
        <LoadFailure
          isOnDark
          message={translations.photo_not_loaded}
          onTryAgain={() => setStatus(first)}
          style={staffLook.fill}
        />
      ) : (
        <ZoomView
          ref={zoom}
          accessibilityLabel={`${translations.photo} ${image.date}`}
          maxScale={3}
          onZoomedChange={onZoomedChange}
          style={staffLook.fill}
        >
          <PrivatePicture
            uri={image.image}
            fit="contain"
            isZoomable
            onLoad={() => setStatus('loaded')}
            onError={fail}
          />
        </ZoomView>
      )}
      {status === 'loading' && <CustomLoader />}
    </View>
  );
};
