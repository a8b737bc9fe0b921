import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Logger } from '@/core/logging/Logger';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useBack } from '@/core/navigation/useBack';
import { getImageDetails } from '@/core/requests/photos/ImageFileHelpers';
import { currentSession } from '@/core/requests/session/session';
import { useSend } from '@/core/requests/useSend';
import { STORE_LUMSMART_SWITCH_PHOTOS } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { keptSwitchPhotos } from '@/core/treatment/keptPhotos';
import { translations } from '@/localization/translations';
import { keepUntilSent } from '@/platform/camera/photoStore';
import { deleteFile } from '@/platform/files/files';
import { showToast } from '@/treatment/dashboard/flows/toasts';
import { streamsOf } from '@/core/treatment/rules/aligners';
import { getServerAlignerNumberForTracking } from '@/core/treatment/rules/tracking';

import { GuidedCamera } from '../series/GuidedCamera';
import { usePhotoSeries } from '../series/usePhotoSeries';
import { PhotoHelp } from './PhotoHelp';
import { PhotoSummary } from './PhotoSummary';
import { submitSwitchPhotos } from './submitSwitchPhotos';
import { TMCameraInstructions } from './switchPoses';

const SLOTS = [0, 1, 2] as const;

/** The three photos by which a switch is decided. Each is kept from the moment it is confirmed. */
export const TMCamera = ({ route }: ScreenProps<'TMCamera'>) => {
  const params = route.params ?? {};
  const dispatch = useAppDispatch();
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const stored = useAppSelector(({ auth }) => auth.lumsmart_switch_photos);
  const saved = keptSwitchPhotos(stored, treatment).map((photo) => photo?.uri);
  const { send, isSending } = useSend();
  useBack(() => navigateTo('TMMyProgress'), params.comingFrom === 'TMMyProgress');

  const storePhoto = async (taken: string, pose: number) => {
    const index = SLOTS[pose];
    if (index === undefined) return false;
    const session = currentSession();
    const uri = await keepUntilSent(taken).catch((error: unknown) => {
      // A phone that is too full for a copy can still send the photo from where it lies.
      Logger.error(error, 'The switch photo was not copied');
      return taken;
    });
    if (session !== currentSession()) {
      // It is not to lie among the next person's photos.
      deleteFile(uri).catch(() => undefined);
      return false;
    }
    dispatch({
      type: STORE_LUMSMART_SWITCH_PHOTOS,
      payload: { photo: getImageDetails(uri), index },
    });
    const replaced = [stored.photo1, stored.photo2, stored.photo3][index];
    if (replaced && replaced.uri !== uri) deleteFile(replaced.uri).catch(() => undefined);
    return true;
  };

  const series = usePhotoSeries({
    saved,
    save: storePhoto,
    trackingDetails: params.trackingDetails,
    countsSince: 'opening',
  });

  const submit = () => {
    const photos = saved.filter((photo) => photo !== undefined);
    // A switch made elsewhere can outdate a photo while the summary shows.
    if (photos.length < saved.length) return series.review(saved.indexOf(undefined));
    void send(() => submitSwitchPhotos(treatment, photos, params), {
      leadOn: () => navigateTo('TMHome', { comingFrom: 'TMCamera' }),
      tellElsewhere: () => showToast('success', translations.nice_photos_submitted),
    });
  };

  const logHelp = () => {
    if (!streamsOf(treatment).isLumSmartStream2) return;
    logEvent(events.lumSmart_s2_photo_help_clicked.id, {
      photo_no: series.pose + 1,
      aligner_set_number: getServerAlignerNumberForTracking(treatment),
    });
  };

  return series.isSummary ? (
    <PhotoSummary
      data={TMCameraInstructions.map(({ caption }, index) => ({
        caption,
        savedImage: saved[index],
      }))}
      handleSubmit={submit}
      handleRetake={() => series.review(0)}
      isLoading={isSending}
    />
  ) : (
    <GuidedCamera
      poses={TMCameraInstructions}
      series={series}
      flash="auto"
      foot={<PhotoHelp pose={series.pose} onOpen={logHelp} />}
    />
  );
};
