import { getLocalizedMonthNames, getLocalizedMonthNamesShort, todayLabel } from './monthNames';
import { occupationTexts, prefectureTexts } from './japaneseAssessmentLists';
import {
  findText,
  formatString,
  getAvailableLanguages,
  getLanguage,
  setLanguage,
  translations,
} from './translations';

afterEach(() => setLanguage('en'));

describe('language', () => {
  it('switches the texts in place and remembers the code as it was set', async () => {
    const reference = translations;
    expect(await setLanguage('en-HK')).toBe(true);
    expect(reference.Appointment_NoShow_tell_us_more).toBe('Tell us more!');
    expect(reference.cancel).toBe('Cancel');

    await setLanguage('en-TH');
    expect(reference.Appointment_NoShow_tell_us_more).toBe('Tell us more');
    expect(getLanguage()).toBe('en-TH');
  });

  it('keeps the active texts when the code is unknown', async () => {
    await setLanguage('en-HK');
    for (const code of ['zh', 'fr', '', 'constructor']) expect(await setLanguage(code)).toBe(false);
    expect(getLanguage()).toBe('en-HK');
    expect(translations.Appointment_NoShow_tell_us_more).toBe('Tell us more!');
  });

  it('ends in the language that was chosen last, however long a table takes to load', async () => {
    await Promise.all([setLanguage('en-HK'), setLanguage('en')]);
    expect(getLanguage()).toBe('en');
    expect(translations.Appointment_NoShow_tell_us_more).toBe('Tell us more');
  });

  it('offers fourteen codes', () => {
    expect(getAvailableLanguages().join()).toBe(
      'en,en-ID,en-TH,en-HK,en-JP,en-VN,en-MY,en-TW,id,ja,th,vi,zh-HK,zh-TW',
    );
  });
});

test.each([
  ['Qty {0}', [0], 'Qty 0'],
  ['{1} {2}: {0}', ['Mei', '01/02/2024', '3:00 pm'], '01/02/2024 3:00 pm: Mei'],
  ['{0} is here. Ask {0}!', ['Mei'], 'Mei is here. Ask Mei!'],
  ['{0} and {1}', ['{1}', '$&'], '{1} and $&'],
  ['Hi {0}, {1}{2}!', [undefined, null, ''], 'Hi , !'],
  ['With {DorvikClear}™ <1>{0}</1>', ['now'], 'With {DorvikClear}™ <1>now</1>'],
  ['Nothing to fill', ['unused'], 'Nothing to fill'],
  ['Friends[ of {0}] come[ by {1}, {2}] [today]', ['Mei', '1 May'], 'Friends of Mei come [today]'],
])('formatString(%j, %j)', (text, values, expected) => {
  expect(formatString(text, ...values)).toBe(expected);
});

test('a name that is no text gives nothing', () => {
  expect(findText('BLACK')).toBe('Black');
  expect(findText('obt_rejected-Class 3')).toContain('lower teeth');
  for (const name of ['PURPLE', 'order_status', 'constructor', '']) {
    expect(findText(name)).toBeUndefined();
  }
  // @ts-expect-error a wrong key does not compile
  expect(translations.no_such_text).toBeUndefined();
});

test('lists read from the active table', () => {
  expect(getLocalizedMonthNames()[11]).toBe('December');
  expect(getLocalizedMonthNamesShort()[0]).toBe('Jan');
  expect(todayLabel()).toBe('Today');
  expect(occupationTexts()[0]).toBe('Office Worker/Executive');
  const prefectures = prefectureTexts();
  expect([prefectures.length, prefectures[0], prefectures[12], prefectures[46]]).toEqual([
    47,
    'Hokkaidō',
    'Tōkyō',
    'Okinawa',
  ]);
});
