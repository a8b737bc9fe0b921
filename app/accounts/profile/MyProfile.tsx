import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { Page } from '@/components/layout/Page';
import { Colors } from '@/core/constants/Colors';
import { navigateTo } from '@/core/navigation/navigationService';
import { getUserDetails } from '@/core/requests/CoreApi';
import { errorMessageOf } from '@/core/requests/errorRecord';
import { silent, withAlert } from '@/core/requests/onFailure';
import { useSend } from '@/core/requests/useSend';
import { currentSession, isSignedIn } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { openExternalLink } from '@/core/website/externalBrowser';
import { DORVIK_LINE_LINK } from '@/core/website/externalUrls';
import {
  checkShopifyRedirection,
  generateUrlForExternalBrowser,
} from '@/core/website/shopRedirect';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { enableLineSignin } from '../authentication/authenticationRequests';
import { loginWithLine, showLineError } from '../authentication/loginWithLine';
import { findJourney } from './findJourney';
import { menuLook, menuSections } from './menu';
import type { MenuTarget } from './menu';
import { NewTag } from './NewTag';
import { PageRow } from './PageRow';
import { signOutUser } from './signOut';

const backToHome = () => navigateTo('NewHome', { screen: 'NewHome' });

const openWarranty = () => {
  if (checkShopifyRedirection()) void openExternalLink(generateUrlForExternalBrowser('warranty'));
  else navigateTo('WarrantyRedirection', { source: 'MyProfile', entryPoint: 'Profile' });
};

/** Marks what the person has not looked at yet. */
const RedDot = ({ count }: { count: number }) => (
  <View accessibilityLabel={String(count)} style={styles.dot} />
);

/** The profile tab: everything about the account, and the way into the treatment. */
export const MyProfile = () => {
  const user = useAppSelector(({ auth }) => auth.user);
  const countryCode = useAppSelector(({ auth }) => auth.countryDetails.countryCode);
  const unreadCount = useAppSelector(({ utility }) => utility.notificationCount);
  const [hasNewTag, setHasNewTag] = useState(false);
  const [isLineLinked, setIsLineLinked] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { send, isSending } = useSend();

  useFocusEffect(
    useCallback(() => {
      const refresh = async () => {
        setHasNewTag((await Storage._retrieveDataItem('new_tag_enabled')) !== true);
        if (!isSignedIn()) return;
        setIsRefreshing(true);
        // A menu that is known stays as it is, also after one of its pages has saved something.
        await getUserDetails(store.getState().auth.user.id ? silent : withAlert);
        setIsRefreshing(false);
      };
      bugReports.setScreen('My Profile');
      void refresh();
    }, []),
  );

  const handleLineLogin = async () => {
    const session = currentSession();
    const accessToken = await loginWithLine();
    if (!accessToken || session !== currentSession()) return;
    await send(() => enableLineSignin(user.id ?? '', { accessToken }), {
      onSuccess: () => setIsLineLinked(true),
      onFailure: (error) => showLineError(errorMessageOf(error?.details)),
    });
  };

  const openJourney = () =>
    void send(() => findJourney(({ name, params }) => navigateTo(name, params)), {
      leadOn: (open) => open(),
    });

  const askToSignOut = () =>
    showSystemAlert({
      title: '',
      message: translations.are_you_sure_to_signout,
      buttons: [
        { text: translations.no, style: 'cancel' },
        { text: translations.yes, onPress: () => void send(() => signOutUser()) },
      ],
    });

  const open = (target: MenuTarget) => {
    switch (target) {
      case 'Treatment Monitoring':
        return openJourney();
      case 'Notifications':
      case 'ReferAFriend':
        return navigateTo(target);
      case 'WarrantyRedirection':
        return openWarranty();
      case 'LINE account':
        return void openExternalLink(DORVIK_LINE_LINK);
      case 'LINE sign-in':
        return void handleLineLogin();
      case 'Sign out':
        return askToSignOut();
      default:
        return navigateTo(target, { source: 'MyProfile' });
    }
  };

  const markOf = (target: MenuTarget) => {
    if (target === 'ReferAFriend' && hasNewTag) return <NewTag />;
    return target === 'Notifications' && unreadCount > 0 && <RedDot count={unreadCount} />;
  };

  const sections = menuSections({
    user,
    countryCode,
    isLineLinked: isLineLinked || Boolean(user.lineId),
  });
  return (
    <Page
      title={translations.profile}
      onBack={backToHome}
      // A menu that is known shows at once; what has changed meanwhile comes by itself.
      isLoading={isSending || (isRefreshing && !user.id)}
    >
      {sections.map((targets, index) => (
        <View key={index} style={index > 0 && styles.nextSection}>
          {targets.map((target) => (
            <PageRow
              key={target}
              title={translations[menuLook[target].title]}
              icon={menuLook[target].icon}
              mark={markOf(target)}
              isLast={target === targets.at(-1)}
              onPress={() => open(target)}
            />
          ))}
        </View>
      ))}
    </Page>
  );
};

const styles = ScaledSheet.create({
  nextSection: { borderTopWidth: 12, borderTopColor: Colors.WHITE_SMOKE },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.PERSIAN_RED },
});
