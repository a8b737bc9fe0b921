import { randomUUID } from 'expo-crypto';

import { NotificationFacade } from '@/core/notifications/NotificationFacade';
import type { Id } from '@/core/records/Id';
import { treatmentImageUpload } from '@/core/treatment/treatmentImageUpload';
import type { SentPhotos, TreatmentImageRecord } from '@/core/treatment/treatmentImageUpload';
import { showFailure } from '@/core/requests/showFailure';

/** The files of an upload, in this order, each under a name of its own. */
export const underNewNames = (...photos: readonly string[]) =>
  Object.fromEntries(photos.map((photo) => [`${randomUUID()}.jpeg`, photo]));

/** Files photos with a treatment. Whichever step fails, the patient gets one alert. */
export const sendPhotos = (
  record: TreatmentImageRecord,
  files: Readonly<Record<string, string>>,
  treatmentId: Id,
  sent: SentPhotos,
) => treatmentImageUpload(record, files, treatmentId, { sent, onRefused: showFailure });

export const cancelPhotoReminder = () =>
  void NotificationFacade.cancelScheduledNotification('PHOTO-LATER-REMINDER');
