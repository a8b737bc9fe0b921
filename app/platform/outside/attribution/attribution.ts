import { hasService, usesSdk } from '../services';
import { conversions } from './installs';
import { deepLinks, followOpenedLinks } from './links';
import { provider } from './provider';
import { standIn } from './standIn';
import type { AttributionSettings } from './standIn';

const service = usesSdk('attribution') ? provider : standIn;

/** The attribution service: which campaign or link brought people here. */
export const attribution = {
  /**
   * Answers once the start is reported; fails when the service refuses it or is out of reach. Opened
   * links are followed also where the build has no such service, and nothing is reported.
   */
  start: async (settings: AttributionSettings): Promise<string | undefined> => {
    const opening = followOpenedLinks();
    if (!hasService('attribution')) return undefined;
    // A link that started the app is read before the service reports it too.
    await opening;
    return service.start(settings);
  },
  getDeviceId: service.getDeviceId,
  onInstallConversion: conversions.listen,
  onDeepLink: deepLinks.listen,
};
