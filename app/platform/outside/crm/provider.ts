import { Platform } from 'react-native';
import type { MoEProperties } from 'react-native-moengage';

import { getPushToken } from '../../notifications/localNotifications';
import { isRecord } from '../../shared/records';
import { inTurn } from '../shared/inTurn';
import { listenToPushTaps, reportPushTap } from './pushTaps';
import type { Crm } from './standIn';

type Value = Parameters<MoEProperties['addAttribute']>[1];

const isValue = (value: unknown): value is Value => value !== undefined && value !== null;

/** The package declares its plain objects as `Map`. */
const fieldsIn = (record: unknown, ...path: string[]): Record<string, unknown> => {
  const found = path.reduce((part, name) => (isRecord(part) ? part[name] : undefined), record);
  return isRecord(found) ? found : {};
};

const { start, tell } = inTurn(async (workspace: string) => {
  const sdk = await import('react-native-moengage');
  sdk.default.setEventListener('pushClicked', ({ data }) =>
    reportPushTap(
      Platform.OS === 'ios'
        ? fieldsIn(data.clickAction, 'payload', 'kvPair')
        : fieldsIn(data.payload),
    ),
  );
  // Taps that came before are told now. Android tells of one while the app is in front only where asked to.
  sdk.default.initialize(workspace, new sdk.MoEInitConfig(new sdk.MoEPushConfig(true)));
  return sdk;
});

/** The CRM service through its provider's SDK, whose native half has started with the phone's app. */
export const provider: Crm = {
  start,
  setUniqueId: (id) => tell((sdk) => sdk.default.identifyUser(id)),
  setUserName: (name) => tell((sdk) => sdk.default.setUserName(name)),
  setFirstName: (name) => tell((sdk) => sdk.default.setUserFirstName(name)),
  setLastName: (name) => tell((sdk) => sdk.default.setUserLastName(name)),
  setEmail: (email) => tell((sdk) => sdk.default.setUserEmailID(email)),
  setAttribute: (name, value) => tell((sdk) => sdk.default.setUserAttribute(name, value)),
  trackEvent: (name, attributes = {}) =>
    tell((sdk) => {
      const properties = new sdk.MoEProperties();
      for (const [key, value] of Object.entries(attributes)) {
        if (isValue(value)) properties.addAttribute(key, value);
      }
      sdk.default.trackEvent(name, properties);
    }),
  /** An iPhone's native half takes the token as it comes. */
  registerForPush: async () => {
    await getPushToken().catch(() => undefined);
  },
  setPushToken: (token) => tell((sdk) => sdk.default.passFcmPushToken(token)),
  /** The SDK does so by itself when the app leaves the front. */
  syncInteractionData: () => {},
  showInApp: () => tell((sdk) => sdk.default.showInApp()),
  onPushTap: listenToPushTaps,
  logout: () => tell((sdk) => sdk.default.logout()),
};
