import { findFocusedRoute } from '@react-navigation/native';
import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { Platform } from 'react-native';

/**
 * Makes a browser's Back and Forward walk through the screens. Its addresses only tell the screens
 * apart: every visit begins at the start router, which decides what may be seen.
 */
export const browserHistory: LinkingOptions<ParamListBase> | undefined =
  Platform.OS === 'web'
    ? {
        prefixes: [],
        getStateFromPath: () => undefined,
        // The query is that of a link, which is read after the first screen.
        getPathFromState: (state) =>
          `/${findFocusedRoute(state)?.name ?? ''}${window.location.search}`,
      }
    : undefined;
