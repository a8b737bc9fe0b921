import { useRef, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Logger } from '@/core/logging/Logger';
import { showToast } from '@/core/messages/showToast';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Routes } from '@/core/navigation/params/Routes';
import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import { errorMessageOf } from '@/core/requests/errorRecord';
import { holdPhoto } from '@/core/requests/photos/holdPhoto';
import { getImageDetails } from '@/core/requests/photos/ImageFileHelpers';
import { currentSession } from '@/core/requests/session/session';
import { useSend } from '@/core/requests/useSend';
import { translations } from '@/localization/translations';
import { cropPhoto, pickPhoto } from '@/platform/camera/photos';
import type { PickedPhoto } from '@/platform/camera/photos';

import { cancelPhotoReminder } from '../../sending/sendPhotos';
import { useJournalUpload } from '../../sending/unsentPhotos';
import type { PhotoFrame } from '../shared/usePhotoFrame';
import { progressPhotoRecord, zoomedPart } from './progressPhoto';
import type { UploadSource } from './progressPhoto';

/** The one photo of the progress camera, from taking or picking it until it is filed. */
export const useProgressPhoto = (
  treatment: Treatment | null,
  params: NonNullable<Routes['TMCameraV2']>,
) => {
  // Filed under the aligner with which it was taken, whatever is worn by the time it is sent.
  const [photo, setPhoto] = useState<{
    uri: string;
    source: UploadSource;
    treatment: Treatment | null;
  }>();
  const journal = useJournalUpload();
  const [zoom, setZoom] = useState(1);
  // Another try sends the very same file, by which it is known for one.
  const lastFramed = useRef<{ of: string; uri: string }>(undefined);
  const { send, isSending: isBusy } = useSend();

  const show = (source: UploadSource, context: string, get: () => Promise<PickedPhoto | null>) =>
    void send(async () => {
      const got = await holdPhoto(get, context);
      if (!got) return;
      setPhoto({ uri: got.uri, source, treatment });
      setZoom(1);
    });

  const capture = (side: string, take: () => Promise<PickedPhoto>) =>
    show('CAMERA', 'Photo capture error:', async () => {
      const whole = await take();
      logEvent(events.photo_taken.id, { camera_type: side });
      return zoom === 1 ? whole : cropPhoto(whole.uri, zoomedPart(zoom), { quality: 80 });
    });

  const pick = () =>
    show('STORAGE', 'Gallery selection error:', async () => {
      const picked = await pickPhoto({ maxWidth: 1080, maxHeight: 1440, quality: 80 });
      if (picked) logEvent(events.photo_uploaded.id, { source: 'TMCameraV2' });
      return picked;
    });

  const retake = () => {
    journal.forget();
    setPhoto(undefined);
    setZoom(1);
  };

  const frame = async (captureFrame: PhotoFrame['capture'], uri: string) => {
    const of = `${uri} ${zoom}`;
    if (lastFramed.current?.of === of) return lastFramed.current.uri;
    const framed = await captureFrame({
      photo: uri,
      zoom: () => ({ scale: zoom, x: 0, y: 0 }),
      quality: 90,
    }).catch((error: unknown) => {
      Logger.error(error, 'View capture failed, sending the whole photo:');
      return uri;
    });
    lastFramed.current = { of, uri: framed };
    return framed;
  };

  const upload = async (captureFrame: PhotoFrame['capture']) => {
    const photographed = photo?.treatment ?? treatment;
    if (!photo || photographed?.id === undefined) return undefined;
    logEvent(events.photo_submitted.id, { ...params.trackingDetails, source: 'TMCameraV2' });
    const session = currentSession();
    const framed = await frame(captureFrame, photo.uri);
    if (session !== currentSession()) return undefined;
    const record = progressPhotoRecord(photographed, photo.source, params);
    const answer = await journal.submit({
      record,
      photo: framed,
      name: getImageDetails(framed).name,
      treatmentId: photographed.id,
    });
    if (isBody(answer)) cancelPhotoReminder();
    else
      Logger.error(
        new Error(errorMessageOf(answer?.details) || 'Unknown error'),
        'Photo upload failed:',
      );
    return answer;
  };

  const confirm = (captureFrame: PhotoFrame['capture']) =>
    void send(() => upload(captureFrame), {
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
