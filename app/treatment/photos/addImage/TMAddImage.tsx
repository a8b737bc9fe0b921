import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { Sheet } from '@/components/dialogs/Sheet';
import { Page } from '@/components/layout/Page';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { dayDateMonthFormat } from '@/core/constants/dateFormats';
import { marketOf } from '@/core/constants/markets';
import { showFailure } from '@/core/messages/showFailure';
import { showToast } from '@/core/messages/showToast';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { askForCamera } from '@/core/permissions/photoPermissions';
import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { getPhotoUploadDetails } from '@/core/treatment/keeper';
import { keptSwitchPhotos, subjectOf } from '@/core/treatment/keptPhotos';
import { useSubmission } from '@/core/treatment/photoSubmissions';
import { streamsOf } from '@/core/treatment/rules/aligners';
import { formatDate } from '@/localization/dates';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { CustomCamera } from '@/treatment/camera/CustomCamera';
import { noteSwitchDay } from '@/treatment/switching/waitingSwitch';

import { sendPhotos, underNewNames } from '../../sending/sendPhotos';
import { useJournalUpload } from '../../sending/unsentPhotos';
import { owedPhotoNameOf, submitOwedPhoto } from '../../switching/owedPhoto';
import { showThatPhotosArrived } from '../switchPhotos/submitSwitchPhotos';
import { switchForPhoto, uploadJournalPhoto } from './addImageRequests';
import type { Purpose } from './addImageRequests';
import { alignerListOf } from './addImageRules';
import { AlignerPicker } from './AlignerPicker';
import { AddRow, PhotoCard } from './PhotoCard';
import { SwitchPromptDialog } from './SwitchPromptDialog';

type Taken = { photo: string; at: Date; treatment: Treatment | null };

