const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Puts receivers or services into the app's manifest, in place of those of the same names.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {'receiver' | 'service'} kind
 */
const withInManifest = (app, kind, elements) =>
  withAndroidManifest(app, (step) => {
    step.modResults = AndroidConfig.Manifest.ensureToolsAvailable(step.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(step.modResults);
    const ours = elements.map(({ $ }) => $['android:name']);
    const others = (application[kind] ?? []).filter(({ $ }) => !ours.includes($['android:name']));
    application[kind] = [...others, ...elements];
    return step;
  });

/** Keeps out what a package's own manifest would add. */
const removed = (name) => ({ $: { 'android:name': name, 'tools:node': 'remove' } });

const action = (name) => ({ $: { 'android:name': name } });

module.exports = { action, removed, withInManifest };
