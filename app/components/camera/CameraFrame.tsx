import { useIsFocused } from '@react-navigation/native';
import { use } from 'react';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { HeaderBar } from '@/components/layout/HeaderBar';
import { CustomLoader } from '@/components/loading/CustomLoader';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { typography } from '../text/typography';

type Props = {
  title?: string;
  /** Stands in the header, across from the arrow. */
  action?: ReactNode;
  /** Covers all but the way back. */
  isLoading?: boolean;
  children: ReactNode;
};

/** The dark screen of a camera, with the way back and a title. */
export const CameraFrame = ({ title, action, isLoading = false, children }: Props) => {
  const insets = use(SafeAreaInsetsContext);
  const isFocused = useIsFocused();
  return (
    <View style={[styles.screen, { paddingBottom: insets?.bottom }]}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <HeaderBar isOnDark isCentred title={title} style={styles.top}>
        {action}
      </HeaderBar>
      {children}
      {isLoading && <CustomLoader />}
    </View>
  );
};

/** Words beside or over what the camera sees leave room for that, and for the shutter. */
export const MAX_FONT_GROWTH = 1.5;

/** A few words over what the camera sees. */
export const CameraChip = ({ text }: { text: string }) => (
  <View style={styles.chip}>
    <Text maxFontSizeMultiplier={MAX_FONT_GROWTH} style={styles.words}>
      {text}
    </Text>
  </View>
);

const styles = ScaledSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BLACK },
  // Over the camera's view, which Android does not cut off when it is enlarged.
  top: { zIndex: 1, backgroundColor: Colors.BLACK },
  chip: {
    alignSelf: 'center',
    margin: 16,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: Colors.NEW_MIDNIGHT_BLUE,
  },
  words: { ...typography.small, color: Colors.WHITE },
});
