/*
 * Loads the photos that already exist, then runs the assessment's camera from the step they leave
 * open. The step held by the camera hook decides between the page for one pose and the summary of
 * them all.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { CameraFrame } from '@/components/camera/CameraFrame';
import type { Routes } from '@/core/navigation/params/Routes';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLoad } from '@/core/requests/useLoad';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { CameraPage } from './CameraPage';
import type { Photos } from './cameraSteps';
import { loadPhotos } from './photoRequests';
import { SubmitAssessment } from './SubmitAssessment';
import { useAssessmentCamera } from './useAssessmentCamera';

/**
 * A component of its own so that the hook first runs with the photos in hand, as it is given them
 * to start from.
 */
const Steps = ({ found, params }: { found: Photos; params: Routes['OBTCamera'] }) => {
  const camera = useAssessmentCamera(found, params);
  const { step, photos } = camera;
  return step === 'summary' ? (
    <SubmitAssessment
      photos={photos}
      isBusy={camera.isBusy}
      handleRetake={camera.retake}
      handleSubmit={camera.submit}
    />
  ) : (
    <CameraPage camera={camera} step={step} />
  );
};

export const OBTCamera = ({ route }: ScreenProps<'OBTCamera'>) => {
  const found = useLoad(loadPhotos, []).body;
  useFocusEffect(useCallback(() => bugReports.setScreen('Onboarding Camera'), []));
  // No photos yet is an empty object, which is truthy, so a newcomer gets past the empty frame
  // too.
  return found ? <Steps found={found} params={route.params} /> : <CameraFrame>{null}</CameraFrame>;
};
