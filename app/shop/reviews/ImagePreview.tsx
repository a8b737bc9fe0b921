import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { HeaderBar } from '@/components/layout/HeaderBar';
import { FullPhoto } from '@/components/zoom/FullPhoto';
import { Colors } from '@/core/constants/Colors';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { translations } from '@/localization/translations';
import { StatusBar } from '@/platform/screen/StatusBar';

/** The photo of a review, over the whole screen. */
export const ImagePreview = ({ route }: ScreenProps<'ImagePreview'>) => {
  const insets = use(SafeAreaInsetsContext);
  return (
    <View style={[styles.screen, { paddingBottom: insets?.bottom }]}>
      <StatusBar barStyle="light-content" />
      <HeaderBar isOnDark />
      <FullPhoto
        uri={route.params.imageUrl}
        label={translations.photo_of_review}
        style={styles.fill}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.JAGUAR_75 },
  fill: { flex: 1, width: '100%' },
});
