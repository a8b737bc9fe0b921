import { answerOf } from '@/core/requests/answers';
import { currentBuyer } from '@/core/shop/shopMarket';
import { Storage } from '@/core/storage/Storage';

const resume = async () => {
  const buyer = currentBuyer();
  if (!buyer) return;
  if (!((await Storage.retrieveKeptOrder(buyer)) ?? (await Storage.retrieveRefill(buyer)))) return;
  const keeper = await import('./orderKeeper');
  await keeper.resumeOrder();
};

/**
 * Goes on with an order that was under way when the app was closed, or its person signed out. Only who has
 * one loads what that takes.
 */
export const resumeKeptOrder = () => answerOf(resume);
