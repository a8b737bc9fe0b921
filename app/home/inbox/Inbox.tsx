import { useEffect, useRef } from 'react';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import type { FlatList, ViewProps } from 'react-native';

import { useReducedMotion } from '@/components/layout/motion';
import { Page } from '@/components/layout/Page';
import { showWhole } from '@/components/layout/showWhole';
import { EmptyState } from '@/components/loading/EmptyState';
import { ListFooter } from '@/components/loading/ListFooter';
import { PagedList } from '@/components/loading/PagedList';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { global_images } from '@/core/constants/global_images';
import { ROLES } from '@/core/constants/kinds';
import {
  getNotifications,
  getUnreadNotificationCount,
  markAllNotificationsAsRead,
} from '@/core/notifications/inboxRequests';
import type { InboxFilter } from '@/core/notifications/inboxRequests';
import type { InboxNotification } from '@/core/records/InboxNotification';
import { isBody } from '@/core/requests/answers';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { untilLoaded } from '@/core/requests/untilLoaded';
import { usePagedList } from '@/core/requests/usePagedList';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { EDGE } from '../homeLook';
import { TextButton } from '../widgets/SectionHeading';
import { NotificationActionsProvider } from './NotificationActionsProvider';

const loadPage = async (offset: number, filter: InboxFilter | undefined) => {
  const page = await getNotifications(offset, filter);
  return isBody(page) ? { rows: page.list, next: Math.max(page.next_offset, 0) } : undefined;
};

/** A row that arrives between two pages moves the others down: the next page then repeats one. */
const withoutRepeats = (rows: readonly InboxNotification[]) => [
  ...new Map(rows.map((row) => [row.id, row])).values(),
];

/** What lies around the rows takes a tap, but is nothing for the keyboard or a screen reader. */
const Ground = (props: ViewProps & { onPress: () => void }) => (
  <Pressable accessible={false} tabIndex={-1} {...props} style={[styles.ground, props.style]} />
);

type Props = {
  title: string;
  filter?: InboxFilter;
  source?: string;
  onBack?: () => void;
  /** Stands above the rows. */
  children?: ReactNode;
};

export const Inbox = ({ title, filter, source, onBack, children }: Props) => {
  const isPatient = useAppSelector(({ auth }) => auth.user.roles?.includes(ROLES.PATIENT));
  const list = usePagedList(loadPage, [filter]);
  const { send, isSending } = useSend();
  const hasRows = list.rows.length > 0;
  const frame = useRef<FlatList<InboxNotification>>(null);
  const isMotionReduced = useReducedMotion();

  // Where a row leads depends on the treatment's state.
  useEffect(() => {
    if (isPatient) void untilLoaded(getMyTreatment);
  }, [isPatient]);

  const markRead = (isMeant: (row: InboxNotification) => boolean) =>
    list.changeRows((rows) => rows.map((row) => (isMeant(row) ? { ...row, is_read: true } : row)));

  const handleOnPressClear = () =>
    send(() => markAllNotificationsAsRead(filter), {
      onSuccess: () => {
        markRead(() => true);
        void getUnreadNotificationCount(filter);
        return list.reload();
      },
    });

  return (
    <NotificationActionsProvider
      source={source}
      onNotificationRead={({ id }) => markRead((row) => row.id === id)}
      onRowOpen={(row) => {
        const page = frame.current?.getNativeScrollRef();
        if (page) showWhole(row, page, !isMotionReduced);
      }}
    >
      {({ renderList, clearSelectedNotification, isBusy }) => (
        <Page title={title} scrolls={false} onBack={onBack} isLoading={isBusy || isSending}>
          <PagedList
            ref={frame}
            list={{ ...list, rows: withoutRepeats(list.rows) }}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => renderList(item)}
            showsVerticalScrollIndicator={false}
            ListHeaderComponent={
              <Ground onPress={clearSelectedNotification}>
                {children}
                {hasRows && (
                  <TextButton
                    text={translations.mark_all_as_read}
                    onPress={handleOnPressClear}
                    style={styles.markAll}
                  />
                )}
              </Ground>
            }
            ListFooterComponent={
              <Ground onPress={clearSelectedNotification} style={styles.rest}>
                <ListFooter list={list} />
              </Ground>
            }
            ListFooterComponentStyle={hasRows && styles.rest}
            empty={<EmptyState picture={global_images.notif} title={translations.no_items} />}
            skeleton={
              <View style={styles.skeletons}>
                <CustomSkeleton customStyle={styles.skeleton} />
                <CustomSkeleton customStyle={styles.skeleton} />
              </View>
            }
          />
        </Page>
      )}
    </NotificationActionsProvider>
  );
};

const styles = ScaledSheet.create({
  ground: { cursor: 'auto', outlineWidth: 0 },
  markAll: { alignSelf: 'flex-end', marginRight: EDGE },
  rest: { flexGrow: 1 },
  skeletons: { gap: 12, paddingVertical: 12, paddingHorizontal: EDGE },
  skeleton: { height: '80@ms', borderRadius: 12 },
});
