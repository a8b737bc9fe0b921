import { TurboModuleRegistry } from 'react-native';

/** Whether the phone's app was built with this native module. */
export const hasNativeHalf = (name: string) => TurboModuleRegistry.get(name) !== null;
