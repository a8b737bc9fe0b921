import { Pressable, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { EmailLogin } from './EmailLogin';
import type { SignInForm } from './signInForm';
import { SignInViaSMS } from './SignInViaSMS';
import type { Phone } from './SignInViaSMS';
import { useRecaptcha } from './useRecaptcha';

export type SignInTab = 'sign-in-via-email' | 'sign-in-via-sms';

type Props = {
  currentTab?: SignInTab;
  setCurrentTab: (tab: SignInTab) => void;
  signinData: Omit<SignInForm, 'onVerifyCaptchaAndSubmit'>;
  emailSigninData: { registeredEmailId: string };
  smsSigninData: Phone;
};

const tabs = [
  { id: 'sign-in-via-email', label: 'email_address' },
  { id: 'sign-in-via-sms', label: 'phone_number' },
] as const;

export const SignInOptions = ({
  currentTab = 'sign-in-via-email',
  setCurrentTab,
  signinData,
  emailSigninData,
  smsSigninData,
}: Props) => {
  const { onVerifyCaptchaAndSubmit, recaptcha } = useRecaptcha();
  const form = { ...signinData, onVerifyCaptchaAndSubmit };
  return (
    <>
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ id, label }) => {
          const isSelected = id === currentTab;
          return (
            <Pressable
              key={id}
              role="tab"
              aria-selected={isSelected}
              onPress={() => setCurrentTab(id)}
              style={({ pressed }) => [
                styles.tab,
                isSelected && styles.selectedTab,
                pressed && styles.pressed,
              ]}
            >
              <Text style={[styles.tabText, isSelected && styles.selectedTabText]}>
                {translations[label]}
              </Text>
            </Pressable>
          );
        })}
      </View>
      {currentTab === 'sign-in-via-email' ? (
        <EmailLogin {...form} {...emailSigninData} />
      ) : (
        <SignInViaSMS {...form} registered={smsSigninData} />
      )}
      {recaptcha}
    </>
  );
};

const styles = ScaledSheet.create({
  tabs: {
    flexDirection: 'row',
    marginBottom: 24,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_92,
  },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: -1,
    paddingHorizontal: 4,
    borderBottomWidth: 2,
    borderBottomColor: Colors.TRANSPARENT,
  },
  selectedTab: { borderBottomColor: Colors.LIGHT_BLUE },
  pressed: { opacity: 0.6 },
  tabText: { ...typography.strong, color: Colors.COMET, textAlign: 'center' },
  selectedTabText: { color: Colors.LIGHT_BLUE },
});
