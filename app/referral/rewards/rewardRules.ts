import { ordinalDateformat } from '@/core/constants/dateFormats';
import type { ReferralPage } from '@/core/records/Referral';
import { formatDate } from '@/localization/dates';
import dayjs from '@/localization/dayjs';
import { formatString, translations } from '@/localization/translations';

import { REFERRAL_REWARD_STATUSES } from '../referralConstants';
import type { ReferralRecords } from './rewardRequests';

const { PENDING, COMPLETED, REJECTED } = REFERRAL_REWARD_STATUSES;

type Reward = Pick<ReferralRecords, 'status' | 'updatedDate'>;

export const getReferralRewardStatus = (status: string) => {
  if (status === PENDING)
    return {
      heading: translations.order_status.Pending,
      description: translations.Referafriend_reward_pending_status_description,
    };
  if (status === COMPLETED)
    return {
      heading: translations.completed_patients,
      description: translations.Referafriend_reward_completed_status_description,
    };
  return { heading: '', description: translations.Referafriend_reward_status };
};

export const isAfter30DaysAndCompletedStatus = ({ status, updatedDate }: Reward, now: number) =>
  status === COMPLETED && dayjs(now).isAfter(dayjs(updatedDate).add(30, 'day'), 'day');

/** What the card says of the reward; nothing once there is no more to say. */
export const rewardStateOf = (reward: Reward, page: ReferralPage, now: number) => {
  if (reward.status === REJECTED || isAfter30DaysAndCompletedStatus(reward, now)) return undefined;
  const { heading, description } = getReferralRewardStatus(reward.status);
  const date = formatDate(reward.updatedDate, ordinalDateformat);
  return {
    heading,
    updated: date && formatString(translations.Referafriend_reward_status_last_updated, date),
    description: page.status_description?.[reward.status.toLowerCase()] || description,
  };
};

/** By characters, not by code units: some names begin with one that takes two. */
export const maskName = (name: string) => `${[...name].slice(0, 2).join('')}**`;
