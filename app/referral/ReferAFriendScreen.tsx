import { useEffect } from 'react';

import { Page } from '@/components/layout/Page';
import { logScreen } from '@/core/analytics/analytics';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getUserDetails } from '@/core/requests/CoreApi';
import { useLoad } from '@/core/requests/useLoad';
import { Storage } from '@/core/storage/Storage';
import { NEW_TAG_VIEWED } from '@/core/store/ActionTypes';
import { useAppDispatch } from '@/core/store/hooks';

import { ReferAFriend } from './newPage/ReferAFriend';
import { ReferAFriendOld } from './oldPage/ReferAFriendOld';
import { getsNewPage } from './pageRules';

/** Chooses between the two pages by a fresh profile. Without one it is the old page. */
export const ReferAFriendScreen = (props: ScreenProps<'ReferAFriend'>) => {
  const dispatch = useAppDispatch();
  const profile = useLoad(getUserDetails, []);
  const isLoading = profile.status === 'loading' || profile.isReloading;

  useEffect(() => {
    dispatch({ type: NEW_TAG_VIEWED });
    void Storage._storeDataItem('new_tag_enabled', true);
  }, [dispatch]);

  useEffect(() => {
    if (!isLoading) logScreen('Referral Screen', { time_spent: '00 seconds' });
  }, [isLoading]);

  if (isLoading) return <Page isLoading>{null}</Page>;
  const user = profile.body?.data ?? {};
  return getsNewPage(user) ? (
    <ReferAFriend user={user} />
  ) : (
    <ReferAFriendOld {...props} user={user} reloadUser={profile.reload} />
  );
};
