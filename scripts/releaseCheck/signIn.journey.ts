import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import type { APIResponse, BrowserContext, Page } from 'playwright-core';

import { askBackend, backendAddress, journey } from '../../e2e/app';
import { eventually, untilTrue } from '../../e2e/eventually';
import { fail } from '../../e2e/requests';
import { pressAtProvider, saveAddress } from '../../e2e/shop/buying';
import { addPieces, brush } from '../../e2e/shop/productPage';
import {
  answerAlert,
  arrivesAt,
  browserBack,
  button,
  press,
  sees,
  signInByEmail,
} from '../../e2e/steps';
import { releaseSettings } from './releaseSettings';

type Service = [address: string, place: string];

/** Each address that the build was given, and where the development back-end does the same. */
const givenServices = () => {
  const live = releaseSettings();
  const development = parseEnv(readFileSync('settings/development.env', 'utf8'));
  return Object.entries(development).flatMap(([name, place = '']): Service[] => {
    const address = live[name];
    return address && place.startsWith('{backend}')
      ? [[address, place.replace('{backend}', backendAddress())]]
      : [];
  });
};

/** Replies name addresses too: those of the live services, or the policy of a live page refuses them. */
const withLiveAddresses = async (response: APIResponse, services: readonly Service[]) => {
  if (!/json|javascript/.test(response.headers()['content-type'] ?? '')) return response.body();
  return [...services]
    .sort(([, one], [, other]) => other.length - one.length)
    .reduce((text, [address, place]) => text.replaceAll(place, address), await response.text());
};

/** In the place of the chat's own script: it notes what is asked of it, and lies over the page as that does. */
const chatScript = `
  const listeners = {};
  const asked = (window.askedOfChat = []);
  const page = document.createElement('button');
  page.textContent = 'Ask the care team';
  page.style = 'position: fixed; inset: 0; z-index: 2147483001';
  page.onclick = () => asked.push({ message: true });
  window.Intercom = (name, value) => {
    if (typeof value === 'function') listeners[name] = value;
    else asked.push({ [name]: value });
    if (name === 'show') document.body.append(page);
    if (name === 'hide') page.remove();
    if (name === 'show') listeners.onShow();
  };
`;

/** Answers in the place of the live services, and lists what the app asks of anybody else. */
const standInForServices = async (context: BrowserContext) => {
  const services: Service[] = [
    ...givenServices(),
    // Given no address, the captcha is asked at its own.
    ['https://www.google.com/recaptcha', `${backendAddress()}/recaptcha`],
  ];
  const local = [process.env.APP_ADDRESS, backendAddress()];
  const strangers: string[] = [];
  await context.route('**', async (route) => {
    const url = route.request().url();
    if (local.includes(new URL(url).origin)) return route.continue();
    if (url === 'https://widget.intercom.io/widget/build-check')
      return route.fulfill({ contentType: 'text/javascript', body: chatScript });
    const service = services.find(([address]) => url.startsWith(`${address}/`));
    if (service) {
      const response = await route.fetch({ url: url.replace(...service) });
      return route.fulfill({ response, body: await withLiveAddresses(response, services) });
    }
    strangers.push(url);
    return route.abort();
  });
  return strangers;
};

/**
 * Serves the page that docs/payments.md shows, with a provider whose card the bank asks about in a window of
 * its own.
 */
