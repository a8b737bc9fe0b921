import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CameraIcon } from '@/components/icons/CameraIcon';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { askForCamera } from '@/core/permissions/photoPermissions';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { fetchMedia } from '@/core/treatment/mediaRequests';
import { onePlace } from '@/core/treatment/photoPlaces';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { CustomCamera } from '../../camera/CustomCamera';
import { startLook } from '../start/startLook';
import { useLeaveOnceStarted } from '../start/useLeaveOnceStarted';
import { callUploadFirstPhoto, handleUploadFirstPhoto } from './firstPhoto';
import { callUploadLastPhoto } from './lastPhoto';

/** The photo that starts a treatment or a refinement, or ends the treatment. */
export const TMCapturePhoto = ({ route }: ScreenProps<'TMCapturePhoto'>) => {
  const { subHeading, comingFrom, imageCaption, treatmentType = 'SET' } = route.params ?? {};
  const user = useAppSelector(({ auth }) => auth.user);
  const skyTrail = useAppSelector(({ featureFlag }) => featureFlag.skyTrail);
  // Held as it was: once a refinement is in progress, the store's record no longer names it as upcoming.
  const [treatment] = useState(useAppSelector(({ auth }) => auth.treatment));
  const [sent] = useState(onePlace);
  const [camera, setCamera] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const [isDisabled, setIsDisabled] = useState(false);
  useFocusEffect(useCallback(() => bugReports.setScreen('Onboarding Photo capture'), []));

  const isFirstEver = comingFrom === 'onBoarding';
  const isWrapUp = comingFrom === 'WrapUp';
  const isWorking = isLoading || isDisabled;
  // The start may be its own, with the answer lost: then the next press finishes it.
  const wasTried = Boolean(sent.get('')?.length);
  useLeaveOnceStarted(isWorking || isWrapUp || wasTried ? undefined : treatmentType);
  const earlier = useLoad(
    fetchMedia,
    isFirstEver ? null : [`treatmentIds=${encodeURIComponent(treatment?.id ?? '')}&type=final`],
  );
  const earlierPhoto = earlier.body?.[0]?.url;

  const send = (capturedPhoto: string, uploadFirstPhoto: typeof callUploadFirstPhoto) => {
    const context = { treatment, user, treatmentType, capturedPhoto, sent };
    const setters = { setLoading, setIsDisabled };
    if (isWrapUp) void callUploadLastPhoto(context, setters);
    else void uploadFirstPhoto(context, setters, skyTrail);
  };

  const handleRetake = () => {
    if (isWrapUp) logEvent(events.end_treatment_photo_initiated.id);
    if (treatmentType !== 'SET') logEvent(events.refinement_started_retake_photo.id);
    void askForCamera(() => setCamera(true));
  };

  const handleContinue = () => {
    if (!earlierPhoto) return;
    if (isWrapUp) logEvent(events.treatment_completed_photo_initiated.id);
    else if (treatmentType === 'REFINEMENT') logEvent(events.refinement_started_continue_photo.id);
    send(earlierPhoto, handleUploadFirstPhoto);
  };

  if (camera)
    return (
      <CustomCamera
        comingFrom="TMCapture"
        submitPhoto={(photo) => send(photo, callUploadFirstPhoto)}
        isLoading={isLoading}
        isDisabled={isDisabled}
        isWrapUp={isWrapUp}
        setCamera={setCamera}
        showOverlay
        trackingDetails={{ topic: isWrapUp ? 'Treatment Completed' : 'Onboarding' }}
      />
    );

  const buttons = isFirstEver ? (
    <ActionButton
      text={translations.take_a_picture_now}
      isLoading={isDisabled}
      disabled={isWorking}
      onPress={handleRetake}
    />
  ) : (
    <View style={styles.buttons}>
      <ActionButton
        kind="outlined"
        text={translations.retake}
        disabled={isWorking}
        onPress={handleRetake}
        style={styles.button}
      />
      <ActionButton
        text={translations.continue}
        isLoading={isDisabled}
        disabled={!earlierPhoto || isLoading}
        onPress={handleContinue}
        style={styles.button}
      />
    </View>
  );

  const picture = isFirstEver ? global_images.photo_guide : earlierPhoto && { uri: earlierPhoto };
  return (
    <Page
      title={translations.smile_for_the_camera}
      isLoading={isLoading || earlier.status === 'loading'}
      footer={buttons}
    >
      <View style={startLook.body}>
        <Text style={[typography.body, !isFirstEver && typography.quiet]}>{subHeading}</Text>
        <View style={[styles.card, !isFirstEver && styles.raised]}>
          <View style={styles.frame}>
            {picture ? (
              <Image accessibilityLabel={imageCaption} source={picture} style={styles.picture} />
            ) : (
              <CameraIcon width={48} color={Colors.GRAY_76} />
            )}
            {earlier.status === 'failed' && (
              <ActionButton
                kind="plain"
                text={translations.try_again}
                onPress={() => void earlier.reload()}
              />
            )}
          </View>
          <Text style={[typography.body, typography.quiet, typography.centred]}>
            {imageCaption}
          </Text>
        </View>
      </View>
    </Page>
  );
};

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: Colors.SNOW },
  raised: { backgroundColor: Colors.WHITE, boxShadow: `0 2px 12px ${Colors.BLACK_BEAN}` },
  frame: {
    aspectRatio: 279 / 253,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: Colors.SNOW,
  },
  picture: { width: '100%', height: '100%' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
});
