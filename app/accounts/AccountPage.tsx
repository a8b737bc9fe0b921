import { useIsFocused } from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, StatusBar, Text, View } from 'react-native';

import { CustomLoader } from '@/components/progress/CustomLoader';
import { HeaderWithBackIcon } from '@/components/layout/HeaderWithBackIcon';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { useHardwareBack } from '@/core/navigation/useHardwareBack';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { accountLook } from './accountLook';

type Props = {
  title?: string;
  onBack: () => void;
  /** Covers the page while something is under way. */
  isLoading?: boolean;
  /** Keeps what it holds off the edges. Rows reach them by themselves, so that a press fills the line. */
  isForm?: boolean;
  scrollView?: Ref<ScrollView>;
  children: ReactNode;
  /** Stays below what scrolls. */
  footer?: ReactNode;
};

/** The frame of the sign-in and profile screens: the way back, a heading, and room for the keyboard. */
export const AccountPage = ({
  title,
  onBack,
  isLoading = false,
  isForm = false,
  scrollView,
  children,
  footer,
}: Props) => {
  const isFocused = useIsFocused();
  useHardwareBack(onBack);

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <HeaderWithBackIcon onClickBack={onBack} />
      {/* An iPhone's list makes room by itself, and brings the field being typed in into view. */}
      <KeyboardAvoidingView behavior="padding" enabled={AppConfig.IS_ANDROID} style={styles.body}>
        <ScrollView
          ref={scrollView}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          {title && (
            <Text accessibilityRole="header" style={[accountLook.heading, styles.title]}>
              {title}
            </Text>
          )}
          {isForm ? <View style={styles.form}>{children}</View> : children}
        </ScrollView>
        {footer && <View style={styles.footer}>{footer}</View>}
      </KeyboardAvoidingView>
      {isLoading && <CustomLoader />}
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  body: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 32 },
  title: { marginBottom: 16, paddingHorizontal: 20 },
  // The tab bar leaves when the keyboard comes: what it covered has to be reachable too.
  form: { paddingHorizontal: 20, paddingBottom: 64 },
  footer: { paddingHorizontal: 20, paddingVertical: 16 },
});
