import { deviceFacts } from '@/platform/device/deviceFacts';

import { aesDecryption } from './aesDecryption';
import { buildSetting } from './buildSettings';

const { os, brand, model, deviceId, systemName, systemVersion } = deviceFacts;
const environment = buildSetting('ENVIRONMENT');

/** What stands between the base address and a request's path, by service. */
const extensions = {
  CMS: '/cms/v1',
  COUPON: '/coupon-mgmt/v2',
  IMS_V1: '/ims/v1',
  IMS_V2: '/ims/v2',
  UMS_V2: '/ums/v2',
  LEADS_V1: '/dleads/v1',
  LEADS_V2: '/dleads/v2',
  PAYMENT: '/checkout/v2',
  UMS: '/ums/v1',
  SKYTRAIL: '/control-panel/sky-trail',
} as const;

export type ServiceName = keyof typeof extensions;

export const AppConfig = {
  BASE_URL: buildSetting('API_URL'),
  OBT_API_URL: buildSetting('OBT_ASSESSMENT_API_URL'),
  LUMCAL_BASE_URL: buildSetting('LUMCAL_API_URL'),
  ENVIRONMENT_NAME: environment,
  IS_DEV: environment === 'dev',
  /** Still encrypted: it is opened where a request is signed. */
  ASSESSMENT_API_KEY: buildSetting('OBT_ASSESSMENT_API_KEY'),
  DEBUG: buildSetting('ENABLE_LOG') === 'true',
  APP_VERSION: deviceFacts.appVersion,
  BUILD_NUMBER: deviceFacts.buildNumber,
  DEVICE_INFO: [brand, os === 'android' ? model : deviceId, systemName, systemVersion].join(' '),
  /** The back-end knows two kinds of app; the browser's counts as the second. */
  DEVICE_TYPE: os === 'android' ? 'ANDROID' : 'IOS',
  IS_IOS: os === 'ios',
  IS_ANDROID: os === 'android',
  CP_API_ENDPOINT: '/control-panel/v1',
  COUNTRY_IP_API_ENDPOINT: `${buildSetting('COUNTRY_IP_URL')}/json?fields=status,countryCode,country`,
  RECAPTCHA_URL: buildSetting('RECAPTCHA_BASE_URL'),
  get RECAPTCHA_KEY() {
    return aesDecryption(buildSetting('RECAPTCHA_SITE_KEY'));
  },
  IS_RECAPTCHA_ENABLED: buildSetting('ENABLE_RECAPTCHA') === 'true',
  extensions,
  baseApiURL: {
    DEFAULT: buildSetting('API_URL'),
    OBT: buildSetting('OBT_ASSESSMENT_API_URL'),
    LUM_CAL: buildSetting('LUMCAL_API_URL'),
  },
  ERROR_REPORT_SCOPE: {
    AUTH_TOKEN_GENERATE: 'AUTH_TOKEN_GENERATE',
    WEBVIEW_OPEN: 'WEBVIEW_OPEN',
  },
} as const;
