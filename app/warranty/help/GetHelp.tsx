import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { EmailIcon } from '@/components/icons/EmailIcon';
import { ParcelIcon } from '@/components/icons/ParcelIcon';
import { WarrantyIcon } from '@/components/icons/WarrantyIcon';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { Logger } from '@/core/logging/Logger';
import { SMILE_EMAIL_ID } from '@/core/website/externalUrls';
import { translations } from '@/localization/translations';
import { composeMail } from '@/platform/sharing/sharing';

import { Heading } from '../Heading';
import { look } from '../warrantyLook';

const steps = [
  { Icon: EmailIcon, title: 'warranty_email_us' },
  { Icon: WarrantyIcon, title: 'warranty_wait_for_claim' },
  { Icon: ParcelIcon, title: 'warranty_receive_replacement' },
] as const;

const writeClaim = () => {
  logEvent(events.warranty_activation_email_claim_clicked.id);
  composeMail({ to: SMILE_EMAIL_ID }).catch(() => Logger.log('No app takes a mail link'));
};

export const GetHelp = () => (
  <Page>
    <View style={look.groups}>
      <View style={look.group}>
        <Heading>{translations.warranty_get_help}</Heading>
        <Text style={typography.body}>{translations.warranty_problems_submit_warranty}</Text>
      </View>
      {steps.map(({ Icon, title }, index) => (
        <View key={title} style={styles.step}>
          <View style={styles.icon}>
            <Icon width={24} color={Colors.LIGHT_BLUE} />
          </View>
          <View style={styles.words}>
            <Heading kind="strong">{`${index + 1}. ${translations[title]}`}</Heading>
            <Text style={typography.note}>{translations[`${title}_description`]}</Text>
          </View>
        </View>
      ))}
      <View style={look.panel}>
        <Text style={typography.note}>{translations.warranty_get_help_note}</Text>
      </View>
      <ActionButton text={translations.warranty_email_us_warranty} onPress={writeClaim} />
    </View>
  </Page>
);

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  icon: { padding: 12, borderRadius: 24, backgroundColor: Colors.ALICE_BLUE_7 },
  words: { flex: 1, gap: 4 },
});
