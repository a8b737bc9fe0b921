import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ComponentProps } from 'react';

import { Colors } from '@/core/constants/Colors';

export type TabBarProps = Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'>;

const screenOptions: BottomTabNavigationOptions = {
  headerShown: false,
  freezeOnBlur: true,
  sceneStyle: { backgroundColor: Colors.WHITE },
};

/** Pages side by side, each made when it is first opened, over a bar that the caller draws. */
export const createScreenTabs = () => {
  const Tabs = createBottomTabNavigator();
  const Navigator = (props: ComponentProps<typeof Tabs.Navigator>) => (
    <Tabs.Navigator screenOptions={screenOptions} {...props} />
  );
  return { Navigator, Screen: Tabs.Screen };
};
