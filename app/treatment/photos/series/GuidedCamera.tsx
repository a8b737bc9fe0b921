import { useEffect, useRef } from 'react';
import type { ReactNode } from 'react';
import { ActivityIndicator, Image, Platform, StyleSheet, Text, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { LiveControls, PreviewControls } from '@/components/camera/CameraControls';
import { CameraChip, CameraFrame, MAX_FONT_GROWTH } from '@/components/camera/CameraFrame';
import { PhotoView } from '@/components/camera/PhotoView';
import { PoseThumbnails } from '@/components/camera/PoseThumbnails';
import { Carousel } from '@/components/layout/Carousel';
import type { CarouselHandle } from '@/components/layout/Carousel';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { useScreenReader } from '@/components/layout/useScreenReader';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { PhoneCamera } from '@/platform/camera/PhoneCamera';
import type { PhoneCameraProps, PhoneCameraRef } from '@/platform/camera/PhoneCamera';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import type { PhotoSeries } from './usePhotoSeries';

export type Pose = {
  caption: TextKey;
  /** Shows how it is done, beside the instruction. */
  picture: ImageSourcePropType;
  instruction: TextKey;
  /** Where to look; stands over the camera's view. */
  side: TextKey;
};

type Props = {
  poses: readonly Pose[];
  series: PhotoSeries;
  flash: PhoneCameraProps['flash'];
  /** Drawn in the middle of the live view, and at its foot. */
  outline?: ReactNode;
  foot?: ReactNode;
  onPhotoError?: () => void;
};

/** A browser's, on a phone that is held sideways: above the guide, the picture would be a strip. */
const LOW_WINDOW = 450;

const PoseGuide = ({ picture, instruction }: Pose) => (
  <View style={styles.slide}>
    <Image aria-hidden source={picture} style={styles.example} />
    <Text
      maxFontSizeMultiplier={MAX_FONT_GROWTH}
      style={[typography.small, typography.onDark, styles.instruction]}
    >
      {translations[instruction]}
    </Text>
  </View>
);

const PoseStrip = ({
  poses,
  series: { pose, turnTo, isBusy },
}: Pick<Props, 'poses' | 'series'>) => {
  const { width } = useAppWindow();
  const isReadOut = useScreenReader();
  const carousel = useRef<CarouselHandle>(null);
  const shown = useRef(pose);
  useEffect(() => {
    if (shown.current !== pose) carousel.current?.snapToItem(pose);
    shown.current = pose;
  }, [pose]);

  // On its way to the shutter TalkBack would turn to the last pose. The thumbnails turn to each.
  const current = poses[pose];
  if (isReadOut && current) return <PoseGuide {...current} />;

  return (
    <View>
      <Carousel
        ref={carousel}
        data={poses}
        width={width}
        firstItem={pose}
        scrollEnabled={!isBusy}
        onSnapToItem={(index) => {
          shown.current = index;
          turnTo(index);
        }}
        renderItem={(item) => <PoseGuide {...item} />}
      />
    </View>
  );
};

/** The camera of `usePhotoSeries`: it shows how each pose is taken, and which ones are done. */
export const GuidedCamera = ({ poses, series, flash, outline, foot, onPhotoError }: Props) => {
  const camera = useRef<PhoneCameraRef>(null);
  const { pose, preview, isBusy, side } = series;
  const current = poses[pose];
  const { height } = useAppWindow();
  const hasGuide = Platform.OS !== 'web' || height >= LOW_WINDOW;

  return (
    <CameraFrame title={`Photo ${pose + 1} of ${poses.length}`}>
      <View style={styles.view}>
        {preview ? (
          <PhotoView
            uri={preview}
            hasSideMarks={series.isPreviewMarked}
            label={current && translations[current.caption]}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <PhoneCamera ref={camera} side={side} flash={flash} style={StyleSheet.absoluteFill} />
        )}
        {!preview && <View style={[StyleSheet.absoluteFill, styles.middle]}>{outline}</View>}
        {current && <CameraChip text={translations[current.side]} />}
        {!preview && foot}
        {isBusy && (
          <ActivityIndicator
            aria-label={translations.loading}
            size="large"
            color={Colors.WHITE}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>

      {/* Beside a photo that was taken, the others stay within reach. */}
      {(hasGuide || preview) && (
        <View style={styles.guide}>
          {hasGuide && <PoseStrip poses={poses} series={series} />}
          <PoseThumbnails
            poses={poses.map(({ caption }, index) => ({
              label: translations[caption],
              photo: series.photos[index],
            }))}
            selected={pose}
            marked={series.marked}
            onSelect={series.review}
            borderColor={Colors.PAYNES_GREY_1}
            disabled={isBusy}
            onPhotoError={onPhotoError}
          />
        </View>
      )}

      {preview ? (
        <PreviewControls disabled={isBusy} onRetake={series.retake} onConfirm={series.confirm} />
      ) : (
        <LiveControls
          isBusy={isBusy}
          onPick={series.pick}
          onCapture={() => camera.current && series.capture(camera.current.takePhoto)}
          onFlip={series.flip}
        />
      )}
    </CameraFrame>
  );
};

const styles = ScaledSheet.create({
  view: {
    flex: 1,
    justifyContent: 'space-between',
    overflow: 'hidden',
    backgroundColor: Colors.NERO,
  },
  middle: { alignItems: 'center', justifyContent: 'center' },
  guide: { paddingBottom: 12, backgroundColor: Colors.NERO },
  slide: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  example: { width: '72@mvs', height: '72@mvs', borderRadius: 12 },
  instruction: { flex: 1 },
});
