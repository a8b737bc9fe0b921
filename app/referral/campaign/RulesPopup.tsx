import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomModal } from '@/components/dialogs/CustomModal';
import { campaignDate } from '@/components/referral/campaignDate';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { ReferralCampaign } from '@/core/records/Referral';
import { Storage } from '@/core/storage/Storage';
import { formatString, translations } from '@/localization/translations';

import { ListItem } from '../Rows';

const handleReferralRulesPopup = async () => {
  await Storage._storeDataItem('referral_campaign_rules_shown', true);
  logEvent(events.limited_referral_campaign_pop_up_try_clicked.id);
};

/** Shows at every opening until it has been accepted on this phone. */
export const RulesPopup = ({ campaign }: { campaign: ReferralCampaign }) => {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    void Storage._retrieveDataItem('referral_campaign_rules_shown').then((wasAccepted) => {
      if (wasAccepted === true) return;
      setIsVisible(true);
      logEvent(events.referral_card_rules_pop_up.id);
    });
  }, []);

  const start = campaignDate(campaign.start_date_phase_one);
  const rules = [
    formatString(translations.ReferralCampaign_rule1, start),
    formatString(
      translations.ReferralCampaign_rule2,
      start,
      campaignDate(campaign.end_date_phase_one),
    ),
    formatString(
      translations.ReferralCampaign_rule3,
      campaignDate(campaign.end_date_phase_two),
      campaignDate(campaign.announcement_date),
    ),
  ];
  return (
    <CustomModal
      isVisible={isVisible}
      setModalVisible={setIsVisible}
      title={translations.ReferralCampaign_rules_heading}
      successButtonText={translations.ReferralCampaign_try_luck}
      successHandler={() => void handleReferralRulesPopup()}
    >
      <View style={styles.rules}>
        {rules.map((rule) => (
          <ListItem key={rule}>{rule}</ListItem>
        ))}
      </View>
    </CustomModal>
  );
};

const styles = StyleSheet.create({ rules: { gap: 12, marginTop: 16 } });
