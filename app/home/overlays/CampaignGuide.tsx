import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { ReferralCampaignGuide } from '@/components/referral/ReferralCampaignGuide';
import { ordinalDateformat } from '@/core/constants/dateFormats';
import { useHiddenTabBar } from '@/core/navigation/useHiddenTabBar';
import { useAppSelector } from '@/core/store/hooks';
import { formatDate } from '@/localization/dates';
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
        startDate={formatDate(campaign?.end_date_phase_one, ordinalDateformat)}
        endDate={formatDate(campaign?.end_date_phase_two, ordinalDateformat)}
        prize={campaign?.first_prize ?? ''}
        comingFrom="Home"
      />
    </Modal>
  );
};
