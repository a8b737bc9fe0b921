import { useRef } from 'react';
import { Text, View } from 'react-native';
import type { PointerEvent } from 'react-native';

import { Carousel } from '@/components/layout/Carousel';
import type { CarouselHandle } from '@/components/layout/Carousel';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../retainerLook';
import { Scene } from './Scene';
import { ONBOARDING_CAROUSEL_DATA } from './carouselData';

const SHORTEST_DRAG = 40;

export const Slides = () => {
  const { width } = useAppWindow();
  const carousel = useRef<CarouselHandle>(null);
  const shown = useRef(0);

  // A browser scrolls under a finger, but not under a mouse that drags.
  const dragStart = useRef<number>(undefined);
  const startDrag = ({ nativeEvent }: PointerEvent) => {
    dragStart.current = nativeEvent.pointerType === 'mouse' ? nativeEvent.pageX : undefined;
  };
  const endDrag = ({ nativeEvent }: PointerEvent) => {
    const distance = (dragStart.current ?? nativeEvent.pageX) - nativeEvent.pageX;
    dragStart.current = undefined;
    if (Math.abs(distance) >= SHORTEST_DRAG)
      carousel.current?.snapToItem(shown.current + Math.sign(distance));
  };

  return (
    <View
      style={styles.slides}
      onPointerDown={startDrag}
      onPointerUp={endDrag}
      onPointerLeave={endDrag}
    >
      <Carousel
        ref={carousel}
        data={ONBOARDING_CAROUSEL_DATA}
        width={width}
        onSnapToItem={(index) => {
          shown.current = index;
        }}
        renderItem={(slide) => (
          <Scene
            colors={slide.backgroundColors}
            angle={slide.gradientAngle}
            picture={global_images[slide.image]}
            pictureStyle={slide.imageStyle}
            sheet={global_images[slide.bottomTabImage]}
            sheetHeight="44%"
          >
            <Text
              accessibilityRole="header"
              style={[look.display, typography.onDark, typography.centred]}
            >
              {translations[slide.caption]}
            </Text>
            <Text style={[typography.body, typography.onDark, typography.centred, styles.content]}>
              {translations[slide.content]}
            </Text>
          </Scene>
        )}
      />
    </View>
  );
};

const styles = ScaledSheet.create({
  slides: { flex: 1, userSelect: 'none' },
  // The button lies over the foot of every slide.
  content: { marginBottom: '80@ms' },
});
