import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLoader } from '@/components/loading/CustomLoader';
import { Colors } from '@/core/constants/Colors';
import { SentryService } from '@/core/logging/SentryService';
import { useBack } from '@/core/navigation/useBack';
import { store } from '@/core/store/store';
import { useAuthHook } from '@/core/website/skyTrailToken';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { StatusBar } from '@/platform/screen/StatusBar';

import { createStartRouter } from './startSequence';
import { readTarget } from './target';

/** Every way into the app leads through here: it looks for the first screen while the loader shows. */
export const AuthLoading = ({ navigation, route }: ScreenProps<'AuthLoading'>) => {
  const { getAuthToken } = useAuthHook();
  const isFocused = useIsFocused();
  const [router] = useState(() => createStartRouter(getAuthToken));
  const { screen, type, notification, surveyId } = readTarget(route.params);
  const mayReadLaunch = route.params?.shouldShowNotification !== false;

  // The screens below may be those of somebody who has just signed out.
  useBack(() => {}, navigation.canGoBack());

  useEffect(() => {
    router.lead({ screen, type, notification, surveyId }, mayReadLaunch);
  }, [router, screen, type, notification, surveyId, mayReadLaunch]);

  useEffect(() => {
    const { email = '', firstName = '' } = store.getState().auth.user;
    SentryService.registerLoggedInUser(email);
    bugReports.identify(email, firstName);
    return router.close;
  }, [router]);

  return (
    <View style={styles.ground}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <CustomLoader />
    </View>
  );
};

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: Colors.WHITE } });
