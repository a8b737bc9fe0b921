import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { NavigationState, ParamListBase, PartialState } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { navigateToProfileStack } from './navigateToProfileStack';
import {
  navigateAndReset,
  navigateAndResetWithMultipleRoute,
  navigateTo,
  setNavigationReady,
  setTopLevelNavigator,
} from './navigationService';

const { Screen } = createNavigatorFactory(() => null)();

/** The routers that the app's navigators stand on, without their looks. */
const navigatorOf = (router: typeof StackRouter, screens: Screens) =>
  function Navigator() {
    const children = Object.entries(screens).map(([name, component]) => (
      <Screen key={name} name={name} component={component} />
    ));
    const { state, descriptors, NavigationContent } = useNavigationBuilder(router, { children });
    return (
      <NavigationContent>
        {state.routes.map(({ key }) => descriptors[key]?.render())}
      </NavigationContent>
    );
  };

type Screens = Record<string, ComponentType>;
const Nothing = () => null;
const stackOf = (...names: string[]) =>
  navigatorOf(StackRouter, Object.fromEntries(names.map((name) => [name, Nothing])));

const Root = navigatorOf(StackRouter, {
  AuthLoading: Nothing,
  NewHome: navigatorOf(TabRouter as unknown as typeof StackRouter, {
    NewHome: stackOf('NewHome', 'Surveys'),
    Profile: stackOf('MyProfile', 'TMHome', 'OrderDetails', 'Notifications'),
  }),
  TMRating: Nothing,
  OrderDetails: Nothing,
});

// The app itself has three routes of one name, of which the library warns.
jest.spyOn(console, 'warn').mockImplementation();

const container = createNavigationContainerRef<ParamListBase>();
const App = () => (
  <NavigationContainer ref={container} onReady={setNavigationReady}>
    <Root />
  </NavigationContainer>
);

type State = NavigationState | PartialState<NavigationState>;

/** The focused navigators' routes from the root inward: "AuthLoading NewHome > Profile > TMHome". */
const shown = (state: State | undefined): string => {
  if (!state) return '';
  const index = state.index ?? state.routes.length - 1;
  const routes = state.type === 'tab' ? [state.routes[index]] : state.routes.slice(0, index + 1);
  const inner = shown(state.routes[index]?.state);
  return routes.map((route) => route?.name).join(' ') + (inner && ` > ${inner}`);
};

const after = async (...steps: (() => void)[]) => {
  for (const step of steps) await act(async () => step());
  return shown(container.getRootState());
};

test('what is asked before the navigator is there happens once it is, in turn', async () => {
  navigateAndReset('TMRating');
  navigateTo('TMRating', { comingFrom: 'deeplink' });
  navigateTo('OrderDetails', { orderId: '1' });
  render(<App />);
  expect(await after(() => setTopLevelNavigator(container))).toBe(
    'AuthLoading TMRating OrderDetails',
  );
  expect(container.getRootState()?.routes[1]?.params).toEqual({ comingFrom: 'deeplink' });
});

test("a window that closes late leaves the next one's navigator in place", async () => {
  const Window = () => (
    <NavigationContainer ref={setTopLevelNavigator} onReady={setNavigationReady}>
      <Root />
    </NavigationContainer>
  );
  const old = render(<Window />);
  render(<App />);
  await after(() => setTopLevelNavigator(container));
  old.unmount();
  expect(await after(() => navigateAndReset('TMRating'))).toBe('TMRating');
});

describe('with a navigator', () => {
  beforeEach(async () => {
    render(<App />);
    await after(
      () => setTopLevelNavigator(container),
      () => navigateAndReset('AuthLoading'),
    );
  });

  test('a screen in a tab opens by its name from anywhere', async () => {
    expect(await after(() => navigateTo('TMHome', { comingFrom: 'NewHome' }))).toBe(
      'AuthLoading NewHome > Profile > TMHome',
    );
    expect(container.getCurrentRoute()?.params).toEqual({ comingFrom: 'NewHome' });
    // From the home tab, whose first screen is called "NewHome" like the tab and the tabs themselves.
    expect(
      await after(
        () => navigateTo('Surveys'),
        () => navigateTo('NewHome', { screen: 'Profile', params: { screen: 'MyProfile' } }),
      ),
    ).toBe('AuthLoading NewHome > Profile > TMHome MyProfile');
  });

  test('a route that is open already is gone back to, with the new params', async () => {
    expect(
      await after(
        () => navigateTo('TMRating'),
        () => navigateTo('OrderDetails', { orderId: '1' }),
        () => navigateTo('TMRating', { comingFrom: 'deeplink' }),
      ),
    ).toBe('AuthLoading TMRating');
    expect(container.getCurrentRoute()?.params).toEqual({ comingFrom: 'deeplink' });
    expect(
      await after(
        () => navigateTo('MyProfile'),
        () => navigateTo('TMHome'),
        () => navigateTo('TMRating'),
        () => navigateTo('MyProfile'),
      ),
    ).toBe('AuthLoading TMRating NewHome > Profile > MyProfile');
  });

  test('navigations in one go leave the earlier screens beneath the last', async () => {
    expect(await after(() => navigateToProfileStack('TMHome'))).toBe(
      'AuthLoading NewHome > Profile > MyProfile TMHome',
    );
    const resetFirst = () => {
      navigateAndReset('NewHome');
      navigateTo('MyProfile');
      navigateTo('Notifications');
    };
    expect(await after(resetFirst)).toBe('AuthLoading NewHome > Profile > MyProfile Notifications');
  });

  test.each<[string, (() => void)[]]>([
    ['the menu', []],
    ['another screen of the tab', [() => navigateTo('Notifications')]],
    ['the home tab, after the menu', [() => navigateTo('Surveys')]],
    ['a screen over the menu', [() => navigateTo('TMRating')]],
    ['a screen over the home tab', [() => navigateTo('Surveys'), () => navigateTo('TMRating')]],
  ])('a screen of the profile tab opens above the menu, from %s', async (_, steps) => {
    await after(
      () => navigateAndReset('NewHome'),
      () => navigateTo('MyProfile'),
      ...steps,
    );
    expect(await after(() => navigateToProfileStack('TMHome'))).toBe(
      'NewHome > Profile > MyProfile TMHome',
    );
  });

  test('a reset is taken by the nearest navigator that holds the route', async () => {
    await after(
      () => navigateTo('TMHome'),
      () => navigateTo('OrderDetails', { orderId: '1' }),
    );
    expect(await after(() => navigateAndReset('MyProfile'))).toBe(
      'AuthLoading NewHome > Profile > MyProfile',
    );
    expect(await after(() => navigateAndReset('TMRating'))).toBe('TMRating');
    expect(
      await after(() =>
        navigateAndResetWithMultipleRoute([
          { name: 'NewHome' },
          { name: 'OrderDetails', params: { orderId: '1' } },
        ]),
      ),
    ).toBe('NewHome OrderDetails');
  });
});
