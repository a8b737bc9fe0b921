import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute } from '../app';
import { fail, requestsTo, waitForEvents } from '../requests';
import {
  button,
  click,
  eventually,
  press,
  sees,
  seesCount,
  seesDisabled,
  seesNo,
  seesValue,
} from '../steps';
import { referring } from './steps';

const SAVES = 'PATCH /ums/v1/users/profile';

journey(
  'the activities are masked and filtered, also after their requests failed',
  async (page) => {
    await sees(page, 'S$ 400');
    await fail('GET /obt/v1/referrer/*/status', { times: 1 });
    await openRoute(page, { name: 'ReferAFriend' });
    await press(page, 'OK');
    await sees(page, 'S$ --');
    await press(page, 'Try again');
    await sees(page, 'S$ 400');

    await fail('GET /obt/v1/referrer/*/referrals', { times: 1 });
    await click(page.getByRole('button', { name: /Pending\s*3/ }));
    await press(page, 'OK');
    await press(page, 'Try again');
    for (const [chip, names] of Object.entries({
      Pending: ['Pr**', 'Si**', 'Ka**'],
      Successful: ['Ma**', 'Ch**'],
      Unsuccessful: ['Da**'],
      All: ['Pr**', 'Ma**', 'Si**', 'Da**', 'Ch**', 'Ka**'],
    })) {
      await press(page, chip);
      await button(page, chip).and(page.locator('[aria-current=true]')).waitFor();
      await eventually(async () =>
        assert.deepEqual(await page.getByText('**').allTextContents(), names),
      );
    }
    await checkAccessibility(page);
  },
  referring('wira'),
);

journey(
  'a reward is redeemed past wrong entries and a failed save, and the account stays secret',
  async (page) => {
    const field = (hint: RegExp) => page.getByPlaceholder(hint);
    const errors = page.getByText('Invalid entry, please try again.');
    const staysSecret = async () => {
      assert.doesNotMatch(
        await page.evaluate<string>('JSON.stringify(localStorage)'),
        /987-654321/,
      );
      assert.doesNotMatch(JSON.stringify(await askBackend('GET', '/dev/sent')), /987-654321/);
    };
    await press(page, 'Redeem');
    await field(/Name \(i/)
      .first()
      .fill('Winnie Cheung ');
    await field(/^Phone/).fill('5123 4567');
    await field(/^Bank Code/).fill('01A');
    await field(/^Bank Account Name/).fill('Winnie Cheung');
    await field(/^Bank Account Number/).fill('987-654321-001');
    await seesDisabled(button(page, 'Send'));
    await field(/Address/).fill('8 Harbour Road');
    await press(page, 'Send');
    await errors.nth(1).waitFor();
    await seesCount(errors, 2);
    assert.deepEqual(await requestsTo(SAVES), []);
    await checkAccessibility(page);

    await press(page, 'Close');
    await field(/^Phone/).waitFor({ state: 'hidden' });
    await press(page, 'Redeem');
    await seesValue(field(/^Bank Code/), '01A');
    await seesNo(errors);

    await field(/^Phone/).fill('51234567');
    await field(/^Phone/).press('Enter');
    await field(/^Bank Code/).fill('011');
    await fail(SAVES, { times: 1 });
    await press(page, 'Send');
    await press(page, 'OK');
    await press(page, 'Send');
    await sees(page, 'We’ve received your details!');
    await sees(page, 'We are checking your details.');

    await waitForEvents('Redeem button clicked', 2);
    await staysSecret();

    await openRoute(page, { name: 'ReferAFriend' });
    await sees(page, /^Last updated: \d+\w\w \w+ \d{4}$/);
    await seesCount(page.getByText('Pending', { exact: true }), 2);
    await seesNo(button(page, 'Redeem'));
    // From now on the account comes with every profile.
    await staysSecret();
  },
  referring('winnie'),
);
