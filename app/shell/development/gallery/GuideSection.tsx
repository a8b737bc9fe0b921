import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Bubble } from '@/components/guides/Bubble';
import { HelpBubble } from '@/components/guides/HelpBubble';
import { ReferralCampaignGuide } from '@/components/referral/ReferralCampaignGuide';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Sample, Section } from './Section';

const STEPS = 4;

export const GuideSection = () => {
  const [step, setStep] = useState(0);
  const [isGuideShown, setIsGuideShown] = useState(false);
  const page = useRef<ScrollViewInstance>(null);
  const isLast = step === STEPS - 1;
  return (
    <Section title="Guides">
      <View style={styles.above}>
        <Sample label="Help after a label">
          <View style={styles.row}>
            <Text style={typography.body}>{translations.subtotal}</Text>
            <HelpBubble text={translations.subtotal_content} />
          </View>
          <Text style={typography.body}>{translations.something_went_wrong_description}</Text>
        </Sample>
      </View>
      <Sample label="Steps of a tour">
        <View style={styles.veil}>
          <Bubble
            arrowDirection={step % 2 ? 'up' : 'down'}
            heading={translations.ReferralCampaign_guide_heading}
            content={translations.something_went_wrong_description}
            activeSlide={step}
            dotsLength={STEPS}
            doneText={isLast}
            skipHandler={() => setStep(STEPS - 1)}
            buttonPressHandler={() => setStep((step + 1) % STEPS)}
          />
        </View>
      </Sample>
      <ActionButton
        kind="outlined"
        text="Referral campaign guide"
        onPress={() => setIsGuideShown(true)}
      />
      <Modal visible={isGuideShown}>
        <ReferralCampaignGuide
          guideHandler={setIsGuideShown}
          startDate="31st March 2026"
          endDate="30th June 2026"
          prize="S$1,000"
          scroll={page}
          comingFrom="TM Dashboard"
        />
      </Modal>
    </Section>
  );
};

const styles = ScaledSheet.create({
  above: { zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', zIndex: 1 },
  veil: { padding: '24@ms', borderRadius: 12, backgroundColor: Colors.JAGUAR_MEDIUM },
});
