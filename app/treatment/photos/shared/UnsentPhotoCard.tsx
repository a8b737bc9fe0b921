import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { PhotoView } from '@/components/camera/PhotoView';
import { cardOutline } from '@/components/layout/cardOutline';
import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { useAppSelector } from '@/core/store/hooks';
import { useSubmission } from '@/core/treatment/photoSubmissions';
import { translations } from '@/localization/translations';

import { forgetUnsent, unsentIn } from '../../sending/unsentList';
import {
  hasArrivedAmong,
  isOffered,
  isStillOpen,
  sendAgain,
  UNSENT,
} from '../../sending/unsentPhotos';

const stay = () => undefined;

/** Offers a photo that has not arrived, and whose page is gone; the next one once that is settled. */
export const UnsentPhotoCard = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const unsent = useAppSelector((state) =>
    unsentIn(state).find((each) => isOffered(each, state.auth.treatment)),
  );
  const isSending = useSubmission(UNSENT, stay);

  // Only the answer was lost: the photo is in the journal below.
  const hasArrived = useAppSelector(
    ({ media }) => unsent && hasArrivedAmong(Object.values(media.byId), unsent),
  );
  const photo = unsent?.photo;
  useEffect(() => {
    if (hasArrived && !isSending) forgetUnsent(photo);
  }, [hasArrived, isSending, photo]);
  if (!unsent || hasArrived) return null;

  const state = isStillOpen(unsent)
    ? translations.not_confirmed_yet
    : translations.photo_upload_failed;
  const words = isSending ? translations.photo_uploading_image : state;
  return (
    <AlertBox words={words} style={[styles.card, style]}>
      <PhotoView uri={photo} label={translations.photo} style={styles.photo} />
      <View style={styles.rest}>
        <Text style={typography.strong}>{words}</Text>
        <View style={styles.buttons}>
          <ActionButton
            kind="outlined"
            text={translations.try_again}
            isLoading={isSending}
            onPress={() => void sendAgain(unsent)}
            style={styles.button}
          />
          <ActionButton
            kind="plain"
            text={translations.delete}
            disabled={isSending}
            onPress={() => forgetUnsent(photo)}
            style={styles.button}
          />
        </View>
      </View>
    </AlertBox>
  );
};

const styles = StyleSheet.create({
  card: { ...cardOutline, flexDirection: 'row', gap: 12, padding: 12 },
  photo: { width: 84, height: 84, borderRadius: 8 },
  rest: { flex: 1, gap: 8 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: { minHeight: 44 },
});
