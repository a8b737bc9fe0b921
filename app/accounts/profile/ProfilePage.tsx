import { useIsFocused } from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, StatusBar, Text, View } from 'react-native';

import { HeaderWithBackIcon } from '@/components/HeaderWithBackIcon';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/scaledSizes';

import { useHardwareBack } from './useHardwareBack';

type Props = {
  title?: string;
  onBack: () => void;
  scrollView?: Ref<ScrollView>;
  children: ReactNode;
  /** Stays below what scrolls. */
  footer?: ReactNode;
};

/** What the pages of the profile have in common: the way back, a heading, and room for the keyboard. */
export const ProfilePage = ({ title, onBack, scrollView, children, footer }: Props) => {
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
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          )}
          {children}
        </ScrollView>
        {footer && <View style={styles.footer}>{footer}</View>}
      </KeyboardAvoidingView>
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  body: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 32 },
  title: {
    marginBottom: 16,
    paddingHorizontal: 20,
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '22@ms',
    lineHeight: '31@ms',
    color: Colors.JAGUAR,
  },
  footer: { paddingHorizontal: 20, paddingVertical: 16 },
});
