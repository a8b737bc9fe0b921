import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';

import { checkAccessibility } from '../accessibility';
import { journey } from '../app';
import { fail, hang, requestsTo, waitForRequests } from '../requests';
import {
  arrivesAt,
  boxOf,
  browserBack,
  button,
  click,
  goBack,
  press,
  sees,
  seesNo,
} from '../steps';
import { guided, withoutChat } from './steps';

const DOCUMENT = 'GET /website/files/*';

journey(
  'arjun reads the plan that waits, turns it in 3D, and keeps its document',
  async (page) => {
    await click(page.getByText('refinement plan here!'));
    await arrivesAt(page, 'TMRefinementPlan');
    await sees(page, 'the slight shift of your lower midline');
    await button(page, 'Your smile summary').locator('canvas').waitFor();
    await checkAccessibility(page);

    await press(page, '3D viewer');
    await page.frameLocator('iframe').getByText('Aligner 1 of 12').waitFor();
    await browserBack(page);
    await press(page, 'Your smile summary');
    await arrivesAt(page, 'PDFViewer');
    await goBack(page);

    const saved: string[] = [];
    page.on('download', (file) => saved.push(file.suggestedFilename()));
    const mend = await fail(DOCUMENT, { status: 403 });
    await press(page, 'Download PDF');
    await sees(page, 'Download failed');
    await mend();
    await page.getByText('Download failed').waitFor({ state: 'detached' });
    await page.route('**/website/files/*', (request) => request.abort());
    await press(page, 'Download PDF');
    await sees(page, 'Download failed');
    await page.unrouteAll();

    const before = (await requestsTo(DOCUMENT)).length;
    const release = await hang(DOCUMENT);
    await press(page, 'Download PDF');
    await waitForRequests(DOCUMENT, before + 1);
    await press(page, 'Download PDF');
    const [file] = await Promise.all([
      page.waitForEvent('download'),
      sees(page, 'File downloaded'),
      release(),
    ]);
    assert.equal((await readFile(await file.path())).toString('latin1', 0, 5), '%PDF-');

    await press(page, 'Download PDF');
    await sees(page, 'The file is already downloaded');
    assert.deepEqual(saved, ['Smile summary.pdf']);
    assert.equal((await requestsTo(DOCUMENT)).length, before + 1);

    await press(page, 'Next');
    await button(page, 'Chat with us').waitFor();
    const heading = await boxOf(page.getByText('Meet your new smile'));
    assert.ok(heading.y > 0, 'the second tab shows from its top');
    await checkAccessibility(page);
  },
  {
    signedInAs: 'arjun',
    route: { name: 'TMHome' },
    stored: { ...guided, show_retainers_last_aligner_popup: 'seen' },
  },
);

journey(
  'a plan offers only what it has',
  async (page) => {
    await sees(page, 'for illustration only');
    await seesNo(button(page, /3D viewer|Download PDF/));
    await press(page, 'Next');
    await sees(page, 'Let us know what you think');
    await seesNo(page.getByText(/chat with us/i));
  },
  {
    signedInAs: 'arjun',
    setUp: () => withoutChat('arjun'),
    route: {
      name: 'TMRefinementPlan',
      params: { treatmentPlan: { d3_viewer: {} } },
    },
  },
);
