import { showToast } from '@/core/messages/showToast';
import { navigateTo } from '@/core/navigation/navigationService';
import type { InboxNotification } from '@/core/records/InboxNotification';
import { store } from '@/core/store/store';
import { openExternalLink } from '@/core/website/externalBrowser';
import { translations } from '@/localization/translations';

import { surveyHost } from './inboxRules';

/** Opens the place where the row's survey is answered. `webLink` is that of its activity. */
export const startSurvey = (row: InboxNotification, webLink?: string | null, source?: string) => {
  const { auth, featureFlag } = store.getState();
  const host = row.context?.survey && surveyHost(auth.treatment, featureFlag.skyTrail);
  const survey = {
    notificationType: row.type,
    notificationSurveyId: row.context?.survey?.survey_id,
  };
  const params = { ...survey, source };

  if (host === 'NewHome')
    // The root's route, its tab and the tab's first screen all bear this name.
    navigateTo('NewHome', { screen: 'NewHome', params: { screen: 'NewHome', params } });
  else if (host === 'TMHome') navigateTo('TMHome', params);
  else if (host === 'TMMyProgress') navigateTo('TMMyProgress', survey);
  else if (host === 'website' && webLink) void openExternalLink(webLink);
  else showToast({ type: 'default', position: 'bottom', content: translations.something_wrong });
};
