import { Image, Pressable, StyleSheet } from 'react-native';

import { global_images } from '@/core/constants/global_images';
import { pressArrow } from '@/core/navigation/back';
import { translations } from '@/localization/translations';

import { HEADER_ROW } from './HeaderWithBackIcon';

type Props = { onPress?: () => void; isOnDark?: boolean };

/** The arrow of the staff's screens and of pages from the care team. */
export const PictureArrow = ({ onPress, isOnDark = false }: Props) => (
  <Pressable
    role="button"
    aria-label={translations.back}
    onPress={() => pressArrow(onPress)}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Image
      aria-hidden
      source={isOnDark ? global_images.icon_back_white : global_images.left_arrow}
      style={styles.picture}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: HEADER_ROW, height: HEADER_ROW, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  picture: { width: 24, height: 24 },
});
