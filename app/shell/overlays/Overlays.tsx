import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { ConnectedTextAlert } from '@/components/dialogs/TextAlert';
import { Analytics } from '@/core/analytics/AnalyticsTracker';
import { startChat } from '@/core/chat/startChat';
import { AppConfig } from '@/core/config/AppConfig';
import { aesDecryption } from '@/core/config/aesDecryption';
import { buildSetting } from '@/core/config/buildSettings';
import { handleSetInstabug } from '@/core/logging/startBugReports';
import { markNotificationAsReadByID } from '@/core/notifications/inboxRequests';
import { NotificationFacade } from '@/core/notifications/NotificationFacade';
import type { ImageAlert, PushPayload } from '@/core/notifications/NotificationFacade';
import { useAppSelector } from '@/core/store/hooks';
import { alignerKeyOf } from '@/core/treatment/rules/aligners';
import { useIsWebPageOpen } from '@/core/website/useIsWebPageOpen';
import { translations } from '@/localization/translations';
import { onAppStateChange } from '@/platform/device/appState';
import { AboveModals } from '@/platform/modals/Modal';
import { BugReportHost } from '@/platform/outside/bugReports/BugReportHost';
import { crm } from '@/platform/outside/crm/crm';
import type { PushTap } from '@/platform/outside/crm/pushTaps';
import { MessengerHost } from '@/platform/outside/messenger/MessengerHost';
import { PlatformHosts } from '@/platform/PlatformHosts';
import { CustomNotificationWebview } from '@/components/dialogs/CustomNotificationWebview';

import { AbsoluteWebview } from '../webViews/AbsoluteWebview';
import { openPushedPage } from '../webViews/knownPages';
import { appStateHandler } from './appStateHandler';
import { CustomAlert } from './CustomAlert';
import { CustomToast } from './CustomToast';
import { ForceUpdate } from './ForceUpdate';
import { NoInternet } from './NoInternet';
import { routePushTap } from './routePushTap';

type Props = {
  isConnected: boolean;
  setIsConnected: (isConnected: boolean) => void;
  hasFirstScreen: boolean;
};

/**
 * Everything that can lie over the screens, later ones above earlier ones, and the outside services
 * that raise some of it.
 */
export const Overlays = ({ isConnected, setIsConnected, hasFirstScreen }: Props) => {
  const imageAlert = useRef<ImageAlert>(null);
  const [url, setUrl] = useState('');
  const [webviewLoading, setWebviewLoading] = useState(true);
  const [webModalVisible, setWebModalVisible] = useState(false);
  const [autoPayload, setAutoPayload] = useState<PushPayload>();
  const isWebPageOpen = useIsWebPageOpen();

  const onPressLink = (link: string) =>
    openPushedPage(link, (page) => {
      setUrl(page);
      setWebviewLoading(true);
      setWebModalVisible(true);
    });

  const onReadNotification = (notificationId: string) =>
    void markNotificationAsReadByID(notificationId);

  const onTapNotificationAlert = () => {
    if (autoPayload?.notification_id) onReadNotification(autoPayload.notification_id);
    setAutoPayload(undefined);
  };

  const onPushTap = useEffectEvent((tap: PushTap) =>
    routePushTap(tap, {
      imageAlert: imageAlert.current,
      openLink: onPressLink,
      showAutoAlert: setAutoPayload,
      isStarting: !hasFirstScreen,
    }),
  );

  // The tap on a campaign's message may have started the app, which then leads to its page.
  useEffect(() => {
    crm.start(aesDecryption(buildSetting('MOENGAGE_WORKSPACE_ID')));
    const stops = [onAppStateChange(appStateHandler), crm.onPushTap((tap) => onPushTap(tap))];
    return () => stops.forEach((stop) => stop());
  }, []);

  // All else waits until people see their first screen.
  useEffect(() => {
    if (!hasFirstScreen) return;
    void NotificationFacade.initSetUp();
    crm.showInApp();
    startChat();
    handleSetInstabug();
    return onAppStateChange((state) => {
      if (state === 'active') void NotificationFacade.clearBadge();
    });
  }, [hasFirstScreen]);

  const aligner = useAppSelector(({ auth }) => auth.treatment && alignerKeyOf(auth.treatment));
  useEffect(() => {
    if (aligner) void NotificationFacade.cancelForOtherAligners(aligner);
  }, [aligner]);

  return (
    <>
      <Analytics />
      <CustomAlert ref={imageAlert} onRead={onReadNotification} />
      {AppConfig.IS_ANDROID && autoPayload && (
        <ConnectedTextAlert
          type="android"
          isVisible
          title={autoPayload.title ?? ''}
          description={autoPayload.message ?? ''}
          primaryText={translations.ok_small}
          secondaryText={translations.cancel}
          onClickPrimary={onTapNotificationAlert}
          onClickSecondary={onTapNotificationAlert}
        />
      )}
      <CustomNotificationWebview
        webModalVisible={webModalVisible}
        webviewLoading={webviewLoading}
        url={url}
        setWebviewLoading={setWebviewLoading}
        setWebModalVisible={setWebModalVisible}
      />
      {/* A web page that is open can be read on. */}
      <NoInternet isVisible={!isConnected && !isWebPageOpen} setNetworkConnected={setIsConnected} />
      <ForceUpdate />
      <AbsoluteWebview />
      <ConnectedTextAlert />
      <MessengerHost />
      <BugReportHost />
      <AboveModals>
        <CustomToast />
        <PlatformHosts />
      </AboveModals>
    </>
  );
};
