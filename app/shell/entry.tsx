import { registerRootComponent } from 'expo';
import { lazy, Suspense } from 'react';
import { Platform } from 'react-native';

import { loadFonts } from '@/platform/fonts';
import { App } from './App';

// Written out so that other builds leave the page out altogether.
const hasDevelopmentPage = process.env.EXPO_PUBLIC_ENVIRONMENT === 'dev';

const DevelopmentPage = lazy(() => import('./development/DevelopmentPage'));

const isDevelopmentPage = () =>
  hasDevelopmentPage &&
  Platform.OS === 'web' &&
  window.location.pathname.startsWith('/development');

const Root = () =>
  isDevelopmentPage() ? (
    <Suspense fallback={null}>
      <DevelopmentPage />
    </Suspense>
  ) : (
    <App />
  );

void loadFonts().finally(() => registerRootComponent(Root));
