import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigateTo } from '@/core/navigation/navigationService';
import type { MediaItem } from '@/core/records/PhotoRecords';
import type { Treatment } from '@/core/records/Treatment';
import { useAppSelector } from '@/core/store/hooks';
import { mayRetakeAmongAll } from '@/core/treatment/rights';

import { ComparedPhoto } from './ComparedPhoto';
import { DisplayPhotoSheet } from './DisplayPhotoSheet';
import {
  addressOf,
  alignersByType,
  findMatchingPhoto,
  generateShortTreatmentTag,
  generateTreatmentLabel,
  wheelPositionsOf,
} from './journalRules';
import { ThumbnailStrip } from './ThumbnailStrip';
import { useFetchedPhotos } from './useFetchedPhotos';

type Slot = 'upper' | 'lower';

type Props = { photos: readonly MediaItem[]; allTreatment: readonly Treatment[] };

/** Two photos above one another, at first the earliest and the latest, and the strip of all of them. */
export const Comparison = ({ photos, allTreatment }: Props) => {
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const [centred, setCentred] = useState(photos.length - 1);
  const [chosen, setChosen] = useState<Partial<Record<Slot, MediaItem>>>({});
  const [sheetSlot, setSheetSlot] = useState<Slot>();
  const [positions, setPositions] = useState({ type: 0, aligner: 0 });
  const choices = useMemo(() => alignersByType(photos, allTreatment), [photos, allTreatment]);

  const upper = chosen.upper ?? photos[0];
  const lower = chosen.lower ?? photos[centred];
  const sourceOf = useFetchedPhotos(photos, [upper, lower], centred);

  const labelOf = (photo: MediaItem) => generateTreatmentLabel(photo, allTreatment);
  const release = (slot: Slot) =>
    setChosen((held) => (held[slot] ? { ...held, [slot]: undefined } : held));

  const handleConfirm = () => {
    const choice = choices[positions.type];
    const photo =
      choice &&
      findMatchingPhoto(photos, allTreatment, choice.type, choice.aligners[positions.aligner]);
    if (photo && sheetSlot) setChosen({ ...chosen, [sheetSlot]: photo });
    setSheetSlot(undefined);
  };

  const open = (photo: MediaItem) => {
    const { id, aligner, treatment_id, upload_source, original_key, original_url, date_of_upload } =
      photo;
    navigateTo('PhotoEdit', {
      title: labelOf(photo),
      image: { uri: addressOf(photo), aligner, treatment_id, upload_source },
      oldImageId: id,
      treatmentId: treatment?.id,
      original_key,
      original_url,
      date_of_upload,
    });
  };

  const retake = ({ id }: MediaItem) =>
    navigateTo('TMCameraV2', { comingFrom: 'Camera', replaceImageId: id, retake: true });

  const compared = (slot: Slot, photo: MediaItem | undefined) =>
    photo && (
      <ComparedPhoto
        uri={sourceOf(photo)}
        label={labelOf(photo)}
        onOpen={() => open(photo)}
        onChoose={() => {
          setPositions(wheelPositionsOf(photo, choices, allTreatment));
          setSheetSlot(slot);
        }}
        onRelease={() => release(slot)}
        onRetake={
          slot === 'lower' && mayRetakeAmongAll(photo, treatment) ? () => retake(photo) : undefined
        }
      />
    );

  return (
    <View style={styles.column}>
      {compared('upper', upper)}
      {compared('lower', lower)}
      <ThumbnailStrip
        photos={photos}
        sourceOf={sourceOf}
        labelOf={labelOf}
        tagOf={(photo) => generateShortTreatmentTag(photo, allTreatment)}
        centred={centred}
        onCentre={setCentred}
        onDragStart={() => release('lower')}
      />
      <DisplayPhotoSheet
        isVisible={sheetSlot !== undefined}
        choices={choices}
        positions={positions}
        onTurn={setPositions}
        onClose={() => setSheetSlot(undefined)}
        onConfirm={handleConfirm}
      />
    </View>
  );
};

// Room below for the button that floats there.
const styles = StyleSheet.create({ column: { gap: 12, paddingBottom: 88 } });
