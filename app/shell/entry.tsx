import { registerRootComponent } from 'expo';
import { lazy, Suspense } from 'react';
import { Platform } from 'react-native';

import { loadFonts } from '@/platform/screen/fonts';
import { App } from './App';
import { preloadFirstScreen } from './preloadFirstScreen';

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

// It loads again, and tells what is wrong, when it is opened.
if (!isDevelopmentPage()) preloadFirstScreen().catch(() => {});
void loadFonts().finally(() => registerRootComponent(Root));
