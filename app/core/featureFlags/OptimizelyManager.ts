import type { Client } from '@optimizely/optimizely-sdk/universal';

import { Logger } from '@/core/logging/Logger';
import { afterFirstScreen } from '@/core/navigation/firstScreen';

import { startOptimizelyClient } from './optimizelyClient';

export type FeatureFlag =
  | 'skytrail_onboarding'
  | 'shopify_integration_enabled'
  | 'enable_retainer_story_page'
  | 'show_retainer_landing_page'
  | 'show_new_survey_ui';

type Attributes = Readonly<Record<string, string | undefined>>;

/** Whoever waits for the flags goes on without them after this. */
const LONGEST_WAIT = 3000;

let client: Client | undefined;
let starting: Promise<void> | undefined;
const listeners = new Set<() => void>();

const start = async () => {
  try {
    client = await startOptimizelyClient();
    client?.notificationCenter.addNotificationListener('OPTIMIZELY_CONFIG_UPDATE', () =>
      listeners.forEach((listener) => listener()),
    );
    await client?.onReady({ timeout: LONGEST_WAIT });
  } catch (error) {
    Logger.log('The feature flags are late:', error);
  }
};

/** Which features are switched on for whom. */
export const OptimizelyManager = {
  /** Answers at once by the rules that are here; false while there are none, and for nobody. */
  isFeatureEnabled: (flag: FeatureFlag, userId?: string, attributes: Attributes = {}): boolean => {
    if (!client || !userId) return false;
    // The service decides nothing for somebody with an attribute that has no value.
    const given = Object.entries(attributes).filter(([, value]) => value !== undefined);
    return client.isFeatureEnabled(flag, userId, Object.fromEntries(given));
  },

  /** Tells when the rules have come, and when they change. */
  onRules: (listener: () => void): (() => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },

  /** For a decision during the start: loads the flags now instead of after the first screen. */
  whenReady: (): Promise<void> => (starting ??= start()),
};

void afterFirstScreen().then(OptimizelyManager.whenReady);
