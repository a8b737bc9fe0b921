import { Pressable, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** The short bar on top of a sheet; without `onPress` it only says where the sheet begins. */
export const SheetHandle = ({ onPress }: { onPress?: () => void }) => (
  <Pressable
    accessible={Boolean(onPress)}
    role="button"
    aria-label={translations.close}
    disabled={!onPress}
    onPress={onPress}
    style={styles.area}
  >
    <View style={styles.bar} />
  </Pressable>
);

const styles = ScaledSheet.create({
  area: { height: 36, alignItems: 'center', justifyContent: 'center' },
  bar: { width: '44@ms', height: 5, borderRadius: 3, backgroundColor: Colors.GRAY_80 },
});
