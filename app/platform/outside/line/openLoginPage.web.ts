export const returnAddress = () => `${window.location.origin}/`;

const addressIn = (message: unknown) =>
  typeof message === 'object' &&
  message !== null &&
  'returnTo' in message &&
  typeof message.returnTo === 'string'
    ? message.returnTo
    : undefined;

/** The page opens in a window of its own and posts where it would return to. */
export const openLoginPage = (url: string): Promise<string | undefined> => {
  const page = window.open(url, 'login', 'popup,width=430,height=720');
  if (!page) return Promise.reject(new Error('The browser did not let the sign-in window open.'));
  return new Promise((resolve) => {
    const finish = (address?: string) => {
      window.removeEventListener('message', receive);
      clearInterval(watch);
      page.close();
      resolve(address);
    };
    const receive = (event: MessageEvent<unknown>) => {
      if (event.source === page && event.origin === new URL(url).origin)
        finish(addressIn(event.data));
    };
    // Nothing else tells that people closed the window.
    const watch = setInterval(() => page.closed && finish(), 300);
    window.addEventListener('message', receive);
  });
};
