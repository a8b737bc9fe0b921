/*
 * Holds the feature flags in memory and serves them as an Optimizely datafile, so that the app's
 * own client can read them. A change through setFeatureFlag or a reset swaps the flags and raises
 * the revision, and the next request builds the datafile from both. Decisions that the client
 * reports back are kept.
 */
import { fieldsOf, onReset, refuse } from '../../service';
import type { Service } from '../../service';
import { encryptedAppSetting } from './appSettings';
import { keepSent } from './sent';

/**
 * A function, so that each reset starts from a fresh object. Its keys are also the full list of
 * flags: the Flag type and the check in isFlag follow from them.
 */
const firstFlags = () => ({
  skytrail_onboarding: false,
  shopify_integration_enabled: false,
  enable_retainer_story_page: true,
  show_retainer_landing_page: true,
  show_new_survey_ui: true,
});
type Flag = keyof ReturnType<typeof firstFlags>;

let flags = firstFlags();
/**
 * Goes up with each change and also with a reset, where it does not return to 1, so two different
 * states do not share a revision while the process runs.
 */
let revision = 1;
onReset(() => {
  flags = firstFlags();
  revision += 1;
});

export const featureFlags = () => flags;

/**
 * Asks for own keys only, so that an inherited name such as toString does not pass as a flag.
 */
const isFlag = (name: string): name is Flag => Object.hasOwn(flags, name);

export const setFeatureFlag = (name: string, isOn: boolean) => {
  if (!isFlag(name)) return refuse(400, `There is no flag ${name}`);
  // Makes a new object, so whoever got the flags from featureFlags earlier keeps the values of
  // that moment.
  flags = { ...flags, [name]: isOn };
  revision += 1;
};

/** Each flag is rolled out to everybody or to nobody. */
const rolloutOf = (key: string, featureEnabled: boolean) => ({
  id: `rollout-${key}`,
  experiments: [
    {
      id: `rule-${key}`,
      key: `rule-${key}`,
      layerId: `rollout-${key}`,
      status: 'Running',
      audienceIds: [],
      forcedVariations: {},
      variations: [{ id: `variation-${key}`, key: 'everybody', featureEnabled, variables: [] }],
      trafficAllocation: [{ entityId: `variation-${key}`, endOfRange: 10000 }],
    },
  ],
});

/**
 * Each flag points to its rollout through the shared id rollout-key, so both lists must be built
 * from the same keys. A flag that is off still has a rollout for all traffic; its variation just
 * says featureEnabled false.
 */
const datafile = () => ({
  version: '4',
  accountId: 'development',
  projectId: 'development',
  environmentKey: 'development',
  sdkKey: encryptedAppSetting('OPTIMIZELY_SDK_KEY'),
  revision: String(revision),
  anonymizeIP: true,
  botFiltering: false,
  sendFlagDecisions: true,
  attributes: [{ id: 'user-country', key: 'user_country' }],
  events: [],
  audiences: [],
  typedAudiences: [],
  groups: [],
  experiments: [],
  variables: [],
  integrations: [],
  rollouts: Object.entries(flags).map(([key, isOn]) => rolloutOf(key, isOn)),
  featureFlags: Object.keys(flags).map((key) => ({
    id: `flag-${key}`,
    key,
    experimentIds: [],
    rolloutId: `rollout-${key}`,
    variables: [],
  })),
});

export const featureFlagRoutes: Service['routes'] = {
  'GET /outside/optimizely/*file': ({ params }) => {
    const key = encryptedAppSetting('OPTIMIZELY_SDK_KEY');
    // Only the last part of the path counts, so the folders before the file name may be anything.
    if (params.file?.split('/').at(-1) !== `${key}.json`) refuse(403, 'Unknown SDK key');
    return { body: datafile() };
  },
  'POST /outside/optimizely/*rest': ({ body }) => {
    const { visitors } = fieldsOf(body);
    // A body without a list of visitors keeps nothing and is still answered with 204.
    for (const visitor of Array.isArray(visitors) ? visitors : [])
      keepSent('featureFlags', 'decisions', String(fieldsOf(visitor).visitor_id), visitor);
    return { status: 204 };
  },
};
