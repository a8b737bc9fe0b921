const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { CodeGenerator, IOSConfig, withAppDelegate, withInfoPlist } = require('expo/config-plugins');

const { hasSdk } = require('../sdks');
const { decrypted } = require('../settings');

/**
 * Starts the campaigns' SDK with the phone's app: a message may start it too.
 *
 * @param {import('expo/config').ExpoConfig} app
 * @param {Readonly<Record<string, string>>} settings
 */
const withCampaigns = (app, settings) => {
  if (!hasSdk(settings, 'crm', 'ios')) return app;
  const workspace = decrypted(settings, 'MOENGAGE_WORKSPACE_ID');
  const dataCenter = Number(settings.MOENGAGE_DATA_CENTER);
  const withSettings = withInfoPlist(app, (step) => {
    step.modResults.MoEngage = {
      WorkspaceId: workspace,
      DataCenter: dataCenter,
      IsTestEnvironment: false,
      IsSdkAutoInitialisationEnabled: false,
    };
    // Otherwise the SDK would put itself between the phone and the notifications' package.
    step.modResults.MoEngageAppDelegateProxyEnabled = false;
    return step;
  });
  const withCode = IOSConfig.XcodeProjectFile.withBuildSourceFile(withSettings, {
    filePath: 'Campaigns.swift',
    contents: readFileSync(join(__dirname, 'Campaigns.swift'), 'utf8'),
    overwrite: true,
  });
  return withAppDelegate(withCode, (step) => {
    const { contents } = step.modResults;
    const anchor = /return super\.application\(application, didFinishLaunchingWithOptions/;
    step.modResults.contents = CodeGenerator.mergeContents({
      src: contents,
      newSrc: '    Campaigns.start()',
      tag: 'campaigns',
      anchor,
      offset: 0,
      comment: '//',
    }).contents;
    return step;
  });
};

module.exports = { withCampaigns };
