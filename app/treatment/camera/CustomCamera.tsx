import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, Text, View } from 'react-native';

import { LiveControls, PreviewControls } from '@/components/camera/CameraControls';
import { CameraChip, CameraFrame, MAX_FONT_GROWTH } from '@/components/camera/CameraFrame';
import { PhotoView } from '@/components/camera/PhotoView';
import { CameraFrontGuide } from '@/components/icons/CameraFrontGuide';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { useBack } from '@/core/navigation/useBack';
import { useHiddenTabBar } from '@/core/navigation/useHiddenTabBar';
import { translations } from '@/localization/translations';
import { PhoneCamera } from '@/platform/camera/PhoneCamera';
import type { PhoneCameraRef } from '@/platform/camera/PhoneCamera';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { scale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { useSmilePhoto } from './useSmilePhoto';
import type { SmilePhotoOptions } from './useSmilePhoto';

type Props = SmilePhotoOptions & {
  /** These owners send the photo while the camera still shows; for the others it closes first. */
  comingFrom?: 'TMCapture' | 'lumSmartOnBoarding' | 'TMHome';
  /** The photo has been sent, and its owner is still at work. */
  isDisabled?: boolean;
  isLoading?: boolean;
  /** The last photo of a treatment is taken without aligners. */
  isWrapUp?: boolean;
  isLumSmartStream2?: boolean;
  hasOwnPhotoExample?: boolean;
  /** Draws the outline of a smile over the live view. */
  showOverlay?: boolean;
  /** Called with false to close the camera. */
  setCamera?: (isShown: boolean) => void;
  submitPhoto?: (address: string) => void;
};

const instructionFor = ({ isLumSmartStream2, comingFrom, hasOwnPhotoExample }: Props) => {
  if (!isLumSmartStream2)
    return (hasOwnPhotoExample && translations.bite_down_jp) || translations.bite_down;
  return comingFrom === 'lumSmartOnBoarding'
    ? translations.LumSmartS2_Onboarding_for_this_first_photo
    : translations.LumSmartS2_Camera_instruction;
};

/**
 * Takes or picks one photo of the smile. A screen draws it in place of its own content, once
 * `askForCamera` has been granted.
 */
export const CustomCamera = (props: Props) => {
  const { comingFrom, isDisabled = false, isLoading = false, setCamera, submitPhoto } = props;
  const camera = useRef<PhoneCameraRef>(null);
  const [side, setSide] = useState<'front' | 'back'>('front');
  const { photo, isBusy, capture, pick, retake } = useSmilePhoto(props);

  const close = () => setCamera?.(false);
  useBack(close);
  useHiddenTabBar();
  // A report that is begun here takes no picture of the teeth unasked.
  useEffect(() => bugReports.holdScreenshots(), []);

  const takePhoto = () => {
    if (camera.current) void capture(side, camera.current.takePhoto);
  };

  const confirm = () => {
    if (!comingFrom) close();
    submitPhoto?.(photo);
  };

  return (
    <CameraFrame isLoading={isLoading}>
      <View style={styles.view}>
        {photo ? (
          <PhotoView uri={photo} label={translations.photo} style={StyleSheet.absoluteFill} />
        ) : (
          <PhoneCamera ref={camera} side={side} flash="off" style={StyleSheet.absoluteFill} />
        )}
        <CameraChip text={translations.face_forward} />
        {!photo && props.showOverlay && (
          <View>
            <CameraFrontGuide width={scale(260)} />
          </View>
        )}
        {!photo && (
          <CameraChip
            text={props.isWrapUp ? translations.please_remove_aligners : translations.wear_aligners}
          />
        )}
        {(isBusy || isDisabled) && (
          <ActivityIndicator
            aria-label={translations.loading}
            size="large"
            color={Colors.WHITE}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>

      <View style={styles.instruction}>
        <Image
          aria-hidden
          source={props.hasOwnPhotoExample ? global_images.step1_jp : global_images.step1}
          style={styles.example}
        />
        <Text
          maxFontSizeMultiplier={MAX_FONT_GROWTH}
          style={[typography.small, typography.onDark, styles.instructionText]}
        >
          {instructionFor(props)}
        </Text>
      </View>

      {photo ? (
        <PreviewControls disabled={isLoading || isDisabled} onRetake={retake} onConfirm={confirm} />
      ) : (
        <LiveControls
          isBusy={isBusy}
          onPick={() => void pick()}
          onCapture={takePhoto}
          onFlip={() => setSide(side === 'front' ? 'back' : 'front')}
        />
      )}
    </CameraFrame>
  );
};

const styles = ScaledSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    overflow: 'hidden',
    backgroundColor: Colors.NERO,
  },
  instruction: {
    minHeight: '100@ms',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    backgroundColor: Colors.NERO,
  },
  example: { width: '85@ms', height: '85@ms', borderRadius: 12 },
  instructionText: { flex: 1 },
});
