import { PAYMENT_MODES } from '../../app/core/shop/shopConstants';
import type { PaymentMode } from '../../app/core/shop/shopConstants';
import { daysAfter, now, nowIso } from '../clock';
import { isMarket, markets } from '../people';
import type { Market, Person } from '../people';
import { listIn, oneOfIn, textIn, textsIn } from '../readers';
import { fieldsOf, onReset, perPerson, refuse } from '../service';
import { cartOf, checkLines, emptyOrdered } from './carts';
import type { PricedCart } from './carts';
import { allProducts, sell } from './catalogue';
import type { Product } from './catalogue';
import { currencyOf, rounded } from './market';
import type { Shop } from './market';

type Fields = Record<string, unknown>;
type Line = { item: Product; quantity: number };

export const cardOf = (network: string, last4Digits: string) => ({
  paymentInstrumentData: { binData: { network } },
  last4Digits,
  expirationMonth: '09',
  expirationYear: '2029',
});

type OrderFacts = {
  id: string;
  status: string;
  date: string;
  shop: Shop;
  lines: Line[];
  amounts: Pick<PricedCart, 'coupons' | 'discountAmount' | 'shippingCharges' | 'subTotal'>;
  orderAddress: Fields;
  paymentMethod: PaymentMode;
  paymentInfo?: ReturnType<typeof cardOf>;
};

const makeOrder = (person: Person, { id, shop, lines, amounts, ...facts }: OrderFacts) => {
  const { subTotal, shippingCharges, discountAmount } = amounts;
  return {
    id,
    status: facts.status,
    orderedDate: facts.date,
    countryCode: shop.market,
    currency: currencyOf(shop.market),
    amount: subTotal,
    shippingAmount: shippingCharges,
    totalAmount: rounded(subTotal + shippingCharges - discountAmount),
    coupons: amounts.coupons.map(({ id: couponId, couponCode, couponDiscount }) => ({
      coupon: { id: couponId, couponCode },
      totalDiscount: couponDiscount,
    })),
    orderAddress: facts.orderAddress,
    paymentMethod: facts.paymentMethod,
    paymentInfo: facts.paymentInfo ?? null,
    items: lines.map(({ item, quantity }, index) => {
      const totalPrice = rounded(item.price * quantity);
      // Each line bears its share of the coupons.
      const discount = subTotal > 0 ? rounded((discountAmount * totalPrice) / subTotal) : 0;
      return {
        id: `${id}-${index + 1}`,
        productId: item.id,
        product: {
          name: item.name,
          tags: item.tags,
          countryCode: item.countryCode,
          catalogueId: item.catalogueId,
          catalogue: item.catalogue,
          configuration: { isPublished: true },
        },
        productName: item.name,
        productKey: item.productKey,
        sku: item.sku,
        color: item.color,
        quantity: item.quantity,
        orderedQuantity: quantity,
        price: item.price,
        priceAfterDiscount: rounded(totalPrice - discount),
        totalPrice,
        discountAmount: discount,
        configuration: { tileImages: item.configuration.tileImages },
      };
    }),
  };
};

export type Order = ReturnType<typeof makeOrder>;

const homeOf = ({ profile }: Person, market: Market) => {
  const address = {
    firstName: profile.firstName,
    lastName: profile.lastName,
    street1: String(profile.address || '1 Harbour Road').split(',')[0],
    zip: '168731',
    country: market,
    email: profile.email,
    isdCode: markets[market].isdCode,
    phoneNumber: profile.phoneNumber,
  };
  return { ...address, billingAddress: address };
};

/** What somebody ordered before, the latest first: status, lines and how many of each. */
const earlier: Record<string, [status: string, lines: [id: string, units: number][]][]> = {
  wira: [
    ['Shipped', [['aligner-kit', 1]]],
    [
      'Confirmed',
      [
        ['lumfresh-day', 2],
        ['lumfresh-floss', 3],
      ],
    ],
    [
      'Delivered',
      [
        ['dorvik-sonic', 1],
        ['travel-pouch', 1],
      ],
    ],
    ['Pending', [['dorvik-white', 1]]],
    ['Delivered', [['sonic-heads', 1]]],
    ['Cancelled', [['waterflosser-pro', 1]]],
    ['Delivered', [['aligner-kit', 2]]],
    ['Delivered', [['lumfresh-shield', 2]]],
    ['Return', [['fresh-duo', 1]]],
    ['Delivered', [['lumfresh-floss', 6]]],
    ['Delivered', [['lumfresh-day', 3]]],
    [
      'Delivered',
      [
        ['dorvik-white', 1],
        ['lumfresh-day', 1],
      ],
    ],
    ['Delivered', [['aligner-kit', 1]]],
  ],
  winnie: [
    ['Delivered', [['retainers', 1]]],
    ['Delivered', [['grin-routine', 1]]],
  ],
};

