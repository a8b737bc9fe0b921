import type { JsonMap, SegmentClient } from '@segment/analytics-react-native';
import { useEffect } from 'react';
import type { ReactNode } from 'react';

import { Logger } from '@/core/logging/Logger';
import { SentryService } from '@/core/logging/SentryService';
import { firstScreenIsDrawn } from '@/core/navigation/drawnScreen';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { isSignedIn } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import { createHash } from '@/core/website/createHash';

import { startSegmentClient } from './segmentClient';

export type Properties = Readonly<Record<string, unknown>>;

/** A start that gets stuck on its way to a screen is worth analysing too. */
const LONGEST_START = 10_000;

let isStarted = false;
let handOver: (client: Promise<SegmentClient | undefined>) => void = () => {};
/** The end of the last call: each waits for the one before it, the first for the client. */
let last = new Promise<SegmentClient | undefined>((resolve) => {
  handOver = resolve;
});

const send = (call: (client: SegmentClient) => Promise<void>) => {
  last = last.then(async (client) => {
    try {
      if (client) await call(client);
    } catch (error) {
      Logger.log('An analytics call failed:', error);
    }
    return client;
  });
};

const start = async () => {
  try {
    await afterFirstScreen();
    const client = await startSegmentClient();
    // The app may have been closed before the last sign-out got through.
    if (client?.userInfo.get().userId && !isSignedIn()) await client.reset();
    return client;
  } catch (error) {
    Logger.log('Analytics did not start:', error);
    return undefined;
  }
};

/** As the service will read it: without what JSON cannot hold. */
const asJson = (properties: Properties): JsonMap => JSON.parse(JSON.stringify(properties));

/**
 * The analytics service. Calls may be made at any time and keep their order; people are known to it
 * by the digest of their e-mail, never by the e-mail.
 */
export const Segment = {
  track: (name: string, properties: Properties = {}) => {
    const content = { ...properties };
    send(async (client) => {
      const stored = await Storage._retrieveDataItem('appsflyer_device_id');
      const AppsFlyer = { appsFlyerId: String(stored ?? '') };
      await client.track(name, asJson(content), (event) => ({
        ...event,
        integrations: { ...event.integrations, AppsFlyer },
      }));
    });
    SentryService.addBreadcrumb('Event', name);
  },

  identifyAnonymousUser: (traits: Properties) => {
    const content = { ...traits };
    send(async (client) => {
      // Until the sign-out gets here, the service would take this for what has become of the person who leaves.
      if (!client.userInfo.get().userId) await client.identify(undefined, asJson(content));
    });
  },

  identify: (email: string | undefined, traits: Properties) => {
    if (!email) return;
    const content = { ...traits };
    Segment.alias(email);
    send((client) => client.identify(createHash(email), asJson(content)));
  },

  screen: (name: string, properties: Properties = {}) => {
    const content = { ...properties };
    send((client) => client.screen(name, asJson(content)));
    SentryService.addBreadcrumb('Screen', name);
  },

  alias: (email: string) => send((client) => client.alias(createHash(email))),

  handleLogout: () =>
    send(async (client) => {
      // Not waited for: what is queued carries its user, and sending can take long.
      void client.flush();
      await client.reset();
    }),

  handleLogin: (email: string) => Segment.alias(email),
};

/** Connects the analytics service once the first screen is there. The app is drawn meanwhile. */
export const SegmentProvider = ({ children }: { children: ReactNode }) => {
  useEffect(() => {
    if (!isStarted) handOver(start());
    isStarted = true;
    const timer = setTimeout(firstScreenIsDrawn, LONGEST_START);
    return () => clearTimeout(timer);
  }, []);
  return children;
};
