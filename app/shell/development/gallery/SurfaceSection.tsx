import { Text, View } from 'react-native';

import { ButtonCard } from '@/components/buttons/ButtonCard';
import { CustomBlurView } from '@/components/layout/CustomBlurView';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { CrownIcon } from '@/components/icons/CrownIcon';
import { ReferralCard } from '@/components/referral/ReferralCard';
import { TipBubble } from '@/components/guides/TipBubble';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Note, Sample, Section } from './Section';

const nothing = () => undefined;

export const SurfaceSection = () => (
  <Section title="Cards and surfaces">
    <Sample label="Cards">
      <ButtonCard
        heading={translations.appointments}
        icon={<CalendarIcon />}
        handleButtonClick={nothing}
        isLoading={false}
      />
      <ButtonCard
        heading={translations.ReferralCampaign_heading}
        icon={<CrownIcon />}
        handleButtonClick={nothing}
        isLoading={false}
        showGif
      />
      <ButtonCard heading="" icon={null} handleButtonClick={nothing} isLoading />
      <ReferralCard
        onPressCard={nothing}
        referralDetails={{ title: translations.Referafriend_invite_a_friend }}
      />
    </Sample>
    <Sample label="Loading, in the shape of what comes">
      <CustomSkeleton useChildren>
        <View style={styles.row}>
          <View style={styles.circle} />
          <View style={styles.lines}>
            <View style={styles.line} />
            <View style={[styles.line, styles.short]} />
          </View>
        </View>
      </CustomSkeleton>
    </Sample>
    <Sample label="Tips">
      <View style={styles.dark}>
        <TipBubble
          arrowDirection="up"
          content={translations.something_went_wrong_description}
          buttonPressHandler={nothing}
        />
        <TipBubble
          content={translations.something_went_wrong_description}
          buttonPressHandler={nothing}
        />
      </View>
    </Sample>
    <Sample label="Blurred bar">
      <View style={styles.page}>
        <Text style={styles.text}>{translations.something_went_wrong_description.repeat(5)}</Text>
        <CustomBlurView customStyle={styles.bar}>
          <Note>{translations.ok}</Note>
        </CustomBlurView>
      </View>
    </Sample>
  </Section>
);

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: { width: 48, height: 48, borderRadius: 24 },
  lines: { flex: 1, gap: 8 },
  line: { height: 14, borderRadius: 4 },
  short: { width: '60%' },
  dark: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: Colors.JAGUAR_MEDIUM },
  page: { height: 110, overflow: 'hidden' },
  text: { fontSize: 16, color: Colors.CERISE_RED },
  bar: { height: 56, alignItems: 'center', justifyContent: 'center' },
});
