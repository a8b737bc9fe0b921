import { StyleSheet } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { EmptyState } from '@/components/loading/EmptyState';
import { NotLoaded } from '@/components/loading/NotLoaded';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { global_images } from '@/core/constants/global_images';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Id } from '@/core/records/Id';
import type { MediaItem } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import { useLoad } from '@/core/requests/useLoad';
import { fetchMedia } from '@/core/treatment/mediaRequests';
import { useFreshPhotos } from '@/core/treatment/photoChanges';
import { mayAddPhoto, mayRetake } from '@/core/treatment/rights';
import { translations } from '@/localization/translations';

import { UnsentPhotoCard } from '../../../photos/shared/UnsentPhotoCard';
import { openImageZoomViewer } from '../../../photos/viewers/openImageZoomViewer';
import { idsUpTo, treatmentSelected } from '../progressRules';
import { useHostLoader } from '../useHostLoader';
import type { SetLoading } from '../useHostLoader';
import { PhotoCard } from './PhotoCard';
import { PhotoPager } from './PhotoPager';
import { journalQuery } from './photoRules';

type Props = {
  /** The treatment whose photos show. */
  treatmentDetails: Treatment;
  /** The current one. */
  treatment: Treatment | null;
  /** The photos of all treatments show. */
  isCompleted: boolean;
  clubbedIds: readonly Id[];
  /** It opens at this aligner's photo; 0 for none. */
  alignerNumber: number;
  activeImage: number;
  updateImage: (index: number) => void;
  setLoading: SetLoading;
};

const retakePhoto = ({ id, url, date_of_upload }: MediaItem) =>
  navigateTo('TMAddImage', { replaceImage: { id, url, date: date_of_upload } });

/** A treatment's photos, aligner by aligner. */
export const MyPhotoJournal = ({
  treatmentDetails,
  treatment,
  isCompleted,
  clubbedIds,
  alignerNumber,
  activeImage,
  updateImage,
  setLoading,
}: Props) => {
  const load = useLoad(fetchMedia, [
    journalQuery(isCompleted ? clubbedIds : idsUpTo(treatmentDetails)),
  ]);
  const { body: photos, reload } = load;
  useHostLoader(setLoading, load.status === 'loading' || load.isReloading);

  useFreshPhotos(reload);

  const snapToItem = (index: number) => {
    logEvent(events.photo_journal_swiped.id, {
      treatment_selected: treatmentSelected(treatmentDetails),
    });
    updateImage(index);
  };

  return (
    <>
      <UnsentPhotoCard />
      <NotLoaded load={load} skeleton={<CustomSkeleton customStyle={styles.skeleton} />} />
      {photos?.length === 0 && (
        <EmptyState picture={global_images.photo_guide} title={translations.no_photos_available} />
      )}
      {photos && photos.length > 0 && (
        <PhotoPager
          photos={photos}
          alignerNumber={alignerNumber}
          activeImage={activeImage}
          updateImage={updateImage}
          onTurn={snapToItem}
          renderImage={(photo) => (
            <PhotoCard
              photo={photo}
              onPress={() =>
                openImageZoomViewer({ imageArray: photos, imageIndex: activeImage, snapToItem })
              }
              onRetake={mayRetake(photo, treatmentDetails) ? () => retakePhoto(photo) : undefined}
            />
          )}
        />
      )}
      {mayAddPhoto(treatment, treatmentDetails) && (
        <ActionButton text={translations.add_image} onPress={() => navigateTo('TMAddImage')} />
      )}
    </>
  );
};

const styles = StyleSheet.create({ skeleton: { height: 260, borderRadius: 12 } });
