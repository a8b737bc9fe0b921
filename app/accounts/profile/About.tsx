import { Page } from '@/components/layout/Page';
import { navigateTo } from '@/core/navigation/navigationService';
import { WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { openWebsitePage } from '@/core/website/openWebsitePage';
import { translations } from '@/localization/translations';

import { PageRow } from './PageRow';

export const About = () => (
  <Page title={translations.about_dorvik}>
    <PageRow
      title={translations.terms_and_conditions}
      onPress={() => void openWebsitePage(WEBVIEW_TYPES.TermsCondition)}
    />
    <PageRow
      title={translations.privacy_policy_big}
      onPress={() => void openWebsitePage(WEBVIEW_TYPES.PrivacyPolicy)}
    />
    <PageRow title={translations.disclaimer_title} onPress={() => navigateTo('Disclaimer')} />
  </Page>
);
