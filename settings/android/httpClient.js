const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { withMainApplication } = require('expo/config-plugins');

const { insertCode } = require('../insertCode');
const { withFile } = require('./files');

const makeClient = `\
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(
      dorvik.requests.HttpClient()
    )`;

/**
 * Has HttpClient.java make the client of all requests.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withHttpClient = (app) =>
  withFile(
    withMainApplication(app, (step) =>
      insertCode(step, 'http-client', makeClient, /loadReactNative\(this\)/),
    ),
    'java/dorvik/requests/HttpClient.java',
    readFileSync(join(__dirname, 'HttpClient.java'), 'utf8'),
  );

module.exports = { withHttpClient };
