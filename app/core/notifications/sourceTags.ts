/** Marks the app's own reminders among all notifications that reach it. */
export const sourceTags = {
  android: 'dorvik-local-android',
  ios: 'dorvik-local-ios',
} as const;
