import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomButton } from '@/components/buttons/CustomButton';
import { HeaderWithBackIcon } from '@/components/layout/HeaderWithBackIcon';
import { typography } from '@/components/text/typography';
import { IntercomService } from '@/core/chat/IntercomService';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { Storage } from '@/core/storage/Storage';
import { useAppSelector } from '@/core/store/hooks';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { StatusBar } from '@/platform/screen/StatusBar';

/** The messenger slides in over this page; leaving earlier would show another screen behind it. */
const LEAVE_AFTER = 200;

type Person = { first_name?: string | null; last_name?: string | null };

const fullName = (person?: Person | null) =>
  person ? `${person.first_name ?? ''} ${person.last_name ?? ''}` : '';

/** Says, before a patient's first chat, who will answer. */
export const IntercomChatInfo = ({ navigation }: ScreenProps<'IntercomChatInfo'>) => {
  const employee = useAppSelector(({ auth }) => auth.treatment?.employee);
  const doctor = useAppSelector(({ auth }) => auth.treatment?.doctor);
  const { bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();

  useEffect(() => {
    void Storage._storeDataItem('chat_info_shown', true);
  }, []);

  const openChat = () => {
    IntercomService.displayMessenger();
    setTimeout(() => {
      // Somebody may have left by themselves.
      if (navigation.isFocused()) navigation.goBack();
    }, LEAVE_AFTER);
  };

  const paragraphs = [
    formatString(translations.intercom_chat_info_1, fullName(employee)),
    formatString(translations.intercom_chat_info_2, fullName(doctor), employee?.first_name),
    formatString(translations.intercom_chat_info_3, doctor?.first_name),
  ];

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <HeaderWithBackIcon />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <Image
          source={global_images.intercom_chat_info}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text accessibilityRole="header" style={styles.title}>
          {translations.thanks_for_reaching_out}
        </Text>
        {paragraphs.map((paragraph, index) => (
          <Text key={index} style={styles.paragraph}>
            {paragraph}
          </Text>
        ))}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <CustomButton
          text={translations.continue}
          handleButtonClick={openChat}
          containerStyle={styles.button}
          buttonStyle={styles.buttonFace}
          textStyle={styles.buttonText}
        />
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  content: { paddingHorizontal: '20@ms', paddingBottom: 24 },
  picture: { width: '100%', height: 'auto', aspectRatio: 1020 / 660 },
  title: { ...typography.heading, marginTop: 24 },
  paragraph: { ...typography.body, marginTop: 12 },
  footer: { paddingTop: 12, paddingHorizontal: '20@ms' },
  button: { flexGrow: 0, flexBasis: 'auto', minHeight: '48@ms' },
  buttonFace: { backgroundColor: Colors.LIGHT_BLUE },
  buttonText: { ...typography.strong, color: Colors.WHITE },
});
