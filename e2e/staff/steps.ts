import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { fieldsOf } from '../../backend/service';
import { waitForRequests } from '../requests';
import { button, click, seesExactly } from '../steps';

export const LIST = 'POST /control-panel/v1/users/list/filter-request/doctor/*';

export const atList = (signedInAs: string) =>
  ({ signedInAs, route: { name: 'Patients' } }) as const;

export const patient = (page: Page, name: string) => button(page, new RegExp(`^${name}( |$)`));
export const list = (page: Page, index = 0) => page.getByTestId(`patients-${index}`);
export const names = async (page: Page, index = 0) =>
  (await list(page, index).getByTestId('patient').allInnerTexts()).map(
    (text) => text.split('\n')[0],
  );

export const search = async (page: Page, keyword: string) => {
  const field = page.getByRole('textbox', { name: 'Search' });
  await field.fill(keyword);
  await field.press('Enter');
};

/** The bodies of the list's requests, once there are so many. */
export const queries = async (count: number) =>
  (await waitForRequests(LIST, count)).map(({ body }) => fieldsOf(body));

export const closeAlert = async (page: Page) => {
  await seesExactly(page, 'Told to fail');
  await click(page.getByRole('alertdialog').getByRole('button').first());
  await page.getByText('Told to fail').waitFor({ state: 'detached' });
};

/** Scrolls a list past so many patients to its very end, and tells of every row that was drawn on the way. */
export const scrollThrough = async (page: Page, index: number, atLeast: number) => {
  await list(page, index).waitFor();
  const passed = await page.evaluate<{
    labels: string[];
    mostDrawn: number;
    wasTwice: boolean;
  }>(`(async () => {
    const list = document.querySelector('[data-testid="patients-${index}"]');
    const labels = new Set();
    let mostDrawn = 0, wasTwice = false;
    for (;;) {
      await new Promise((resolve) => setTimeout(resolve, 20));
      const rows = [...list.querySelectorAll('[data-testid="patient"]')];
      if (rows.length === 0) continue;
      const drawn = rows.map((row) => row.textContent);
      drawn.forEach((label) => labels.add(label));
      mostDrawn = Math.max(mostDrawn, drawn.length);
      wasTwice ||= new Set(drawn).size < drawn.length;
      const below = rows.at(-1).getBoundingClientRect().bottom - list.getBoundingClientRect().bottom;
      const isLast = list.scrollHeight - list.scrollTop - list.clientHeight < 2 && below > -40;
      const hasMore = list.querySelector('[role="button"]:not([data-testid="patient"])');
      if (isLast && !hasMore && labels.size >= ${atLeast}) return { labels: [...labels], mostDrawn, wasTwice };
      list.scrollTop += Math.max(below + 200, 0);
    }
  })()`);
  assert.equal(passed.wasTwice, false, 'a patient was listed twice');
  return passed;
};
