import { DAY, noon, now } from './clock';
import type { Person } from './people';
import { referralCampaignIn } from './referralCampaign';
import { fieldsOf, perPerson } from './service';

type Friend = [name: string, status: 'PENDING' | 'WON' | 'LOST', closedDaysAgo?: number];

const friends: Record<string, Friend[]> = {
  wira: [
    ['Priya Raman', 'PENDING'],
    ['Marcus Lee', 'WON', 6],
    ['Siti Aminah', 'PENDING'],
    ['Daniel Ng', 'LOST', 21],
    ['Chloe Teo', 'WON', 48],
    ['Kavin Pillai', 'PENDING'],
  ],
  winnie: [
    ['Ka Yan Ho', 'PENDING'],
    ['Jason Lau', 'WON', 12],
  ],
  hana: [
    ['Yui Tanaka', 'WON', 9],
    ['Ren Suzuki', 'PENDING'],
    ['Aoi Ito', 'PENDING'],
  ],
};

const referrals = perPerson(({ id }) =>
  (friends[id] ?? []).map(([name, status, days]) => ({
    name,
    status,
    closedWonDate: days === undefined ? null : noon(-days),
  })),
);
export const referralsOf = (person: Person) => referrals.of(person);

/** Staff take no part in the programme. */
export const isEligible = perPerson(
  ({ profile }) => !profile.roles.some((role) => role === 'DOCTOR' || role === 'EMPLOYEE'),
);

/** It has no status before the bank details have come. */
const rewards = perPerson<{ status?: string; updatedDate?: string }>(() => ({}));
export const rewardOf = (person: Person) => rewards.of(person);
export const setReward = (person: Person, status: string, daysAgo = 0) =>
  rewards.set(person, { status, updatedDate: new Date(now() - daysAgo * DAY).toISOString() });

const holds = (patterns: Record<string, RegExp>) => (value: unknown) => {
  const fields = fieldsOf(value);
  return Object.entries(patterns).every(([name, pattern]) => {
    const text = fields[name];
    return typeof text === 'string' && text === text.trim() && pattern.test(text);
  });
};

export const isBankDetails = holds({
  name: /./,
  bankName: /./,
  bankAccountName: /./,
  bankAccountNumber: /^[\d -]{7,}$/,
  updatedBy: /./,
});

export const isReferralAddress = holds({
  street1: /./,
  zip: /^\d*$/,
  phoneNumber: /^\d{8,}$/,
  country: /^[A-Z]{2}$/,
  updatedBy: /./,
});

const RANKS = 1040;
const OWN_RANK = 112;
const firstNames = [
  'Amanda',
  'Bryan',
  'Clara',
  'Darren',
  'Elaine',
  'Farid',
  'Gwen',
  'Hui Min',
  'Isaac',
  'Jia Wei',
  'Nurul',
];

/** Empty where no campaign runs. */
export const leaderboardFor = ({ profile }: Person) =>
  Array.from({ length: referralCampaignIn(profile.countryId) ? RANKS : 0 }, (_, index) => {
    const rank = index + 1;
    const isOwn = rank === OWN_RANK;
    return {
      sf_id: isOwn ? profile.crmCode : `CRM-${1000 + rank}`,
      name: isOwn
        ? `${profile.firstName} ${profile.lastName[0]}.`
        : `${firstNames[index % firstNames.length]} ${'TLNGKOC'[index % 7]}.`,
      rank,
      no_of_appts_booked: Math.ceil(32 / Math.sqrt(rank)),
      wons: Math.floor(22 / Math.sqrt(rank)),
    };
  });
