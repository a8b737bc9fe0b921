import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomHeader } from '@/components/layout/CustomHeader';
import { GradientSurface, pointsAtAngle } from '@/components/layout/GradientSurface';
import { CustomLoader } from '@/components/loading/CustomLoader';
import { Colors } from '@/core/constants/Colors';
import { KeyboardScrollView } from '@/platform/input/keyboard';
import { StatusBar } from '@/platform/screen/StatusBar';

type Props = { title: string; isLoading?: boolean; children: ReactNode };

/** A white panel under a blue band: the frame of the screens that set habits up. */
export const SetUpFrame = ({ title, isLoading = false, children }: Props) => {
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  return (
    <GradientSurface
      colors={[Colors.LIGHT_BLUE, Colors.ENDEAVOUR]}
      {...pointsAtAngle(90)}
      style={styles.screen}
    >
      {isFocused && <StatusBar barStyle="light-content" />}
      <View style={styles.band}>
        <CustomHeader title={title} />
      </View>
      <View aria-hidden={isLoading} collapsable={false} style={styles.panel}>
        <KeyboardScrollView
          bottomOffset={96}
          contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}
        >
          {children}
        </KeyboardScrollView>
      </View>
      {/* Under the band, so that the way back stays open. */}
      {isLoading && <CustomLoader />}
    </GradientSurface>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  band: { zIndex: 1, minHeight: '20%' },
  panel: { flex: 1, overflow: 'hidden', borderTopRightRadius: 64, backgroundColor: Colors.WHITE },
  content: { flexGrow: 1, gap: 24, paddingTop: 36, paddingHorizontal: 20 },
});
