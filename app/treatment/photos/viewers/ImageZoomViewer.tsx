import { useEffect, useRef, useState } from 'react';
import { Image, StatusBar, StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { BackIcon } from '@/components/icons/BackIcon';
import { ChevronRightBlack } from '@/components/icons/ChevronRightBlack';
import { Carousel } from '@/components/layout/Carousel';
import type { CarouselHandle } from '@/components/layout/Carousel';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { ZoomView } from '@/components/zoom/ZoomView';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { translations } from '@/localization/translations';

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

  // A mouse cannot swipe.
  const arrow = (step: -1 | 1, label: string) => {
    const isAtEnd = imageArray[shown + step] === undefined;
    return (
      <IconButton
        accessible
        accessibilityLabel={label}
        disabled={isAtEnd}
        icon={<ChevronRightBlack color={Colors.WHITE} width={24} />}
        onClick={() => carousel.current?.snapToItem(shown + step)}
        containerStyle={[step < 0 && styles.turned, isAtEnd && styles.faded]}
      />
    );
  };

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Carousel
        ref={carousel}
        data={imageArray}
        width={width}
        firstItem={shown}
        scrollEnabled={zoomed !== shown}
        onSnapToItem={settle}
        renderItem={({ url }, index) =>
          index === shown ? (
            <ZoomView
              accessibilityLabel={`${translations.photo} ${index + 1}`}
              onZoomedChange={(isZoomed) => setZoomed(isZoomed ? index : undefined)}
              style={{ width, height }}
            >
              <Image
                aria-hidden
                source={{ uri: url }}
                resizeMode="contain"
                fadeDuration={0}
                style={{ width, height }}
              />
            </ZoomView>
          ) : (
            <Image
              aria-hidden
              source={{ uri: url }}
              resizeMode="contain"
              style={{ width, height }}
            />
          )
        }
      />
      <View style={styles.header}>
        <CustomHeader svgIcon={<BackIcon />} />
      </View>
      {count > 1 && (
        <View style={styles.pager}>
          {arrow(-1, translations.photo_previous)}
          <Text aria-live="polite" style={styles.position}>{`${shown + 1} / ${count}`}</Text>
          {arrow(1, translations.photo_next)}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BLACK },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  pager: {
    position: 'absolute',
    bottom: 48,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: Colors.JAGUAR,
  },
  position: { fontFamily: fonts.PRIMARY_FONT_MEDIUM, fontSize: 14, color: Colors.WHITE },
  turned: { transform: [{ scaleX: -1 }] },
  faded: { opacity: 0.3 },
});
