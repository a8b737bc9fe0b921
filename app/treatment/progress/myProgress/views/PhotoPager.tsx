import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ChevronUpIcon } from '@/components/icons/ChevronUpIcon';
import { Carousel } from '@/components/layout/Carousel';
import type { CarouselHandle } from '@/components/layout/Carousel';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { Paginations } from '@/components/progress/Paginations';
import { Colors } from '@/core/constants/Colors';
import type { MediaItem } from '@/core/records/PhotoRecords';
import { translations } from '@/localization/translations';

import { progressLook } from '../../progressLook';
import { openingPhoto } from './photoRules';

/** Those of some years would fill the page, and each turn would draw them all. */
const DOTS_AT_ONCE = 100;

type Props = {
  photos: readonly MediaItem[];
  alignerNumber: number;
  activeImage: number;
  updateImage: (index: number) => void;
  /** The patient has turned to another photo. */
  onTurn: (index: number) => void;
  renderImage: (photo: MediaItem) => ReactNode;
};

/** The photos one at a time, with their dots: a hundred at once, which change with the photos. */
export const PhotoPager = ({
  photos,
  alignerNumber,
  activeImage,
  updateImage,
  onTurn,
  renderImage,
}: Props) => {
  const { width } = useAppWindow();
  const isFocused = useIsFocused();
  const carousel = useRef<CarouselHandle>(null);
  const opening = openingPhoto(photos, alignerNumber, activeImage);
  const dots = Math.min(photos.length, DOTS_AT_ONCE);
  const firstDot = Math.min(activeImage - (activeImage % DOTS_AT_ONCE), photos.length - dots);

  const goToOpening = useEffectEvent(() => {
    updateImage(opening);
    carousel.current?.snapToItem(opening);
  });
  // After each load, and on the way back from the viewer, where the patient may have turned on.
  useEffect(() => {
    if (isFocused) goToOpening();
  }, [alignerNumber, isFocused, photos]);

  const arrow = (step: -1 | 1) => {
    const isAtEnd = !photos[activeImage + step];
    return (
      <Pressable
        role="button"
        aria-label={step < 0 ? translations.photo_previous : translations.photo_next}
        disabled={isAtEnd}
        onPress={() => carousel.current?.turnBy(step)}
        style={({ pressed }) => [progressLook.badge, (pressed || isAtEnd) && styles.faint]}
      >
        <View style={{ transform: [{ rotate: `${step * 90}deg` }] }}>
          <ChevronUpIcon width={22} color={Colors.JAGUAR} />
        </View>
      </Pressable>
    );
  };

  return (
    <View>
      <View style={styles.edgeToEdge}>
        <Carousel
          ref={carousel}
          data={photos}
          width={width}
          firstItem={opening}
          onSnapToItem={(index) => {
            if (index !== activeImage) onTurn(index);
          }}
          renderItem={(photo) => <View style={progressLook.inset}>{renderImage(photo)}</View>}
        />
      </View>
      {photos.length > 1 && (
        <View style={styles.turning}>
          {arrow(-1)}
          <Paginations
            dotsLength={dots}
            activeSlide={activeImage - firstDot}
            dotElement={<View style={[styles.dot, styles.activeDot]} />}
            inactiveDotElement={<View style={styles.dot} />}
            containerStyle={styles.dots}
          />
          {arrow(1)}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -20 },
  turning: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  faint: { opacity: 0.25 },
  dots: { flex: 1, flexWrap: 'wrap', gap: 2 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.GRAY_35 },
  activeDot: { backgroundColor: Colors.BLACK },
});
