import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { fieldOf, textOr } from '@/core/records/readRecord';
import { isSignedIn } from '@/core/requests/session/session';
import type { Screen } from '@/core/navigation/ScreenProps';

import { createScreenStack } from './navigators/createScreenStack';
import { screenLayout } from './navigators/screenLayout';

type Props = {
  /** The first screen for somebody who is signed in, and for everybody else. */
  initialRouteName: string;
  fallbackScreen: string;
  screens: readonly { name: string; component: Screen }[];
};

const CHECKER = 'AuthChecker';
const Stack = createScreenStack();

export const PrivateNavigator = ({ initialRouteName, fallbackScreen, screens }: Props) => (
  <Stack.Navigator initialRouteName={CHECKER} screenLayout={screenLayout}>
    <Stack.Screen
      name={CHECKER}
      component={AuthChecker}
      initialParams={{ to: initialRouteName, fallbackScreen }}
    />
    {screens.map(({ name, component }) => (
      <Stack.Screen key={name} name={name} component={component} />
    ))}
  </Stack.Navigator>
);

/** Looks for a session and gives its place to the screen that this leads to. */
export const AuthChecker = () => {
  const navigation = useNavigation();
  const { params } = useRoute();

  const giveWay = useEffectEvent(() => {
    const name = textOr(fieldOf(params, isSignedIn() ? 'to' : 'fallbackScreen'), '');
    // Somebody may have opened another screen over this one meanwhile: it stays.
    navigation.dispatch((state) =>
      CommonActions.reset({
        ...state,
        routes: state.routes.map((route) => (route.name === CHECKER ? { name } : route)),
      }),
    );
  });
  useEffect(() => {
    giveWay();
  }, []);

  return <View />;
};
