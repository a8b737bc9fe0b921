import { useRef, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { showToast } from '@/core/messages/showToast';
import { askForCamera, askForGallery } from '@/core/permissions/photoPermissions';
import { holdPhoto } from '@/core/requests/photos/holdPhoto';
import { useSend } from '@/core/requests/useSend';
import { translations } from '@/localization/translations';
import { pickPhoto } from '@/platform/camera/photos';
import type { PickedPhoto } from '@/platform/camera/photos';
import { moderateVerticalScale } from '@/platform/screen/scaledSizes';

export type CameraSide = 'front' | 'back';

type Taken = { uri: string; isFromCamera: boolean };

type Options = {
  /** The address of each pose's confirmed photo, in their order; they outlive the screen. */
  saved: readonly (string | undefined)[];
  /** Makes the photo the pose's own, and gives whether it did. Otherwise it stays on show. */
  save: (photo: string, pose: number) => boolean | Promise<boolean>;
  /** Further properties of the events of a capture and of a pick. */
  trackingDetails?: object;
  /** Captures and picks are counted for each pose: over the visit, or since it became the current one. */
  countsSince: 'opening' | 'pose';
  /** Whether a pose's photo, once confirmed, shows which side is left and which is right. */
  hasSideMarks?: (pose: number) => boolean;
};

/**
 * A series of photos taken pose by pose. It goes on at the first pose without one, and ends in a summary.
 * All are of one subject: with the next aligner or review, the screen gives its series a new `key`.
 */
export const usePhotoSeries = ({
  saved,
  save,
  trackingDetails,
  countsSince,
  hasSideMarks,
}: Options) => {
  const firstMissing = () => saved.indexOf(undefined);

  const [pose, setPose] = useState(Math.max(firstMissing(), 0));
  const [isSummary, setIsSummary] = useState(firstMissing() < 0);
  const [side, setSide] = useState<CameraSide>('front');
  // Each waits in its own pose to be confirmed: carried along by a swipe, it would be filed as another.
  const [waiting, setWaiting] = useState<Readonly<Record<number, Taken | undefined>>>({});
  // The latest confirmed photo, if the camera took it: one from the library may be mirrored.
  const [marked, setMarked] = useState<number>();
  const [isReviewing, setIsReviewing] = useState(false);
  // Poses to be taken anew.
  const [reopened, setReopened] = useState<readonly number[]>([]);
  // The one that was chosen in the summary: its old photo counts again once another pose's is confirmed.
  const [chosen, setChosen] = useState<number>();
  const counts = useRef<Record<string, number>>({});
  const { send, isSending: isBusy } = useSend();

  const taken = waiting[pose];
  const photos = saved.map((photo, index) => (reopened.includes(index) ? undefined : photo));
  const preview = taken?.uri ?? (isReviewing ? photos[pose] : undefined);

  const count = (what: 'captures' | 'picks') => {
    const earlier = counts.current[`${what} ${pose}`] ?? 0;
    counts.current[`${what} ${pose}`] = earlier + 1;
    return earlier;
  };

  const turnTo = (next: number) => {
    if (next !== pose && countsSince === 'pose') counts.current = {};
    setPose(next);
  };

  const show = (get: () => Promise<PickedPhoto | null>, source: 'camera' | 'library') =>
    void send(async () => {
      const isFromCamera = source === 'camera';
      const photo = await holdPhoto(
        get,
        isFromCamera ? 'error taking photo' : 'error during photo upload from gallery',
      );
      if (photo) setWaiting((others) => ({ ...others, [pose]: { uri: photo.uri, isFromCamera } }));
    });

  const capture = (take: () => Promise<PickedPhoto>) =>
    void askForCamera(() =>
      show(() => {
        logEvent(events.photo_taken.id, {
          camera_type: side,
          photo_no: pose + 1,
          retake_count: count('captures'),
          ...trackingDetails,
        });
        return take();
      }, 'camera'),
    );

  const pickFromLibrary = async () => {
    const picked = await pickPhoto();
    if (picked)
      logEvent(events.photo_uploaded.id, {
        photo_no: pose + 1,
        reupload_count: count('picks'),
        ...trackingDetails,
      });
    return picked;
  };

  const pick = () => void askForGallery(() => show(pickFromLibrary, 'library'));

  const moveOn = () => {
    showToast({
      type: 'success',
      position: 'top',
      content: translations.photo_added,
      toastStyle: { top: moderateVerticalScale(105) },
    });
    if (taken) setMarked(taken.isFromCamera && hasSideMarks?.(pose) ? pose : undefined);
    setIsReviewing(false);
    const awaited = reopened.filter((index) => index !== pose && index !== chosen);
    setReopened(awaited);
    setChosen(undefined);
    const next = saved.findIndex(
      (photo, index) => index !== pose && (photo === undefined || awaited.includes(index)),
    );
    setWaiting(next < 0 ? {} : { ...waiting, [pose]: undefined });
    if (next < 0) setIsSummary(true);
    else turnTo(next);
  };

  const confirm = () => {
    if (!preview) return;
    void send(async () => !taken || save(taken.uri, pose), {
      onSuccess: (isSaved) => isSaved && moveOn(),
    });
  };

  const open = (index: number, showsPhoto: boolean) => {
    turnTo(index);
    setIsReviewing(showsPhoto);
    setIsSummary(false);
  };

  /** The live camera on a pose, whether or not it has a photo. */
  const reopen = (index: number) => {
    if (isSummary) setChosen(index);
    setReopened([...reopened, index]);
    setWaiting({ ...waiting, [index]: undefined });
    open(index, false);
  };

  return {
    pose,
    /** What each pose has to show for itself. */
    photos,
    /** The photo in the place of the live camera. */
    preview,
    /** The pose whose photo carries side marks. */
    marked,
    isPreviewMarked: !taken && marked === pose,
    isBusy,
    isSummary,
    /** What the summary shows has been sent meanwhile, from here or from an earlier visit. */
    isOver: isSummary && firstMissing() >= 0,
    side,
    flip: () => setSide(side === 'front' ? 'back' : 'front'),
    capture,
    pick,
    confirm,
    retake: () => void askForCamera(() => reopen(pose)),
    reopen,
    turnTo,
    /** A pose with its photo on show, if it has one. */
    review: (index: number) => open(index, true),
  };
};

export type PhotoSeries = ReturnType<typeof usePhotoSeries>;