/** Adds a photo to the journal, for any aligner worn so far or with a switch, or replaces one. */
export const TMAddImage = ({ navigation, route }: ScreenProps<'TMAddImage'>) => {
  const { replaceImage } = route.params ?? {};
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const { hasOwnPhotoExample } = marketOf(useAppSelector(({ auth }) => auth.user.countryId));
  const switchPhotos = useAppSelector(({ auth }) => auth.lumsmart_switch_photos);
  const { send, isSending } = useSend();

  const [alignerAtOpening] = useState(treatment?.current_aligner ?? 0);
  const [chosen, setChosen] = useState<Purpose>();
  const [taken, setTaken] = useState<Taken>();
  const journal = useJournalUpload();
  const [isPicking, setIsPicking] = useState(false);
  const [isCameraShown, setCamera] = useState(false);
  useFocusEffect(
    useCallback(() => {
      if (!isSending) bugReports.setScreen('Add Progress Image');
    }, [isSending]),
  );

  const purpose: Purpose | undefined = replaceImage
    ? { kind: 'replace', id: replaceImage.id }
    : chosen;
  const aligner = purpose?.kind === 'add' ? purpose.aligner : alignerAtOpening;
  const aligner_set_number = `${aligner}/${treatment?.no_of_aligner ?? 0}`;
  const trackingDetails = { topic: 'Photo Journal', aligner_set_number };
  const { isLumSmartStream2 } = streamsOf(treatment);
  const list = alignerListOf(treatment ?? {});

  const openCamera = () => void askForCamera(() => setCamera(true));

  const tellOfPhoto = () => {
    const content = replaceImage ? translations.looking_good_replaced : translations.looking_good;
    showToast({ type: 'success', position: 'bottom', content });
  };

  const returnToProgress = () => {
    const alignerNumber = purpose?.kind === 'switch' ? aligner + 1 : aligner;
    // The page keeps what else it was opened with: its Back leads to where it was opened.
    navigation.popTo('TMMyProgress', { alignerNumber, refreshHome: true }, { merge: true });
  };

  const isSendingOwed = useSubmission(
    owedPhotoNameOf(subjectOf(taken?.treatment)),
    () => {
      tellOfPhoto();
      returnToProgress();
    },
    purpose?.kind === 'switch',
    () => {
      setTaken(undefined);
      setChosen(undefined);
    },
  );
  const isLoading = isSending || isSendingOwed;

  const upload = ({ photo, treatment: photographed }: Taken) => {
    if (purpose?.kind === 'switch')
      return void submitOwedPhoto({
        subject: subjectOf(photographed),
        photo,
        upload: async (sent, kept) =>
          isBody(
            await uploadJournalPhoto(photographed, purpose, (record, id) =>
              sendPhotos(record, underNewNames(kept), id, sent),
            ),
          ),
      });
    if (purpose)
      void send(
        () =>
          uploadJournalPhoto(photographed, purpose, (record, treatmentId) =>
            journal.submit({ record, photo, treatmentId }),
          ),
        { onSuccess: tellOfPhoto, leadOn: returnToProgress },
      );
  };

  const takeIn = (photo: string) => {
    logEvent(events.photo_submitted.id, trackingDetails);
    journal.forget();
    const photographed = { photo, at: new Date(), treatment };
    setTaken(photographed);
    if (purpose?.kind === 'switch') upload(photographed);
  };

  const startPicking = () => {
    logEvent(events.photo_journal_add_aligner_set.id);
    setIsPicking(true);
  };

  const pickAligner = (position: number) => {
    setChosen({ kind: 'add', aligner: position, label: list[position - 1] ?? '' });
    setIsPicking(false);
    openCamera();
  };

  const switchAndAdd = () =>
    void send(() => switchForPhoto(treatment ?? {}, aligner_set_number), {
      onSuccess: () => setChosen({ kind: 'switch' }),
      leadOn: ({ isLoaded }) => isLoaded && openCamera(),
    });

  const openLumSmart = () => {
    const paramsFor = (topic: string) =>
      ({
        aligner: 'currentAligner',
        comingFrom: 'TMMyProgress',
        trackingDetails: { topic, aligner_set_number },
      }) as const;
    if (keptSwitchPhotos(switchPhotos, treatment).includes(null))
      return navigation.navigate('LumSmartCameraGuide', paramsFor('Lumsmart Aligner Switch'));
    const topic = isLumSmartStream2 ? 'LumSmart S2' : 'Lumsmart Aligner Switch';
    void askForCamera(() => navigation.navigate('TMCamera', paramsFor(topic)));
  };

  const goToLumSmart = () => {
    if (isLumSmartStream2 || !treatment) return openLumSmart();
    void send(() => getPhotoUploadDetails(treatment), {
      leadOn: (photosThere) => {
        if (photosThere === '') return showFailure();
        if (photosThere === 'yes') return showThatPhotosArrived();
        noteSwitchDay(treatment);
        openLumSmart();
      },
    });
  };

  const hasCard = Boolean(taken ?? replaceImage);
  const cardTitle = replaceImage ? translations.replace_image : translations.add_image;
  return (
    <>
      {isCameraShown ? (
        <CustomCamera
          showOverlay
          hasOwnPhotoExample={hasOwnPhotoExample}
          isLumSmartStream2={isLumSmartStream2}
          trackingDetails={trackingDetails}
          setCamera={setCamera}
          submitPhoto={takeIn}
        />
      ) : (
        <Page title={hasCard ? cardTitle : translations.aligners} isLoading={isLoading} isForm>
          {hasCard ? (
            <PhotoCard
              photo={taken?.photo ?? replaceImage?.url}
              isReplacing={Boolean(replaceImage)}
              alignerText={purpose?.kind === 'add' ? purpose.label : undefined}
              dateText={formatDate(taken?.at ?? replaceImage?.date, dayDateMonthFormat)}
              canSave={Boolean(taken)}
              onRetake={openCamera}
              onSave={() => taken && upload(taken)}
            />
          ) : (
            <AddRow onPress={startPicking} />
          )}
        </Page>
      )}
      <Sheet isVisible={isPicking} onClose={() => setIsPicking(false)} canSwipe={list.length === 0}>
        <AlignerPicker
          list={list}
          currentAligner={treatment?.current_aligner}
          onSave={pickAligner}
        />
      </Sheet>
      {treatment && !replaceImage && (
        <SwitchPromptDialog
          treatment={treatment}
          onSwitch={switchAndAdd}
          onLumSmart={goToLumSmart}
        />
      )}
    </>
  );
};
