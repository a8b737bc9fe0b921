import { hasService, usesSdk } from '../services';
import { conversions } from './installs';
import type { InstallConversion } from './installs';
import { deepLinks, followOpenedLinks } from './links';
import type { DeepLink } from './links';
import { provider } from './provider';
import { standIn } from './standIn';
import type { AttributionSettings } from './standIn';

const service = usesSdk('attribution') ? provider : standIn;

let opening: Promise<void> | undefined;

/** The attribution service: which campaign or link brought people here. */
export const attribution = {
  /**
   * Answers once the start is reported; fails when the service refuses it or is out of reach. Opened
   * links are followed also where the build has no such service, and nothing is reported.
   */
  start: async (settings: AttributionSettings): Promise<string | undefined> => {
    opening ??= followOpenedLinks();
    if (!hasService('attribution')) return undefined;
    if (!settings.devKey) throw new Error('Attribution has no developer key');
    // A link that started the app is read before the service reports it too.
    await opening;
    return service.start(settings);
  },
  getDeviceId: () => service.getDeviceId(),
  onInstallConversion: (listener: (conversion: InstallConversion) => void) =>
    conversions.listen(listener),
  onDeepLink: (listener: (link: DeepLink) => void) => deepLinks.listen(listener),
};
