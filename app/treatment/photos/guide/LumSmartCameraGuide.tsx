import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { CustomVideoPlayer } from '@/components/video/CustomVideoPlayer';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { useScreenTime } from '@/core/analytics/useScreenTime';
import { buildSetting } from '@/core/config/buildSettings';
import { Colors } from '@/core/constants/Colors';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { askForCamera } from '@/core/permissions/photoPermissions';
import { useAppSelector } from '@/core/store/hooks';
import { subjectOf } from '@/core/treatment/keptPhotos';
import { onePlace } from '@/core/treatment/photoPlaces';
import { useSubmission } from '@/core/treatment/photoSubmissions';
import { streamsOf } from '@/core/treatment/rules/aligners';
import { translations } from '@/localization/translations';
import { CustomCamera } from '@/treatment/camera/CustomCamera';
import { callUploadFirstPhoto } from '@/treatment/dashboard/firstAndLastPhoto/firstPhoto';
import { useLeaveOnceStarted } from '@/treatment/dashboard/start/useLeaveOnceStarted';

import { showThatPhotosArrived, submissionNameOf } from '../switchPhotos/submitSwitchPhotos';
import { guideCaseOf, headingsOf, instructionsOf } from './guideContent';
import { InstructionRow } from './InstructionRow';

/** How the switch photos are taken. At the start of a treatment it leads to the first photo instead. */
export const LumSmartCameraGuide = ({ navigation, route }: ScreenProps<'LumSmartCameraGuide'>) => {
  const { aligner, comingFrom, trackingDetails, treatmentType = 'SET' } = route.params ?? {};
  const user = useAppSelector(({ auth }) => auth.user);
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const skyTrail = useAppSelector(({ featureFlag }) => featureFlag.skyTrail);
  const [open, setOpen] = useState<readonly number[]>([]);
  const [aspectRatio, setAspectRatio] = useState(1.5);
  const [activeVideo, setActiveVideo] = useState<number>();
  const [sent] = useState(onePlace);
  const [isCameraShown, setCamera] = useState(false);
  const [isLoading, setLoading] = useState(false);
  const [isDisabled, setIsDisabled] = useState(false);

  const isOnboarding = comingFrom === 'lumSmartOnBoarding';
  useLeaveOnceStarted(isOnboarding && !isLoading && !isDisabled ? treatmentType : undefined);
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);
  // Whoever has gone back here while they are on their way is not to take them again.
  useSubmission(submissionNameOf(subjectOf(treatment)), showThatPhotosArrived, !isOnboarding);
  const guideCase = guideCaseOf(isLumSmartStream1, aligner);
  const [heading, subheading] = headingsOf(guideCase, isOnboarding);
  const alignerSet = trackingDetails?.aligner_set_number;
  useScreenTime(
    isCameraShown ? undefined : `LumSmart ${isLumSmartStream1 ? 'S1' : 'S2'} Photo Instructions`,
  );

  const toggle = (number: number) => {
    if (open.includes(number)) return setOpen(open.filter((other) => other !== number));
    setOpen([...open, number]);
    const properties = { instruction_no: number, aligner_set_number: alignerSet };
    if (!isLumSmartStream1)
      return logEvent(events.lumSmart_s2_photo_instructions_clicked.id, properties);
    logEvent(events.lumSmart_s1_photo_instructions_clicked.id, {
      ...properties,
      switch_type: aligner === 'previousAligner' ? 'switched already' : 'not yet switched',
    });
  };

  const goOn = () =>
    isOnboarding
      ? setCamera(true)
      : navigation.navigate('TMCamera', { aligner, comingFrom, trackingDetails });

  const submitPhoto = (capturedPhoto: string) => {
    if (!treatment) return;
    void callUploadFirstPhoto(
      { treatment, user, treatmentType, capturedPhoto, sent },
      { setLoading, setIsDisabled },
      skyTrail,
    );
  };

  if (isCameraShown)
    return (
      <CustomCamera
        showOverlay
        comingFrom="lumSmartOnBoarding"
        trackingDetails={{ topic: 'Lumsmart S2 Onboarding' }}
        isLumSmartStream2={isLumSmartStream2}
        isLoading={isLoading}
        isDisabled={isDisabled}
        setCamera={setCamera}
        submitPhoto={submitPhoto}
      />
    );

  const playerFor = (video: string, number: number) => (
    <View style={[styles.video, { aspectRatio }]}>
      <CustomVideoPlayer
        blueEnabled
        useIOSPlayerControls={false}
        videoUri={`${buildSetting('FILE_STORE_URL')}/${video}`}
        navigation={navigation}
        setAspectRatio={setAspectRatio}
        comingFrom="LumSmartGuide"
        trackingDetails={{
          instruction_no: number,
          aligner_set_number:
            alignerSet ?? `${treatment?.aligner_in_effect ?? 0}/${treatment?.no_of_aligner ?? 0}`,
        }}
        id={number}
        isActive={number === activeVideo}
        setActive={setActiveVideo}
      />
    </View>
  );

  return (
    <Page
      title={translations[heading]}
      isLoading={isLoading}
      footer={
        <ActionButton
          text={
            isOnboarding
              ? translations.LumSmartS2_Onboarding_try_camera
              : translations.take_photo_now
          }
          onPress={() => void askForCamera(goOn)}
        />
      }
    >
      <Text style={[typography.body, styles.subheading]}>{translations[subheading]}</Text>
      {instructionsOf(guideCase).map((instruction, index) => (
        <InstructionRow
          key={index}
          number={index + 1}
          instruction={instruction}
          isOpen={open.includes(index + 1)}
          onToggle={() => toggle(index + 1)}
          showsReason={isOnboarding}
          player={instruction.video ? playerFor(instruction.video, index + 1) : undefined}
        />
      ))}
    </Page>
  );
};

const styles = StyleSheet.create({
  subheading: { marginTop: -8, marginBottom: 24, paddingHorizontal: 20 },
  video: { width: '100%', overflow: 'hidden', borderRadius: 12, backgroundColor: Colors.BLACK },
});
