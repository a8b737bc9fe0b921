import { navigateTo } from '@/core/navigation/navigationService';
import type { Routes } from '@/core/navigation/params/Routes';
import { RouteNames } from '@/core/navigation/RouteNames';

const openStartRouter = (params: Routes['AuthLoading']) => {
  try {
    navigateTo(RouteNames.AUTHLOADING, params);
  } catch {
    navigateTo(RouteNames.AUTHLOADING);
  }
};

/** Hands a tapped notification that names a screen to the start router. */
export const redirectToScreen = (screen: unknown, notification: unknown) =>
  openStartRouter({ screen, notification });

/** Hands a tapped notification to the start router, which knows what each type opens. */
export const redirectToType = (type: unknown, notification: unknown, surveyId: unknown = false) =>
  openStartRouter({ type, notification, surveyId });
