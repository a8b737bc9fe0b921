/*
 * Stands in for a customer messaging service. The app posts entries and fetches its deliveries by
 * installation, while a separate route creates customers with an API key. The entries also tell
 * the deliveries module who uses an installation, which decides what the deliveries route hands
 * out later.
 */
import { fieldsOf, refuse } from '../../service';
import type { Service } from '../../service';
import { encryptedAppSetting } from './appSettings';
import { setUser, takeDeliveries } from './deliveries';
import { keepSent } from './sent';

const workspace = () => encryptedAppSetting('MOENGAGE_WORKSPACE_ID');

/**
 * Compares the whole header with what Basic authentication would send for the workspace and each
 * key: workspace "ws" and key "k" make "ws:k", sent as "Basic d3M6aw==".
 */
const mayCreateCustomers = (authorization = '') => {
  const keys = ['MOENGAGE_API_KEY_DEBUG', 'MOENGAGE_API_KEY_RELEASE'].map(encryptedAppSetting);
  return keys.some(
    (key) => authorization === `Basic ${Buffer.from(`${workspace()}:${key}`).toString('base64')}`,
  );
};

export const crmRoutes: Service['routes'] = {
  'POST /outside/crm/entries': ({ body }) => {
    const { entries, installation, ...fields } = fieldsOf(body);
    if (fields.workspace !== workspace()) refuse(401, 'Unknown workspace');
    if (!Array.isArray(entries) || typeof installation !== 'string')
      return refuse(400, 'entries and installation are needed');
    for (const entry of entries) {
      const { kind, name, value, user } = fieldsOf(entry);
      keepSent('crm', String(kind), String(name), { value, user, installation });
      // Ties the installation to an e-mail address, so that deliveries addressed to that person
      // reach it; a logout unties it. Entries are worked through in order, so a logout followed by
      // a new e-mail leaves the new person in place.
      if (kind === 'attribute' && name === 'e-mail') setUser(installation, String(value));
      if (kind === 'logout') setUser(installation, '');
    }
    return { body: { received: entries.length } };
  },
  'GET /outside/crm/deliveries': ({ query }) => ({
    body: { deliveries: takeDeliveries('crm', query.get('installation') ?? '') },
  }),
  'POST /outside/crm/v1/customer/:workspace': ({ params, query, headers, body }) => {
    if (!mayCreateCustomers(headers.authorization)) refuse(401, 'Authentication failed');
    // The workspace has to stand both in the path and in app_id; one of them alone is refused.
    if (params.workspace !== workspace() || query.get('app_id') !== workspace())
      refuse(400, 'The path and app_id must name the workspace');
    const { type, customer_id: id, attributes } = fieldsOf(body);
    if (typeof type !== 'string' || typeof id !== 'string' || !id)
      refuse(400, 'type and customer_id are needed');
    keepSent('crm', 'customer', String(fieldsOf(attributes).email), body);
    return { body: { status: 'success', message: 'Your request has been accepted' } };
  },
};
