import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, Pressable, ScrollView, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { PlusIconBlack } from '@/components/icons/PlusIconBlack';
import { HeaderBar } from '@/components/layout/HeaderBar';
import { NotLoaded } from '@/components/loading/NotLoaded';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { navigateTo } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/hooks';
import { hasChat, mayChangePhotos } from '@/core/treatment/rights';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { photoLook } from '../shared/photoLook';
import { UnsentPhotoCard } from '../shared/UnsentPhotoCard';
import { Comparison } from './Comparison';
import { JournalIcons } from './JournalIcons';
import { useJournalPhotos } from './useJournalPhotos';

const takePhoto = () => {
  logEvent(events.take_photo_clicked.id);
  navigateTo('TMCameraV2');
};

const Skeleton = () => (
  <View style={styles.skeleton}>
    <CustomSkeleton customStyle={styles.skeletonPhoto} />
    <CustomSkeleton customStyle={styles.skeletonPhoto} />
  </View>
);

const NoPhotosYet = ({ canTakePhoto }: { canTakePhoto: boolean }) => (
  <View style={styles.empty}>
    <Image
      aria-hidden
      source={global_images.photo_guide}
      resizeMode="contain"
      style={styles.picture}
    />
    <Text style={[typography.section, typography.centred]}>{translations.photo_journey}</Text>
    <Text style={[typography.note, typography.centred]}>{translations.photo_journey_content}</Text>
    <ActionButton
      text={translations.take_photo}
      disabled={!canTakePhoto}
      onPress={takePhoto}
      style={styles.emptyButton}
    />
  </View>
);

/** The photo tab: every progress photo of every treatment, two at a time. */
export const Camera = () => {
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const isChatOffered = useAppSelector(({ auth }) => hasChat(auth.user));
  const { body, status, isReloading, reload, allTreatment } = useJournalPhotos();

  const isFocused = useIsFocused();
  useEffect(() => logEvent(events.photo_module_opened.id), []);

  const canTakePhoto = mayChangePhotos(treatment);
  // The comparison goes with each load, and begins anew at the latest photo.
  const photos = isReloading ? undefined : body?.photos;
  return (
    <View style={styles.screen}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <HeaderBar arrow={null} title={translations.photo} titleStyle={typography.heading}>
        {treatment && <JournalIcons hasChat={Boolean(treatment.id) && isChatOffered} />}
      </HeaderBar>
      <ScrollView contentContainerStyle={styles.content}>
        <UnsentPhotoCard style={styles.unsent} />
        {!photos && (
          <NotLoaded
            load={{ status: isReloading ? 'loading' : status, reload }}
            skeleton={<Skeleton />}
          />
        )}
        {photos &&
          (photos.length > 0 ? (
            <Comparison photos={photos} allTreatment={allTreatment} />
          ) : (
            <NoPhotosYet canTakePhoto={canTakePhoto} />
          ))}
      </ScrollView>
      {(photos !== undefined || (status === 'failed' && !isReloading)) && canTakePhoto && (
        <Pressable
          role="button"
          aria-label={translations.add_a_photo}
          onPress={takePhoto}
          style={({ pressed }) => [styles.plus, pressed && photoLook.pressed]}
        >
          <PlusIconBlack color={Colors.WHITE} width={28} />
        </Pressable>
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  content: { flexGrow: 1 },
  unsent: { marginHorizontal: 20, marginBottom: 12 },
  skeleton: { gap: 12, paddingHorizontal: 20 },
  skeletonPhoto: { width: '100%', height: '220@s', borderRadius: 12 },
  empty: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingBottom: 88,
  },
  picture: { width: '100%', height: '200@mvs', marginBottom: 16 },
  emptyButton: { marginTop: 16 },
  plus: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: Colors.LIGHT_BLUE,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)',
  },
});
