/** LINE's package for browsers leaves the page to sign in: there the app does without. */
export { standIn as provider } from './standIn';
