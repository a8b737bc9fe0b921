import { navigateTo } from '@/core/navigation/navigationService';
import { useAppDispatch } from '@/core/store/hooks';
import { externalUrlGenerator, WEBVIEW_TYPES } from '@/core/website/externalUrls';
import type { WebViewType } from '@/core/website/externalUrls';
import { translations } from '@/localization/translations';
import { setBlogWebView } from '@/shell/commonActions';
import type { ScreenProps } from '@/shell/ScreenProps';

import { PageRow } from './PageRow';
import { ProfilePage } from './ProfilePage';

export const About = ({ navigation }: ScreenProps) => {
  const dispatch = useAppDispatch();

  const openPage = async (kind: WebViewType) => {
    const url = await externalUrlGenerator(kind);
    void dispatch(setBlogWebView({ url, toWebsite: kind, visible: true }));
  };

  return (
    <ProfilePage title={translations.about_dorvik} onBack={() => navigation.goBack()}>
      <PageRow
        title={translations.terms_and_conditions}
        onPress={() => void openPage(WEBVIEW_TYPES.TermsCondition)}
      />
      <PageRow
        title={translations.privacy_policy_big}
        onPress={() => void openPage(WEBVIEW_TYPES.PrivacyPolicy)}
      />
      <PageRow title={translations.disclaimer_title} onPress={() => navigateTo('Disclaimer')} />
    </ProfilePage>
  );
};
