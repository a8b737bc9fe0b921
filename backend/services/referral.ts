import { isMarket, personById } from '../people';
import type { Person } from '../people';
import { numberIn, oneOfIn, textIn } from '../readers';
import { referralCampaignIn } from '../referralCampaign';
import { isEligible, leaderboardFor, referralsOf, rewardOf, setReward } from '../referrers';
import { fieldsOf, refuse } from '../service';
import type { Call, Service } from '../service';
import { signedIn } from '../sessions';

const rewards: Record<string, [symbol: string, referrer: string, friend: string]> = {
  SG: ['S$', 'S$200', 'S$100'],
  ID: ['Rp', 'Rp1.000.000', 'Rp500.000'],
  VN: ['₫', '2.000.000₫', '1.000.000₫'],
  TH: ['฿', '฿3,000', '฿1,500'],
  HK: ['HK$', 'HK$1,000', 'HK$500'],
  MY: ['RM', 'RM500', 'RM250'],
  TW: ['NT$', 'NT$3,000', 'NT$1,500'],
  JP: ['¥', '¥20,000', '¥10,000'],
};

const linkFor = (person: Person, campaign?: string | null) =>
  `{backend}/website/refer/${person.id}${campaign ? `?campaign=${encodeURIComponent(campaign)}` : ''}`;

const oneself = (person: Person, { params }: Call) => {
  if (params.id !== person.id) refuse(403, 'Not your account');
  if (!isMarket(params.country)) refuse(404, 'No such country');
};

const asReferrer = (answer: (person: Person) => unknown) =>
  signedIn((person, { params }) => {
    if (params.id !== person.id) refuse(403, 'Not your account');
    return { body: answer(person) };
  });

const boardOf = (person: Person, { params }: Call) =>
  params.crmCode === person.profile.crmCode ? leaderboardFor(person) : refuse(403, 'Not your code');

const countIn = ({ query }: Call, name: string) =>
  /^\d+$/.test(query.get(name) ?? '')
    ? Number(query.get(name))
    : refuse(400, `${name} must be a whole number`);

const personIn = (fields: Record<string, unknown>) =>
  personById(textIn(fields, 'person')) ?? refuse(404, 'No such person');

export const service: Service = {
  routes: {
    'GET /control-panel/v1/users/banners-ads/:country/:language/DorvikClear_Aligners/:id': signedIn(
      (person, call) => {
        oneself(person, call);
        if (!isEligible.of(person)) return { body: {} };
        const [symbol = '', referrer = '', friend = ''] = rewards[call.params.country ?? ''] ?? [];
        return {
          body: {
            REFERRAL_BANNER: {
              id: `referral-${person.id}`,
              title: `Give ${friend}, get ${referrer}`,
              url: linkFor(person),
              social_share_text: `I am straightening my teeth. Start with ${friend} off:`,
              referrer_amount: referrer,
              referred_amount: friend,
              amount: referrer,
              def_comm_channel: ['TW', 'TH', 'JP'].includes(call.params.country ?? '')
                ? 'LINE'
                : 'WhatsApp',
              images: {
                MAIN: '{backend}/pictures/banners/referral-main.png',
                SMALL: '{backend}/pictures/banners/referral-small.png',
              },
              position: { TREATMENT_DASHBOARD: 'BOTTOM' },
              referral_campaign: referralCampaignIn(call.params.country),
            },
            REFERRAL_PAGE: {
              title: `Give ${friend}, get ${referrer}`,
              description: 'For every friend who starts treatment through your link.',
              personal_info_popup_description: 'We need these details to pay your reward.',
              currency_symbol: symbol,
              status_description: {
                pending: 'We are checking your details.',
                completed: 'Your reward is on its way.',
                rejected: 'Please get in touch with us.',
              },
              tutorials: {
                referral_tutorial: {
                  tips: [{ tip: `Receive <1>${referrer}</1> once your friend has paid.` }],
                },
                redeem_tutorial: {
                  tips: [{ tip: 'We transfer your reward within <1>14 days</1>.' }],
                },
              },
            },
          },
        };
      },
    ),
    'GET /control-panel/v1/users/referral-link/:country/:language/DorvikClear_Aligners/:id':
      signedIn((person, call) => {
        oneself(person, call);
        return { body: { id: linkFor(person, call.query.get('campaign')) } };
      }),
    'GET /obt/v1/referrer/:id/status': asReferrer((person) => {
      const count = (wanted: string) =>
        referralsOf(person).filter(({ status }) => status === wanted).length;
      const each = Number(rewards[person.profile.countryId]?.[1].replace(/\D/g, ''));
      return {
        ...rewardOf(person),
        totalAmount: count('WON') * each,
        pendingCount: count('PENDING'),
        wonCount: count('WON'),
      };
    }),
    'GET /obt/v1/referrer/:id/referrals': asReferrer(referralsOf),
    // The first five, and the person's own row.
    'GET /control-panel/v1/users/leaderboard/:crmCode': signedIn((person, call) => ({
      body: boardOf(person, call).filter(
        ({ rank, sf_id }) => rank <= 5 || sf_id === person.profile.crmCode,
      ),
    })),
    'GET /control-panel/v1/users/leaderboard/:crmCode/page': signedIn((person, call) => {
      const offset = countIn(call, 'offset');
      return { body: boardOf(person, call).slice(offset, offset + countIn(call, 'limit')) };
    }),

    /** { person, isEligible }: whether the programme has a record for that person. */
    'POST /dev/referral-record': ({ body }) => {
      const fields = fieldsOf(body);
      isEligible.set(personIn(fields), fields.isEligible === true);
      return { body: {} };
    },
    /** { person, status, daysAgo }: what has become of the reward, and when. */
    'POST /dev/referral-reward': ({ body }) => {
      const fields = fieldsOf(body);
      const status = oneOfIn(fields, 'status', ['PENDING', 'COMPLETED', 'REJECTED']);
      setReward(personIn(fields), status, numberIn(fields, 'daysAgo'));
      return { body: {} };
    },
  },
};
