import { useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Logger } from '@/core/logging/Logger';
import { showMessage } from '@/core/messages/showMessage';
import type { Routes } from '@/core/navigation/params/Routes';
import type { Id } from '@/core/records/Id';
import { isBody } from '@/core/requests/answers';
import { currentSession } from '@/core/requests/session/session';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { fetchMedia } from '@/core/treatment/mediaRequests';
import {
  NOT_CONFIRMED,
  PHOTO_IS_GONE,
  treatmentImageUpload,
} from '@/core/treatment/treatmentImageUpload';
import { translations } from '@/localization/translations';
import { noteAnswer } from '@/platform/modals/layers';

import { underNewNames } from '../../sending/sendPhotos';
import { treatmentPosition, UNNAMED_PHOTO } from '../shared/photoTitles';
import { changePhotoDate } from './changePhotoDate';
import { reasonOf } from './downloadPhoto';
import { buildTitleLeftFromResponse } from './editTitles';
import { boundsOf, initialDate } from './photoDates';

/** What an edit may change, and a cancel puts back. */
type Draft = { uri: string | undefined; date?: Date };

/** What the patient is told of a save; nothing where she knows, and once she has signed out. */
type End = { title: string; description?: string; isGone?: boolean };

/**
 * A photo of the journal as it stands, the edit that is under way, and its save. `leave` is called where another photo
 * has taken its place.
 */
export const usePhotoEdit = (params: Routes['PhotoEdit'], leave: () => void) => {
  const { image, oldImageId, treatmentId } = params;
  const allTreatment = useAppSelector(({ auth }) => auth.allTreatment) ?? [];
  const item = useAppSelector(({ media }) =>
    oldImageId === undefined ? undefined : media.byId[oldImageId],
  );
  const [uri, setUri] = useState(image.uri);
  const [title, setTitle] = useState(params.title ?? UNNAMED_PHOTO);
  const [dateOfUpload, setDateOfUpload] = useState(params.date_of_upload);
  const [draft, setDraft] = useState<Draft>();
  const { send, isSending: isSaving } = useSend();

  const photoTreatmentId = image.treatment_id ?? treatmentId;
  const position = treatmentPosition(allTreatment, photoTreatmentId);
  const treatment = allTreatment[position];
  const bounds = boundsOf(treatment, new Date());

  const restore = () => {
    logEvent(events.restore_original_clicked.id);
    setDraft({ ...draft, uri: item?.original_url ?? params.original_url ?? draft?.uri });
  };

  const cancel = () => {
    // The frame is being captured.
    if (isSaving) return;
    logEvent(events.edit_photo_canceled.id);
    // The way back stands where the cross was.
    noteAnswer();
    setDraft(undefined);
  };

  const uploadEditedImage = async (captured: string, id: Id, underTreatment: Id) => {
    const answer = await treatmentImageUpload(
      {
        img_src: 'SWITCH',
        skip: false,
        replace: true,
        replace_ids: [id],
        labels: ['FRONT'],
        upload_source: image.upload_source === 'STORAGE' ? 'STORAGE' : 'CAMERA',
        ...(params.original_key && { original_key: params.original_key }),
      },
      underNewNames(captured),
      underTreatment,
    );
    // The photo's record now names its unedited form, which can be restored.
    if (isBody(answer)) await fetchMedia(`treatmentIds=${photoTreatmentId ?? underTreatment}`);
    else Logger.log('Upload failed:', answer?.statusCode);
    return answer;
  };

  const changeDate = async (id: Id, date: Date) => {
    const reply = await changePhotoDate(id, photoTreatmentId, date.toISOString());
    if (reply)
      setTitle(buildTitleLeftFromResponse(reply, { aligner: image.aligner, treatment, position }));
    else setDateOfUpload(dateOfUpload);
    return reply !== undefined;
  };

  const saveCaptured = async (captured: string, session: number): Promise<End | undefined> => {
    if (session !== currentSession()) return undefined;
    setUri(captured);
    setDraft(undefined);
    if (oldImageId === undefined || treatmentId === undefined)
      return { title: translations.photo_saved };

    // The date on show may only be the nearest within the treatment: it goes out only if it was chosen.
    const chosen = draft?.date;
    if (chosen) setDateOfUpload(chosen.toISOString());
    const uploaded = await uploadEditedImage(captured, oldImageId, treatmentId);
    if (session !== currentSession()) return undefined;
    if (uploaded === PHOTO_IS_GONE)
      return {
        title: translations.photo_replaced,
        description: translations.photo_replaced_description,
        isGone: true,
      };
    const isDated = !chosen || (await changeDate(oldImageId, chosen));

    if (!isBody(uploaded) && uploaded !== NOT_CONFIRMED)
      return {
        title: translations.photo_upload_failed,
        description: translations.photo_upload_failed,
      };
    if (uploaded !== NOT_CONFIRMED) {
      logEvent(events.photo_submitted.id, { source: 'PhotoEdit' });
      logEvent(events.edit_photo_saved.id);
    }
    if (!isDated)
      return {
        title: translations.photo_date_not_changed,
        description: translations.photo_date_not_changed_description,
      };
    if (uploaded === NOT_CONFIRMED) return undefined;
    return {
      title: translations.success,
      description: translations.photo_image_saved_and_uploaded_successfully,
    };
  };

  const save = async (capture: () => Promise<string>): Promise<End | undefined> => {
    const session = currentSession();
    try {
      const captured = await capture();
      if (!captured) throw new Error('Failed to capture image - empty URI');
      return await saveCaptured(captured, session);
    } catch (error) {
      return { title: translations.photo_save_failed, description: reasonOf(error) };
    }
  };

  /** Goes on to its end, and its alert, also when the screen is left. */
  const handleSaveAligned = (capture: () => Promise<string>) =>
    void send(() => save(capture), {
      onSuccess: showMessage,
      leadOn: ({ isGone }) => isGone && leave(),
    });

  return {
    uri: draft ? draft.uri : uri,
    title,
    date: draft?.date ?? initialDate(dateOfUpload, treatment, new Date()),
    bounds,
    treatment,
    isEditing: draft !== undefined,
    isSaving,
    startEditing: () => setDraft({ uri }),
    chooseDate: (date: Date) => setDraft(draft && { ...draft, date }),
    restore,
    cancel,
    handleSaveAligned,
  };
};
