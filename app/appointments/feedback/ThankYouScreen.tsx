import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { HeaderBar } from '@/components/layout/HeaderBar';
import { HeaderWithBackIcon } from '@/components/layout/HeaderWithBackIcon';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { navigateAndReset, navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useBack } from '@/core/navigation/useBack';
import { useAppSelector } from '@/core/store/hooks';
import { formatString, translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

type Props = ScreenProps<'ThankYouScreen'> | ScreenProps<'ThankYouScreenHome'>;

const goHome = () => navigateAndReset('NewHome');

/** After the survey of a visit: one during the treatment, or the first one at the clinic. */
export const ThankYouScreen = ({ route }: Props) => {
  const userName = useAppSelector(({ auth }) => auth.user.firstName ?? '');
  const isFromList = route.params?.comingFrom === 'AppointmentAttendanceSurvey';
  const isFocused = useIsFocused();
  useFocusEffect(useCallback(() => bugReports.setScreen('Survey Thankyou Screen'), []));
  useBack(() => (isFromList ? navigateTo('TMAppointments', { showSurvey: false }) : goHome()));

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      {isFromList ? <HeaderWithBackIcon /> : <HeaderBar arrow={null} />}
      <ScrollView contentContainerStyle={[look.page, styles.content]}>
        <View style={styles.banner}>
          <Image
            aria-hidden
            source={global_images.thank_you}
            style={[StyleSheet.absoluteFill, styles.picture]}
          />
          <Text style={[typography.heading, typography.centred]}>
            {translations.Appointment_CSATSubmitted_thank_you}
          </Text>
        </View>
        <View style={[look.group, styles.texts]}>
          <Text role="heading" style={[typography.heading, typography.centred]}>
            {formatString(translations.Appointment_CSATSubmitted_thanks_for_sharing, userName)}
          </Text>
          <Text style={[typography.body, typography.centred]}>
            {translations.Appointment_CSATSubmitted_your_feedback}{' '}
            {!isFromList && translations.APP_Clinic_CSAT_ThankYou}
          </Text>
        </View>
        <ActionButton text={translations.continue} onPress={goHome} />
      </ScrollView>
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  content: { flexGrow: 1, paddingBottom: 48 },
  banner: { aspectRatio: 283 / 204, justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  texts: { flexGrow: 1 },
});
