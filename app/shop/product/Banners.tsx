import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/layout/Carousel';
import type { CarouselHandle } from '@/components/layout/Carousel';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { Paginations } from '@/components/progress/Paginations';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import type { ProductPage } from '@/core/shop/pageRecords';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { VideoSurface } from '@/platform/media/VideoSurface';

import { ShopImage } from '../components/ShopImage';

type Banner = NonNullable<ProductPage['banners']>[number];

/** The pictures and videos on top of a product page. */
export const Banners = ({ banners }: Pick<ProductPage, 'banners'>) => {
  const { width } = useAppWindow();
  const isFocused = useIsFocused();
  const carousel = useRef<CarouselHandle>(null);
  const [active, setActive] = useState(0);
  const [showsCovers, setShowsCovers] = useState(true);
  if (!banners?.length) return null;

  // In whole pixels, or a browser leaves a line free beside a picture.
  const slide = { width: '100%', height: Math.ceil((width * 88) / 75) } as const;

  const renderBanner = ({ type, url = '', coverImageUrl }: Banner, index: number) => {
    if (type !== 'VIDEO') return <ShopImage uri={url} fit="contain" style={slide} />;
    const isActive = index === active;
    return (
      <Pressable
        role="button"
        aria-label={showsCovers ? translations.video_play : translations.video_pause}
        disabled={!isActive}
        onPress={() => setShowsCovers(!showsCovers)}
        style={[slide, styles.video]}
      >
        {showsCovers ? (
          <>
            <ShopImage uri={coverImageUrl} style={StyleSheet.absoluteFill} />
            <Image aria-hidden source={global_images.play_button} style={styles.play} />
          </>
        ) : (
          <View pointerEvents="none" style={StyleSheet.absoluteFill}>
            <VideoSurface
              uri={url}
              fit="cover"
              isLooping
              isPaused={!isActive || !isFocused}
              onError={() => setShowsCovers(true)}
            />
          </View>
        )}
      </Pressable>
    );
  };

  return (
    <View testID="banners" style={styles.frame}>
      <Carousel
        ref={carousel}
        data={banners}
        width={width}
        renderItem={renderBanner}
        onSnapToItem={setActive}
      />
      {banners.length > 1 && (
        <Paginations
          dotsLength={banners.length}
          activeSlide={active}
          carouselRef={carousel}
          containerStyle={styles.dots}
          customActiveStyle={[styles.dot, styles.activeDot]}
          customInactiveStyle={[styles.dot, styles.otherDot]}
        />
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  frame: { backgroundColor: Colors.GHOST_WHITE_1 },
  video: { alignItems: 'center', justifyContent: 'center' },
  play: { width: '64@ms', height: '64@ms' },
  dots: { position: 'absolute', bottom: 8, alignSelf: 'center' },
  dot: { width: 12, height: 12, borderWidth: 2, borderRadius: 6 },
  activeDot: { borderColor: Colors.WHITE, backgroundColor: Colors.LIGHT_BLUE },
  otherDot: { borderColor: Colors.JAGUAR_LIGHT, backgroundColor: Colors.WHITE },
});
