import { useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { LiveControls, PreviewControls } from '@/components/camera/CameraControls';
import { CameraChip, CameraFrame } from '@/components/camera/CameraFrame';
import { PhotoView } from '@/components/camera/PhotoView';
import { OutlineFront } from '@/components/icons/OutlineFront';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { ZoomGestures } from '@/components/zoom/ZoomGestures';
import { Colors } from '@/core/constants/Colors';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useCameraPermission } from '@/core/permissions/useCameraPermission';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { PhoneCamera } from '@/platform/camera/PhoneCamera';
import type { PhoneCameraRef } from '@/platform/camera/PhoneCamera';

import type { CameraSide } from '../series/usePhotoSeries';
import { usePhotoFrame } from '../shared/usePhotoFrame';
import { cameraTitle } from './progressPhoto';
import { useProgressPhoto } from './useProgressPhoto';
import { withinRange, ZoomBar } from './ZoomBar';

// The camera tells of no zoom factors, so the live view is enlarged and its photo cut to match.
const CAMERA_ZOOM = { maximum: 5, step: 0.5 };
const PREVIEW_ZOOM = { maximum: 3, step: 0.2 };

const otherSide = (side: CameraSide) => (side === 'front' ? 'back' : 'front');
const ignore = () => {};

const Obstacle = ({ text, children }: { text: string; children: ReactNode }) => (
  <CameraFrame>
    <View style={styles.obstacle}>
      <AlertBox words={text}>
        <Text style={[typography.strong, styles.obstacleText]}>{text}</Text>
      </AlertBox>
      {children}
    </View>
  </CameraFrame>
);

/** One front photo for the journal, framed under an outline so that all of them can be compared. */
export const TMCameraV2 = ({ route }: ScreenProps<'TMCameraV2'>) => {
  const params = route.params ?? {};
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const allTreatment = useAppSelector(({ auth }) => auth.allTreatment);
  const permission = useCameraPermission();
  const { photo, zoom, setZoom, isBusy, ...steps } = useProgressPhoto(treatment, params);
  const { width } = useAppWindow();
  const camera = useRef<PhoneCameraRef>(null);
  const { frame, onLoad, capture } = usePhotoFrame(photo ?? '');
  const zoomAtPinch = useRef(1);
  const [wantedSide, setWantedSide] = useState<CameraSide>('front');
  const [missing, setMissing] = useState<readonly CameraSide[]>([]);
  const sides: readonly CameraSide[] = [wantedSide, otherSide(wantedSide)];
  const side = sides.find((each) => !missing.includes(each));

  if (!permission.isKnown) return <CameraFrame>{null}</CameraFrame>;
  if (!permission.isGranted)
    return (
      <Obstacle text="Camera permission required">
        <ActionButton text="Grant Permission" onPress={permission.grant} />
      </Obstacle>
    );
  if (!side)
    return (
      <Obstacle text="No camera device available">
        <ActivityIndicator aria-hidden size="large" color={Colors.WHITE} />
      </Obstacle>
    );

  const flip = () => {
    setWantedSide(otherSide(wantedSide));
    setZoom(1);
  };

  const range = photo ? PREVIEW_ZOOM : CAMERA_ZOOM;
  const enlarged = [StyleSheet.absoluteFill, { transform: [{ scale: zoom }] }];
  return (
    <CameraFrame isLoading={isBusy} title={cameraTitle(treatment, allTreatment ?? [], params)}>
      <View style={styles.area}>
        <View ref={frame} collapsable={false} style={[StyleSheet.absoluteFill, styles.frame]}>
          {photo ? (
            <PhotoView
              uri={photo}
              label={translations.front}
              hasSpinner={false}
              maxZoom={PREVIEW_ZOOM.maximum}
              onLoad={onLoad}
              style={enlarged}
            />
          ) : (
            <PhoneCamera
              ref={camera}
              side={side}
              onError={() => setMissing([...missing, side])}
              style={enlarged}
            />
          )}
        </View>
        <View style={StyleSheet.absoluteFill}>
          <ZoomGestures
            isMovable={false}
            onPinchStart={() => {
              zoomAtPinch.current = zoom;
            }}
            onPinch={(scale) => setZoom(withinRange(zoomAtPinch.current * scale, range))}
            onMove={ignore}
            onRelease={ignore}
            onDoubleTap={ignore}
          >
            <View collapsable={false} style={styles.outline}>
              <OutlineFront width={Math.min(325, width - 16)} />
            </View>
          </ZoomGestures>
        </View>
        <View>{!photo && <CameraChip text={translations.face_forward} />}</View>
        <View>
          {!photo && <CameraChip text={translations.wear_aligners} />}
          <ZoomBar zoom={zoom} range={range} onChange={setZoom} disabled={isBusy} />
        </View>
      </View>
      <View style={styles.controls}>
        {photo ? (
          <PreviewControls
            disabled={isBusy}
            onRetake={steps.retake}
            onConfirm={() => steps.confirm(capture)}
          />
        ) : (
          <LiveControls
            isBusy={isBusy}
            onPick={steps.pick}
            onCapture={() => camera.current && steps.capture(side, camera.current.takePhoto)}
            onFlip={flip}
          />
        )}
      </View>
    </CameraFrame>
  );
};

const styles = StyleSheet.create({
  obstacle: {
    flex: 1,
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 40,
    paddingBottom: 56,
  },
  obstacleText: { textAlign: 'center', color: Colors.WHITE },
  area: { flex: 1, justifyContent: 'space-between' },
  frame: { overflow: 'hidden', backgroundColor: Colors.NERO },
  outline: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  controls: { paddingVertical: 8, backgroundColor: Colors.BLACK },
});
