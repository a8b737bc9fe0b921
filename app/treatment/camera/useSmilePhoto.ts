import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Logger } from '@/core/logging/Logger';
import { askForGallery } from '@/core/permissions/photoPermissions';
import { holdPhoto } from '@/core/requests/photos/holdPhoto';
import { pickPhoto, resizePhoto } from '@/platform/camera/photos';
import type { PickedPhoto } from '@/platform/camera/photos';

const PICK_FAILED = 'error during photo upload from gallery';
const SMALL_COPY = { maxWidth: 600, maxHeight: 600, quality: 50 };

export type SmilePhotoOptions = {
  /** One that was taken before, and has yet to be sent. */
  firstPhoto?: string;
  /** Further properties of the analytics events. */
  trackingDetails?: Readonly<Record<string, string | number>>;
  /** Also makes a small copy of the photo, for uploads away from Wi-Fi. */
  uploadOnWifi?: boolean;
  /** Receives the small copy of the photo on show, and "" while that has none. */
  setLowResolutionImage?: (address: string) => void;
};

/** The one photo that the camera holds: taken or picked, and "" until then. */
export const useSmilePhoto = ({
  firstPhoto = '',
  trackingDetails,
  uploadOnWifi = false,
  setLowResolutionImage,
}: SmilePhotoOptions) => {
  const [photo, setPhoto] = useState(firstPhoto);
  const [isBusy, setIsBusy] = useState(false);
  const counts = useRef({ captures: 0, picks: 0 });

  const offerCopy = useEffectEvent((address: string) => setLowResolutionImage?.(address));
  useEffect(() => {
    if (!uploadOnWifi) return;
    offerCopy('');
    if (!photo) return;
    // A copy that is ready too late must not be taken for that of the next photo.
    let isOnShow = true;
    resizePhoto(photo, SMALL_COPY).then(
      ({ uri }) => isOnShow && offerCopy(uri),
      (error: unknown) => Logger.error(error, 'error resizing image'),
    );
    return () => {
      isOnShow = false;
    };
  }, [photo, uploadOnWifi]);

  const show = async (get: () => Promise<PickedPhoto | null>, context: string) => {
    setIsBusy(true);
    const got = await holdPhoto(get, context);
    if (got) setPhoto(got.uri);
    setIsBusy(false);
  };

  const capture = (side: 'front' | 'back', take: () => Promise<PickedPhoto>) => {
    logEvent(events.photo_taken.id, {
      camera_type: side,
      photo_no: '1',
      retake_count: counts.current.captures++,
      ...trackingDetails,
    });
    return show(take, 'error taking photo');
  };

  const pickFromLibrary = async () => {
    const picked = await pickPhoto();
    if (picked)
      logEvent(events.photo_uploaded.id, {
        photo_no: '1',
        reupload_count: counts.current.picks++,
        ...trackingDetails,
      });
    else Logger.error(new Error('No photo was picked.'), PICK_FAILED);
    return picked;
  };

  const pick = () => askForGallery(() => void show(pickFromLibrary, PICK_FAILED));

  return { photo, isBusy, capture, pick, retake: () => setPhoto('') };
};
