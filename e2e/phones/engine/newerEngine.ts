function at<Item>(this: ArrayLike<Item>, index: number) {
  const place = Math.trunc(index) || 0;
  return this[place < 0 ? this.length + place : place];
}

const allSettled = (values: Iterable<unknown>) =>
  Promise.all(
    [...values].map((value) =>
      Promise.resolve(value).then(
        (result) => ({ status: 'fulfilled', value: result }),
        (reason: unknown) => ({ status: 'rejected', reason }),
      ),
    ),
  );

/**
 * What the phones' engine has learned since this build of it. React Native's own TypeScript settings
 * (`@react-native/typescript-config`) list what that is: whatever they do not list stays missing.
 */
export const installNewerParts = () => {
  for (const { prototype } of [Array, String, Object.getPrototypeOf(Int8Array)])
    Object.defineProperty(prototype, 'at', { value: at, writable: true, configurable: true });
  Object.assign(Promise, { allSettled });

  const zone = { timeZone: 'Asia/Singapore' };
  const DateTimeFormat = () => ({ resolvedOptions: () => zone });
  Object.assign(globalThis, { Intl: { DateTimeFormat } });
};
