import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/layout/Carousel';
import type { CarouselHandle } from '@/components/layout/Carousel';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { FullPhoto } from '@/components/zoom/FullPhoto';
import { PhotoArrows } from '@/components/zoom/PhotoArrows';
import { Colors } from '@/core/constants/Colors';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { formatString, translations } from '@/localization/translations';
import { StatusBar } from '@/platform/screen/StatusBar';

import { forgetFollower, tellFollower } from './openImageZoomViewer';

export const ImageZoomViewer = ({ route }: ScreenProps<'ImageZoomViewer'>) => {
  const { imageArray, imageIndex = 0 } = route.params;
  const { width, height } = useAppWindow();
  const carousel = useRef<CarouselHandle>(null);
  const count = imageArray.length;
  const [shown, setShown] = useState(Math.max(0, Math.min(imageIndex, count - 1)));
  const [zoomed, setZoomed] = useState<number>();
  useEffect(() => forgetFollower, []);

  const settle = (index: number) => {
    setShown(index);
    setZoomed(undefined);
    tellFollower(index);
  };

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Carousel
        ref={carousel}
        data={imageArray}
        width={width}
        firstItem={shown}
        pagesAhead={1}
        scrollEnabled={zoomed !== shown}
        onSnapToItem={settle}
        renderItem={({ url }, index) =>
          index === shown ? (
            <FullPhoto
              uri={url}
              label={formatString(translations.photo_position, index + 1, count)}
              zoom={{ onZoomedChange: (isZoomed) => setZoomed(isZoomed ? index : undefined) }}
              style={{ width, height }}
            />
          ) : (
            <Image
              aria-hidden
              accessibilityIgnoresInvertColors
              source={{ uri: url }}
              resizeMode="contain"
              style={{ width, height }}
            />
          )
        }
      />
      <View style={styles.header}>
        <CustomHeader />
      </View>
      <PhotoArrows shown={shown} count={count} onTurn={(step) => carousel.current?.turnBy(step)} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BLACK },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
});
