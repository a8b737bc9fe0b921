import { deviceStorage } from '../../storage/deviceStorage';
import { askService } from '../shared/askService';
import { followDeliveries } from '../shared/followDeliveries';
import { installationId } from '../shared/installationId';
import { reportInstall } from './installs';
import { reportLink } from './links';

export type AttributionSettings = {
  devKey: string;
  appId: string;
  isDebug: boolean;
  /** How many seconds the first report waits for an answer to the system's tracking question. */
  trackingConsentTimeout: number;
};

const reportedKey = 'attribution_install_reported';

const consentIsAnswered = async (seconds: number) => {
  const { getTrackingConsent } = await import('../../device/trackingConsent');
  const end = performance.now() + seconds * 1000;
  while ((await getTrackingConsent()) === 'not-determined' && performance.now() < end)
    await new Promise((resolve) => setTimeout(resolve, 500));
};

const reportStart = async ({ devKey, appId, isDebug }: AttributionSettings) => {
  const isFirstLaunch = (await deviceStorage.getItem(reportedKey)) === null;
  const answer = await askService('attribution', '/starts', {
    body: { installation: await installationId(), devKey, appId, isDebug, isFirstLaunch },
  });
  if (!answer) return;
  await deviceStorage.setItem(reportedKey, 'true');
  reportInstall(answer.conversion);
};

let follows = false;

/** The attribution service as the development back-end stands in for it. */
export const standIn = {
  start: async (settings: AttributionSettings): Promise<string> => {
    if (!follows) {
      follows = true;
      followDeliveries('attribution', ({ content }) => reportLink(content));
    }
    await consentIsAnswered(settings.trackingConsentTimeout);
    await reportStart(settings);
    return 'started';
  },
  getDeviceId: (): Promise<string> => installationId(),
};

export type Attribution = typeof standIn;
