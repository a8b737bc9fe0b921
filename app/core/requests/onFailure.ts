import type { ExtraPayload } from './sendRequest';

/** A failure shows an alert and is given back to the caller. */
export const withAlert = {
  messages: {},
  isShowNotification: true,
  dispatchError: true,
} satisfies ExtraPayload;

/** It is only given back to the caller. */
export const silent = { ...withAlert, isShowNotification: false } satisfies ExtraPayload;

/** Nobody hears of it but the store. */
export const unheard = { ...silent, dispatchError: false } satisfies ExtraPayload;
