import { EN_COUNTRY_MAP } from '@/core/constants/countries';
import dayjs from '@/localization/dayjs';
import { getAvailableLanguages, getLanguage, setLanguage } from '@/localization/translations';

import { syncMomentLocaleWithAppLanguage } from './dateLocale';
import { getClinicAddress } from './getClinicAddress';
import { interfaceLanguage, setInterfaceLanguage } from './interfaceLanguage';

test.each([
  ['zh-Hant-TW', 'JP', undefined, 'zh-TW'],
  ['zh-HK', 'SG', undefined, 'zh-HK'],
  ['zh-Hant-TW-u-mu-celsius', 'JP', undefined, 'zh-TW'],
  ['en-US', 'JP', undefined, 'en-JP'],
  ['en-US', 'US', undefined, 'en'],
  ['en-GB', 'JP', 'MY', 'en-MY'],
  ['ja-JP', 'SG', undefined, 'ja'],
  ['id-ID', '', undefined, 'id'],
  ['ko-KR', 'JP', undefined, 'ja'],
  ['zh-CN', 'SG', undefined, 'en'],
  ['zh-CN', 'HK', undefined, 'zh-HK'],
  ['fr-FR', 'VN', undefined, 'vi'],
  ['fr-FR', '', undefined, 'en'],
])('a phone in %s, connected from %s, of somebody from %s, reads %s', (...facts) => {
  const [deviceLanguage, connectionCountry, userCountry, code] = facts;
  const availableLanguages = getAvailableLanguages();
  expect(
    interfaceLanguage({ deviceLanguage, availableLanguages, connectionCountry, userCountry }),
  ).toBe(code);
});

test('dates follow the language, whatever order its parts arrive in', async () => {
  for (const [code, locale] of [
    ['zh-HK', 'zh-hk'],
    ['EN-TH', 'en'],
    ['vi', 'vi'],
    ['ko', 'en'],
    [undefined, 'en'],
  ] as const) {
    await syncMomentLocaleWithAppLanguage(code);
    expect(dayjs.locale()).toBe(locale);
  }
  await Promise.all([setInterfaceLanguage('th'), setInterfaceLanguage('id')]);
  expect([dayjs.locale(), getLanguage()]).toEqual(['id', 'id']);
});

test("a clinic's address is read in the app's language where there is one", async () => {
  await setLanguage('th');
  expect(getClinicAddress('Bangkok', 'กรุงเทพ')).toBe('กรุงเทพ');
  expect(getClinicAddress('Bangkok', '')).toBe('Bangkok');
  await setLanguage(EN_COUNTRY_MAP.JP ?? '');
  expect(getClinicAddress('Tokyo', '東京')).toBe('Tokyo');
});
