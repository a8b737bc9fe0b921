import { connectedFrom } from '../connection';
import { isMarket, markets } from '../people';
import type { Market } from '../people';
import { purchasesOf } from '../purchases';
import { textIn } from '../readers';
import { fieldsOf, onReset, perPerson, refuse } from '../service';
import type { Service } from '../service';
import { signedIn } from '../sessions';
import { skyTrailOf } from '../skyTrail';
import { discountedPriceIn, treatmentPrices } from '../treatmentPrices';

const marketOf = (code: unknown): Market =>
  isMarket(code) ? code : refuse(404, 'No such country');

/** Builds older than this one are told to update; set through /dev/force-update. */
let oldestBuild = 0;
onReset(() => {
  oldestBuild = 0;
});

const settingsOf = (country: Market, build: number) => {
  const [currency, price] = treatmentPrices[country];
  return {
    banners_v2: [
      {
        id: 'straight-smile',
        image_url: '{backend}/pictures/banners/straight-smile.png',
        page_id: 'invisible_braces',
        aligner: true,
      },
      {
        id: 'oral-care',
        image_url: '{backend}/pictures/banners/oral-care.png',
        page_id: '{backend}/website/oral-care',
        aligner: false,
      },
    ],
    products: [
      {
        id: 'invisible_braces',
        price,
        discounted_price: discountedPriceIn(country),
        on_discount: true,
        image_url: '{backend}/pictures/products/retainers/WHITE/tile.png',
      },
    ],
    coupons: [
      {
        type: 'CONSULTATION',
        title: 'Your first visit',
        text: 'Start your treatment within 14 days of your visit, and the consultation is on us.',
      },
      { type: 'ECOMMERCE', title: 'For you', text: '10% off your next order with SMILE10' },
      {
        type: 'ECOMMERCE_GUEST',
        title: 'Welcome',
        text: 'Sign in and save 5% on your first order',
      },
    ],
    contact_email: `care.${country.toLowerCase()}@dorvik.example`,
    contact_number: `${markets[country].isdCode}80012345`,
    currency,
    force_update: build < oldestBuild,
    force_update_message: build < oldestBuild ? 'Please update the app to go on.' : '',
    referral_text: 'Invite a friend, and both of you save.',
    referral_banner: {
      title: 'Share your smile',
      description: 'Invite a friend, and both of you save.',
      icon_url: '{backend}/pictures/banners/reward.png',
      background_gradient: { from: '#FF8B3D', to: '#FFC24B' },
    },
  };
};

type Device = { type: string; device_info: string; app_version: string };
const devices = perPerson((): { registered: Device | null } => ({ registered: null }));

export const service: Service = {
  routes: {
    'GET /control-panel/v1/setting/:country': ({ params, query }) => ({
      body: settingsOf(marketOf(params.country), Number(query.get('build_number')) || 0),
    }),
    'POST /dev/force-update': ({ body }) => {
      oldestBuild = Number(fieldsOf(body).oldestBuild ?? Infinity);
      return { body: { oldestBuild } };
    },
    'GET /ip/json': () => ({
      body: {
        status: 'success',
        countryCode: connectedFrom(),
        country: markets[connectedFrom()].name,
      },
    }),

    'POST /control-panel/v1/device': signedIn((person, { body }) => {
      const fields = fieldsOf(body);
      const registered = {
        type: textIn(fields, 'type'),
        device_info: textIn(fields, 'device_info'),
        app_version: textIn(fields, 'app_version'),
      };
      devices.set(person, { registered });
      return { status: 201, body: { data: registered } };
    }),
    'DELETE /control-panel/v1/device': signedIn((person) => {
      devices.set(person, { registered: null });
      return { body: { data: null } };
    }),

    'GET /control-panel/sky-trail/v1/feature-status': signedIn((person) => {
      const { enabled, wearTime } = skyTrailOf(person);
      return {
        body: { is_feature_enabled: enabled, plugins: wearTime ? ['ST_WEAR_TIME_LOG'] : [] },
      };
    }),
    'PUT /control-panel/v1/users/error': signedIn((person, { body }) => {
      const report = fieldsOf(fieldsOf(body).error);
      textIn(report, 'scope');
      return { body: { data: { reported: true } } };
    }),

    'GET /control-panel/v1/order/my/history': signedIn((person) => ({
      body: purchasesOf(person, ...treatmentPrices[marketOf(person.profile.countryId)]),
    })),
  },
};
