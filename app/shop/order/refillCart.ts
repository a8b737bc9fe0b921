import { showMessage } from '@/core/messages/showMessage';
import { sameId } from '@/core/records/Id';
import { isBody, isTurnedDown } from '@/core/requests/answers';
import { getCart } from '@/core/requests/CoreApi';
import { takingTurns } from '@/core/requests/takingTurns';
import { fillRow } from '@/core/shop/cartOperations';
import { getCouponsList } from '@/core/shop/shopMappers';
import { currentBuyer } from '@/core/shop/shopMarket';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';
import { createState } from '@/platform/shared/createState';

import { currentCart, loadCart } from '../cart/loadCart';
import { handleValidateCoupon } from '../cart/usePromoCodes';
import { keptOrder } from './keptOrder';
import { readMissing } from './orderStates';
import type { Missing } from './orderStates';
import { untilSettled } from './untilSettled';

// What an unpaid order has taken out of the cart goes back there by itself, however long that takes. The
// device keeps what is still missing, and what is there can be bought meanwhile.

type Row = Missing['rows'][number];

const nothing: Missing = { rows: [], couponCodes: [] };

const missing = createState<Missing & { buyer?: string }>(nothing);

export const useMissingRows = () => {
  const { buyer, rows } = missing.use();
  return buyer === currentBuyer() ? rows : nothing.rows;
};

const changeInTurn = takingTurns('missing rows');

/** Gives what is missing then. */
const change = async (buyer: string, changed: (held: Missing) => Missing) =>
  (await changeInTurn(async () => {
    const next = changed(readMissing(await Storage.retrieveRefill(buyer)) ?? nothing);
    missing.set({ buyer, ...next });
    await (next.rows.length + next.couponCodes.length > 0
      ? Storage.storeRefill(buyer, { ...next, sentAt: Date.now() })
      : Storage.clearRefill(buyer));
    return next;
  })) ?? nothing;

const without = (rows: readonly Row[], gone: readonly Row[]) =>
  rows.filter((row) => !gone.some(({ productId }) => sameId(productId, row.productId)));

const isBack = ({ productId, quantity }: Row) =>
  (currentCart().items.get(String(productId))?.quantity ?? 0) >= quantity;

// What a cart has shown may be bought, or taken out again, before anybody looks here.
let seenCart = currentCart();
store.subscribe(() => {
  if (seenCart === currentCart()) return;
  seenCart = currentCart();
  const { buyer = '', rows } = missing.get();
  const back = rows.filter(isBack);
  if (back.length > 0 && buyer === currentBuyer())
    void change(buyer, (held) => ({ ...held, rows: without(held.rows, back) }));
});

/** Takes over what an order has taken out of the cart. False while the cart can't say what it lacks. */
export const giveBack = async ({ rows, couponCodes }: Missing) => {
  const buyer = currentBuyer();
  if (!buyer || !(await loadCart())) return false;
  // A gift comes and goes by itself.
  const taken = rows.filter((row) => !row.isGift && !isBack(row));
  await change(buyer, (held) => ({
    rows: [...without(held.rows, taken), ...taken],
    couponCodes: [...new Set([...held.couponCodes, ...couponCodes])],
  }));
  return true;
};

/** Once that is paid whose codes were still missing, they are not for the next cart. */
export const dropCodes = async () => {
  const buyer = currentBuyer();
  if (buyer) await change(buyer, (held) => (held.rows.length > 0 ? held : nothing));
};

/** The codes that are on the cart again, or do not fit it any more. Each is tried by itself. */
const settleCodes = async ({ rows, couponCodes }: Missing) => {
  const settled: string[] = [];
  for (const code of couponCodes) {
    const applied = getCouponsList(currentCart().coupons);
    const answer =
      applied.includes(code) || (await handleValidateCoupon(currentCart(), [...applied, code]));
    // One that asks for a fuller cart may fit once the rest is back.
    if (isBody(answer) || (isTurnedDown(answer) && rows.length === 0)) settled.push(code);
  }
  return settled;
};

const bringBack = async (): Promise<true | undefined> => {
  const buyer = currentBuyer();
  if (!buyer || (await Storage.retrieveRefill(buyer)) === null) return true;
  const dropBack = (held: Missing) => ({ ...held, rows: held.rows.filter((row) => !isBack(row)) });
  // From here on it is noticed what a cart shows, and may have sold by the time that this one has come. The store's own
  // may be older than the order.
  await change(buyer, (held) => held);
  if (!(await loadCart())) return undefined;
  const refused: Row[] = [];
  for (const row of (await change(buyer, dropBack)).rows) {
    // Whoever has signed in meanwhile gets nothing of it.
    if (buyer !== currentBuyer()) return undefined;
    const { productId, quantity } = row;
    // It can have come by hand while another was on its way, and be bought by now.
    if (!missing.get().rows.some((each) => sameId(each.productId, productId))) continue;
    // No units are added, of which the person's own would be taken for another try.
    const end = await fillRow({ productId, before: quantity, units: 0, reactivate: true });
    if (end.was === 'made') await getCart();
    if (end.was === 'failed' && isTurnedDown(end.error)) refused.push(row);
  }
  if (refused.length > 0)
    showMessage({
      title: translations.order_details_item_unavailable,
      description: refused.map(({ name }) => name).join('\n'),
    });

  if (!(await loadCart()) || buyer !== currentBuyer()) return undefined;
  const held = await change(buyer, ({ rows, couponCodes }) =>
    dropBack({ couponCodes, rows: without(rows, refused) }),
  );
  // The codes of what has been ordered again wait for what becomes of that.
  if (held.rows.length === 0 && keptOrder()) return undefined;
  const settled = await settleCodes(held);
  const left = await change(buyer, ({ rows, couponCodes }) => ({
    rows,
    couponCodes: couponCodes.filter((code) => !settled.includes(code)),
  }));
  return left.rows.length + left.couponCodes.length === 0 || undefined;
};

const inTurn = takingTurns('refill');

/** Brings back what is missing: gives once all of it was tried, and goes on until all of it is there. */
export const refillCart = untilSettled(() => inTurn(bringBack));
