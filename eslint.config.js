const expo = require('eslint-config-expo/flat');

const landingTaken = require('./scripts/landingTaken');
const phoneLimits = require('./scripts/phoneLimits');

/** Which features a feature may import from. What more than one needs mostly belongs below them all. */
const uses = {
  accounts: ['shop'],
  treatment: [],
  appointments: [],
  assessment: ['accounts'],
  journey: ['accounts', 'appointments', 'assessment', 'home'],
  habits: [],
  shop: [],
  referral: [],
  warranty: [],
  retainers: [],
  home: ['accounts', 'shop', 'treatment'],
  staff: [],
};
const features = Object.keys(uses);
const app = (...folders) => folders.map((folder) => `./app/${folder}`);

// Imports point one way: localization and platform <- core <- components <- features <- shell.
const zones = [
  {
    target: app('localization', 'platform'),
    from: app('core', 'components', 'shell', ...features),
    message: 'localization and platform stand below everything else.',
  },
  {
    target: app('core'),
    from: app('components', 'shell', ...features),
    message: 'core has no screens and knows none.',
  },
  {
    target: app('components'),
    from: app('shell', ...features),
    message: 'shared components know no feature.',
  },
  ...features.map((feature) => ({
    target: `./app/${feature}`,
    from: app('shell', ...features.filter((other) => ![feature, ...uses[feature]].includes(other))),
    message: `eslint.config.js lists what ${feature} may use.`,
  })),
  {
    target: './app/**/!(*.test).{ts,tsx}',
    from: ['./backend', './e2e'],
    message: 'the development back-end and the journeys never ship with the app.',
  },
];

const refusedSyntax = [
  {
    selector: 'JSXAttribute[name.name="accessibilityState"]',
    message: 'It never reaches a browser: aria-selected, aria-expanded and the like do.',
  },
  {
    selector:
      'JSXElement[openingElement.name.name=/^(View|ScrollView|Pressable)$/] > JSXExpressionContainer > Literal[raw=/^.\\s+.$/]',
    message: 'A phone draws no text outside a Text, not even a blank.',
  },
  {
    selector:
      ':matches(CallExpression[callee.object.name="StyleSheet"], JSXAttribute[name.name=/style$/i]) Property[key.name="fontFamily"]',
    message: 'Browsers and Android need its weight: use a ScaledSheet, or inFont.',
  },
  {
    selector: 'CallExpression[callee.property.name=/^(format|toLocale(Date|Time)?String)$/]',
    message:
      'People read formatDate (localization/dates), all else englishDate (localization/dayjs).',
  },
];

const replacedComponents = [
  ['Modal', 'iOS drops a second one. Use app/platform/modals/Modal.'],
  ['KeyboardAvoidingView', 'It leaves a gap on Android. Use app/platform/input/keyboard.'],
  ['TextInput', 'In a modal it loses the cursor. Use app/platform/input/TextInput.'],
  ['StatusBar', 'An iPhone does not heed it. Use app/platform/screen/StatusBar.'],
].map(([component, message]) => ({ name: 'react-native', importNames: [component], message }));

module.exports = [
  ...expo,
  { ignores: ['dist/**', 'android/**', 'ios/**', 'node_modules/**'] },
  {
    files: ['**/*.{ts,tsx}'],
    settings: { 'import/resolver': { typescript: { project: './tsconfig.json' } } },
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', ['parent', 'sibling']],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          pathGroupsExcludedImportTypes: [],
          'newlines-between': 'always',
        },
      ],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      '@typescript-eslint/consistent-type-imports': 'error',
      // A record's type is named after the reader that it comes from.
      '@typescript-eslint/no-empty-object-type': [
        'error',
        { allowInterfaces: 'with-single-extends' },
      ],
      'react-hooks/exhaustive-deps': 'error',
      // The types say the same, and reading every import again takes half of lint's time.
      'import/namespace': 'off',
      'no-console': 'error',
      // Fonts, pictures and the like come by require().
      '@typescript-eslint/no-require-imports': [
        'error',
        { allow: ['\\.(gif|jpg|mp4|png|ttf|wasm|webm|webp|woff2)$'] },
      ],
    },
  },
  {
    files: ['app/**/*.{ts,tsx}'],
    ignores: ['**/*.test.{ts,tsx}'],
    plugins: { app: { rules: { 'landing-taken': landingTaken } } },
    rules: {
      'app/landing-taken': 'error',
      '@typescript-eslint/consistent-type-assertions': ['error', { assertionStyle: 'never' }],
      'no-restricted-syntax': ['error', ...refusedSyntax],
    },
  },
  {
    // What phones run, as opposed to the browser's own files and the tests.
    files: ['app/**/*.{ts,tsx}'],
    ignores: ['**/*.{test,web}.{ts,tsx}'],
    rules: {
      'no-restricted-globals': ['error', ...phoneLimits.globals],
      'no-restricted-properties': ['error', ...phoneLimits.properties],
      'no-restricted-syntax': ['error', ...refusedSyntax, ...phoneLimits.syntax],
    },
  },
  {
    files: ['app/localization/{dates,dayjs}.ts'],
    rules: { 'no-restricted-syntax': 'off' },
  },
  {
    files: ['app/**/*.{ts,tsx}'],
    ignores: [
      '**/*.test.{ts,tsx}',
      'app/platform/input/{keyboard,TextInput}.tsx',
      'app/platform/screen/StatusBar.tsx',
    ],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        ...replacedComponents,
        {
          name: 'react-native-keyboard-controller',
          message: 'The browser would load it too. Use app/platform/input/keyboard.',
        },
      ],
    },
  },
  {
    files: ['settings/**', '*.js'],
    languageOptions: {
      globals: {
        __dirname: 'readonly',
        Buffer: 'readonly',
        module: 'writable',
        process: 'readonly',
      },
    },
  },
  {
    files: ['backend/**/*.ts'],
    ignores: ['backend/clock.ts', '**/*.test.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: [
            'MemberExpression[object.name="Date"][property.name="now"]',
            'NewExpression[callee.name="Date"][arguments.length!=1]',
            'CallExpression[callee.name="Date"]',
            'MemberExpression[property.name=/^([gs]et(FullYear|Month|Date|Day|Hours|Minutes)|to(Locale)?(Date|Time)String)$/]',
            'ImportDeclaration[source.value=/^dayjs/]',
          ].join(),
          message: "That is the machine's time or zone: backend/clock.ts has the person's.",
        },
      ],
    },
  },
  {
    files: ['e2e/**/*.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'CallExpression[callee.property.name="waitForFunction"][arguments.0.type=/^(Template)?Literal$/]',
          message: "The page's content security policy refuses it a text: use untilTrue.",
        },
      ],
    },
  },
  {
    files: ['backend/**', 'scripts/**', 'e2e/**'],
    rules: { 'no-console': 'off' },
  },
];
