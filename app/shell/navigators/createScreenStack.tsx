import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';

import { Colors } from '@/core/constants/Colors';

/**
 * A covered screen is drawn once more, without the focus, and is then frozen: its listeners and timers
 * go on, and it catches up when it shows again. The one that a swipe back would uncover stays awake.
 */
const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'none',
  freezeOnBlur: true,
  // From iOS 26 on, a swipe anywhere would go back: sliders and pagers need it for themselves.
  fullScreenGestureEnabled: false,
  contentStyle: { backgroundColor: Colors.WHITE },
};

/** One screen over the other, without headers and transitions. */
export const createScreenStack = () => {
  const Stack = createNativeStackNavigator();
  const Navigator = (props: ComponentProps<typeof Stack.Navigator>) => (
    <Stack.Navigator screenOptions={screenOptions} {...props} />
  );
  return { Navigator, Screen: Stack.Screen };
};
