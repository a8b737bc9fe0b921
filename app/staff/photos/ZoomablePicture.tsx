import { View } from 'react-native';

import { outOfReach } from '@/components/layout/outOfReach';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { CustomLoader } from '@/components/loading/CustomLoader';
import { FullPhoto } from '@/components/zoom/FullPhoto';
import type { MediaItem } from '@/core/records/Patient';
import { formatString, translations } from '@/localization/translations';

import { staffLook } from '../staffLook';

type Props = { image: MediaItem; isShown: boolean; onZoomedChange: (isZoomed: boolean) => void };

export const ZoomablePicture = ({ image, isShown, onZoomedChange }: Props) => {
  const { width, height } = useAppWindow();
  return (
    <View {...outOfReach(!isShown)} style={{ width, height }}>
      <FullPhoto
        isPrivate
        uri={image.image}
        label={formatString(translations.photo_of_day, image.date)}
        zoom={{ maxScale: 3, onZoomedChange }}
        isShown={isShown}
        loader={<CustomLoader />}
        style={staffLook.fill}
      />
    </View>
  );
};
