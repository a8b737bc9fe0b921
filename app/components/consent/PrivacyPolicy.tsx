import { useEffect } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomText } from '@/components/text/CustomText';
import { GradientSurface } from '@/components/layout/GradientSurface';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { showInstabugGuide } from '@/core/logging/startBugReports';
import { navigateAndReset } from '@/core/navigation/navigationService';
import { RouteNames } from '@/core/navigation/RouteNames';
import { checkForPermission, setUpNotification } from '@/core/permissions/permissions';
import { Storage } from '@/core/storage/Storage';
import { WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { openWebsitePage } from '@/core/website/openWebsitePage';
import { sentenceWithNames } from '@/localization/phrases';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { getTrackingConsent, requestTrackingConsent } from '@/platform/device/trackingConsent';
import type { ScreenProps } from '@/core/navigation/ScreenProps';

import { typography } from '../text/typography';

type Props = Partial<ScreenProps<'PrivacyPolicy'>> & {
  /** Lies over the refill questionnaire instead of being a screen. */
  isRefill?: boolean;
  onPrivacyPolicyAccepted?: () => void;
};

/** The header band is the lower end of a circle much wider than the screen. */
const BAND_SIZE = 1600;

/** Says what the app collects, and keeps on the phone that the person agreed. */
export const PrivacyPolicy = ({
  isRefill = false,
  onPrivacyPolicyAccepted = () => {},
  route,
}: Props) => {
  const { top, bottom } = useSafeAreaInsets();

  useEffect(() => {
    if (AppConfig.IS_ANDROID) void checkForPermission('notification', () => {});
  }, []);

  const accept = async () => {
    // Whatever people answer the system, their consent to this page counts.
    if ((await getTrackingConsent()) === 'not-determined') await requestTrackingConsent();
    await Storage._storeDataItem('privacy_policy_accepted', true);
    if (isRefill) return onPrivacyPolicyAccepted();

    void setUpNotification();
    void showInstabugGuide();
    const link = route?.params;
    if (link?.screen) navigateAndReset(RouteNames.AUTHLOADING, link);
    else navigateAndReset(RouteNames.NEWHOME);
  };

  const links = sentenceWithNames(
    translations.by_accepting,
    `<1>${translations.terms_conditions_big}</1>`,
    translations.and,
    `<2>${translations.privacy_policy_big}</2>`,
  );

  return (
    <View style={[styles.page, isRefill && styles.overlay]}>
      {!isRefill && (
        <GradientSurface
          colors={[Colors.GRADIENT_DARK, Colors.GRADIENT_LIGHT]}
          start={{ x: 0.5, y: 0.75 }}
          end={{ x: 0.5, y: 1 }}
          style={styles.band}
        />
      )}
      <View
        style={[
          styles.frame,
          isRefill ? styles.lowFrame : styles.dimmed,
          { paddingTop: top + 24, paddingBottom: bottom + 24 },
        ]}
      >
        <View style={styles.card}>
          <ScrollView contentContainerStyle={styles.texts}>
            <Text accessibilityRole="header" style={typography.heading}>
              {translations.information_about}
            </Text>
            <Text style={styles.opening}>{translations.giving_you_a_better}</Text>
            <Text style={styles.paragraph}>{translations.with_your_consent}</Text>
            <Text style={styles.paragraph}>{translations.in_order_to_optimise}</Text>
            <Text style={styles.paragraph}>
              <CustomText
                text={links}
                textStyles={{ 1: styles.link, 2: styles.link }}
                onPressHandlers={{
                  1: () => void openWebsitePage(WEBVIEW_TYPES.TermsCondition),
                  2: () => void openWebsitePage(WEBVIEW_TYPES.PrivacyPolicy),
                }}
              />
            </Text>
          </ScrollView>
          <Pressable
            accessibilityRole="button"
            onPress={() => void accept()}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Text style={[styles.buttonText, AppConfig.IS_ANDROID && styles.capitals]}>
              {translations.accept_proceed}
            </Text>
          </Pressable>
        </View>
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.WHITE },
  overlay: { backgroundColor: Colors.SEMI_TRANSPARENT },
  band: {
    position: 'absolute',
    bottom: '58%',
    left: '50%',
    width: BAND_SIZE,
    height: BAND_SIZE,
    marginLeft: -BAND_SIZE / 2,
    borderRadius: BAND_SIZE / 2,
  },
  frame: { flex: 1, justifyContent: 'center', paddingHorizontal: '20@ms' },
  dimmed: { backgroundColor: 'rgba(21, 35, 72, 0.05)' },
  lowFrame: { justifyContent: 'flex-end' },
  card: {
    maxHeight: '100%',
    padding: '24@ms',
    borderRadius: 12,
    backgroundColor: Colors.WHITE,
    boxShadow: '0 8px 32px rgba(21, 35, 72, 0.16)',
  },
  texts: { flexGrow: 1 },
  opening: { ...typography.strong, marginTop: 12 },
  paragraph: { ...typography.note, marginTop: 12 },
  link: { ...typography.semiBold, ...typography.accent },
  button: {
    minHeight: 52,
    marginTop: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 26,
    backgroundColor: Colors.LIGHT_BLUE,
  },
  buttonText: { ...typography.strong, color: Colors.WHITE, textAlign: 'center' },
  capitals: { textTransform: 'uppercase' },
  pressed: { opacity: 0.7 },
});
