/** Its provider has no SDK for browsers. */
export { standIn as provider } from './standIn';
