import { RuleTester } from 'eslint';

import landingTaken from './landingTaken';

const languageOptions = { parserOptions: { ecmaFeatures: { jsx: true } } };
const withImport = (code: string) =>
  `import { land, navigateToHomeScreen as toHome } from '@/core/navigation/landings'; ${code}`;

new RuleTester({ languageOptions }).run('landing-taken', landingTaken, {
  valid: [
    'land(toHome())',
    'const landing = () => toHome()',
    'const table = { survey: () => toHome() }',
    '<Page onBack={() => land(toHome())} />',
    'const decide = (isNew) => { return isNew ? toHome() : null }',
  ].map(withImport),
  invalid: [
    'toHome()',
    'const goHome = () => { toHome() }',
    'void toHome()',
    'isNew && toHome()',
    '<Page onBack={() => toHome()} />',
    '<Page onBack={toHome} />',
    '<Page onBack={isNew ? toHome : undefined} />',
    '<Page onBack={() => { if (isNew) return toHome() }} />',
    'const goHome = () => toHome(); <Page onBack={goHome} />',
    'send({ leadOn: () => isNew ? toHome() : undefined })',
  ].map((code) => ({ code: withImport(code), errors: [{ messageId: 'dropped' }] })),
});
