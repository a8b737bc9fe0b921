import { Pressable, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import type { HomeTile } from '../homeConstants';
import { ProgressiveImage } from '../widgets/ProgressiveImage';

type Props = { tiles: readonly HomeTile[]; onPressImage: (tile: HomeTile) => void };

export const TileRow = ({ tiles, onPressImage }: Props) => (
  <View style={styles.row}>
    {tiles.map((tile) => (
      <Pressable
        key={tile.id}
        accessibilityRole="button"
        onPress={() => onPressImage(tile)}
        style={styles.tile}
      >
        <ProgressiveImage source={tile.image} resizeMode={tile.resizeMode} style={styles.picture} />
        <Text maxFontSizeMultiplier={1.5} style={[typography.note, styles.caption]}>
          {translations[tile.title]}
        </Text>
      </Pressable>
    ))}
  </View>
);

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  tile: { width: '48%', gap: 8 },
  picture: { width: '100%', aspectRatio: 1.625, borderRadius: 12 },
  caption: { fontFamily: fonts.PRIMARY_FONT_MEDIUM, color: Colors.JAGUAR },
});
