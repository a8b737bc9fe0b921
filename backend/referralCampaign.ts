import { at } from './clock';
import { onReset, refuse } from './service';

/** How many days ago the campaign began, for each point at which it can be looked at. */
const daysSinceStart: Record<string, number> = {
  'phase one': 10,
  'between phases': 32,
  'phase two': 40,
  over: 70,
};

export const campaignStages = ['none', ...Object.keys(daysSinceStart)];

const campaignFrom = (start: number) => ({
  start_date_phase_one: at(start, '00:00'),
  end_date_phase_one: at(start + 30, '23:59'),
  start_date_phase_two: at(start + 35, '00:00'),
  end_date_phase_two: at(start + 65, '23:59'),
  announcement_date: at(start + 72, '12:00'),
  first_prize: 'S$1,000',
  second_prize: 'S$500',
  third_prize: 'S$250',
});

let campaign: ReturnType<typeof campaignFrom> | undefined;
onReset(() => {
  campaign = undefined;
});

/** Singapore's contest for the most referrals. There is none until it is switched on. */
export const referralCampaignIn = (country: string | undefined) =>
  country === 'SG' ? campaign : undefined;

export const setCampaignStage = (stage: string) => {
  if (!campaignStages.includes(stage))
    refuse(400, `A stage is one of ${campaignStages.join(', ')}`);
  const days = daysSinceStart[stage];
  campaign = days === undefined ? undefined : campaignFrom(-days);
};
