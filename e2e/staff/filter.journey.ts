import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { journey } from '../app';
import { fail } from '../requests';
import { atList, button, goBack, names, patient, queries, sees } from './steps';

const tick = (page: Page, name: string) => page.getByRole('checkbox', { name });
const employeeField = (page: Page) => page.getByRole('textbox', { name: 'Employee' });

journey(
  'an employee filters, finds the same values again west of UTC, and resets them',
  async (page) => {
    await queries(3);
    await button(page, 'Filter').click();
    await tick(page, 'Current Aligner').click();
    const slider = page.getByRole('slider', { name: 'Current Aligner' });
    for (let aligner = 1; aligner < 8; aligner++) await slider.press('ArrowRight');

    await tick(page, 'Start Date').click();
    const days = page.getByRole('group', { name: 'Start Date' }).getByRole('button');
    const from = days.first();
    const today = await from.innerText();
    const year = Number(today.slice(-4));
    await from.click();
    const years = page.getByRole('dialog').getByRole('slider').last();
    await years.press('ArrowUp');
    await page
      .getByRole('dialog')
      .getByRole('slider', { name: String(year - 1) })
      .last()
      .waitFor();
    await checkAccessibility(page);
    await button(page, 'Done!').click();
    await from.getByText(String(year - 1)).waitFor();
    const picked = await days.allInnerTexts();

    await page.getByRole('combobox').click();
    await page.getByRole('option', { name: 'Singapore' }).click();
    await employeeField(page).fill('h az');
    await button(page, /^Daniel Teo/).waitFor({ state: 'detached' });
    await checkAccessibility(page);
    await button(page, /^Farah Aziz/).click();
    await button(page, 'Apply Filters').click();

    await patient(page, 'Hana Sato').waitFor({ state: 'detached' });
    const applied = (await queries(6))[3];
    assert.deepEqual(await names(page), ['Wira Tan']);
    assert.match(String(applied?.start_date_to), new RegExp(`^${year}-\\d\\d-\\d\\dT00:00:00Z$`));

    await button(page, 'Filter').click();
    await from.waitFor();
    assert.deepEqual(await days.allInnerTexts(), picked);
    assert.equal(await slider.getAttribute('aria-valuenow'), '8');
    await page.getByRole('combobox', { name: 'Singapore' }).waitFor();
    await page.waitForFunction(
      `document.querySelector('[placeholder="Employee"]').value === 'Farah Aziz'`,
    );
    await employeeField(page).fill('');
    await button(page, 'Apply Filters').click();
    assert.deepEqual((await queries(9))[6], applied);

    await button(page, 'Filter').click();
    await tick(page, 'Starred Patients').click();
    await goBack(page);
    await button(page, 'Filter').click();
    assert.equal(await tick(page, 'Starred Patients').isChecked(), false);
    await button(page, 'Reset Filters').click();
    await patient(page, 'Hana Sato').waitFor();
    const all = await queries(12);
    assert.deepEqual(all[9], all[0]);
  },
  { ...atList('farah'), device: { timezoneId: 'America/Los_Angeles' } },
);

journey(
  'without the employees the rest of the filter works, and they can be asked for again',
  async (page) => {
    await button(page, 'Filter').click();
    await employeeField(page).click();
    await sees(page, 'Something went wrong.');
    await button(page, 'Try again').click();
    await button(page, /^Daniel Teo/).waitFor();
    await tick(page, 'Incoming/Unread Messages').click();
    await button(page, 'Apply Filters').click();
    await patient(page, 'Wira Tan').waitFor({ state: 'detached' });
    await button(page, /^Mei Ling Goh.*Unread Messages: 3$/).waitFor();
  },
  { ...atList('farah'), setUp: () => fail('/control-panel/v1/users/all', { times: 1 }) },
);
