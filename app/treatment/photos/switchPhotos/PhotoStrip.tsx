import { Platform, ScrollView, StyleSheet, Text, View } from 'react-native';

import { PhotoView } from '@/components/camera/PhotoView';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { formatString, translations } from '@/localization/translations';
import { sideways } from '@/platform/screen/sideways';

const GAP = 8;

// A browser takes no interval to snap at.
const snapping: Record<'strip' | 'photo', object> =
  Platform.OS === 'web'
    ? { strip: { scrollSnapType: 'x mandatory' }, photo: { scrollSnapAlign: 'center' } }
    : { strip: {}, photo: {} };

/** Square photos side by side, one at a time, the next one peeping in. */
export const PhotoStrip = ({
  photos,
}: {
  photos: readonly { uri?: string; caption?: string }[];
}) => {
  const { width } = useAppWindow();
  const pitch = width * (Platform.OS === 'ios' ? 0.93 : 0.885);
  const size = pitch - GAP;
  return (
    <ScrollView
      {...sideways}
      tabIndex={Platform.OS === 'web' ? 0 : undefined}
      snapToInterval={pitch}
      decelerationRate="fast"
      style={[styles.strip, snapping.strip]}
      contentContainerStyle={{ gap: GAP, paddingHorizontal: (width - size) / 2 }}
    >
      {photos.map(({ uri, caption }, index) => (
        <View key={index} style={[styles.item, snapping.photo]}>
          <PhotoView
            uri={uri}
            label={caption ?? formatString(translations.photo_position, index + 1, photos.length)}
            style={[styles.photo, { width: size, height: size }]}
          />
          {caption ? (
            <Text aria-hidden style={[typography.note, typography.centred]}>
              {`${caption} · ${index + 1} / ${photos.length}`}
            </Text>
          ) : null}
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  item: { gap: 12 },
  photo: { borderRadius: 12, backgroundColor: Colors.GRAY_94 },
});
