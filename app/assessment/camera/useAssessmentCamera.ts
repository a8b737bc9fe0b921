import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Logger } from '@/core/logging/Logger';
import { showFailure } from '@/core/messages/showFailure';
import { showToast } from '@/core/messages/showToast';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Routes } from '@/core/navigation/params/Routes';
import { notePlace } from '@/core/navigation/place';
import type { Pose } from '@/core/records/Lead';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { holdPhoto } from '@/core/requests/photos/holdPhoto';
import { useSend } from '@/core/requests/useSend';
import { translations } from '@/localization/translations';
import type { PickedPhoto } from '@/platform/camera/photos';
import { moderateVerticalScale } from '@/platform/screen/scaledSizes';

import { checkCompletion, firstStep, stepAfter } from './cameraSteps';
import type { Photos, Step } from './cameraSteps';
import { CAMERA_TYPES } from './cameraTables';
import { cropToSmile } from './cropToSmile';
import { followArrivals, submitUserPhotos, uploadPhoto } from './photoRequests';
import { useCameraAccess } from './useCameraAccess';

const TOAST_STAYS = 1500;
const COMPLETION_STAYS = 4000;

const finish = (isSuccess: boolean) => navigateTo('OBTAssessmentComplete', { isSuccess });

/** Takes the four poses, or those that a review rejected, and uploads each photo as soon as it is there. */
export const useAssessmentCamera = (found: Photos, params: Routes['OBTCamera']) => {
  const { obtId, retakeReason, photosRequired = [] } = params ?? {};
  const isRejected = retakeReason === 'rejected';
  const [photos, setPhotos] = useState(found);
  /** An upload that ends goes by those that have arrived meanwhile. */
  const latest = useRef(found);
  const [step, setStep] = useState(() => firstStep(found, isRejected ? photosRequired : []));
  /** In the place of the live camera: a pose's own photo, or a new one that has not gone up yet. */
  const [preview, setPreview] = useState<{ uri: string; unsent?: PickedPhoto }>();
  const [side, setSide] = useState<'front' | 'back'>(CAMERA_TYPES.Front);
  const { send, isSending: isBusy } = useSend();

  const isSummary = step === 'summary';
  const access = useCameraAccess(!isSummary && !preview);
  useEffect(() => {
    if (isSummary) logEvent(events.obt_photo_summary.id);
  }, [isSummary]);

  const turnTo = (next: Step, shown?: string) => {
    setStep(next);
    setPreview(shown ? { uri: shown } : undefined);
  };

  const add = (pose: Pose, photo: Photos[Pose]) => {
    latest.current = { ...latest.current, [pose]: photo };
    setPhotos(latest.current);
    return latest.current;
  };
  // From a camera that was left before.
  const takeIn = useEffectEvent((pose: Pose, photo: Photos[Pose]) => {
    const all = add(pose, photo);
    const isAskedFor = !isSummary && step.pose === pose && !step.retake;
    if (isAskedFor && !isBusy && !preview) turnTo(checkCompletion(all));
  });
  useEffect(() => followArrivals((pose, photo) => takeIn(pose, photo)), []);

  const upload = (getPhoto: () => Promise<PickedPhoto | undefined>) => {
    if (isSummary) return;
    const { pose } = step;
    const isInFront = notePlace();
    const handleUploadFail = (error?: ErrorRecord) => {
      Logger.error(new Error(`${error?.statusCode ?? 'no answer'}`), 'error uploading OBT photo');
      if (isInFront()) finish(false);
    };
    let photo: PickedPhoto | undefined;
    let isLastRetake = false;
    void send(
      async () => {
        photo = await getPhoto();
        if (!photo) return undefined;
        setPreview({ uri: photo.uri, unsent: photo });
        return uploadPhoto(photo, { pose, obtId, isRejected });
      },
      {
        onFailure: (error) => photo && handleUploadFail(error),
        onSuccess: ({ data, photo: uploaded }) => {
          if (!data || !photo) return handleUploadFail();
          if (!uploaded) {
            Logger.log('data is undefined');
            return showFailure();
          }
          const all = add(pose, { src: photo.uri, imageKey: uploaded.key });
          const toastStyle = { top: moderateVerticalScale(56) };
          const content = translations.photo_added;
          showToast({ type: 'success', position: 'top', content, toastStyle }, TOAST_STAYS);
          const next = stepAfter(step, all);
          turnTo(next ?? step);
          isLastRetake = !next;
        },
        leadOn: () => {
          if (isLastRetake) navigateTo('SmileProfile', { status: 'photo updated' });
        },
      },
    );
  };

  const pick = async () => {
    const picked = await holdPhoto(access.openGallery, 'error picking OBT photo');
    if (picked) upload(async () => picked);
  };

  const goOn = () => {
    const unsent = preview?.unsent;
    if (unsent) upload(async () => unsent);
    else turnTo(checkCompletion(photos));
  };

  return {
    step,
    photos,
    preview: preview?.uri,
    side,
    isBusy,
    access,
    flip: () => setSide(side === CAMERA_TYPES.Front ? CAMERA_TYPES.Back : CAMERA_TYPES.Front),
    capture: (take: () => Promise<PickedPhoto>) =>
      upload(() => holdPhoto(() => take().then(cropToSmile), 'error resizing image in OBT Camera')),
    pick: () => void pick(),
    /** A photo whose upload failed is sent again. */
    goOn,
    showLive: () => setPreview(undefined),
    review: (pose: Pose) => turnTo({ pose }, photos[pose]?.src),
    retake: (pose: Pose) => turnTo({ pose, retake: {} }),
    submit: () => {
      const isInFront = notePlace();
      void send(() => submitUserPhotos(photos, obtId), {
        leadOn: () => finish(true),
        tellElsewhere: () => {
          const content = translations.assessment_complete;
          showToast({ type: 'success', position: 'top', content }, COMPLETION_STAYS);
        },
        onFailure: () => {
          if (isInFront()) finish(false);
        },
      });
    },
  };
};

export type AssessmentCamera = ReturnType<typeof useAssessmentCamera>;
