/*
 * Answers the app's report of a start with conversion data and hands out deliveries that wait for
 * an installation. Both work on the store in the deliveries module.
 */
import { fieldsOf, refuse } from '../../service';
import type { Service } from '../../service';
import { encryptedAppSetting } from './appSettings';
import { installLinkOf, takeDeliveries } from './deliveries';
import { keepSent } from './sent';

export const attributionRoutes: Service['routes'] = {
  'POST /outside/attribution/starts': ({ body }) => {
    const { devKey, appId, isFirstLaunch, installation } = fieldsOf(body);
    if (
      devKey !== encryptedAppSetting('APPSFLYER_DEV_KEY') ||
      appId !== encryptedAppSetting('APPSFLYER_APP_ID')
    )
      refuse(401, 'Unknown developer key or app');
    const isFirst = isFirstLaunch === true;
    keepSent('attribution', 'start', isFirst ? 'First start after the install' : 'Start', body);
    // Only a first start looks for an install link. A link without fields counts as organic, and
    // status and is_first_launch are spread after the link, so its own fields cannot replace them.
    const link = isFirst ? fieldsOf(fieldsOf(installLinkOf(String(installation))).data) : {};
    const status = Object.keys(link).length ? 'Non-organic' : 'Organic';
    return { body: { conversion: { ...link, status, is_first_launch: isFirst } } };
  },
  'GET /outside/attribution/deliveries': ({ query }) => ({
    body: { deliveries: takeDeliveries('attribution', query.get('installation') ?? '') },
  }),
};
