import { ActivityIndicator, Text, View } from 'react-native';

import { ChatIcon } from '@/components/icons/ChatIcon';
import { EmailIcon } from '@/components/icons/EmailIcon';
import { Page } from '@/components/layout/Page';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { typography } from '@/components/text/typography';
import { IntercomService } from '@/core/chat/IntercomService';
import { Colors } from '@/core/constants/Colors';
import { formatLanguageCode } from '@/core/language/languageCode';
import { showMessage } from '@/core/messages/showMessage';
import { fetchSettings } from '@/core/requests/settingsRequests';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { mayChat } from '@/core/treatment/rights';
import { useIsChatRemoved } from '@/core/treatment/useIsChatRemoved';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { composeMail } from '@/platform/sharing/sharing';

import { PageRow } from './PageRow';

/** Where no app takes mail, the address can still be read. */
const openMailComposer = async (email: string) => {
  try {
    await composeMail({ to: email });
  } catch {
    showMessage({ title: translations.email_us, description: email });
  }
};

const loadSettings = async (countryId?: string) =>
  fetchSettings(await formatLanguageCode(), countryId);

export const ContactUs = () => {
  const user = useAppSelector(({ auth }) => auth.user);
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const isChatRemoved = useIsChatRemoved();
  const email = useAppSelector(({ utility }) => utility.contact?.email);

  // The home tab mostly has loaded it.
  const settings = useLoad(loadSettings, email ? null : [user.countryId]);

  return (
    <Page title={translations.contact_us}>
      <View style={styles.opening}>
        <Text style={typography.strong}>{translations.customer_care}</Text>
        <Text style={typography.note}>{translations.team_available}</Text>
      </View>
      {settings.status === 'loading' && (
        <ActivityIndicator
          aria-label={translations.loading}
          color={Colors.LIGHT_BLUE}
          style={styles.waiting}
        />
      )}
      {settings.status === 'failed' && (
        <LoadFailure
          message={translations.something_went_wrong}
          onTryAgain={() => void settings.reload()}
        />
      )}
      {email && (
        <PageRow
          title={translations.email_us}
          icon={EmailIcon}
          onPress={() => void openMailComposer(email)}
        />
      )}
      {mayChat.fromContactPage({ user, treatment, isChatRemoved }) && (
        <>
          <PageRow
            title={translations.chat_with_dentist}
            icon={ChatIcon}
            isLast
            onPress={IntercomService.displayMessenger}
          />
          <Text style={[typography.caption, styles.smallPrint]}>
            {formatString(translations.disclaimer, treatment?.doctor_name)}
          </Text>
        </>
      )}
    </Page>
  );
};

const styles = ScaledSheet.create({
  opening: { gap: 4, marginBottom: 12, paddingHorizontal: 20 },
  waiting: { minHeight: '56@ms' },
  smallPrint: { marginHorizontal: 20 },
});
