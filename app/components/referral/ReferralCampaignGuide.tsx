import { useEffect, useEffectEvent } from 'react';
import type { RefObject } from 'react';
import { ScrollView, Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Storage } from '@/core/storage/Storage';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet, verticalScale } from '@/platform/screen/scaledSizes';
import { Bubble } from '../guides/Bubble';
import { ButtonCard } from '../buttons/ButtonCard';
import { guideStyles } from '../guides/guideStyles';
import { CrownIcon } from '../icons/CrownIcon';

type Scroll = { scrollTo: (to: { y: number; animated: boolean }) => void };

type Props = {
  /** Called with false when the guide is put away. */
  guideHandler: (isShown: false) => void;
  /** The two deadlines, as they are read. */
  startDate: string;
  endDate: string;
  prize: string;
  /** The page behind the guide. */
  scroll: RefObject<Scroll | null>;
  comingFrom: 'Home' | 'TM Dashboard';
  guideStyle?: StyleProp<ViewStyle>;
};

const CARD_PLACE = 100;
const noop = () => undefined;

/** Introduces the referral campaign over a copy of its card, once a device. */
export const ReferralCampaignGuide = ({
  guideHandler,
  startDate,
  endDate,
  prize,
  scroll,
  comingFrom,
  guideStyle,
}: Props) => {
  // On the home screen the card is in sight.
  const scrollTo = (y: number) => {
    if (comingFrom !== 'Home') scroll.current?.scrollTo({ y, animated: true });
  };
  const showCard = useEffectEvent(() => scrollTo(verticalScale(CARD_PLACE)));
  useEffect(() => showCard(), []);

  const dismiss = async () => {
    scrollTo(0);
    await Storage._storeDataItem('referral_campaign_guide_shown', true);
    logEvent(events.referral_card_tooltip_dismissed.id, {
      icon_screen: comingFrom,
      card_type: 'Limited Referral Card',
    });
    guideHandler(false);
  };

  return (
    <View accessibilityViewIsModal style={guideStyles.scrollContainer}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={guideStyles.scrollView}
        contentContainerStyle={guideStyles.contentContainerStyle}
      >
        <View style={[guideStyles.screen5Content, guideStyle]}>
          <Bubble
            heading={translations.ReferralCampaign_guide_heading}
            doneText
            buttonContent={translations.ok}
            activeSlide={6}
            buttonPressHandler={() => void dismiss()}
          >
            <Text style={guideStyles.referralGuideHeader}>{`${startDate}:`}</Text>
            <Text style={guideStyles.referralGuideContet}>
              {translations.ReferralCampaign_guide_content_1}
            </Text>
            <Text style={guideStyles.referralGuideHeader}>{`${endDate}:`}</Text>
            <Text style={guideStyles.referralGuideContet}>
              {translations.ReferralCampaign_guide_content_2}
            </Text>
          </Bubble>
          <View style={styles.card}>
            <ButtonCard
              heading={formatString(translations.ReferralCampaign_contest_card, prize)}
              icon={<CrownIcon />}
              handleButtonClick={noop}
              isLoading={false}
              showGif
              isDisabled
            />
          </View>
        </View>
      </ScrollView>
    </View>
  );
};

const styles = ScaledSheet.create({ card: { marginTop: '4@ms' } });
