import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/layout/Page';
import { NotLoaded } from '@/components/loading/NotLoaded';
import { LiveText } from '@/components/text/LiveText';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { useScreenTime } from '@/core/analytics/useScreenTime';
import { consentFormRequiredCountries } from '@/core/constants/countries';
import { getClinicAddress } from '@/core/language/getClinicAddress';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { heldVisit } from '@/core/requests/leadRequests';
import { useAppSelector } from '@/core/store/hooks';
import { useNow } from '@/core/time/useNow';
import { formatString, translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { useVisit } from '../visit/useVisit';
import { CheckInCard } from './CheckInCard';
import { MissedVisitSheet } from './MissedVisitSheet';
import { logDidNotCheckinEvent, openReschedule, useCheckIn } from './useCheckIn';
import { checkInOpens, eveningOf, visitViewOf } from './visitDay';

const views = {
  checkIn: {
    screenName: 'ZUZ Check In',
    heading: 'clinic_check_in',
    text: 'yet_to_check_in_content',
  },
  didYouShowUp: {
    screenName: 'ZUZ Show Up or No Show',
    heading: 'ZUZ_ShowUpOrNoShow_we_would_love_your_feedback',
    text: 'ZUZ_ShowUpOrNoShow_did_you_show_up_question',
  },
  reschedule: {
    screenName: 'ZUZ Invite Reschedule',
    heading: 'reschedule_appointment',
    text: 'ZUZ_InviteReschedule_description',
  },
} as const;

/** The day of the first visit: checking in, telling afterwards how it went, or asking for another. */
export const ClinicCheckIn = ({ navigation }: ScreenProps<'ClinicCheckIn'>) => {
  const user = useAppSelector(({ auth }) => auth.user);
  const { isSending, forceReset, handleCheckIn, handleCheckInAndSurvey } = useCheckIn();
  const held = useAppSelector(heldVisit);
  const [missed, setMissed] = useState<string>();
  const [disableScroll, setDisableScroll] = useState(false);
  const { visit, load } = useVisit(isSending || missed !== undefined);

  const date = visit?.appointmentDate;
  const now = useNow(() => (date ? [checkInOpens(date), eveningOf(date)] : []));
  const view = visit ? visitViewOf(visit, now) : 'checkIn';
  const { screenName, heading, text } = views[view];
  // The sheet is about one visit, and ends with its question.
  if (missed && held && (held !== missed || view !== 'didYouShowUp')) setMissed(undefined);
  useScreenTime(visit && screenName);
  useFocusEffect(useCallback(() => bugReports.setScreen('Clinic CheckIn'), []));

  const firstName = user.appFirstName || user.firstName;
  const isConsentFormRequired = consentFormRequiredCountries.includes(user.countryId ?? '');

  const handleCardButtonClick = (mode?: 'view') => {
    if (view === 'didYouShowUp') handleCheckInAndSurvey();
    else if (visit?.checkedIn && isConsentFormRequired) navigateTo('ConsentForm', { mode });
    else void openReschedule();
  };

  const handleNoShowButtonClick = () => {
    logDidNotCheckinEvent('no');
    setMissed(held);
  };

  return (
    // Opened from another tab, it may be the first screen of its stack.
    <Page scrolls={false} onBack={() => navigation.popTo('NewHome')}>
      {visit ? (
        <ScrollView
          scrollEnabled={!disableScroll}
          contentContainerStyle={[look.page, styles.content]}
        >
          <View style={look.group}>
            <Text accessibilityRole="header" style={typography.heading}>
              {translations[heading]}
            </Text>
            <Text style={typography.strong}>{formatString(translations.hi_name, firstName)}</Text>
            <LiveText style={typography.small}>
              {translations[view === 'checkIn' && visit.checkedIn ? 'checked_in_content' : text]}
            </LiveText>
          </View>
          <CheckInCard
            appointmentDate={visit.appointmentDate.toDate()}
            clinicName={visit.clinicName}
            clinicAddress={getClinicAddress(
              visit.clinicShippingAddress,
              visit.clinicBillingAddress,
            )}
            didCheckIn={visit.checkedIn}
            missedToCheckIn={view === 'reschedule'}
            didYouShowUpTriggerActive={view === 'didYouShowUp'}
            disabled={now.isBefore(checkInOpens(visit.appointmentDate))}
            isConsentFormRequired={isConsentFormRequired}
            consentFormData={visit.consentFormData}
            isLoading={isSending || load.status === 'loading'}
            onButtonClick={handleCardButtonClick}
            handleCheckIn={handleCheckIn}
            handleNoShow={handleNoShowButtonClick}
            forceReset={forceReset}
            setDisableScroll={setDisableScroll}
          />
        </ScrollView>
      ) : (
        <NotLoaded load={load} />
      )}
      <MissedVisitSheet
        isVisible={missed !== undefined}
        onClose={() => setMissed(undefined)}
        firstName={firstName}
        date={date?.toISOString()}
      />
    </Page>
  );
};

const styles = StyleSheet.create({ content: { paddingBottom: 32 } });
