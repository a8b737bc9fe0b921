/** The provider's SDK for browsers needs a script from its own servers: there the app follows links alone. */
export { standIn as provider } from './standIn';
