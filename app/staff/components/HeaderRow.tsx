import { use } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';

import { PictureButton } from './PictureButton';

type Props = { onBack?: () => void; isOnDark?: boolean; children: ReactNode };

/** The row below the status bar that every header of these screens stands in. */
export const HeaderRow = ({ onBack, isOnDark = false, children }: Props) => {
  const edge = use(SafeAreaInsetsContext)?.top ?? 0;
  return (
    <View style={[styles.row, { marginTop: Math.max(edge, 12) }]}>
      {onBack && (
        <View style={styles.arrow}>
          <PictureButton
            source={isOnDark ? global_images.icon_back_white : global_images.left_arrow}
            label={translations.back}
            onPress={onBack}
          />
        </View>
      )}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  // Beside the first line, where a header takes two.
  arrow: { alignSelf: 'flex-start', marginTop: 6 },
});