const firstOrders = (person: Person): Order[] => {
  const { countryId } = person.profile;
  const market = isMarket(countryId) ? countryId : 'SG';
  return (earlier[person.id] ?? []).map(([status, wanted], index) => {
    // One came from a journey: it cannot be ordered again at home.
    const shop: Shop = { market: index === 7 ? 'MY' : market, language: 'en' };
    const lines = wanted.flatMap(([id, quantity]) => {
      const item = allProducts(shop).find(({ catalogueId }) => catalogueId === id);
      return item ? [{ item, quantity }] : [];
    });
    const subTotal = rounded(
      lines.reduce((sum, { item, quantity }) => sum + item.price * quantity, 0),
    );
    const order = makeOrder(person, {
      id: String(100_400 - index * 7),
      status,
      date: daysAfter(now(), -3 - index * 24),
      shop,
      lines,
      amounts: { coupons: [], discountAmount: 0, shippingCharges: 0, subTotal },
      orderAddress: homeOf(person, shop.market),
      paymentMethod: 'card',
      paymentInfo: cardOf(index % 2 ? 'MASTERCARD' : 'VISA', index % 2 ? '4444' : '4242'),
    });
    // No longer made: it shows in the order, but cannot be had again.
    if (index === 1)
      order.items.slice(1).forEach(({ product }) => {
        product.configuration.isPublished = false;
      });
    return order;
  });
};

const orders = perPerson(firstOrders);

export const ordersOf = (person: Person, query: URLSearchParams): Order[] => {
  const wanted = orders.of(person).filter(({ status }) => status !== query.get('notStatus'));
  if (!query.has('offset')) return wanted;
  const [offset, limit] = [Number(query.get('offset')), Number(query.get('limit') ?? 10)];
  return Number.isInteger(offset) && offset >= 0 && limit > 0
    ? wanted.slice(offset, offset + limit)
    : refuse(400, 'offset and limit must be numbers');
};

export const orderOf = (person: Person, id: string): Order =>
  orders.of(person).find((order) => order.id === id) ?? refuse(404, 'No such order');

const sellItems = ({ items }: Order) =>
  items.forEach(({ productId, orderedQuantity }) => sell(productId, orderedQuantity));

/** An unpaid order holds nothing back: what it wanted may be sold to others before it is paid. */
export const payOrder = (order: Order, card: ReturnType<typeof cardOf>) => {
  const products = allProducts({ market: order.countryCode, language: 'en' });
  const isThere = order.items.every(({ productId, orderedQuantity }) =>
    products.some(
      ({ id, availableQuantity }) => id === productId && availableQuantity >= orderedQuantity,
    ),
  );
  Object.assign(order, { status: isThere ? 'Ordered' : 'OutOfStock', paymentInfo: card });
  if (isThere) sellItems(order);
};

let lastNumber = 100_500;
onReset(() => {
  lastNumber = 100_500;
});

const withCashOnDelivery: readonly Market[] = ['VN', 'TW'];

const addressIn = (fields: Fields, name: string, market?: Market) => {
  const address = fieldsOf(fields[name]);
  for (const field of ['firstName', 'lastName', 'street1', 'email', 'isdCode', 'phoneNumber'])
    textIn(address, field);
  if (market && address.country !== market) refuse(400, `${name} must be in ${market}`);
  return address;
};

export const createOrder = (person: Person, shop: Shop, body: unknown): Order => {
  const fields = fieldsOf(body);
  const cart = cartOf(person, shop);
  const cartId = textIn(fields, 'cartId');
  if (cart.id !== cartId) refuse(404, 'No such cart');
  if (fieldsOf(fields.customer).email !== person.profile.email) refuse(403, 'Not your account');
  const lines = checkLines(cart, listIn(fields, 'items'));
  if (lines.length === 0) refuse(400, 'Nothing is selected');
  if (lines.some(({ item }) => item.configuration.isOutOfStock))
    refuse(409, 'An item is sold out', 'ITEM_OUT_OF_STOCK');
  const couponIds = textsIn(fields, 'couponIds');
  if (couponIds.join() !== cart.coupons.map(({ id }) => id).join())
    refuse(409, 'The coupons have changed');
  if (fields.totalAmount !== cart.subTotal) refuse(409, 'The prices have changed');
  const paymentMethod = oneOfIn(fields, 'paymentMethod', Object.values(PAYMENT_MODES));
  if (paymentMethod === 'COD' && !withCashOnDelivery.includes(shop.market))
    refuse(400, 'No cash on delivery in this country');

  lastNumber += 1;
  const order = makeOrder(person, {
    id: String(lastNumber),
    status: paymentMethod === 'COD' ? 'Ordered' : 'Pending',
    date: nowIso(),
    shop,
    lines,
    // Taiwan's couriers take whole dollars only.
    amounts:
      paymentMethod === 'COD' && shop.market === 'TW'
        ? { ...cart, discountAmount: Math.floor(cart.discountAmount) }
        : cart,
    orderAddress: {
      ...addressIn(fields, 'shippingAddress', shop.market),
      billingAddress: addressIn(fields, 'billingAddress'),
    },
    paymentMethod,
  });
  orders.of(person).unshift(order);
  if (paymentMethod === 'COD') sellItems(order);
  emptyOrdered(person, shop, cartId);
  return order;
};
