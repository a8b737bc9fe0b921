import { getColorCode } from '@/core/shop/shopMappers';

import {
  canSubmit,
  deviceOf,
  flagsAfterTyping,
  getFormData,
  variantIn,
  variantName,
  variantOf,
} from './claimRules';
import type { Claim, Flags, TextField } from './claimRules';

const black = { color: 'BLACK', product: { id: 'p1', sku: 'S-1' } };
const twoTone = { color: 'BLACK_PINK', product: { id: 'p2', sku: 'S-2' } };
const brush = { id: 'brush', variants: [twoTone, black, { ...black, product: { id: 'p3' } }] };
const photo = { uri: 'file:///a.png', name: 'a.png', type: 'image/png' };
const claim: Claim = {
  NAME: 'Mei Lin',
  EMAIL: ' Mei＠example.com ',
  DEVICE_VARIANT: black,
  PROOF_OF_PURCHASE: [photo],
  ORDER_ID: '',
};

test.each<[TextField, string, Flags, Flags]>([
  ['NAME', '', {}, { NAME: true }],
  ['NAME', '  ', {}, { NAME: true }],
  ['NAME', 'Mei', { NAME: true, EMAIL: true }, { NAME: false, EMAIL: true }],
  ['EMAIL', 'mei@', {}, {}],
  ['EMAIL', 'mei@', { EMAIL: true }, { EMAIL: true }],
  ['EMAIL', 'mei@example.com', { EMAIL: true }, { EMAIL: false }],
  ['ORDER_ID', '<>', {}, {}],
])('typing into %s %j with the flags %j', (field, text, before, after) => {
  expect(flagsAfterTyping(before, field, text)).toEqual(after);
});

test.each<[Partial<Claim>, Flags, boolean]>([
  [{}, { NAME: false }, true],
  [{ NAME: '' }, {}, false],
  [{ EMAIL: '' }, {}, false],
  [{ DEVICE_VARIANT: undefined }, {}, false],
  [{ PROOF_OF_PURCHASE: [] }, {}, false],
  [{}, { NAME: true }, false],
  [{}, { EMAIL: true }, false],
])('a claim with %j and the flags %j can be sent: %s', (changes, flags, can) => {
  expect(canSubmit({ ...claim, ...changes }, flags)).toBe(can);
});

test('an only device needs no choice, and a colour is the first variant that has it', () => {
  expect(deviceOf([brush])).toBe(brush);
  expect(deviceOf([brush, { id: 'flosser' }])).toBeUndefined();
  expect(variantIn(brush, getColorCode('BLACK') ?? '')).toBe(black);
  expect(variantIn(brush, getColorCode('BLACK_PINK') ?? '')).toBe(twoTone);
});

test('where a colour cannot be drawn, the variants go by their names, and an only one is chosen', () => {
  const [unnamed, sage] = [{ product: { sku: 'F-1' } }, { color: 'SAGE', product: { sku: 'F-2' } }];
  expect([unnamed, sage, black].map(variantName)).toEqual(['F-1', 'SAGE', 'Black']);
  expect(variantOf({ id: 'flosser', variants: [unnamed] })).toBe(unnamed);
  expect(variantOf({ id: 'flosser', variants: [unnamed, sage] })).toBeUndefined();
  expect(variantOf({ id: 'brush', variants: [black] })).toBeUndefined();
});

test('the parts of a claim, with an order only where one was typed', () => {
  expect(getFormData(claim, 'Brush')).toEqual([
    ['files', photo],
    ['fullName', 'Mei Lin'],
    ['email', 'Mei@example.com'],
    ['productID', 'p1'],
    ['productName', 'Brush'],
    ['sku', 'S-1'],
    ['color', 'BLACK'],
  ]);
  expect(getFormData({ ...claim, ORDER_ID: ' ' }, 'Brush').at(-1)).toEqual(['orderId', ' ']);
});
