import { Pressable, StyleSheet, Text, View } from 'react-native';

import { PhotoView } from '@/components/camera/PhotoView';
import { FilledDownArrow } from '@/components/icons/FilledDownArrow';
import { RetakeIcon } from '@/components/icons/RetakeIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { photoLook } from '../shared/photoLook';

type Props = {
  uri: string | undefined;
  label: string;
  onOpen: () => void;
  onChoose: () => void;
  /** Drops the photo that was chosen for this place. */
  onRelease: () => void;
  onRetake?: () => void;
};

export const ComparedPhoto = ({ uri, label, onOpen, onChoose, onRelease, onRetake }: Props) => (
  <View style={styles.slot}>
    <Pressable
      role="button"
      aria-label={`${translations.take_photo_edit_photo}: ${label}`}
      onPress={onOpen}
      onLongPress={onRelease}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <PhotoView uri={uri} hasSpinner={false} style={styles.photo} />
    </Pressable>
    <Pressable
      role="button"
      aria-label={`${translations.photo_select_display_photo}: ${label}`}
      onPress={onChoose}
      style={({ pressed }) => [styles.chooser, pressed && photoLook.pressed]}
    >
      <View style={styles.pill}>
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          style={[typography.small, typography.onDark, styles.label]}
        >
          {label}
        </Text>
        <FilledDownArrow color={Colors.WHITE} width={12} />
      </View>
    </Pressable>
    {onRetake && (
      <Pressable
        role="button"
        aria-label={translations.retake}
        onPress={onRetake}
        style={({ pressed }) => [styles.retake, pressed && photoLook.pressed]}
      >
        <View style={styles.disc}>
          <RetakeIcon width={18} />
        </View>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  slot: { marginHorizontal: 20 },
  pressed: { opacity: 0.85 },
  photo: { width: '100%', aspectRatio: 69 / 44, borderRadius: 12, backgroundColor: Colors.GRAY_94 },
  chooser: {
    position: 'absolute',
    bottom: 4,
    maxWidth: '94%',
    alignSelf: 'center',
    paddingVertical: 8,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Colors.NEW_MIDNIGHT_BLUE,
  },
  label: { flexShrink: 1 },
  retake: { position: 'absolute', top: 4, right: 4, padding: 6 },
  disc: { padding: 7, borderRadius: 16, backgroundColor: Colors.WHITE },
});
