declare module 'react-native-web' {
  import type { ReactElement } from 'react';

  /** An element of the page that takes React Native's styles. */
  export function unstable_createElement(tag: string, props: object): ReactElement;
}
