import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import sharp from 'sharp';

import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute } from '../app';
import { fail, requestsTo, waitForEvents } from '../requests';
import { button, click, eventually, field, press, seesCount, seesNo } from '../steps';
import { LEAD } from './prospect';

const CONSENT = 'POST */consent';
const start = { signedInAs: 'nadia', route: { name: 'ConsentForm' } } as const;

const submitIs = (page: Page, state: 'open' | 'grey') =>
  page.getByRole('button', { name: 'Submit', exact: true, disabled: state === 'grey' }).waitFor();

const signatureBox = (page: Page, signer: number) =>
  page.getByRole('button', { name: /^(Add signature|Signature)$/ }).nth(signer);

type Half = 'left' | 'right';

/** Opens a signer's pad, draws a stroke on one half of it and leaves by a button. */
const sign = async (page: Page, signer: number, half: Half | null, leaveBy = 'Done') => {
  await click(signatureBox(page, signer));
  const pad = page.getByRole('dialog').getByRole('img', { name: 'Signature' });
  if (half) {
    const x = half === 'left' ? 30 : 220;
    await pad.hover({ position: { x, y: 40 } });
    await page.mouse.down();
    await pad.hover({ position: { x: x + 40, y: 120 } });
    await pad.hover({ position: { x: x + 80, y: 40 } });
    await page.mouse.up();
  }
  await press(page, leaveBy);
  await pad.waitFor({ state: 'detached' });
};

/** On which halves of a signer's picture there is ink. */
const inkOf = async (page: Page, signer: number) => {
  const base64 = await signatureBox(page, signer)
    .locator('img')
    .evaluate(async (picture) => {
      const bytes = await (await fetch(picture.getAttribute('src') ?? '')).arrayBuffer();
      return btoa(
        new Uint8Array(bytes).reduce((text, byte) => text + String.fromCharCode(byte), ''),
      );
    });
  const picture = sharp(Buffer.from(base64, 'base64'));
  assert.equal((await picture.metadata()).format, 'png');
  const { data, info } = await picture.greyscale().raw().toBuffer({ resolveWithObject: true });
  const halves = new Set<Half>();
  for (const [index, brightness] of data.entries())
    if (brightness < 100) halves.add(index % info.width < info.width / 2 ? 'left' : 'right');
  return [...halves].sort();
};

const fillPatient = async (page: Page) => {
  await field(page, 'Name of patient').fill('Nadia Rahman');
  await field(page, 'ID / Passport number').first().fill('T0912345A');
  await sign(page, 0, 'left');
};

const view = (page: Page) => openRoute(page, { name: 'ConsentForm', params: { mode: 'view' } });

journey(
  "a minor's form needs the tick and both signers, and afterwards shows what was sent",
  async (page) => {
    await fillPatient(page);
    await click(page.getByRole('checkbox'));
    await submitIs(page, 'grey');
    await sign(page, 1, 'right');
    await page.getByText('A guardian who signs also needs').waitFor();
    await field(page, 'Name and signature of parent or guardian').fill('Siti Rahman');
    await field(page, 'ID / Passport number').last().fill('S7654321B');
    await submitIs(page, 'open');
    await click(page.getByRole('checkbox'));
    await submitIs(page, 'grey');
    await click(page.getByRole('checkbox'));
    await checkAccessibility(page);
    await press(page, 'Submit');
    await page.getByRole('heading', { name: 'Consent form' }).waitFor({ state: 'hidden' });
    await waitForEvents('Consent Form Submitted');

    await view(page);
    await page.getByText('please sign again').last().waitFor();
    const values = await Promise.all(
      (await page.getByRole('textbox').all()).map((box) => box.inputValue()),
    );
    assert.deepEqual(
      values.filter((value) => !/^\d\d\/\d\d\/\d{4}$/.test(value)),
      ['Nadia Rahman', 'T0912345A', 'Siti Rahman', 'S7654321B'],
    );
    await eventually(async () =>
      assert.deepEqual([await inkOf(page, 0), await inkOf(page, 1)], [['left'], ['right']]),
    );
    await page.getByRole('checkbox', { checked: true, disabled: true }).waitFor();

    // What was signed before is not sent again, and is no part of a new signature.
    await submitIs(page, 'grey');
    await sign(page, 0, 'right');
    await eventually(async () => assert.deepEqual(await inkOf(page, 0), ['right']));
    await sign(page, 1, null);
    await submitIs(page, 'grey');
    await sign(page, 1, 'left');
    await submitIs(page, 'open');
  },
  {
    ...start,
    setUp: () =>
      askBackend('POST', '/dev/lead', { person: 'nadia', lead: { age_category: 'Below 18' } }),
  },
);

journey(
  'the pad forgets what was cancelled, goes on from what was kept, and can be undone',
  async (page) => {
    await sign(page, 0, 'left', 'Cancel');
    await sign(page, 0, null);
    await seesCount(button(page, 'Add signature'), 2);

    await sign(page, 0, 'left');
    await sign(page, 0, 'right', 'Cancel');
    await sign(page, 0, null);
    await eventually(async () => assert.deepEqual(await inkOf(page, 0), ['left']));
    await sign(page, 0, 'right');
    await eventually(async () => assert.deepEqual(await inkOf(page, 0), ['left', 'right']));

    await click(signatureBox(page, 0));
    await checkAccessibility(page);
    await click(page.getByRole('dialog').getByRole('button', { name: 'Undo signature' }));
    await press(page, 'Done');
    await button(page, 'Add signature').nth(1).waitFor();

    await sign(page, 0, 'left');
    await click(button(page, 'Undo signature').first());
    await button(page, 'Add signature').nth(1).waitFor();
  },
  start,
);

journey(
  "an adult's form that fails while offline keeps everything, and is sent once the lead is back",
  async (page) => {
    await fillPatient(page);
    await click(page.getByRole('checkbox'));
    await submitIs(page, 'open');
    const mend = [await fail(CONSENT), await fail(LEAD)];
    await press(page, 'Submit');
    await press(page, 'OK');
    await button(page, 'Try again').waitFor();
    await seesNo(button(page, 'Submit'));

    for (const end of mend) await end();
    await press(page, 'Try again');
    await press(page, 'Submit');
    await page.getByRole('heading', { name: 'Consent form' }).waitFor({ state: 'hidden' });
    const sent = await requestsTo(CONSENT);
    assert.deepEqual(
      sent.map(({ path }) => path.split('/').at(-2)),
      ['opportunity-nadia', 'opportunity-nadia'],
    );

    await view(page);
    await page.getByText('please sign again').waitFor();
    await eventually(async () => assert.deepEqual(await inkOf(page, 0), ['left']));
    await button(page, 'Add signature').waitFor();
  },
  start,
);

journey(
  'a form to read has its clauses and nothing to fill in',
  async (page) => {
    await page.getByText('Information about your treatment').waitFor();
    await page.getByRole('heading', { name: 'SCHEDULE 1' }).waitFor();
    await seesNo(page.getByRole('checkbox').or(page.getByRole('textbox')));
  },
  { signedInAs: 'nadia', route: { name: 'ConsentForm', params: { isEditable: false } } },
);
