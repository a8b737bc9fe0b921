import { useEffect, useEffectEvent } from 'react';
import type { RefObject } from 'react';
import { Text } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Storage } from '@/core/storage/Storage';
import { formatString, translations } from '@/localization/translations';

import { Bubble } from '../guides/Bubble';
import { openGap } from '../guides/GuideGap';
import { ButtonCard } from '../buttons/ButtonCard';
import { guideStyles } from '../guides/guideStyles';
import { StepLayer } from '../guides/StepLayer';
import { CrownIcon } from '../icons/CrownIcon';
import { useAppWindow } from '../layout/useAppWindow';

type Props = {
  /** Called with false when the guide is put away. */
  guideHandler: (isShown: false) => void;
  /** The two deadlines, as they are read. */
  startDate: string;
  endDate: string;
  prize: string;
  /** The page behind the guide, with a gap in the card's place. */
  scroll: RefObject<Pick<ScrollViewInstance, 'scrollTo' | 'getInnerViewRef'> | null>;
  comingFrom: 'Home' | 'TM Dashboard';
};

const noop = () => undefined;

/** Introduces the referral campaign over a copy of its card, once a device. */
export const ReferralCampaignGuide = ({
  guideHandler,
  startDate,
  endDate,
  prize,
  scroll,
  comingFrom,
}: Props) => {
  const { height } = useAppWindow();
  // To the middle of the window, with the bubble above it.
  const showCard = useEffectEvent(() => {
    const content = scroll.current?.getInnerViewRef();
    if (!content) return;
    openGap.current?.measureLayout(content, (_, top) =>
      scroll.current?.scrollTo({ y: Math.max(0, top - height / 2), animated: true }),
    );
  });
  useEffect(() => showCard(), []);

  const dismiss = async () => {
    scroll.current?.scrollTo({ y: 0, animated: true });
    await Storage._storeDataItem('referral_campaign_guide_shown', true);
    logEvent(events.referral_card_tooltip_dismissed.id, {
      icon_screen: comingFrom,
      card_type: 'Limited Referral Card',
    });
    guideHandler(false);
  };

  return (
    <StepLayer
      isCopyAbove={false}
      copy={
        <ButtonCard
          heading={formatString(translations.ReferralCampaign_contest_card, prize)}
          icon={<CrownIcon />}
          handleButtonClick={noop}
          isLoading={false}
          showGif
        />
      }
      bubble={
        <Bubble
          heading={translations.ReferralCampaign_guide_heading}
          doneText
          buttonContent={translations.ok}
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
      }
    />
  );
};
