/*
 * Checks serial numbers, keeps each signed-in person's activated devices, and takes in claims with
 * photos. Only the warranty itself is stored: whenever devices are answered, the product is worked
 * out again from the serial number and the catalogue of the requested shop, so names follow the
 * language of the request. Claims go through one strict reader before they join a list in memory,
 * which a reset empties.
 */
import { say } from '../messages';
import { oneOfIn, textIn } from '../readers';
import { fieldsOf, onReset, refuse } from '../service';
import type { Call, Service } from '../service';
import { signedIn } from '../sessions';
import { allProducts } from '../shop/catalogue';
import { shopOf, translated } from '../shop/market';
import type { Shop, Texts } from '../shop/market';
import {
  canBeActivated,
  datesOf,
  deviceLines,
  lineOfSerial,
  warranties,
  warrantyFor,
  YEARS_OF_COVER,
} from '../warranties';
import type { Warranty } from '../warranties';

/**
 * Each list gives one text in the same order of languages: English, Chinese, Vietnamese, Thai,
 * Indonesian, Japanese. Keep the three lists in step when a language is added.
 */
const crossSell = {
  header: [
    'Ready for straighter teeth?',
    '準備好擁有整齊笑容？',
    'Sẵn sàng cho hàm răng đều đẹp?',
    'พร้อมมีฟันเรียงสวยหรือยัง',
    'Siap punya gigi lebih rapi?',
    'きれいな歯並びを始めませんか？',
  ],
  body: [
    'See what invisible braces can do for your smile.',
    '看看隱形牙套如何改變你的笑容。',
    'Xem niềng răng trong suốt thay đổi nụ cười của bạn.',
    'ดูว่าการจัดฟันใสช่วยรอยยิ้มของคุณได้อย่างไร',
    'Lihat manfaat behel transparan untuk senyum Anda.',
    'マウスピース矯正でできることをご覧ください。',
  ],
  button: ['Learn more', '了解更多', 'Tìm hiểu thêm', 'ดูเพิ่มเติม', 'Selengkapnya', '詳しく見る'],
} satisfies Record<string, Texts>;

const variantsOf = (shop: Shop, line: string | undefined) =>
  allProducts(shop).filter(({ catalogueId }) => catalogueId === line);

/** The last digits of a serial number tell the colour. */
const productOf = (shop: Shop, serialNumber: string) => {
  // A line holds one catalogue product per colour, so the order of the variants decides which
  // colour a serial number stands for.
  const variants = variantsOf(shop, lineOfSerial(serialNumber));
  // Skips the first two characters and wraps the rest around the number of variants: digits 0007
  // with three variants give 7 % 3 = 1, the second one. Without variants, or with a rest that is
  // no number, the index is NaN and the result undefined.
  return variants[Number(serialNumber.slice(2)) % variants.length];
};

/**
 * Looks the product up twice, once in the shop's language and once in English, so productNameEn
 * stays English whatever the locale.
 */
const deviceOf = (shop: Shop, warranty: Warranty) => {
  const { id, serialNumber, source } = warranty;
  return {
    id,
    serialNumber,
    source,
    duration: YEARS_OF_COVER,
    product: productOf(shop, serialNumber),
    productNameEn: productOf({ ...shop, language: 'en' }, serialNumber)?.name,
    ...datesOf(warranty),
  };
};

/** The list of devices is asked for by the locale alone. */
const shopOfLocale = (query: URLSearchParams) => {
  // The country is read from the first two characters, so a locale such as sg-en gives the country
  // code SG.
  const locale = query.get('locale') ?? '';
  return shopOf(new URLSearchParams({ locale, countrycode: locale.slice(0, 2).toUpperCase() }));
};

/**
 * Serves both as the list of text fields a claim may carry and as the list to read; only orderId
 * may be left out.
 */
const claimTexts = ['fullName', 'email', 'productID', 'productName', 'sku', 'color', 'orderId'];

/**
 * Relies on refuse to throw: the checks that call it without return still end the claim there.
 */
