import { useState } from 'react';
import type { ReactElement, ReactNode } from 'react';
import type { ViewInstance } from 'react-native';

import { CustomNotificationWebview } from '@/components/dialogs/CustomNotificationWebview';
import { markNotificationAsReadByID } from '@/core/notifications/inboxRequests';
import type { Id } from '@/core/records/Id';
import type { InboxNotification } from '@/core/records/InboxNotification';
import { isBody } from '@/core/requests/answers';
import { useSend } from '@/core/requests/useSend';
import { store } from '@/core/store/store';
import { fetchUserActivity } from '@/core/treatment/surveys';
import { prepareSkyTrail } from '@/core/website/prepareSkyTrail';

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
  onRowOpen: (row: ViewInstance) => void;
  children: (actions: Actions) => ReactNode;
};

/** Draws the rows of an inbox, and does what a tap on them means. */
export const NotificationActionsProvider = ({
  source,
  onNotificationRead,
  onRowOpen,
  children,
}: Props) => {
  const [selectedId, setSelectedId] = useState<Id>();
  const [page, setPage] = useState({ url: '', isVisible: false, isLoading: false });
  const { send, isSending } = useSend();

  const markRead = async (row: InboxNotification) => {
    if (!row.is_read && isBody(await markNotificationAsReadByID(row.id))) onNotificationRead(row);
  };

  const handleOnPressNotification = (row: InboxNotification) => {
    setSelectedId(row.id);
    void markRead(row);
    const { auth, featureFlag } = store.getState();
    if (opensSkyTrail(row, auth.treatment, featureFlag.skyTrail))
      void send(() => prepareSkyTrail(), { leadOn: (open) => open() });
  };

  const prepareSurvey = async (row: InboxNotification) => {
    const survey = row.context?.survey;
    const activity = survey && (await fetchUserActivity(survey.survey_id, survey.type ?? row.type));
    // Where it is missing, the sheet asks again, and says so if it fails.
    return () =>
      startSurvey(row, activity && isBody(activity) ? activity.web_link : undefined, source);
  };

  const showWebModal = (url: string) => setPage({ url, isVisible: true, isLoading: true });

  const renderList = (row: InboxNotification) => (
    <NotificationRow
      row={row}
      isSelected={row.id === selectedId}
      onOpen={onRowOpen}
      onPress={() => handleOnPressNotification(row)}
      onPressLink={() => showWebModal(row.url)}
      onPressSurvey={() => void send(() => prepareSurvey(row), { leadOn: (open) => open() })}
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
