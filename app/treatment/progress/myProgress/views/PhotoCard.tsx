import { Pressable, StyleSheet, Text, View } from 'react-native';

import { PhotoView } from '@/components/camera/PhotoView';
import { RetakeIcon } from '@/components/icons/RetakeIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { MediaItem } from '@/core/records/PhotoRecords';
import { translations } from '@/localization/translations';

import { progressLook } from '../../progressLook';
import { captionOf } from './photoRules';

type Props = { photo: MediaItem; onPress: () => void; onRetake?: () => void };

export const PhotoCard = ({ photo, onPress, onRetake }: Props) => (
  <View style={styles.card}>
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => pressed && progressLook.pressed}
    >
      <PhotoView uri={photo.url} style={styles.photo} />
      <View style={[styles.caption, onRetake && styles.besideButton]}>
        <Text style={[typography.smallStrong]}>{captionOf(photo)}</Text>
      </View>
    </Pressable>
    {onRetake && (
      <Pressable
        role="button"
        aria-label={translations.retake}
        onPress={onRetake}
        style={({ pressed }) => [
          progressLook.badge,
          styles.retake,
          pressed && progressLook.pressed,
        ]}
      >
        <RetakeIcon width={20} color={Colors.LIGHT_BLUE} />
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 12, backgroundColor: Colors.ALICE_BLUE },
  photo: { aspectRatio: 327 / 188, backgroundColor: Colors.GRAY_92 },
  caption: { minHeight: 60, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 16 },
  besideButton: { paddingRight: 60 },
  retake: { position: 'absolute', right: 8, bottom: 8 },
});
