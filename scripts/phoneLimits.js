// What the types allow and a browser runs, but Hermes, the phones' engine, does not. What is newer
// than ES2023 is refused by the types already (`lib` in tsconfig.json).

const globals = [
  'Atomics',
  'BroadcastChannel',
  'DOMParser',
  'FinalizationRegistry',
  'Notification',
  'SharedArrayBuffer',
  'WebAssembly',
  'crypto',
  'document',
  'history',
  'indexedDB',
  'localStorage',
  'location',
  'matchMedia',
  'navigator',
  'sessionStorage',
].map((name) => ({ name, message: 'Phones go without it: it belongs in a .web file.' }));

const properties = [
  { property: 'toSorted', message: 'Phones lack it: sort a copy, [...list].sort().' },
  ...['formatRange', 'formatRangeToParts', 'formatToParts'].map((property) => ({
    property,
    message: 'Not every phone has it.',
  })),
  {
    object: 'Intl',
    allowProperties: ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'],
    message: 'Phones have no more of Intl.',
  },
];

const readsDate =
  ':matches(NewExpression[callee.name="Date"], CallExpression[callee.object.name="Date"][callee.property.name="parse"])';
const syntax = [
  {
    selector: [
      `${readsDate} > Literal[value=type(string)][value!=/^\\d{4}-\\d\\d-\\d\\d(T|$)/]`,
      `${readsDate} > TemplateLiteral`,
      `${readsDate} > CallExpression[callee.property.name=/^(format|toLocale)/]`,
    ].join(', '),
    message: 'Phones read ISO dates only: give dayjs the text and its format.',
  },
];

module.exports = { globals, properties, syntax };
