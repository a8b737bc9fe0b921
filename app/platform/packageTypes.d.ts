import type { HostInstance } from 'react-native';

declare module 'react-native' {
  /** The types of @react-native-masked-view/masked-view call it by this older name. */
  type NativeMethods = HostInstance;
}
