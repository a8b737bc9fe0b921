import type {
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import type {
  DefaultNavigatorOptions,
  ParamListBase,
  TabActionHelpers,
  TabNavigationState,
  TabRouterOptions,
} from '@react-navigation/native';
import { useState } from 'react';
import type { ReactNode } from 'react';

import { Pages } from './Pages.web';

type State = TabNavigationState<ParamListBase>;
type Builder = ReturnType<
  typeof useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >
>;

type TabBarProps = Pick<Builder, 'state' | 'descriptors' | 'navigation'>;

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  BottomTabNavigationOptions,
  BottomTabNavigationEventMap,
  unknown
> &
  TabRouterOptions & { tabBar: (props: TabBarProps) => ReactNode };

/** The phones' tabs bring headers and animations along, which a browser would have to load at its start. */
const ScreenTabs = ({ tabBar, ...props }: Props) => {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, props);

  const focused = state.routes[state.index]?.key ?? '';
  const [opened, setOpened] = useState<readonly string[]>([focused]);
  if (!opened.includes(focused)) setOpened([...opened, focused]);

  const routes = state.routes.filter(({ key }) => key === focused || opened.includes(key));
  return (
    <NavigationContent>
      <Pages
        routes={routes}
        index={routes.findIndex(({ key }) => key === focused)}
        descriptors={descriptors}
      />
      {tabBar({ state, descriptors, navigation })}
    </NavigationContent>
  );
};

export const createScreenTabs = createNavigatorFactory(ScreenTabs);