const servePaymentPage = async (context: BrowserContext) => {
  const address = releaseSettings().PAYMENT_PAGE_URL ?? '';
  const [, page = ''] = /```html\n([^]*?)```/.exec(readFileSync('docs/payments.md', 'utf8')) ?? [];
  const provider = `
    const pressed = (name) => new Promise((resolve) => {
      form.innerHTML = '<button>' + name + '</button>';
      form.firstChild.onclick = resolve;
    });
    let card;
    const provider = {
      takeCard: async () => {
        await pressed('Pay');
        return (card = { type: 'card', paymentMethodToken: 'verify', paymentMethod: 'PAYMENT_CARD' });
      },
      askBank: async (token) => {
        await pressed('Confirm ' + card.paymentMethod);
        window.open('${address}/verify?token=' + token);
        return new Promise(() => {});
      },
    };`;
  const bank = `<button>Approve</button><script>
    document.querySelector('button').onclick = async () => {
      const body = new URLSearchParams({ answer: 'approve' });
      const answer = await (await fetch(location.href, { method: 'POST', body })).json();
      location.replace('${address}?' + new URLSearchParams(answer));
    };
  </script>`;
  const ownPage = page.replace('https://app.example', process.env.APP_ADDRESS ?? '');
  // At first the provider does not answer.
  const scripts = ['onunhandledrejection = (event) => event.preventDefault()'];
  await context.route('https://provider.example/cards.js', (route) =>
    route.fulfill({ contentType: 'text/javascript', body: scripts.pop() ?? provider }),
  );
  await context.route(`${address}*`, (route) =>
    route.fulfill({ contentType: 'text/html', body: ownPage }),
  );
  await context.route(`${address}/verify?*`, (route) =>
    route.request().method() === 'GET'
      ? route.fulfill({ contentType: 'text/html', body: bank })
      : route.fallback(),
  );
};

const signIn = async (page: Page) => {
  await page.goto(process.env.APP_ADDRESS ?? '');
  await press(page, 'Skip');
  await press(page, 'Accept & proceed');
  await press(page, 'Profile');
  await signInByEmail(page, 'wira@example.com');
  await arrivesAt(page, 'NewHome');
};

const askedOfChat = async (page: Page) => {
  const asked: object[] = await page.evaluate('window.askedOfChat');
  return asked.flatMap(Object.keys).join();
};

journey(
  'a live build signs in, sells by card and chats, and asks only the services that it was given',
  async (page) => {
    const strangers = await standInForServices(page.context());
    await servePaymentPage(page.context());
    await signIn(page);

    await page.goto(`${process.env.APP_ADDRESS}/?deep_link_value=dorvik-sonic`);
    await addPieces(brush(page), 1);
    await press(page, 'Buy now');
    await press(page, 'Proceed to payment');
    await press(page, 'Try again');
    await pressAtProvider(page, 'Pay');
    const bank = page.context().waitForEvent('page');
    await pressAtProvider(page, 'Confirm PAYMENT_CARD');
    await press(await bank, 'Approve');
    await sees(page, 'Thanks for your order!');

    await page.goto(process.env.APP_ADDRESS ?? '');
    await press(page, 'Chat Icon');
    await press(page, 'Continue');
    await press(page, 'Ask the care team');
    assert.equal(await askedOfChat(page), 'boot,update,update,show,message');
    await browserBack(page);
    await eventually(async () => assert.match(await askedOfChat(page), /,hide$/));
    await press(page, 'Profile');
    await press(page, 'Sign out');
    await answerAlert(page, 'YES');
    await eventually(async () => assert.match(await askedOfChat(page), /,shutdown$/));
    assert.deepEqual(strangers, []);
    // An answer may still be on its way when the page closes.
    await page.context().unrouteAll({ behavior: 'ignoreErrors' });
  },
  {
    path: null,
    setUp: async () => {
      await saveAddress('wira', 'SG')();
      // That is for phones.
      await askBackend('POST', '/dev/force-update', {});
    },
  },
);

journey(
  'a live chat signs in whom it has refused, waits for whoever taps again, and takes the keyboard',
  async (page) => {
    await standInForServices(page.context());
    let deliver = () => {};
    const isDelivered = new Promise<void>((resolve) => (deliver = resolve));
    await page.context().route('https://widget.intercom.io/**', async (route) => {
      await isDelivered;
      return route.fallback();
    });
    await fail('POST /ums/v1/users/intercom/jwt', { times: 1 });
    await signIn(page);
    await press(page, 'Chat Icon');
    await press(page, 'Continue');
    // What has just come up takes no press.
    await button(page, 'Close').waitFor();
    await page.getByTestId('press-guard').waitFor({ state: 'detached' });
    await page.mouse.click(195, 780);
    deliver();
    await sees(page, 'Ask the care team');

    await page.keyboard.press('Tab');
    await page.keyboard.press('Tab');
    await untilTrue(page, 'document.activeElement.textContent === "Ask the care team"');
    await page.keyboard.press('Escape');
    await eventually(async () => assert.match(await askedOfChat(page), /,show,hide$/));
  },
  { path: null },
);
