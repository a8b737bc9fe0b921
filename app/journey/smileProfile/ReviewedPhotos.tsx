import { Pressable, StyleSheet, Text, View } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { PhotoView } from '@/components/camera/PhotoView';
import { ClockIcon } from '@/components/icons/ClockIcon';
import { CloseRedFilled } from '@/components/icons/CloseRedFilled';
import { RetakeIcon } from '@/components/icons/RetakeIcon';
import { TickGreenFilled2 } from '@/components/icons/TickGreenFilled2';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { GreyPicture } from './GreyPicture';
import type { ReviewedPhoto } from './photoReview';

const verdicts = {
  accepted: { Mark: TickGreenFilled2, text: 'smile_profile_photo_accepted' },
  rejected: { Mark: CloseRedFilled, text: 'smile_profile_photo_rejected' },
  retaken: { Mark: ClockIcon, text: 'under_review' },
} as const;

const labelOf = ({ caption, verdict }: ReviewedPhoto) =>
  `${caption}, ${translations[verdicts[verdict].text]}`;

type LargeProps = { photo: ReviewedPhoto; onRetake: () => void };

export const LargePhoto = ({ photo, onRetake }: LargeProps) => {
  const { uri, verdict } = photo;
  const { Mark } = verdicts[verdict];
  return (
    <View style={styles.large}>
      <View accessible role="img" aria-label={labelOf(photo)} style={StyleSheet.absoluteFill}>
        {verdict === 'rejected' && uri ? (
          <GreyPicture uri={uri} />
        ) : (
          <PhotoView uri={uri} hasSpinner={false} style={StyleSheet.absoluteFill} />
        )}
        <View style={[styles.badge, styles.largeBadge]}>
          {verdict === 'retaken' ? (
            <Text style={[typography.smallStrong, styles.pill]}>{translations.under_review}</Text>
          ) : (
            <Mark width={28} />
          )}
        </View>
      </View>
      {verdict !== 'accepted' && (
        <Pressable
          role="button"
          onPress={onRetake}
          style={({ pressed }) => [look.touchableRow, styles.retake, pressed && styles.pressed]}
        >
          <RetakeIcon width={18} color={Colors.JAGUAR} />
          <Text style={typography.smallStrong}>{translations.retake}</Text>
        </Pressable>
      )}
    </View>
  );
};

type ThumbnailProps = { photo: ReviewedPhoto; isSelected: boolean; onPress: () => void };

export const Thumbnail = ({ photo, isSelected, onPress }: ThumbnailProps) => {
  const { Mark } = verdicts[photo.verdict];
  return (
    <Pressable
      role="button"
      aria-label={labelOf(photo)}
      {...currentProps(isSelected)}
      onPress={onPress}
      style={({ pressed }) => [
        styles.ring,
        isSelected && styles.selected,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.thumbnail}>
        <PhotoView uri={photo.uri} hasSpinner={false} style={StyleSheet.absoluteFill} />
        {photo.verdict !== 'accepted' && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
        <View style={styles.badge}>
          <Mark width={18} />
        </View>
      </View>
    </Pressable>
  );
};

const styles = ScaledSheet.create({
  large: {
    aspectRatio: 3 / 2,
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.GRAY_92,
  },
  badge: {
    position: 'absolute',
    top: 4,
    right: 4,
    borderRadius: 20,
    backgroundColor: Colors.WHITE,
  },
  largeBadge: { top: 12, right: 12 },
  pill: { paddingVertical: 4, paddingHorizontal: 12 },
  retake: {
    marginBottom: 12,
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: Colors.WHITE,
  },
  pressed: { opacity: 0.7 },
  ring: { flex: 1, padding: 2, borderWidth: 2, borderColor: Colors.TRANSPARENT, borderRadius: 12 },
  selected: { borderColor: Colors.LIGHT_BLUE },
  thumbnail: {
    aspectRatio: 1,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: Colors.GRAY_92,
  },
  veil: { opacity: 0.65, backgroundColor: Colors.BLACK },
});