const readClaim = ({ params, query, body: form }: Call) => {
  const type = oneOfIn(params, 'type', ['invalid_serial_number', 'misplaced_warranty_card']);
  if (!(form instanceof FormData)) return refuse(400, 'A claim must be multipart');
  const stray = [...form.keys()].find((name) => name !== 'files' && !claimTexts.includes(name));
  if (stray) refuse(400, `${stray} should not exist`);

  // Takes only non-empty images whose name has an extension and no colon or slash: photo.jpg
  // passes, a whole path does not. Only name, type and size are kept, not the content of the
  // picture.
  const files = form
    .getAll('files')
    .map((part) =>
      part instanceof File &&
      part.size > 0 &&
      /^image\/\w+$/.test(part.type) &&
      /^[^:/]+\.\w+$/.test(part.name)
        ? { name: part.name, type: part.type, size: part.size }
        : refuse(400, 'files must be photos with a file name'),
    );
  if (files.length < 1 || files.length > 2) refuse(400, 'A claim needs one or two photos');

  const sent = Object.fromEntries(form.entries());
  // orderId is read only if it was sent, while the other names stay in the list even when absent,
  // so that textIn checks them.
  const given = claimTexts.filter((name) => name !== 'orderId' || form.has(name));
  const texts = Object.fromEntries(given.map((name) => [name, textIn(sent, name)]));
  if (!/^[^\s@]+@[^\s@]+\.\w+$/.test(textIn(texts, 'email'))) refuse(400, 'email must be an email');
  // Searches the variants of every device line in the shop that the query names, so the same claim
  // can fit one market and not another.
  const product = Object.values(deviceLines)
    .flatMap((line) => variantsOf(shopOf(query), line))
    .find(({ id }) => id === texts.productID);
  if (!product || product.sku !== texts.sku || product.color !== texts.color)
    refuse(400, 'productID, sku and color must name one device');
  return { ...texts, type, files };
};

/**
 * Lives in memory only. The length after a push numbers the claim, so the first after a reset is
 * claim-1.
 */
let claims: ReturnType<typeof readClaim>[] = [];
onReset(() => {
  claims = [];
});

/** The warranties of toothbrushes and flossers. Guests may check a serial number and send a claim. */
export const service: Service = {
  routes: {
    'GET /ims/v1/warranty/serialnumber/:serial': ({ params: { serial = '' } }) =>
      canBeActivated(serial)
        ? { body: { serialNumber: serial } }
        : refuse(404, 'Invalid serial number', 'INVALID_SERIAL_NUMBER'),

    'POST /ims/v1/warranty/activate': signedIn((person, { query, body }) => {
      const shop = shopOf(query);
      const serialNumber = textIn(fieldsOf(body), 'serialNumber');
      const source = textIn(fieldsOf(body), 'source');
      // Checked before anything is written, so a refused serial number leaves the person's list
      // and profile untouched.
      if (!canBeActivated(serialNumber))
        refuse(404, 'No warranty waits for its activation', 'NO_PENDING_WARRANTY_ACTIVATION');
      const warranty = warrantyFor(serialNumber, source);
      // Put in front, so that the list of devices shows the newest activation first.
      warranties.of(person).unshift(warranty);
      person.profile.isVidivUser = true;
      return { status: 201, body: deviceOf(shop, warranty) };
    }),

    'GET /ims/v1/warranty': signedIn((person, { query }) => {
      const shop = shopOfLocale(query);
      return {
        body: {
          data: warranties.of(person).map((warranty) => deviceOf(shop, warranty)),
          crossSellBanner: {
            crossSellHeader: translated(shop, crossSell.header),
            crossSellBody: translated(shop, crossSell.body),
            crossSellButtonText: translated(shop, crossSell.button),
          },
        },
      };
    }),

    'GET /ims/v1/warranty/products': ({ query }) => {
      const data = Object.values(deviceLines).map((id) => {
        const products = variantsOf(shopOf(query), id);
        // The id in this callback is the product's and hides the outer one, which is the line's.
        const variants = products.map(({ color, id, sku }) => ({ color, product: { id, sku } }));
        return { id, name: products[0]?.name, variants };
      });
      return { body: { data } };
    },

    'POST /ims/v1/warranty/:id': signedIn((person, { params, body }) => {
      const warranty =
        warranties.of(person).find(({ id }) => id === params.id) ??
        refuse(404, 'There is no such device');
      // Changes the stored warranty itself, so the next list of devices shows the new source.
      warranty.source = textIn(fieldsOf(body), 'source');
      return { status: 201, body: { id: warranty.id, source: warranty.source } };
    }),

    'POST /ims/v1/warranty/submit/:type': (call) => {
      const claim = readClaim(call);
      say(`  A warranty claim came in: ${claim.type}`);
      return { status: 201, body: { id: `claim-${claims.push(claim)}` } };
    },

    'GET /dev/warranty-claims': () => ({ body: claims }),
  },
};
