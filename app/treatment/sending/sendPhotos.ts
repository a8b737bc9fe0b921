import { showFailure } from '@/core/messages/showFailure';
import { NotificationFacade } from '@/core/notifications/NotificationFacade';
import type { Id } from '@/core/records/Id';
import { keyGenerator } from '@/core/records/keyGenerator';
import type { TreatmentImageRecord } from '@/core/records/TreatmentImageRecord';
import { treatmentImageUpload } from '@/core/treatment/treatmentImageUpload';
import type { SentPhotos } from '@/core/treatment/photoPlaces';

/** The files of an upload, in this order, each under a name of its own. */
export const underNewNames = (...photos: readonly string[]) =>
  Object.fromEntries(photos.map((photo) => [`${keyGenerator('')}.jpeg`, photo]));

/** Files photos with a treatment. Whichever step fails, the patient gets one alert. */
export const sendPhotos = (
  record: TreatmentImageRecord,
  files: Readonly<Record<string, string>>,
  treatmentId: Id,
  sent: SentPhotos,
) => treatmentImageUpload(record, files, treatmentId, { sent, onRefused: showFailure });

export const cancelPhotoReminder = () =>
  void NotificationFacade.cancelScheduledNotification('PHOTO-LATER-REMINDER');
