import { Linking, Platform } from 'react-native';

import { deviceStorage } from '../storage/deviceStorage';
import { askService } from './shared/askService';
import type { Answer } from './shared/askService';
import { createChannel } from './shared/createChannel';
import { followDeliveries } from './shared/followDeliveries';
import { installationId } from './shared/installationId';
import { isRecord, readJson } from './shared/records';
import { hasService } from './standIns';

type AttributionSettings = {
  devKey: string;
  appId: string;
  isDebug: boolean;
  /** Whether the install's origin and opened links are handed to the listeners. */
  installConversion?: boolean;
  deepLinks?: boolean;
  /** How many seconds the first report waits for an answer to the system's tracking question. */
  trackingConsentTimeout?: number;
};

export type InstallConversion = { data: Record<string, unknown> };
export type DeepLink = {
  deepLinkStatus: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  isDeferred: boolean;
  data: Record<string, unknown>;
};

const reportedKey = 'attribution_install_reported';

const conversions = createChannel<InstallConversion>();
const deepLinks = createChannel<DeepLink>();

const recordIn = (text: string): unknown => {
  const value = readJson(text);
  return isRecord(value) ? value : text;
};

/** A marketing link names its destination among its parameters; any other link is none of ours. */
export const readDeepLink = (url?: string | null): DeepLink | undefined => {
  const data: Record<string, unknown> = {};
  const query = url?.split('#')[0]?.split('?')[1] ?? '';
  try {
    new URLSearchParams(query).forEach((value, name) => {
      data[name] = name === 'app_destination_params' ? recordIn(value) : value;
    });
  } catch {
    // Phones refuse a badly written "%".
    return undefined;
  }
  return data.deep_link_value ? { deepLinkStatus: 'FOUND', isDeferred: false, data } : undefined;
};

const statusOf = (status: unknown): DeepLink['deepLinkStatus'] =>
  status === 'NOT_FOUND' || status === 'ERROR' ? status : 'FOUND';

const openLink = (url?: string | null) => {
  const link = readDeepLink(url);
  if (link) deepLinks.send(link);
  return Boolean(link);
};

const writeQuery = (query: string) => {
  if (Platform.OS === 'web')
    window.history.replaceState(window.history.state, '', window.location.pathname + query);
};

/** Until the function it gives is called, reloading the browser's page opens this link. */
export const keepLinkInAddress = (link: string) => {
  writeQuery(`?deep_link_value=${encodeURIComponent(link)}`);
  return () => writeQuery('');
};

/** The link that the app was started with, and those that are opened while it runs. */
const followOpenedLinks = async () => {
  Linking.addEventListener('url', ({ url }) => openLink(url));
  const opened = openLink(await Linking.getInitialURL());
  // Otherwise reloading the page would open the link again.
  if (opened) writeQuery('');
};

const receive = ({ content }: Answer) => {
  if (!isRecord(content) || !isRecord(content.data)) return;
  deepLinks.send({
    deepLinkStatus: statusOf(content.deepLinkStatus),
    isDeferred: content.isDeferred === true,
    data: content.data,
  });
};

const consentIsAnswered = async (seconds: number) => {
  const { getTrackingConsent } = await import('../device/trackingConsent');
  const end = performance.now() + seconds * 1000;
  while ((await getTrackingConsent()) === 'not-determined' && performance.now() < end)
    await new Promise((resolve) => setTimeout(resolve, 500));
};

const reportStart = async ({ devKey, appId, isDebug, ...settings }: AttributionSettings) => {
  const isFirstLaunch = (await deviceStorage.getItem(reportedKey)) === null;
  const answer = await askService('attribution', '/starts', {
    body: { installation: await installationId(), devKey, appId, isDebug, isFirstLaunch },
  });
  if (!answer) return;
  await deviceStorage.setItem(reportedKey, 'true');
  if (settings.installConversion !== false && isRecord(answer.conversion))
    conversions.send({ data: answer.conversion });
};

let follows = false;

/** The attribution service: which campaign or link brought people here. */
export const attribution = {
  /**
   * Answers once the start is reported; fails when the service refuses it or is out of reach. Opened
   * links are followed also where the build has no such service, and nothing is reported.
   */
  start: async (settings: AttributionSettings): Promise<string | undefined> => {
    if (!follows && settings.deepLinks !== false) {
      follows = true;
      followDeliveries('attribution', receive);
      void followOpenedLinks();
    }
    if (!hasService('attribution')) return undefined;
    if (!settings.devKey) throw new Error('Attribution has no developer key');
    await consentIsAnswered(settings.trackingConsentTimeout ?? 0);
    await reportStart(settings);
    return 'started';
  },
  getDeviceId: () => installationId(),
  onInstallConversion: (listener: (conversion: InstallConversion) => void) =>
    conversions.listen(listener),
  onDeepLink: (listener: (link: DeepLink) => void) => deepLinks.listen(listener),
};
