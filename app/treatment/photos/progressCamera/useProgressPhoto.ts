import { useRef, useState } from 'react';
import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Logger } from '@/core/logging/Logger';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Routes } from '@/core/navigation/routes';
import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import { errorMessageOf } from '@/core/requests/errorRecord';
import { getImageDetails } from '@/core/requests/photos/ImageFileHelpers';
import { usablePhoto } from '@/core/requests/photos/usablePhoto';
import { currentSession } from '@/core/requests/session/session';
import { useSend } from '@/core/requests/useSend';
import { translations } from '@/localization/translations';
import { captureFramedPhoto } from '@/platform/camera/framedPhoto';
import { cropPhoto, pickPhoto } from '@/platform/camera/photos';
import type { PickedPhoto } from '@/platform/camera/photos';
import { showFailure } from '@/core/requests/showFailure';
import { showToast } from '@/shell/shared/showToast';

import { cancelPhotoReminder, sendPhotos } from '../shared/sendPhotos';
import { progressPhotoRecord, zoomedPart } from './progressPhoto';
import type { UploadSource } from './progressPhoto';

/** The one photo of the progress camera, from taking or picking it until it is filed. */
export const useProgressPhoto = (
  treatment: Treatment | null,
  params: NonNullable<Routes['TMCameraV2']>,
) => {
  const [photo, setPhoto] = useState<{ uri: string; source: UploadSource }>();
  const [zoom, setZoom] = useState(1);
  // Another try sends the very same file, by which it is known for one.
  const lastFramed = useRef<{ of: string; uri: string }>(undefined);
  const { send, isSending: isBusy } = useSend();

  const show = (source: UploadSource, context: string, get: () => Promise<PickedPhoto | null>) =>
    void send(async () => {
      try {
        const got = await get();
        if (!got) return;
        setPhoto({ uri: (await usablePhoto(got)).uri, source });
        setZoom(1);
      } catch (error) {
        Logger.error(error, context);
        showFailure();
      }
    });

  const capture = (side: string, take: () => Promise<PickedPhoto>) =>
    show('CAMERA', 'Photo capture error:', async () => {
      const whole = await take();
      logEvent(events.photo_taken.id, { camera_type: side });
      return zoom === 1 ? whole : cropPhoto(whole.uri, zoomedPart(zoom), { quality: 80 });
    });

  const pick = () =>
    show('STORAGE', 'Gallery selection error:', async () => {
      const picked = await pickPhoto();
      if (picked) logEvent(events.photo_uploaded.id, { source: 'TMCameraV2' });
      return picked;
    });

  const retake = () => {
    setPhoto(undefined);
    setZoom(1);
  };

  const frame = async (view: RefObject<ViewInstance | null>, uri: string) => {
    const of = `${uri} ${zoom}`;
    if (lastFramed.current?.of === of) return lastFramed.current.uri;
    const framed = await captureFramedPhoto({
      view,
      photo: uri,
      zoom: { scale: zoom, x: 0, y: 0 },
      quality: 90,
    }).catch((error: unknown) => {
      Logger.error(error, 'View capture failed, sending the whole photo:');
      return uri;
    });
    lastFramed.current = { of, uri: framed };
    return framed;
  };

  const upload = async (view: RefObject<ViewInstance | null>) => {
    if (!photo || treatment?.id === undefined) return undefined;
    logEvent(events.photo_submitted.id, { ...params.trackingDetails, source: 'TMCameraV2' });
    const session = currentSession();
    const framed = await frame(view, photo.uri);
    if (session !== currentSession()) return undefined;
    const record = progressPhotoRecord(treatment, photo.source, params);
    const answer = await sendPhotos(
      record,
      { [getImageDetails(framed).name]: framed },
      treatment.id,
    );
    if (isBody(answer)) cancelPhotoReminder();
    else
      Logger.error(
        new Error(errorMessageOf(answer?.details) || 'Unknown error'),
        'Photo upload failed:',
      );
    return answer;
  };

  const confirm = (view: RefObject<ViewInstance | null>) =>
    void send(() => upload(view), {
      leadOn: () => navigateTo(params.comingFrom ?? 'Camera'),
      tellElsewhere: () =>
        showToast({
          type: 'success',
          position: 'bottom',
          content:
            params.replaceImageId === undefined
              ? translations.looking_good
              : translations.looking_good_replaced,
        }),
    });

  /** `zoom` is the camera's until there is a photo, and then the photo's. */
  return { photo: photo?.uri, zoom, setZoom, isBusy, capture, pick, retake, confirm };
};
