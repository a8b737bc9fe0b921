import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { campaignDate } from '@/components/referral/campaignDate';
import { ReferralCampaignGuide } from '@/components/referral/ReferralCampaignGuide';
import { streamsOf } from '@/core/treatment/rules/aligners';

import { TMHomeGuide } from '../guide/TMHomeGuide';
import type { Dashboard } from '../useDashboard';

type Props = { dashboard: Dashboard; scroll: RefObject<ScrollViewInstance | null> };

export const Guides = ({ dashboard, scroll }: Props) => {
  const { front, state, timer, referral } = dashboard;
  if (dashboard.showGuide)
    return (
      <TMHomeGuide
        scroll={scroll}
        guideHandler={() => front.close('guide')}
        setCurrentGuide={dashboard.setCurrentGuide}
        currentWearTime={timer.reading}
        isLumSmartStream2={streamsOf(state.treatment).isLumSmartStream2}
      />
    );
  if (!dashboard.showReferralCampaignGuide) return null;
  return (
    <ReferralCampaignGuide
      scroll={scroll}
      guideHandler={() => front.close('campaignGuide')}
      startDate={campaignDate(referral.campaign.end_date_phase_one)}
      endDate={campaignDate(referral.campaign.end_date_phase_two)}
      prize={referral.campaign.first_prize ?? ''}
      comingFrom="TM Dashboard"
    />
  );
};
