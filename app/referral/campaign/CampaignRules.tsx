import { StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/layout/Page';
import { campaignDate } from '@/components/referral/campaignDate';
import { typography } from '@/components/text/typography';
import { formatString, translations } from '@/localization/translations';

import { look } from '../referralLook';
import { ListItem } from '../Rows';
import { useCampaign } from './useCampaign';

const subRules = [1, 4, 2, 3] as const;

export const CampaignRules = () => {
  const campaign = useCampaign();
  const questions = [
    [
      translations.ReferralCampaign_rules_qstn1,
      formatString(
        translations.ReferralCampaign_rules_ans1,
        campaignDate(campaign.start_date_phase_one),
      ),
    ],
    [translations.ReferralCampaign_rules_qstn2, translations.ReferralCampaign_rules_ans2],
    [
      translations.ReferralCampaign_rules_qstn3,
      formatString(
        translations.ReferralCampaign_rules_ans3,
        campaignDate(campaign.end_date_phase_two),
        campaign.first_prize,
        campaign.second_prize,
        campaign.third_prize,
      ),
    ],
  ].filter(([, answer]) => answer);
  const boosterEnd = campaignDate(campaign.end_date_phase_one);
  const boosters = [
    [translations.ReferralCampaign_booster_price_1, translations.ReferralCampaign_booster_price_or],
    [translations.ReferralCampaign_booster_price_2, translations.ReferralCampaign_booster_price_or],
    [
      translations.ReferralCampaign_booster_price_3,
      boosterEnd &&
        formatString(translations.ReferralCampaign_booster_price_extended_till, boosterEnd),
    ],
  ] as const;

  return (
    <Page title={translations.ReferralCampaign_campaign_rules} isForm>
      <View tabIndex={0} style={look.groups}>
        {questions.map(([question, answer]) => (
          <View key={question} style={styles.block}>
            <Text accessibilityRole="header" style={[typography.strong]}>
              {question}
            </Text>
            <Text style={typography.small}>{answer}</Text>
          </View>
        ))}
        <View style={[look.greyBox, styles.block, styles.boosters]}>
          <Text accessibilityRole="header" style={[typography.strong]}>
            {translations.ReferralCampaign_booster_price_heading}
          </Text>
          <Text style={typography.small}>
            {translations.ReferralCampaign_booster_price_subheading}
          </Text>
          {boosters.map(([prize, after]) => (
            <View key={prize} style={styles.block}>
              <ListItem>{prize}</ListItem>
              {after ? <Text style={typography.caption}>{after}</Text> : null}
            </View>
          ))}
        </View>
        <View style={look.group}>
          {subRules.map((number) => (
            <ListItem key={number}>{translations[`ReferralCampaign_rules_sub${number}`]}</ListItem>
          ))}
        </View>
      </View>
    </Page>
  );
};

const styles = StyleSheet.create({ block: { gap: 8 }, boosters: { paddingVertical: 16 } });
