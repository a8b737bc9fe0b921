import { View } from 'react-native';

import { Page } from '@/components/layout/Page';
import { campaignDate } from '@/components/referral/campaignDate';
import { formatString, translations } from '@/localization/translations';

import { look } from '../referralLook';
import { ListItem } from '../Rows';
import { useCampaign } from './useCampaign';

const terms = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;

export const TermsAndConditions = () => {
  const campaign = useCampaign();
  const ends = [campaign.end_date_phase_one, campaign.end_date_phase_two].map(campaignDate);
  return (
    <Page title={translations.terms_and_conditions} isForm>
      <View tabIndex={0} style={look.group}>
        {terms.map((number) => (
          <ListItem key={number} number={number}>
            {formatString(translations[`ReferralCampaign_terms_${number}`], ...ends)}
          </ListItem>
        ))}
      </View>
    </Page>
  );
};
