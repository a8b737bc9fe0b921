import { StyleSheet, Text, View } from 'react-native';

import { CollapseList } from '@/components/collapseList/CollapseList';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { translations } from '@/localization/translations';

import { Acceptance } from './Acceptance';

export const consentClauses = [
  { id: 1, message: 'information_about' },
  { id: 2, message: 'acknowledge_that' },
  { id: 3, message: 'authorisation' },
  { id: 4, message: 'read_and_undertsand_terms' },
  { id: 5, message: 'considered_original' },
] as const;

const SectionTitle = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" style={[typography.strong, styles.sectionTitle]}>
    {text}
  </Text>
);

/** The consent to the treatment: to sign, to look at once it is signed, or only to read. */
export const ConsentForm = ({ navigation, route: { params } }: ScreenProps<'ConsentForm'>) => (
  <Page title={translations.consent_form}>
    <View style={look.page}>
      {consentClauses.map(({ id, message }) => (
        <View key={id} style={styles.clause}>
          <Text style={typography.strong}>{translations[`consent_form_${message}`]}</Text>
          <Text style={typography.small}>
            {translations[`consent_form_${message}_description`]}
          </Text>
        </View>
      ))}
      <View style={look.divider} />
      <View style={styles.clause}>
        <SectionTitle text={translations.schedule_1} />
        <View>
          <CollapseList type="consent_form_info" />
        </View>
      </View>
      {params?.isEditable !== false && (
        <>
          <SectionTitle text={translations.acknowledgement_and_acceptance} />
          <Acceptance isViewing={params?.mode === 'view'} onSubmitted={() => navigation.goBack()} />
        </>
      )}
    </View>
  </Page>
);

const styles = StyleSheet.create({
  clause: { gap: 8 },
  sectionTitle: { textTransform: 'uppercase' },
});
