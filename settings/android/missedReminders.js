const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const { withFile } = require('./files');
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
  withFile(
    withInManifest(app, 'receiver', receivers),
    'java/dorvik/reminders/MissedReminders.java',
    readFileSync(join(__dirname, 'MissedReminders.java'), 'utf8'),
  );

module.exports = { withMissedReminders };
