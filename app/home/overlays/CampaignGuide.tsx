import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { campaignDate } from '@/components/referral/campaignDate';
import { ReferralCampaignGuide } from '@/components/referral/ReferralCampaignGuide';
import { useHiddenTabBar } from '@/core/navigation/useHiddenTabBar';
import { useAppSelector } from '@/core/store/hooks';
import { Modal } from '@/platform/modals/Modal';

type Props = { scroll: RefObject<ScrollViewInstance | null>; onClose: () => void };

export const CampaignGuide = ({ scroll, onClose }: Props) => {
  const campaign = useAppSelector(({ auth }) => auth.current_referral.referral_campaign);
  useHiddenTabBar();
  return (
    <Modal animationType="fade" onRequestClose={onClose}>
      <ReferralCampaignGuide
        scroll={scroll}
        guideHandler={onClose}
        startDate={campaignDate(campaign?.end_date_phase_one)}
        endDate={campaignDate(campaign?.end_date_phase_two)}
        prize={campaign?.first_prize ?? ''}
        comingFrom="Home"
      />
    </Modal>
  );
};
