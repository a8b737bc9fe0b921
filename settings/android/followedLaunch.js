const { withMainActivity } = require('expo/config-plugins');

const { insertCode } = require('../insertCode');

/**
 * Any web page can have a link of its own making open the app, with extras that would pass for a tapped push.
 * A real push launches the app as its icon does. Browsers mark what a page asks them to open.
 */
const takeNoPushFromLinks = `\
    if (intent.data != null || intent.hasCategory(android.content.Intent.CATEGORY_BROWSABLE)) {
      intent.replaceExtras(android.os.Bundle())
    }`;

const forgetFollowedLaunch = `\
${takeNoPushFromLinks}
    val isFromRecents = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }`;

/** Expo drops what comes while it starts: it gets a push directly, which waits there, and not once more. */
const keepLatestLaunch = `\
  override fun onNewIntent(intent: android.content.Intent) {
${takeNoPushFromLinks}
    setIntent(intent)
    val extras = intent.extras
    if (extras != null && extras.containsKey("google.message_id")) {
      expo.modules.notifications.notifications.NotificationManager.onNotificationResponseFromExtras(extras)
      intent.removeExtra("google.message_id")
    }
    super.onNewIntent(intent)
  }`;

/**
 * Android hands the link or push that launched an activity to it once more when it makes it anew, as after
 * it had ended the app for want of memory, and out of the list of recent apps. One that comes before there are
 * scripts to hear of it waits with the activity.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withLaunchFollowedOnce = (app) =>
  withMainActivity(app, (step) => {
    insertCode(step, 'followed-launch', forgetFollowedLaunch, /super\.onCreate\(/);
    insertCode(step, 'latest-launch', keepLatestLaunch, /^class MainActivity/, 1);
    return step;
  });

module.exports = { withLaunchFollowedOnce };
