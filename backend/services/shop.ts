import type { Person } from '../people';
import { textIn, textsIn } from '../readers';
import { fieldsOf, perPerson, refuse } from '../service';
import type { Call, Service } from '../service';
import { signedIn } from '../sessions';
import { addAddress, changeAddress } from '../shop/addresses';
import { alignerStoryOf } from '../shop/alignerStory';
import { applyCoupons, cartOf, changeCart, createCart, giftFrom } from '../shop/carts';
import { allProducts, sellOut, tagIn, wholeCatalogue } from '../shop/catalogue';
import { marketOf, priceIn, shopOf } from '../shop/market';
import { createOrder, orderOf, ordersOf } from '../shop/orders';
import { bannerPageOf, pageOf } from '../shop/pages';
import { createPaymentToken, resumePayment, startPayment } from '../shop/payments';
import { bannerPicture, markPicture, productPicture, smilePicture } from '../shop/pictures';
import { shopTags } from '../shop/products';
import { ratingCounts, reviewPage } from '../shop/reviews';
import { vietnamesePlaces } from '../shop/vietnamesePlaces';

/** The path names a user: only their own session may change them. */
const checkOneself = (person: Person, { params }: Call) =>
  person.id === params.user || refuse(403, 'Not your account');

const reviewRequests = perPerson(() => ({ received: [] as string[], opened: 0 }));

export const service: Service = {
  routes: {
    'GET /cms/v1/product-catalogue': ({ query }) => ({ body: wholeCatalogue(shopOf(query)) }),
    'GET /cms/v1/product-catalogue/tags': ({ query }) => ({
      body: shopTags.map((tag) => tagIn(shopOf(query), tag)),
    }),
    'GET /cms/v1/product-catalogue/:id/page': ({ params, query }) => ({
      body: pageOf(shopOf(query), params.id ?? ''),
    }),
    'GET /cms/v1/pages/:id': ({ params, query }) => ({
      body: bannerPageOf(shopOf(query), params.id ?? ''),
    }),
    'GET /cms/v1/catalogue-products': ({ query }) => {
      const wanted = query.getAll('tags[]');
      const products = allProducts(shopOf(query));
      return { body: products.filter(({ tags }) => wanted.every((tag) => tags.includes(tag))) };
    },

    'GET /ims/v1/reviews': ({ query }) => ({ body: reviewPage(query) }),
    'GET /ims/v1/reviews/filters': ({ query }) => ({
      body: ratingCounts(query.get('pageId') ?? ''),
    }),
    'PUT /ims/v1/reviews/received': signedIn((person, { body }) => {
      reviewRequests.of(person).received.push(...textsIn(fieldsOf(body), 'reviewIds'));
      return { body: { data: reviewRequests.of(person) } };
    }),
    'PUT /ims/v1/reviews/notification-opened': signedIn((person) => {
      reviewRequests.of(person).opened += 1;
      return { body: { data: reviewRequests.of(person) } };
    }),

    // The first product makes the cart.
    'GET /ims/v1/carts': signedIn((person, { query }) => {
      const cart = cartOf(person, shopOf(query));
      return { body: cart.id ? cart : refuse(404, 'No such cart') };
    }),
    'POST /ims/v1/carts': signedIn((person, { query, body }) => {
      const id = createCart(person, shopOf(query), body);
      return {
        status: 201,
        body: JSON.stringify(id),
        headers: { 'content-type': 'application/json' },
      };
    }),
    /** { productId }: what is in a cart can sell out while it lies there. */
    'POST /dev/sell-out': ({ body }) => {
      sellOut(textIn(fieldsOf(body), 'productId'));
      return { body: { done: true } };
    },
    'POST /ims/v1/carts/items': signedIn((person, { query, body }) => {
      changeCart(person, shopOf(query), body);
      return { status: 201, body: cartOf(person, shopOf(query)) };
    }),
    'POST /coupon-mgmt/v2/coupon/validate': signedIn((person, { query, body }) => ({
      status: 201,
      body: applyCoupons(person, shopOf(query), body),
    })),
    'GET /ims/v1/gwpcampaigns': ({ query }) => {
      const market = marketOf(query);
      const isWanted = query.get('campaignType') === 'CART_VALUE';
      const campaign = {
        id: 'full-cart',
        campaignType: 'CART_VALUE',
        threshold: priceIn(market, giftFrom),
      };
      return { body: { data: isWanted ? [campaign] : [] } };
    },

    'POST /ums/v1/users/:user/address': signedIn((person, call) => {
      checkOneself(person, call);
      return { status: 201, body: { data: addAddress(person, shopOf(call.query), call.body) } };
    }),
    'PUT /ums/v1/users/:user/address/:id': signedIn((person, call) => {
      checkOneself(person, call);
      const { id = '' } = call.params;
      return { body: { data: changeAddress(person, shopOf(call.query), id, call.body) } };
    }),
    'GET /ims/v1/common/address-mapping': ({ query }) => ({
      body:
        query.get('countrycode') === 'VN'
          ? vietnamesePlaces
          : refuse(404, 'No places for this country'),
    }),

    'POST /ims/v2/orders': signedIn((person, { query, body }) => ({
      status: 201,
      // Lists and details do not name the customer.
      body: { ...createOrder(person, shopOf(query), body), customerId: person.profile.email },
    })),
    'GET /ims/v1/orders': signedIn((person, { query }) => {
      shopOf(query);
      const orders = ordersOf(person, query);
      return orders.length > 0 ? { body: orders } : { status: 204 };
    }),
    'GET /ims/v1/orders/:id': signedIn((person, { params }) => ({
      body: orderOf(person, params.id ?? ''),
    })),
    'POST /checkout/v2/payments/client-token': signedIn((person, { body }) => ({
      status: 201,
      body: createPaymentToken(person, body),
    })),
    'POST /checkout/v2/payments/initiate': signedIn((person, { body }) => ({
      status: 201,
      body: startPayment(person, body),
    })),
    'POST /checkout/v2/payments/resume': signedIn((person, { body }) => ({
      status: 201,
      body: resumePayment(person, body),
    })),

    'GET /ims/v1/common/aligner-story': ({ query }) => ({ body: alignerStoryOf(shopOf(query)) }),

    'GET /pictures/products/:id/:color/:file': ({ params }) =>
      productPicture(params.id ?? '', params.color ?? '', params.file ?? ''),
    'GET /pictures/banners/:file': ({ params }) => bannerPicture(params.file ?? ''),
    'GET /pictures/marks/:file': ({ params }) => markPicture(params.file ?? ''),
    'GET /pictures/smiles/:file': ({ params }) => smilePicture(params.file ?? ''),
  },
};
