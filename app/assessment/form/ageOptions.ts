import { DEFAULT_MARKET, isDorvikCountry } from '@/core/constants/markets';
import type { MarketCode } from '@/core/constants/markets';

import type { AnswerOption } from './answerOptions';

type Row = readonly AnswerOption[];

/** "< 18" is sent as "Below 18", "> 55" as "Above 55". */
const row = (firstId: number, ...labels: string[]): Row =>
  labels.map((label, index) => ({
    id: firstId + index,
    label,
    value: label.replace('<', 'Below').replace('>', 'Above'),
  }));

export const DEFAULT_AGE_CATEGORY = [
  row(1, '< 18', '18-25', '26-35'),
  row(4, '36-45', '46-55', '> 55'),
] as const;

export const COUNTY_AGE_CATEGORY_MAP: Record<MarketCode, readonly [Row, Row?]> = {
  SG: [row(1, '< 16', '16-17', '18-20'), row(4, '21-35', '36-50', '> 50')],
  HK: [row(1, '< 16', '16-17', '18-25'), row(4, '26-35', '36-55', '> 55')],
  TH: [row(1, '< 20', '20-25', '26-35'), row(4, '36-45', '46-55', '> 55')],
  ID: [row(1, '< 15', '15-25', '26-35')],
  VN: DEFAULT_AGE_CATEGORY,
  MY: DEFAULT_AGE_CATEGORY,
  JP: DEFAULT_AGE_CATEGORY,
  TW: DEFAULT_AGE_CATEGORY,
};

/** Too young to be treated. Thailand's "Below 20" is not. */
export const RESTRICTED_AGE_GROUP: readonly string[] = ['Below 15', 'Below 16', 'Below 18'];

/** The market that a lead is filed under. */
export const getPossibleCountryCode = (ipCountry: string) =>
  isDorvikCountry(ipCountry) ? ipCountry : DEFAULT_MARKET;

export const ageRowsOf = (ipCountry: string): readonly [Row, Row] => {
  if (!isDorvikCountry(ipCountry)) return DEFAULT_AGE_CATEGORY;
  const [first, second = DEFAULT_AGE_CATEGORY[1]] = COUNTY_AGE_CATEGORY_MAP[ipCountry];
  return [first, second];
};
