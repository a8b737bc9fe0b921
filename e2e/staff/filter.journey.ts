import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { journey } from '../app';
import { untilTrue } from '../eventually';
import { fail } from '../requests';
import { button, click, eventually, goBack, press, seesChecked, seesExactly } from '../steps';
import { atList, names, patient, queries } from './steps';

const tick = (page: Page, name: string) => page.getByRole('checkbox', { name });
const employeeField = (page: Page) => page.getByRole('textbox', { name: 'Employee' });

journey(
  'an employee filters, finds the same values again west of UTC, and resets them',
  async (page) => {
    await queries(3);
    await press(page, 'Filter');
    await click(tick(page, 'Current Aligner'));
    const slider = page.getByRole('slider', { name: 'Current Aligner' });
    for (let aligner = 1; aligner < 8; aligner++) await slider.press('ArrowRight');

    await click(tick(page, 'Start Date'));
    const days = page.getByRole('group', { name: 'Start Date' }).getByRole('button');
    const from = days.first();
    const today = await from.innerText();
    const year = Number(today.slice(-4));
    await click(from);
    const years = page.getByRole('dialog').getByRole('slider', { name: 'Year' });
    await years.press('ArrowUp');
    await years.and(page.locator(`[aria-valuetext="${year - 1}"]`)).waitFor();
    await checkAccessibility(page);
    await press(page, 'Done!');
    await from.getByText(String(year - 1)).waitFor();
    const picked = await days.allInnerTexts();

    await click(page.getByRole('combobox'));
    await click(page.getByRole('option', { name: 'Singapore' }));
    await employeeField(page).fill('h az');
    await button(page, /^Daniel Teo/).waitFor({ state: 'detached' });
    await checkAccessibility(page);
    await press(page, /^Farah Aziz/);
    await press(page, 'Apply Filters');

    await patient(page, 'Hana Sato').waitFor({ state: 'detached' });
    const applied = (await queries(6))[3];
    await eventually(async () => assert.deepEqual(await names(page), ['Wira Tan']));
    assert.match(String(applied?.start_date_to), new RegExp(`^${year}-\\d\\d-\\d\\dT00:00:00Z$`));

    await press(page, 'Filter');
    await from.waitFor();
    await eventually(async () => assert.deepEqual(await days.allInnerTexts(), picked));
    await eventually(async () => assert.equal(await slider.getAttribute('aria-valuenow'), '8'));
    await page.getByRole('combobox', { name: 'Singapore' }).waitFor();
    await untilTrue(
      page,
      `document.querySelector('[placeholder="Employee"]').value === 'Farah Aziz'`,
    );
    await employeeField(page).fill('');
    await press(page, 'Apply Filters');
    assert.deepEqual((await queries(9))[6], applied);

    await press(page, 'Filter');
    await click(tick(page, 'Starred Patients'));
    await goBack(page);
    await press(page, 'Filter');
    await seesChecked(tick(page, 'Starred Patients'), false);
    await press(page, 'Reset Filters');
    await patient(page, 'Hana Sato').waitFor();
    const all = await queries(12);
    assert.deepEqual(all[9], all[0]);
  },
  { ...atList('farah'), device: { timezoneId: 'America/Los_Angeles' } },
);

journey(
  'without the employees the rest of the filter works, and they can be asked for again',
  async (page) => {
    await press(page, 'Filter');
    await click(employeeField(page));
    await seesExactly(page, 'Something went wrong.');
    await press(page, 'Try again');
    await button(page, /^Daniel Teo/).waitFor();
    await click(tick(page, 'Incoming/Unread Messages'));
    await press(page, 'Apply Filters');
    await patient(page, 'Wira Tan').waitFor({ state: 'detached' });
    await button(page, /^Mei Ling Goh.*Unread Messages: 3$/).waitFor();
  },
  { ...atList('farah'), setUp: () => fail('/control-panel/v1/users/all', { times: 1 }) },
);
