import { useIsFocused } from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, StatusBar, View } from 'react-native';

import { CustomLoader } from '@/components/CustomLoader';
import { HeaderWithBackIcon } from '@/components/HeaderWithBackIcon';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/scaledSizes';

import { useHardwareBack } from '../profile/useHardwareBack';

type Props = {
  onBack: () => void;
  /** Covers the page while a request is under way. */
  isLoading?: boolean;
  scrollView?: Ref<ScrollView>;
  children: ReactNode;
};

/** The frame of the sign-in screens: a way back, and below it what scrolls clear of the keyboard. */
export const SignInPage = ({ onBack, isLoading = false, scrollView, children }: Props) => {
  const isFocused = useIsFocused();
  useHardwareBack(onBack);
  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <HeaderWithBackIcon onClickBack={onBack} />
      {/* iOS moves the scroll view's content itself. */}
      <KeyboardAvoidingView behavior="padding" enabled={AppConfig.IS_ANDROID} style={styles.rest}>
        <ScrollView
          ref={scrollView}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
      {isLoading && <CustomLoader />}
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  rest: { flex: 1 },
  // The tab bar leaves when the keyboard comes: what it covered has to be reachable too.
  content: { flexGrow: 1, paddingHorizontal: '20@ms', paddingBottom: 96 },
});
