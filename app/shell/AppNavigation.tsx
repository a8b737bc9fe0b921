import { NavigationContainer } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import {
  trackScreensForAnalytics,
  trackScreensForAnalyticsWithAppState,
} from '@/core/analytics/screenTracking';
import type { ScreenTiming } from '@/core/analytics/screenTracking';
import {
  navigator as container,
  setNavigationReady,
  setTopLevelNavigator,
} from '@/core/navigation/navigationService';
import { isRecord } from '@/core/records/readRecord';
import { onAppStateChange } from '@/platform/device/appState';
import { useStatusBarOptions } from '@/platform/screen/StatusBar';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { createScreenStack } from './navigators/createScreenStack';
import { outerLayout, screenLayout } from './navigators/screenLayout';
import { answerSystemBack, showAddress } from './navigators/systemBack';
import { keepTeethOutOfReports } from './picturesOfTeeth';
import { rootScreens } from './rootScreens';

const Stack = createScreenStack();

/** The app's navigation, which begins at the start router. It tells the analytics who stays where. */
export const AppNavigation = () => {
  const routeName = useRef<string>(undefined);
  const timing = useRef<ScreenTiming>({});
  const appState = useRef('');
  const statusBar = useStatusBarOptions();

  useEffect(
    () =>
      onAppStateChange((next) =>
        trackScreensForAnalyticsWithAppState(next, appState, timing, routeName),
      ),
    [],
  );

  // After the container's own listener, so that Android asks this one first.
  useEffect(() => answerSystemBack(), []);

  const begin = () => {
    routeName.current = container?.getCurrentRoute()?.name;
    setNavigationReady();
  };

  const followRoute = useCallback(() => {
    const route = container?.getCurrentRoute();
    if (route && route.name !== routeName.current) {
      const params = isRecord(route.params) ? route.params : undefined;
      trackScreensForAnalytics(timing, routeName.current ?? '', route.name, params);
    }
    routeName.current = route?.name;
    if (route) showAddress(route.name);
    bugReports.onRouteChange();
    keepTeethOutOfReports(route?.name);
  }, []);

  return (
    <NavigationContainer
      ref={setTopLevelNavigator}
      documentTitle={{ enabled: false }}
      onReady={begin}
      onStateChange={followRoute}
    >
      <Stack.Navigator initialRouteName="AuthLoading">
        {Object.entries(rootScreens).map(([name, screen]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screen}
            options={statusBar}
            layout={name === 'NewHome' ? outerLayout : screenLayout}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
};
