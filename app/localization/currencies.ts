type Currency = {
  symbol: string;
  symbolAfter?: boolean;
  thousands: string;
  decimalPoint: string;
  decimals: number;
  /** Prices are whole numbers in daily life: decimals show only when there are some. */
  usuallyWhole?: boolean;
};

const western = { thousands: ',', decimalPoint: '.', decimals: 2 };

const currencies: Readonly<Record<string, Currency>> = {
  SGD: { ...western, symbol: 'S$' },
  MYR: { ...western, symbol: 'RM' },
  HKD: { ...western, symbol: 'HK$' },
  MOP: { ...western, symbol: 'MOP$' },
  THB: { ...western, symbol: '฿' },
  TWD: { ...western, symbol: 'NT$', usuallyWhole: true },
  IDR: { symbol: 'Rp', thousands: '.', decimalPoint: ',', decimals: 2, usuallyWhole: true },
  JPY: { ...western, symbol: '¥', decimals: 0 },
  VND: { symbol: '₫', symbolAfter: true, thousands: '.', decimalPoint: ',', decimals: 0 },
};

/** Any other currency is named by its code. */
export function currencyOf(code: string): Currency {
  return currencies[code] ?? { ...western, symbol: code && `${code}\u00a0` };
}
