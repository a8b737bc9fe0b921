import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { ReferralCampaignGuide } from '@/components/referral/ReferralCampaignGuide';
import { ordinalDateformat } from '@/core/constants/dateFormats';
import { shown } from '@/localization/dateOrder';
import dayjs from '@/localization/dayjs';

import { TMHomeGuide } from '../guide/TMHomeGuide';
import { streamsOf } from '@/core/treatment/rules/aligners';
import type { Dashboard } from '../useDashboard';

type Props = { dashboard: Dashboard; scroll: RefObject<ScrollViewInstance | null> };

const dayText = (date?: string) => (date ? dayjs(date).format(shown(ordinalDateformat)) : '');

export const Guides = ({ dashboard, scroll }: Props) => {
  const { stage, state, timer, referral } = dashboard;
  if (dashboard.showGuide)
    return (
      <TMHomeGuide
        scroll={scroll}
        guideHandler={() => stage.close('guide')}
        setCurrentGuide={dashboard.setCurrentGuide}
        currentWearTime={timer.reading}
        isLumSmartStream2={streamsOf(state.treatment).isLumSmartStream2}
      />
    );
  if (!dashboard.showReferralCampaignGuide) return null;
  return (
    <ReferralCampaignGuide
      scroll={scroll}
      guideHandler={() => stage.close('campaignGuide')}
      startDate={dayText(referral.campaign.end_date_phase_one)}
      endDate={dayText(referral.campaign.end_date_phase_two)}
      prize={referral.campaign.first_prize ?? ''}
      comingFrom="TM Dashboard"
    />
  );
};
