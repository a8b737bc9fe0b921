import { isMarket } from '../people';
import type { Person } from '../people';
import { referralCampaignIn } from '../referralCampaign';
import { refuse } from '../service';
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

export const service: Service = {
  routes: {
    'GET /control-panel/v1/users/banners-ads/:country/:language/DorvikClear_Aligners/:id': signedIn(
      (person, call) => {
        oneself(person, call);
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
              def_comm_channel: call.params.country === 'TW' ? 'LINE' : 'WhatsApp',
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
  },
};
