import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Carousel } from '@/components/layout/Carousel';
import type { CarouselHandle } from '@/components/layout/Carousel';
import { HeaderBar } from '@/components/layout/HeaderBar';
import { PictureArrow } from '@/components/layout/PictureArrow';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { PhotoArrows } from '@/components/zoom/PhotoArrows';
import { Colors } from '@/core/constants/Colors';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { StatusBar } from '@/platform/screen/StatusBar';

import { staffLook } from '../staffLook';
import { ZoomablePicture } from './ZoomablePicture';

export const PictureView = ({ route }: ScreenProps<'PictureViewer'>) => {
  const { images, selectedImageIndex } = route.params;
  const { width } = useAppWindow();
  const pager = useRef<CarouselHandle>(null);
  const [shown, setShown] = useState(Math.max(0, Math.min(selectedImageIndex, images.length - 1)));
  const [isZoomed, setIsZoomed] = useState(false);

  return (
    <View style={styles.screen}>
      <StatusBar animated barStyle="light-content" />
      <Carousel
        ref={pager}
        data={images}
        width={width}
        firstItem={shown}
        pagesAhead={1}
        scrollEnabled={!isZoomed}
        onSnapToItem={(index) => {
          setShown(index);
          setIsZoomed(false);
        }}
        renderItem={(image, index) => (
          <ZoomablePicture image={image} isShown={index === shown} onZoomedChange={setIsZoomed} />
        )}
      />
      <View style={styles.header}>
        <HeaderBar arrow={<PictureArrow isOnDark />}>
          <Text style={[staffLook.title, styles.caption]}>{images[shown]?.date}</Text>
        </HeaderBar>
      </View>
      <PhotoArrows
        shown={shown}
        count={images.length}
        onTurn={(step) => pager.current?.turnBy(step)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BLACK },
  // Dimmed, so that the white arrow shows over enlarged teeth too.
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  caption: { color: Colors.WHITE },
});
