import { checkAccessibility } from '../accessibility';
import { journey, notStarted, openRoute } from '../app';
import { fail } from '../requests';
import { press, seesExactly } from '../steps';
import { photosOf } from './steps';
import { backendPort } from '../../settings/settings';

journey(
  'photos open full screen at the one asked for, come at a second try, and turn by their arrows',
  async (page) => {
    const imageArray = (await photosOf('wira')).slice(0, 4).map(({ url }) => ({ url }));
    const mend = await fail(`GET /${new URL(imageArray[2]?.url ?? '').pathname.slice(1)}`);
    await openRoute(page, { name: 'ImageZoomViewer', params: { imageArray, imageIndex: 2 } });
    await seesExactly(page, '3 / 4');
    await seesExactly(page, 'This photo could not be loaded.');
    await mend();
    await press(page, 'Try again');
    await page.getByLabel('Photo 3 of 4').locator('img').waitFor({ state: 'attached' });
    await checkAccessibility(page);
    await press(page, 'Next photo');
    await seesExactly(page, '4 / 4');
    await press(page, 'Previous photo');
    await seesExactly(page, '3 / 4');
  },
  { signedInAs: 'wira', ...notStarted },
);

const plan = {
  name: 'PDFViewer',
  params: { source: { uri: `http://localhost:${backendPort()}/website/files/plan.pdf` } },
} as const;

journey(
  'a document that could not be opened opens at the second try, with all its pages',
  async (page) => {
    await press(page, 'Try again');
    await page.locator('canvas').nth(1).waitFor();
    await checkAccessibility(page);
  },
  {
    signedInAs: 'wira',
    setUp: () => fail('GET /website/files/plan.pdf', { times: 1 }),
    route: plan,
  },
);

journey(
  'a document can be seen and read where streams cannot be looped over, as in Safari',
  async (page) => {
    await page.addInitScript('delete ReadableStream.prototype[Symbol.asyncIterator]');
    await openRoute(page, plan);
    await page.locator('canvas', { hasText: 'Page 1 of 3' }).waitFor();
  },
  { signedInAs: 'wira', ...notStarted },
);
