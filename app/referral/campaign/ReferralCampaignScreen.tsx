import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Image, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CircledArrowIcon } from '@/components/icons/CircledArrowIcon';
import { CopyIcon } from '@/components/icons/CopyIcon';
import { WhatsappIcon } from '@/components/icons/WhatsappIcon';
import { Page } from '@/components/layout/Page';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { GradientText } from '@/components/text/GradientText';
import { typography } from '@/components/text/typography';
import { logEvent, logScreen } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { leaveProfileStack } from '@/core/navigation/navigateToProfileStack';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { HEADING_GRADIENT, look } from '../referralLook';
import { LinkRows } from '../Rows';
import { copyAndTell } from '../sharing/copying';
import { shareToWhatsApp } from '../sharing/shareOperations';
import { ShareTile } from '../sharing/ShareTile';
import { useBannerImage } from '../sharing/useSharing';
import { useReferralLink, useReferralRecord } from '../useReferralOffer';
import { Leaderboard } from './Leaderboard';
import { fetchLeaderBoardDetails } from './leaderboardRequests';
import { Milestones } from './Milestones';
import { RulesPopup } from './RulesPopup';
import { useCampaign } from './useCampaign';

const logShare = (option: string) =>
  logEvent(events.limited_referral_campaign_share_clicked.id, { referral_option: option });

export const ReferralCampaignScreen = ({ navigation, route }: ScreenProps<'ReferralCampaign'>) => {
  const user = useAppSelector(({ auth }) => auth.user);
  const topList = useLoad(fetchLeaderBoardDetails, user.crmCode ? [user.crmCode] : null);
  const { referral, ...record } = useReferralRecord(user);
  const { link, ...linkLoad } = useReferralLink(user);
  const campaign = useCampaign();
  const banner = useBannerImage(referral);
  useFocusEffect(
    useCallback(() => logScreen('Limited Referral Campaign', { time_spent: '00 seconds' }), []),
  );

  const openPrizes = () => {
    navigation.navigate('ReferAFriend');
    logEvent(events.limited_referral_campaign_referral_screen_cta_clicked.id);
  };
  const openRules = () => {
    navigation.navigate('ReferralCampaignRules');
    logEvent(events.limited_referral_campaign_campaign_rules.id);
  };
  const openTerms = () => {
    navigation.navigate('ReferralTermsAndConditions');
    logEvent(events.limited_referral_campaign_tcs.id);
  };
  const share = () => {
    void shareToWhatsApp(referral, banner.image);
    logShare('Whatsapp');
  };
  const copy = () => {
    void copyAndTell(link);
    logShare('Copy');
  };
  const loadOfferAgain = () => void Promise.all([record.reload(), linkLoad.reload()]);

  return (
    <Page
      isForm
      isLoading={topList.status === 'loading'}
      onBack={route.params?.comingFrom === 'NewHome' ? leaveProfileStack : undefined}
    >
      <View style={look.groups}>
        <View style={look.group}>
          <Image
            aria-hidden
            source={global_images.referral_leaderboard_gif}
            resizeMode="contain"
            style={styles.podium}
          />
          <View accessible accessibilityRole="header" style={styles.heading}>
            <GradientText
              text={translations.ReferralCampaign_heading}
              colors={HEADING_GRADIENT}
              textStyle={[typography.heading, typography.centred]}
            />
          </View>
          <Text style={[typography.body, typography.centred]}>
            {formatString(translations.ReferralCampaign_description, campaign.first_prize)}
          </Text>
          <ActionButton text={translations.ReferralCampaign_button} onPress={openPrizes} />
          <View style={look.row}>
            <ShareTile
              icon={WhatsappIcon}
              text={translations.whatsapp}
              disabled={!referral.url}
              onPress={share}
            />
            <ShareTile
              icon={CopyIcon}
              text={translations.Referafriend_share_copy_link}
              disabled={!link}
              onPress={copy}
            />
          </View>
          {(record.hasFailed || linkLoad.isMissing) && (
            <LoadFailure message={translations.something_wrong} onTryAgain={loadOfferAgain} />
          )}
        </View>
        <View style={[look.greyBox, styles.rules]}>
          <Image
            aria-hidden
            source={global_images.referral_prize_booster}
            resizeMode="contain"
            style={styles.booster}
          />
          <LinkRows
            arrow={<CircledArrowIcon color={Colors.LIGHT_BLUE} />}
            rows={[
              { text: translations.ReferralCampaign_campaign_rules_heading, onPress: openRules },
              { text: translations.ReferralCampaign_terms_and_conditions, onPress: openTerms },
            ]}
          />
        </View>
        <Milestones campaign={campaign} />
        <View style={look.group}>
          <Text
            accessibilityRole="header"
            style={[typography.heading, typography.centred, styles.congratulations]}
          >
            {translations.Referafriend_Congratulations}
          </Text>
          <Leaderboard crmCode={user.crmCode} topList={topList} />
        </View>
      </View>
      <RulesPopup campaign={campaign} />
    </Page>
  );
};

const styles = ScaledSheet.create({
  podium: { width: '100%', height: '180@ms' },
  heading: { alignSelf: 'center' },
  rules: { paddingHorizontal: 0, paddingTop: 16 },
  booster: { width: '100%', height: '130@ms' },
  congratulations: { color: Colors.ORANGE_LIGHT },
});
