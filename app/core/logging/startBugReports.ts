import { AppConfig } from '@/core/config/AppConfig';
import { aesDecryption } from '@/core/config/aesDecryption';
import { buildSetting } from '@/core/config/buildSettings';
import { Storage } from '@/core/storage/Storage';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { allowAttachments } from './allowAttachments';

/**
 * Tells people once for each installation how to report a problem. At the very first start they have
 * the introduction and the consent to get through before.
 */
export const showInstabugGuide = async () => {
  bugReports.showWelcomeMessage('disabled');
  if (!(await Storage._retrieveDataItem('privacy_policy_accepted'))) return;
  if (await Storage._retrieveDataItem('instabug_guided')) return;
  bugReports.showWelcomeMessage('live');
  await Storage._storeDataItem('instabug_guided', true);
};

export const handleSetInstabug = () => {
  const token = AppConfig.IS_IOS ? 'INSTABUG_APP_TOKEN_IOS' : 'INSTABUG_APP_TOKEN_ANDROID';
  bugReports.start({
    token: aesDecryption(buildSetting(token)),
    invokedBy: ['screenshot', 'shake'],
  });
  bugReports.setReproSteps(true);
  void showInstabugGuide();
  bugReports.setViewHierarchy(true);
  bugReports.setWelcomeTexts({
    title: translations.instabug_welcome_step_title,
    reportStep: translations.instabug_report_step_description,
  });
  allowAttachments(true);
  bugReports.setCommentRequired(true);
};
