const { cpSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const { action, removed, withInManifest } = require('./manifest');

const receivers = [
  removed('expo.modules.notifications.service.NotificationsService'),
  {
    $: { 'android:name': 'dorvik.reminders.MissedReminders', 'android:exported': 'false' },
    'intent-filter': [
      {
        action: [
          'expo.modules.notifications.NOTIFICATION_EVENT',
          'android.intent.action.BOOT_COMPLETED',
          'android.intent.action.REBOOT',
          'android.intent.action.QUICKBOOT_POWERON',
          'com.htc.intent.action.QUICKBOOT_POWERON',
          'android.intent.action.MY_PACKAGE_REPLACED',
        ].map(action),
      },
    ],
  },
];

/**
 * Has MissedReminders.java take the place of the notifications' own receiver, whose events these are.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withMissedReminders = (app) =>
  withDangerousMod(withInManifest(app, 'receiver', receivers), [
    'android',
    (step) => {
      const { platformProjectRoot } = step.modRequest;
      const folder = join(platformProjectRoot, 'app/src/main/java/dorvik/reminders');
      cpSync(join(__dirname, 'MissedReminders.java'), join(folder, 'MissedReminders.java'));
      return step;
    },
  ]);

module.exports = { withMissedReminders };
