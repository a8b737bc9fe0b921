import { useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, Text, TouchableOpacity, View } from 'react-native';

import { AppointmentDate } from '@/appointments/details/AppointmentDate';
import { Page } from '@/components/layout/Page';
import { NotLoaded } from '@/components/loading/NotLoaded';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { logEvent } from '@/core/analytics/analytics';
import { Colors } from '@/core/constants/Colors';
import { getClinicAddress } from '@/core/language/getClinicAddress';
import { navigateAndReset, navigateTo } from '@/core/navigation/navigationService';
import { useBack } from '@/core/navigation/useBack';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Offers } from '../boxes/Offers';
import { ExpandableList } from '../welcome/ExpandableList';
import { needToKnowList } from '../welcome/topics';
import { AppointmentHeader, useHeaderHeight } from './AppointmentHeader';
import { dial } from './clinicLinks';
import { ClinicPlace } from './ClinicPlace';
import { ConsentDownload } from './ConsentDownload';
import { useVisit } from './useVisit';
import type { LeadWithVisit } from './useVisit';

const goHome = () => navigateAndReset('NewHome');

/** Everything about the first visit to the clinic, until its day has come. */
export const AppointmentDetails = () => {
  const userName = useAppSelector(({ auth: { user } }) => user.appFirstName || user.firstName);
  const { visit, load } = useVisit();
  const [scrollY] = useState(() => new Animated.Value(0));
  const headerHeight = useHeaderHeight();
  useBack(goHome);

  if (!visit)
    return (
      <Page>
        <NotLoaded load={load} />
      </Page>
    );

  return (
    <View style={styles.page}>
      <AppointmentHeader userName={userName ?? ''} onClickBack={goHome} scrollY={scrollY} />
      <Animated.ScrollView
        scrollEventThrottle={16}
        // The header's corners are beyond the phones' own driver.
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
          useNativeDriver: false,
        })}
        contentContainerStyle={[styles.content, { paddingTop: headerHeight + 24 }]}
      >
        <Sections visit={visit} />
      </Animated.ScrollView>
    </View>
  );
};

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={look.group}>
    <Text accessibilityRole="header" style={typography.section}>
      {title}
    </Text>
    {children}
  </View>
);

const Sections = ({ visit }: { visit: LeadWithVisit }) => {
  const consultationOffer = useAppSelector(
    ({ utility }) => utility.coupons.find(({ type }) => type === 'CONSULTATION')?.text,
  );
  const address = getClinicAddress(visit.clinicShippingAddress, visit.clinicBillingAddress);
  return (
    <>
      <Section title={translations.you_got_a_date}>
        <Text style={typography.small}>{translations.we_have_put_together}</Text>
      </Section>
      <View style={look.divider} />
      <Section title={translations.dental_appointment}>
        <AppointmentDate date={visit.appointmentDate.toDate()} location={address} />
      </Section>
      <Section title={translations.appointment_details}>
        <ClinicPlace visit={visit} address={address} />
      </Section>
      <View style={look.divider} />
      <Section title={translations.what_you_need_to_know}>
        <View>
          {needToKnowList.map((topic) => (
            <ExpandableList
              key={topic.title}
              listItem={topic}
              handleExpandListItem={(title) => navigateTo('AppointmentWelcomeScreen', { title })}
            />
          ))}
        </View>
      </Section>
      {visit.consentFormURL ? (
        <Section title={translations.view_consent_form}>
          <Text style={typography.small}>{translations.you_will_receive_consent_form}</Text>
          <ConsentDownload url={visit.consentFormURL} countryCode={visit.countryCode} />
        </Section>
      ) : null}
      {consultationOffer ? (
        <Offers
          title={translations.exclusive_offer}
          content={consultationOffer}
          helperBoxStyle={styles.offer}
        />
      ) : null}
      <Section title={translations.contact_us}>
        <Contact name={visit.customerServiceName} phoneNumber={visit.customerServicePhoneNumber} />
      </Section>
    </>
  );
};

const Contact = ({ name, phoneNumber }: { name?: string; phoneNumber?: string }) => (
  <View>
    {name ? <Text style={typography.strong}>{name}</Text> : null}
    <Text style={typography.small}>{translations.contact_us_for_further_info}</Text>
    {phoneNumber ? (
      <TouchableOpacity
        accessibilityRole="link"
        onPress={() => {
          logEvent('appointment_confirmation_contact_clicked');
          dial(phoneNumber);
        }}
        style={look.touchable}
      >
        <Text style={[typography.body, typography.link]}>{phoneNumber}</Text>
      </TouchableOpacity>
    ) : null}
  </View>
);

const styles = ScaledSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.WHITE },
  content: { gap: 24, paddingHorizontal: '24@ms', paddingBottom: '100@vs' },
  offer: { borderWidth: 1, borderColor: Colors.LIGHT_BLUE },
});
