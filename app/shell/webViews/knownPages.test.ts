import { openInAppBrowser } from '@/platform/webPages/inAppBrowser';

import { isWebsite, openPushedPage } from './knownPages';

jest.mock('@/platform/webPages/inAppBrowser', () => ({ openInAppBrowser: jest.fn() }));

const site = 'http://localhost:4000';

test.each([
  [`${site}/website/blog`, 'inside'],
  [`${site}/website/reviews/write?ids=1`, 'inside'],
  ['https://localhost:4000/website/blog', 'inside'],
  ['https://elsewhere.example/page', 'in the browser'],
  ['http://elsewhere.example/page', 'in the browser'],
  ['https://localhost:4000.elsewhere.example/', 'in the browser'],
  ['https://localhost:4000@elsewhere.example/', 'in the browser'],
  ['https://elsewhere.example\\@localhost:4000/', 'in the browser'],
  ['javascript:alert(1)', 'nowhere'],
  ['file:///data/secrets', 'nowhere'],
  ['intent://scan/#Intent;end', 'nowhere'],
  ['', 'nowhere'],
])('a push that names %s opens it %s', async (address, place) => {
  jest.mocked(openInAppBrowser).mockClear();
  const openInside = jest.fn();
  openPushedPage(address, openInside);
  await new Promise((resolve) => setTimeout(resolve));
  const places = [
    ...openInside.mock.calls.map(() => 'inside'),
    ...jest.mocked(openInAppBrowser).mock.calls.map(() => 'in the browser'),
  ];
  expect(places).toEqual(place === 'nowhere' ? [] : [place]);
});

test('only the website itself is listened to', () => {
  expect(isWebsite(`${site}/website/sg-en/sky-trail/treatment-overview`)).toBe(true);
  expect(isWebsite('https://elsewhere.example/?from=localhost:4000')).toBe(false);
});
