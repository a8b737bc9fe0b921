/** What phones and stores know the app by. A store keeps it for good: replace it before the first release. */
const appId = 'example.dorvik.companion';

/**
 * Nobody can publish an app under "example".
 *
 * @param {Record<string, string>} settings
 */
const checkAppId = ({ ENVIRONMENT }, id = appId) => {
  if (ENVIRONMENT !== 'stg' && id.startsWith('example.'))
    throw new Error(
      `"${id}" only holds the place of the app's id: write your own into settings/appId.js. Stores keep it for good.`,
    );
};

module.exports = { appId, checkAppId };
