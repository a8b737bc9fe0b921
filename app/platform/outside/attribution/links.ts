import { Linking, Platform } from 'react-native';

import { createChannel } from '../shared/createChannel';
import { isRecord, readJson } from '../shared/records';

export type DeepLink = {
  deepLinkStatus: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  isDeferred: boolean;
  data: Record<string, unknown>;
};

export const deepLinks = createChannel<DeepLink>();

/** Links carry texts alone: one of them holds the destination's own parameters. */
const withParams = (data: Record<string, unknown>) => {
  const { app_destination_params: text } = data;
  const params = typeof text === 'string' && readJson(text);
  return isRecord(params) ? { ...data, app_destination_params: params } : data;
};

/** A marketing link names its destination among its parameters; any other link is none of ours. */
export const readDeepLink = (url?: string | null): DeepLink | undefined => {
  const data: Record<string, unknown> = {};
  const query = url?.split('#')[0]?.split('?')[1] ?? '';
  try {
    new URLSearchParams(query).forEach((value, name) => {
      data[name] = value;
    });
  } catch {
    // Phones refuse a badly written "%".
    return undefined;
  }
  return data.deep_link_value
    ? { deepLinkStatus: 'FOUND', isDeferred: false, data: withParams(data) }
    : undefined;
};

/** Whether the app could read the latest link by itself. */
let isRead = false;

const openLink = (url?: string | null) => {
  const link = readDeepLink(url);
  isRead = Boolean(link);
  if (link) deepLinks.send(link);
  return isRead;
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
export const followOpenedLinks = async () => {
  Linking.addEventListener('url', ({ url }) => openLink(url));
  const opened = openLink(await Linking.getInitialURL());
  // Otherwise reloading the page would open the link again.
  if (opened) writeQuery('');
};

const statusOf = (status: unknown): DeepLink['deepLinkStatus'] =>
  status === 'NOT_FOUND' || status === 'ERROR' ? status : 'FOUND';

/** For a link that the service reports. */
export const reportLink = (report: unknown) => {
  if (!isRecord(report)) return;
  deepLinks.send({
    deepLinkStatus: statusOf(report.deepLinkStatus),
    isDeferred: report.isDeferred === true,
    data: isRecord(report.data) ? withParams(report.data) : {},
  });
};

/**
 * For a service that tells of every address that opens the app: also of those that the app has read itself, and
 * of those on which a sign-in elsewhere returns.
 */
export const reportUnreadLink = (report: unknown) => {
  if (!isRecord(report)) return;
  const { isDeferred, data } = report;
  const isOurs = !isRecord(data) || data.deep_link_value || data.media_source;
  if (isDeferred === true || (isOurs && !isRead)) reportLink(report);
};
