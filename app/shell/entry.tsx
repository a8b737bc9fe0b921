import { registerRootComponent } from 'expo';
import { lazy, Suspense } from 'react';
import { Platform } from 'react-native';

import { App } from './App';
import { preloadFirstScreen } from './preloadFirstScreen';

// The condition is written out here, so that other builds leave these files out altogether.
const development =
  process.env.EXPO_PUBLIC_ENVIRONMENT === 'dev'
    ? {
        Page: lazy(() => import('./development/DevelopmentPage')),
        RouteOpener: lazy(() => import('./development/routes/RouteOpener')),
      }
    : undefined;

// Read at once: the navigation writes its own addresses.
const pageAddress = Platform.OS === 'web' ? window.location.pathname + window.location.search : '';
const opensRoutes = Platform.OS !== 'web' || pageAddress.startsWith('/development/routes');
const DevelopmentPage = !opensRoutes && pageAddress.startsWith('/development') && development?.Page;

const Root = () =>
  DevelopmentPage ? (
    <Suspense fallback={null}>
      <DevelopmentPage />
    </Suspense>
  ) : (
    <>
      <App />
      {development && opensRoutes && (
        <Suspense fallback={null}>
          <development.RouteOpener pageAddress={pageAddress} />
        </Suspense>
      )}
    </>
  );

// It loads again, and tells what is wrong, when it is opened.
if (!DevelopmentPage) preloadFirstScreen().catch(() => {});
// A phone asks for it in the same breath as it has read the bundle.
registerRootComponent(Root);
