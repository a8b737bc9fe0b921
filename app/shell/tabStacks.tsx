import { View } from 'react-native';

import type { Screen } from '@/core/navigation/ScreenProps';

import { createScreenStack } from './navigators/createScreenStack';
import { screenLayout } from './navigators/screenLayout';
import { PrivateNavigator } from './PrivateNavigator';
import { screens } from './screens';

const stackOf = (routes: Readonly<Record<string, Screen>>, initialRouteName: string) => {
  const Stack = createScreenStack();
  const TabStack = () => (
    <Stack.Navigator initialRouteName={initialRouteName} screenLayout={screenLayout}>
      {Object.entries(routes).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
  return TabStack;
};

export const HomeStack = stackOf(screens.home, 'NewHome');
export const ShopStack = stackOf(screens.shop, 'Shop');
export const CameraStack = stackOf(screens.camera, 'Camera');

/** The tab bar opens the blog in the web-view overlay instead. */
export const ReadScreen = () => <View />;

const profileScreens = Object.entries(screens.profile).map(([name, component]) => ({
  name,
  component,
}));

export const ProfileStack = () => (
  <PrivateNavigator
    initialRouteName="MyProfile"
    fallbackScreen="AuthenticationScreen"
    screens={profileScreens}
  />
);
