/*
 * Draws one pose of the photo assessment: the live camera under an outline, or the photo just
 * taken or chosen for review, with the instruction and controls that fit. What is shown follows
 * from the camera object it is given, which holds the preview, side, access and busy state and
 * carries out capture, picking and confirming. The page itself keeps just a handle on the lens and
 * a note of which side failed to open.
 */
import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CloseButton } from '@/components/buttons/CloseButton';
import { LiveControls, PreviewControls } from '@/components/camera/CameraControls';
import { CameraFrame } from '@/components/camera/CameraFrame';
import { PhotoView } from '@/components/camera/PhotoView';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { ForwardIcon } from '@/components/icons/ForwardIcon';
import { CustomLoader } from '@/components/loading/CustomLoader';
import { LiveText } from '@/components/text/LiveText';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { land, navigateToHomeScreen } from '@/core/navigation/landings';
import { formatString, translations } from '@/localization/translations';
import { PhoneCamera } from '@/platform/camera/PhoneCamera';
import type { PhoneCameraRef } from '@/platform/camera/PhoneCamera';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import type { CameraStep } from './cameraSteps';
import { imageViews, instructions, numberOf } from './cameraTables';
import { Thumbnails } from './Thumbnails';
import type { AssessmentCamera } from './useAssessmentCamera';

export const CameraPage = ({ camera, step }: { camera: AssessmentCamera; step: CameraStep }) => {
  const { preview, side, isBusy, access } = camera;
  // `outline` is renamed to a capital letter because JSX treats lower-case tags as built-in
  // elements.
  const { text, guideImage, outline: Outline } = instructions[step.pose];
  const lens = useRef<PhoneCameraRef>(null);
  // Holds the side that failed, not a plain flag. If 'back' fails, hasLens is false while side is
  // 'back' and true again as soon as it is 'front'.
  const [missingSide, setMissingSide] = useState<string>();
  const hasLens = access.isAllowed && missingSide !== side;

  // Forgetting the failure gives a side another try when somebody flips back to it; otherwise one
  // passing error would shut it out for as long as the page is mounted.
  const flip = () => {
    setMissingSide(undefined);
    camera.flip();
  };

  // Three states share the area. With a lens, the camera stays mounted and the outline gives way
  // to a preview; without access, a button asks for it; a preview covers either. Preview controls
  // appear only once nothing is busy, so a photo on its way up cannot be confirmed or retaken.
  // Capturing needs a mounted lens, and a press while the ref is null does nothing, whereas
  // picking an existing photo does not depend on hasLens. A retake hides the thumbnails, which
  // keeps somebody on the pose that was asked for.
  return (
    <CameraFrame
      title={formatString(translations.OBT_Camera_photo_count, numberOf(step.pose))}
      action={<CloseButton icon={<CloseIcon />} onPress={() => land(navigateToHomeScreen())} />}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View testID="camera-area" style={styles.area}>
          {/* It runs on under a preview, so that the next pose does not wait for it to start. */}
          {hasLens && (
            <PhoneCamera
              ref={lens}
              side={side}
              flash="auto"
              onError={() => setMissingSide(side)}
              style={styles.lens}
            />
          )}
          {hasLens && !preview && (
            <View style={[StyleSheet.absoluteFill, styles.middle]}>
              <Outline />
            </View>
          )}
          {!access.isAllowed && !preview && (
            <ActionButton
              kind="plain"
              isOnDark
              text={translations.give_access_to_camera}
              onPress={access.ask}
            />
          )}
          {preview && (
            <PhotoView
              uri={preview}
              label={translations[imageViews[step.pose]]}
              resizeMode="contain"
              style={[StyleSheet.absoluteFill, styles.preview]}
            />
          )}
        </View>
        <Text style={[typography.small, typography.centred, styles.banner]}>
          {translations.OBT_Camera_guideline}
        </Text>
        <View style={styles.instruction}>
          <Image aria-hidden source={guideImage} style={styles.example} />
          <LiveText style={[typography.body, styles.words]}>{translations[text]}</LiveText>
        </View>
        {!step.retake && (
          <Thumbnails
            photos={camera.photos}
            selected={step.pose}
            onSelect={camera.review}
            borderColor={Colors.PAYNES_GREY_1}
            doneColor={Colors.TEALISH}
          />
        )}
      </ScrollView>
      {preview && !isBusy ? (
        <PreviewControls
          hasCaptions
          disabled={false}
          onRetake={camera.showLive}
          onConfirm={camera.goOn}
          confirmColor={Colors.LIGHT_BLUE}
          confirmLabel={translations.next}
          confirmIcon={ForwardIcon}
        />
      ) : (
        <LiveControls
          hasCaptions
          isBusy={isBusy}
          canCapture={hasLens}
          onPick={camera.pick}
          onCapture={() => lens.current && camera.capture(lens.current.takePhoto)}
          onFlip={flip}
        />
      )}
      {isBusy && <CustomLoader />}
    </CameraFrame>
  );
};

/**
 * In numbers: at a width of 375 the area is 224 high and the lens 672, starting 224 above it, so
 * rows 224 to 448 of the lens are visible. The height of 300% and the offset of -100% belong
 * together with the crop to the middle third; changing one alone would make the kept photo differ
 * from what was framed.
 */
const styles = ScaledSheet.create({
  content: { flexGrow: 1, paddingBottom: 16 },
  area: {
    width: '100%',
    aspectRatio: 375 / 224,
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.NERO,
  },
  // The area shows the middle third of the picture, which is all that is kept of a photo. iOS also
  // cuts its photos to the shape of this view.
  lens: { position: 'absolute', top: '-100%', left: 0, width: '100%', height: '300%' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  preview: { backgroundColor: Colors.NERO },
  banner: {
    paddingVertical: 10,
    paddingHorizontal: 20,
    color: Colors.WHITE,
    backgroundColor: Colors.DARK_BLUE,
  },
  instruction: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  example: { width: '96@vs', height: '96@vs', borderRadius: 12 },
  words: { flex: 1, minWidth: 0, color: Colors.WHITE },
});
