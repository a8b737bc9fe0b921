import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { TickWithCircle } from '@/components/icons/TickWithCircle';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { slashDateFormat } from '@/core/constants/dateFormats';
import { global_images } from '@/core/constants/global_images';
import type { RetainerInfo } from '@/core/records/Retainer';
import { useAppSelector } from '@/core/store/hooks';
import { openExternalLink } from '@/core/website/externalBrowser';
import { DORVIK_INSTAGRAM_LINK } from '@/core/website/externalUrls';
import { generateUrlForExternalBrowser } from '@/core/website/shopRedirect';
import { formatDate } from '@/localization/dates';
import { findText, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { RetainerBanner } from './RetainerBanner';

type Props = { retainer: RetainerInfo; onPressAbout: () => void };

const Fact = ({ icon, label, value }: { icon: ReactNode; label: string; value: string }) => (
  <View accessible style={[styles.fact, useAppWindow().hasLargeText && styles.wholeLine]}>
    <View style={styles.factLabel}>
      {icon}
      <Text style={[typography.caption, styles.shrinking]}>{label}</Text>
    </View>
    <Text style={[typography.section, styles.value]}>{value}</Text>
  </View>
);

const shopRedirection = () => void openExternalLink(generateUrlForExternalBrowser('shop'));

/** What somebody who has bought retainers sees. */
export const RetainerDashboard = ({ retainer, onPressAbout }: Props) => {
  const countryCode = useAppSelector(({ auth }) => auth.countryDetails.countryCode);
  const socialMediaRedirection = () =>
    void openExternalLink(`${DORVIK_INSTAGRAM_LINK}.${countryCode || 'sg'}`);
  const status = findText(retainer.payment_status?.toLowerCase() ?? '') ?? '';

  return (
    <View style={styles.column}>
      <Text accessibilityRole="header" style={typography.section}>
        {translations.dashboard}
      </Text>
      <View style={styles.facts}>
        <Fact
          icon={<TickWithCircle width={18} color={Colors.LIGHT_BLUE} />}
          label={`${translations.status.toUpperCase()} :`}
          value={status.toUpperCase()}
        />
        <Fact
          icon={<CalendarIcon width={18} color={Colors.LIGHT_BLUE} />}
          label={translations.retainer_journey_purchased_on.toUpperCase()}
          value={formatDate(retainer.date_of_purchase, slashDateFormat) || '-'}
        />
      </View>
      <Text accessibilityRole="header" style={typography.section}>
        {translations.retainer_journey_what_you_need_to_know}
      </Text>
      <RetainerBanner
        banner={global_images.banner_two}
        productName={translations.retainer_journey_dorvik_retainers}
        title={translations.retainer_journey_when_you_can_start}
        buttonText={translations.retainer_journey_find_out_more}
        onBannerPress={onPressAbout}
        textStyle={typography.onDark}
        buttonStyle={styles.whiteButton}
        buttonTextStyle={typography.accent}
      />
      <RetainerBanner
        banner={global_images.banner_one}
        productName={translations.retainer_journey_dorvikFresh}
        title={translations.retainer_journey_heres_your_grin_routine}
        buttonText={translations.shop_now_cart}
        onBannerPress={shopRedirection}
      />
      <RetainerBanner
        banner={global_images.banner_three}
        productName={translations.dorvik}
        title={translations.retainer_journey_get_an_update}
        buttonText={translations.retainer_journey_follow_us}
        onBannerPress={socialMediaRedirection}
      />
    </View>
  );
};

const styles = ScaledSheet.create({
  column: { gap: 12 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginBottom: 12 },
  fact: {
    flexGrow: 1,
    flexBasis: '40%',
    justifyContent: 'space-between',
    gap: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Colors.ALICE_BLUE_7,
  },
  wholeLine: { flexBasis: '100%' },
  factLabel: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  value: { textAlign: 'right' },
  whiteButton: { minWidth: '143@ms', backgroundColor: Colors.WHITE },
});
