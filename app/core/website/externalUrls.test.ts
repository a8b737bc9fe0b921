import { formatLanguageCode } from '@/core/language/languageCode';
import { Storage } from '@/core/storage/Storage';
import { STORE_COUNTRY } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import {
  PUBLIC_SITE_URL,
  externalUrlGenerator,
  fetchtranslationCombination,
  isPaymentPage,
} from './externalUrls';

const live = async (countryCode: string, language: string) => {
  store.dispatch({ type: STORE_COUNTRY, country: { status: 'success', countryCode, country: '' } });
  if (language) await Storage._storeLanguage(language);
};

it('takes a visitor without a language as an English one', async () => {
  await live('HK', '');
  expect(await formatLanguageCode()).toBe('en');
  expect(await fetchtranslationCombination('web')).toBe('hk-en');
});

it.each([
  ['SG', 'en', { web: 'sg-en', braces: 'sg-en' }, 'en'],
  ['TW', 'en-TW', { web: 'tw-zh', app: 'tw-en', anything: 'tw-zh' }, 'en'],
  ['JP', 'ja', { web: 'jp-ja', braces: 'sg-en' }, 'ja'],
  ['MO', 'zh-HK', { obt: 'mo-zh', web: 'sg-en' }, 'zh_HK'],
  ['HK', 'vi', { obt: 'hk-en', web: 'hk-zh' }, 'vi'],
  ['', 'th', { web: 'sg-en', obt: 'sg-en' }, 'th'],
])('finds the locale of each site for %s and %s', async (country, language, locales, code) => {
  await live(country, language);
  for (const [surface, locale] of Object.entries(locales))
    expect([surface, await fetchtranslationCombination(surface)]).toEqual([surface, locale]);
  expect(await formatLanguageCode()).toBe(code);
});

it('leads to the blog where no other page is asked for', async () => {
  await live('VN', 'vi');
  const blog = await externalUrlGenerator();
  expect(blog).toMatch(/\/vn-vi\/grin-school\/\?utm_source=app&utm_medium=app$/);
  expect(await externalUrlGenerator('skytrail')).toBe(blog);
});

it('knows the payment page by its place, whatever its locale and query', async () => {
  const page = await externalUrlGenerator('payment');
  expect(
    [page, `${page}/?order=7`, `${PUBLIC_SITE_URL}/tw-zh/checkout/payment#card`].filter(
      (address) => !isPaymentPage(address),
    ),
  ).toEqual([]);
  expect(
    [
      await externalUrlGenerator('shop_all'),
      `https://elsewhere.example/?from=${page}`,
      `${page}-terms`,
      'about:blank',
      '',
    ].filter(isPaymentPage),
  ).toEqual([]);
});
