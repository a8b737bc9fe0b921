import { useState } from 'react';
import type { ReactElement, ReactNode } from 'react';

import { CustomNotificationWebview } from '@/components/dialogs/CustomNotificationWebview';
import { markNotificationAsReadByID } from '@/core/notifications/inboxRequests';
import type { Id } from '@/core/records/Id';
import type { InboxNotification } from '@/core/records/InboxNotification';
import { isBody } from '@/core/requests/answers';
import { useSend } from '@/core/requests/useSend';
import { openSkyTrail } from '@/core/skyTrail/openSkyTrail';
import { fetchSkyTrailToken } from '@/core/skyTrail/useAuthHook';
import { store } from '@/core/store/store';
import { fetchUserActivity } from '@/core/treatment/surveys';

import { opensSkyTrail } from './inboxRules';
import { NotificationRow } from './NotificationRow';
import { startSurvey } from './startSurvey';

type Actions = {
  renderList: (row: InboxNotification) => ReactElement;
  clearSelectedNotification: () => void;
  /** A tap waits for the server to say where it leads. */
  isBusy: boolean;
};

type Props = {
  /** Handed on with a survey. */
  source?: string;
  /** The server has marked it. */
  onNotificationRead: (row: InboxNotification) => void;
  children: (actions: Actions) => ReactNode;
};

/** Draws the rows of an inbox, and does what a tap on them means. */
export const NotificationActionsProvider = ({ source, onNotificationRead, children }: Props) => {
  const [selectedId, setSelectedId] = useState<Id>();
  const [page, setPage] = useState({ url: '', isVisible: false, isLoading: false });
  const { send, isSending } = useSend();

  const handleOnPressNotification = async (row: InboxNotification) => {
    setSelectedId(row.id);
    if (!row.is_read && isBody(await markNotificationAsReadByID(row.id))) onNotificationRead(row);

    const { auth, featureFlag } = store.getState();
    if (!opensSkyTrail(row, auth.treatment, featureFlag.skyTrail)) return;
    const open = (token?: string) => openSkyTrail(auth.user.countryId, auth.user.language, token);
    await send(fetchSkyTrailToken, { onSuccess: open, onFailure: () => open() });
  };

  const onPressSurveyHandler = (row: InboxNotification) => {
    const { survey } = row.context;
    void send(async () => survey && fetchUserActivity(survey.survey_id, survey.type), {
      onSuccess: (activity) => startSurvey(row, activity?.web_link, source),
      // The sheet asks again, and says so if it fails.
      onFailure: () => startSurvey(row, undefined, source),
    });
  };

  const showWebModal = (url: string) => setPage({ url, isVisible: true, isLoading: true });

  const renderList = (row: InboxNotification) => (
    <NotificationRow
      row={row}
      isSelected={row.id === selectedId}
      onPress={() => void handleOnPressNotification(row)}
      onPressLink={() => showWebModal(row.url)}
      onPressSurvey={() => onPressSurveyHandler(row)}
    />
  );

  return (
    <>
      {children({
        renderList,
        clearSelectedNotification: () => setSelectedId(undefined),
        isBusy: isSending,
      })}
      <CustomNotificationWebview
        url={page.url}
        webModalVisible={page.isVisible}
        webviewLoading={page.isLoading}
        setWebModalVisible={(isVisible) => setPage((shown) => ({ ...shown, isVisible }))}
        setWebviewLoading={(isLoading) => setPage((shown) => ({ ...shown, isLoading }))}
      />
    </>
  );
};
