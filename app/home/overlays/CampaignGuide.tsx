import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { useAppWindow } from '@/components/layout/useAppWindow';
import { ReferralCampaignGuide } from '@/components/referral/ReferralCampaignGuide';
import { useHiddenTabBar } from '@/core/navigation/useHiddenTabBar';
import { useAppSelector } from '@/core/store/hooks';
import { formatDate } from '@/localization/dates';
import { Modal } from '@/platform/modals/Modal';

import { homeLook } from '../homeLook';

type Props = { scroll: RefObject<ScrollViewInstance | null>; onClose: () => void };

export const CampaignGuide = ({ scroll, onClose }: Props) => {
  const campaign = useAppSelector(({ auth }) => auth.current_referral.referral_campaign);
  const { width } = useAppWindow();
  useHiddenTabBar();
  return (
    <Modal animationType="fade" onRequestClose={onClose}>
      <View style={[styles.column, { width }]}>
        <ReferralCampaignGuide
          scroll={scroll}
          guideHandler={onClose}
          startDate={formatDate(campaign?.end_date_phase_one, 'Do MMMM YYYY')}
          endDate={formatDate(campaign?.end_date_phase_two, 'Do MMMM YYYY')}
          prize={campaign?.first_prize ?? ''}
          comingFrom="Home"
          guideStyle={homeLook.guideStyle}
        />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({ column: { flex: 1, alignSelf: 'center' } });
