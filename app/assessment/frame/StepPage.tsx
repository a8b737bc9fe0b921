import { useIsFocused } from '@react-navigation/native';
import { use } from 'react';
import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { CustomLoader } from '@/components/loading/CustomLoader';
import { Colors } from '@/core/constants/Colors';
import { KeyboardScrollView } from '@/platform/input/keyboard';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { CustomProgressBar } from './CustomProgressBar';
import type { ProgressBarProps } from './CustomProgressBar';

type Props = ProgressBarProps & {
  isBusy: boolean;
  scrollView?: Ref<ScrollViewInstance>;
  children: ReactNode;
};

/** Room for the error under a field. */
const BELOW_FIELD = 48;

/** One of the assessment's three steps: the progress on a dark band, over a white sheet that scrolls. */
export const StepPage = ({ isBusy, scrollView, children, ...bar }: Props) => {
  const insets = use(SafeAreaInsetsContext);
  const isFocused = useIsFocused();
  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <View style={styles.band}>
        <CustomProgressBar {...bar} />
      </View>
      <View style={styles.sheet}>
        <KeyboardScrollView
          ref={scrollView}
          bottomOffset={BELOW_FIELD}
          contentContainerStyle={[
            styles.content,
            { paddingBottom: moderateScale(40) + (insets?.bottom ?? 0) },
          ]}
        >
          {children}
        </KeyboardScrollView>
      </View>
      {isBusy && <CustomLoader />}
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.DARK_BLUE },
  band: { zIndex: 1, paddingBottom: 28 },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: Colors.WHITE,
  },
  content: { paddingTop: '40@ms' },
});
