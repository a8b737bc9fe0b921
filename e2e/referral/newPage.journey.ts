import assert from 'node:assert/strict';

import { DOUBLE_TAP } from '../../app/referral/sharing/useThrottled';
import { checkAccessibility } from '../accessibility';
import { journey } from '../app';
import { untilTrue } from '../eventually';
import { atHome } from '../home/steps';
import { fail, waitForEvents } from '../requests';
import { arrivesAt, browserBack, button, click, press, sees, seesNo } from '../steps';
import { BANNER, clipboard, device, LINK, opensOutside, referring, withSystemSheet } from './steps';

let mend: (() => Promise<void>)[] = [];

const MESSAGE =
  /^I am straightening my teeth\. Start with S\$100 off: ?http\S+\/website\/refer\/wira$/;

journey(
  'the tutorials are read and the link is copied; after Back the tabs show without the NEW tag',
  async (page) => {
    await press(page, 'Profile');
    const row = page.getByRole('button', { name: /Refer for rewards/ });
    await row.getByText(/^new$/i).waitFor();
    await click(row);
    await sees(page, 'S$ 400');
    await button(page, 'Home').waitFor({ state: 'hidden' });
    await checkAccessibility(page);

    for (const [opener, tip] of [
      ['How do I earn S$200 cash?', 'Receive S$200 once your friend has paid.'],
      ['How to redeem my rewards?', 'We transfer your reward within 14 days.'],
      ['Useful information', /^Score S\$200 cash/],
    ] as const) {
      await press(page, opener);
      await sees(page, tip);
      await checkAccessibility(page);
      await press(page, 'Close');
      await button(page, 'Close').waitFor({ state: 'hidden' });
    }
    const address = await opensOutside(page, () =>
      click(page.getByRole('link', { name: 'Learn more' })),
    );
    assert.match(address, /\/sg-en\/referrals-mechanism$/);

    await press(page, 'Copy link');
    await sees(page, 'Successfully copied');
    assert.match(await clipboard(page), /\/website\/refer\/wira$/);
    const [event] = await waitForEvents('Share Referral Clicked');
    assert.deepEqual([event?.referral_option, event?.aligner_completion_rate], ['copy', 0.4]);

    await press(page, 'Back');
    await button(page, 'Home').waitFor();
    await seesNo(row.getByText(/^new$/i));

    await click(row);
    await sees(page, 'S$ 400');
    await browserBack(page);
    await arrivesAt(page, 'MyProfile');
    await button(page, 'Home').waitFor();
  },
  { ...atHome('wira'), device },
);

journey(
  'WhatsApp, e-mail and More each get the whole link',
  async (page) => {
    await button(page, 'Share link').waitFor();
    const whatsApp = await opensOutside(page, () => press(page, 'Whatsapp'));
    assert.match(new URL(whatsApp).searchParams.get('text') ?? '', MESSAGE);

    const shared = await withSystemSheet(page);
    await press(page, 'Share link');
    await press(page, 'More');
    assert.match(await shared(), MESSAGE);
    await checkAccessibility(page);

    await page.evaluate(`navigation.addEventListener('navigate', (event) => {
      window.opened = event.destination.url;
      event.preventDefault();
    })`);
    await press(page, 'Email');
    const mail = new URL(await untilTrue<string>(page, 'window.opened'));
    assert.equal(mail.protocol, 'mailto:');
    assert.match(mail.searchParams.get('body') ?? '', MESSAGE);

    const events = await waitForEvents('Share Referral Clicked', 3);
    assert.deepEqual(
      events.map((event) => event.referral_option),
      ['whatsapp', 'Drawer Share More', 'email'],
    );
  },
  referring('wira'),
);

journey(
  'nothing is shared without a link, a refused copy is not called a success, and one of two ways is enough',
  async (page) => {
    await sees(page, 'Something went wrong.');
    await button(page, 'Copy link').waitFor({ state: 'hidden' });
    await Promise.all(mend.map((end) => end()));
    await press(page, 'Try again');
    await sees(page, 'Give S$100, get S$200');
    await button(page, 'Share link').waitFor();

    // As the browsers inside other apps do on Android.
    await page.evaluate('navigator.clipboard.writeText = () => Promise.reject(new Error()); 0');
    await page.evaluate('document.execCommand = () => false; 0');
    await press(page, 'Copy link');
    await sees(page, 'Something went wrong.');
    await checkAccessibility(page);
    await seesNo(page.getByText('Successfully copied'));

    await page.evaluate('delete document.execCommand; 0');
    await page.waitForTimeout(DOUBLE_TAP);
    await press(page, 'Copy link');
    await sees(page, 'Successfully copied');
    await button(page, 'Copy link').and(page.locator(':focus')).waitFor();
    assert.match(await clipboard(page), /\/website\/refer\/wira$/);
  },
  { ...referring('wira'), setUp: async () => (mend = [await fail(BANNER), await fail(LINK)]) },
);

journey(
  'Japan sees counts without earnings, and shares by LINE',
  async (page) => {
    await page.getByRole('button', { name: /Pending\s*2\s*Successful\s*1/ }).waitFor();
    await seesNo(page.getByText(/Your earnings|^Redeem$/));
    await button(page, 'Share link').waitFor();
    const line = new URL(await opensOutside(page, () => press(page, 'Line')));
    assert.match(line.pathname, /\/R\/share$/);
    assert.match(line.searchParams.get('text') ?? '', /off: http\S+\/refer\/hana$/);
  },
  referring('hana'),
);
