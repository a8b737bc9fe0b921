import { Linking, Platform } from 'react-native';

import { createQueue } from '../../shared/createQueue';
import { isRecord, readJson } from '../../shared/records';

export type DeepLink = {
  deepLinkStatus: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  isDeferred: boolean;
  data: Record<string, unknown>;
};

export const deepLinks = createQueue<DeepLink>();

/** Links carry texts alone: one of them holds the destination's own parameters. */
const withParams = (data: Record<string, unknown>) => {
  const { app_destination_params: text } = data;
  const params = typeof text === 'string' && readJson(text);
  return isRecord(params) ? { ...data, app_destination_params: params } : data;
};

/** The names under which the service reports where a link was found. */
const withSource = (data: Record<string, unknown>) => ({
  ...(data.pid !== undefined && { media_source: data.pid }),
  ...(data.c !== undefined && { campaign: data.c }),
  ...data,
});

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
    ? { deepLinkStatus: 'FOUND', isDeferred: false, data: withParams(withSource(data)) }
    : undefined;
};

/**
 * Phone and SDK both report most links, in either order; `latest` lets the second report be ignored. `isTold` is
 * whether the phone has reported it. The destination of a link that only the SDK can read comes with its report.
 */
let latest: { destination: unknown; isTold: boolean } | undefined;
/** Earlier destinations, which the SDK may report late: only the phone's report opens them again. */
const earlier = new Set<unknown>();

const destinationOf = ({ data }: DeepLink) => data.deep_link_value ?? '';

/** Gives whether the app could read the address by itself. */
const openLink = (url?: string | null) => {
  if (!url) return false;
  const link = readDeepLink(url);
  const destination = link && destinationOf(link);
  const isOpen = latest?.isTold === false && latest.destination === destination;
  earlier.add(latest?.destination).delete(destination);
  latest = { destination, isTold: true };
  if (link && !isOpen) deepLinks.send(link);
  return link !== undefined;
};

const openReported = (link: DeepLink) => {
  const destination = destinationOf(link);
  if (latest?.destination === destination) return;
  const isUnread = latest?.isTold === true && latest.destination === undefined;
  if (!isUnread && earlier.has(destination)) return;
  latest = { destination, isTold: isUnread };
  deepLinks.send(link);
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

const openLaunch = async () => {
  const opened = openLink(await Linking.getInitialURL());
  // Otherwise reloading the page would open the link again.
  if (opened) writeQuery('');
};

let isFollowing = false;
let opening: Promise<void> | undefined;

/**
 * Android may close the app's window and keep its scripts: the next window can have a link of its own. An iPhone would
 * then tell the first one again.
 */
export const beginWindow = () => {
  if (Platform.OS === 'android') opening = undefined;
};

/** The link that opened the app's window, and those that are opened while it is there. */
export const followOpenedLinks = () => {
  if (!isFollowing) Linking.addEventListener('url', ({ url }) => openLink(url));
  isFollowing = true;
  return (opening ??= openLaunch());
};

const statusOf = (status: unknown): DeepLink['deepLinkStatus'] =>
  status === 'NOT_FOUND' || status === 'ERROR' ? status : 'FOUND';

const readReport = (report: unknown): DeepLink | undefined =>
  isRecord(report)
    ? {
        deepLinkStatus: statusOf(report.deepLinkStatus),
        isDeferred: report.isDeferred === true,
        data: isRecord(report.data) ? withParams(report.data) : {},
      }
    : undefined;

/** For a link that the service reports. */
export const reportLink = (report: unknown) => {
  const link = readReport(report);
  if (link) deepLinks.send(link);
};

/**
 * For a service that tells of every address that opens the app: also of those that the app reads itself, and of
 * those on which a sign-in elsewhere returns.
 */
export const reportOpenedLink = (report: unknown) => {
  const link = readReport(report);
  if (!link) return;
  const { deepLinkStatus, isDeferred, data } = link;
  const isFound = deepLinkStatus === 'FOUND';
  // What the phone could read is open, although the service failed at it.
  if (isDeferred || (!isFound && !latest?.destination)) deepLinks.send(link);
  else if (isFound && (data.deep_link_value || data.media_source)) openReported(link);
};
