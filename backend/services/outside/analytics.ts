/*
 * Stands in for an analytics service: a client fetches its settings with the write key, then posts
 * batches under that key, and each call in a batch is kept with keepSent.
 */
import { fieldsOf, refuse } from '../../service';
import type { Handler, Service } from '../../service';
import { encryptedAppSetting } from './appSettings';
import { keepSent } from './sent';

const settings: Handler = () => ({
  body: {
    integrations: {
      'Segment.io': { apiKey: encryptedAppSetting('SEGMENT_KEY_ANDROID') },
      'Actions Amplitude': {},
    },
  },
});

const receive: Handler = ({ body }) => {
  const { batch, writeKey } = fieldsOf(body);
  const keys = ['SEGMENT_KEY_ANDROID', 'SEGMENT_KEY_IOS'].map(encryptedAppSetting);
  // Either platform's key will do, whichever app sends the batch.
  if (!keys.includes(String(writeKey))) refuse(401, 'Unknown write key');
  if (!Array.isArray(batch)) return refuse(400, 'batch is needed');
  for (const call of batch) {
    const { type, event, name, userId, anonymousId } = fieldsOf(call);
    // The title is the first of these that is there: a call without event or name is listed under
    // its userId, or else its anonymousId.
    keepSent('analytics', String(type), String(event ?? name ?? userId ?? anonymousId), call);
  }
  return { body: { success: true } };
};

/** The client asks for its settings and sends its batches under one address. */
export const analyticsRoutes: Service['routes'] = {
  'GET /outside/segment': settings,
  'GET /outside/segment/*rest': settings,
  'POST /outside/segment': receive,
  'POST /outside/segment/*rest': receive,
};
