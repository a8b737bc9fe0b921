/** The provider's package for browsers only fetches a script from its own servers: there the app does without. */
export { standIn as provider } from './standIn';
