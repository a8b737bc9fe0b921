import { capitalizeFirstLetter, capitalizeWords, formatCurrency } from './formatters';

test.each([
  [1234.5, 'SGD', 'S$1,234.50'],
  [0, 'SGD', 'S$0'],
  [0.5, 'MYR', 'RM0.50'],
  [1290, 'TWD', 'NT$1,290'],
  [1165.5, 'TWD', 'NT$1,165.50'],
  [1500000, 'IDR', 'Rp1.500.000'],
  [1290000, 'VND', '1.290.000\u00a0₫'],
  [12800, 'JPY', '¥12,800'],
  [-12, 'HKD', '-HK$12.00'],
  [5, 'EUR', 'EUR\u00a05.00'],
  [undefined, 'SGD', ''],
])('formatCurrency(%s, %s)', (amount, code, expected) => {
  expect(formatCurrency(amount, code)).toBe(expected);
});

test('capitalizeFirstLetter', () => {
  expect(['FRONT', '', undefined].map(capitalizeFirstLetter)).toEqual(['Front', '', '']);
});

test('capitalizeWords leaves all but the first letters as they are', () => {
  const texts = [
    'ronald McDonald',
    'save RM20',
    "12b o'neill rd, kuala-lumpur",
    'đà nẵng\nviệt nam',
  ];
  expect(texts.map(capitalizeWords)).toEqual([
    'Ronald McDonald',
    'Save RM20',
    "12b O'neill Rd, Kuala-Lumpur",
    'Đà Nẵng\nViệt Nam',
  ]);
});
