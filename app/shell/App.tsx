import { lazy, Suspense, useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { SegmentProvider } from '@/core/analytics/Segment';
import { useHasFirstScreen } from '@/core/navigation/drawnScreen';
import { askFailedAgain } from '@/core/requests/failedLoads';
import { followOtherWindows } from '@/core/requests/session/sharedSession';
import { createPersistor } from '@/core/store/persistence';
import { store } from '@/core/store/store';
import { ModalHost } from '@/platform/modals/ModalHost';
import { KeyboardRoot } from '@/platform/input/keyboard';
import { beginWindow } from '@/platform/outside/attribution/links';
import { StatusBar } from '@/platform/screen/StatusBar';

import { AppNavigation } from './AppNavigation';
import { ErrorBoundary } from './ErrorBoundary';
import { GestureRoot } from './GestureRoot';
import { loadAgain } from './lazyScreen';
import { ArrowGuard } from './navigators/ArrowGuard';
import { followPageLanguage } from './pageLanguage';
import { PhoneColumn } from './PhoneColumn';
import { useIsConnected } from './useIsConnected';

followPageLanguage();
followOtherWindows();

const persistor = createPersistor(store);

// The app goes on without them for as long as it has to.
const Overlays = lazy(async () => {
  const { Overlays: Loaded } = await loadAgain(() => import('./overlays/Overlays'), Infinity);
  return { default: Loaded };
});

/** Where the browser has told nothing yet, no edge is cut off. */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export const App = () => {
  const isRestored = useSyncExternalStore(
    persistor.subscribe,
    () => persistor.getState().bootstrapped,
  );
  const [isConnected, setIsConnected] = useIsConnected();
  const hasFirstScreen = useHasFirstScreen();
  // A browser loads them after the first screen. A phone tells them what started the app.
  const hasOverlays = hasFirstScreen || !isConnected || Platform.OS !== 'web';
  // Before the overlays ask for the link that has opened it.
  useLayoutEffect(beginWindow, []);
  useEffect(() => {
    if (isConnected) askFailedAgain();
  }, [isConnected]);

  return (
    <GestureRoot>
      <SafeAreaProvider initialMetrics={metrics}>
        <Provider store={store}>
          {isRestored && (
            <SegmentProvider>
              <PhoneColumn>
                <StatusBar barStyle="light-content" />
                <KeyboardRoot>
                  <ModalHost>
                    <ErrorBoundary>
                      {/* What lies over the screens stays when one of them fails. */}
                      <ErrorBoundary>
                        <AppNavigation />
                        <ArrowGuard />
                      </ErrorBoundary>
                      {hasOverlays && (
                        <Suspense fallback={null}>
                          <Overlays
                            isConnected={isConnected}
                            setIsConnected={setIsConnected}
                            hasFirstScreen={hasFirstScreen}
                          />
                        </Suspense>
                      )}
                    </ErrorBoundary>
                  </ModalHost>
                </KeyboardRoot>
              </PhoneColumn>
            </SegmentProvider>
          )}
        </Provider>
      </SafeAreaProvider>
    </GestureRoot>
  );
};
