import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import type {
  DefaultNavigatorOptions,
  ParamListBase,
  TabActionHelpers,
  TabNavigationState,
  TabRouterOptions,
} from '@react-navigation/native';
import { useState } from 'react';
import type { ComponentType, ReactNode } from 'react';

import type { IconProps } from '@/components/icons/Icon';

import { Pages } from './Pages';

export type TabOptions = {
  tabBarLabel?: string;
  tabBarIcon?: ComponentType<IconProps>;
  tabBarIconSelected?: ComponentType<IconProps>;
  tabBarAccessibilityLabel?: string;
  tabBarTestID?: string;
};

export type TabEvents = {
  tabPress: { data: undefined; canPreventDefault: true };
  tabLongPress: { data: undefined };
};

type State = TabNavigationState<ParamListBase>;
type Builder = ReturnType<
  typeof useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TabOptions,
    TabEvents
  >
>;

export type TabBarProps = Pick<Builder, 'state' | 'descriptors' | 'navigation'>;

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  TabOptions,
  TabEvents,
  unknown
> &
  TabRouterOptions & { tabBar: (props: TabBarProps) => ReactNode };

/** Pages side by side, each made when it is first opened, over a bar that the caller draws. */
const ScreenTabs = ({ tabBar, ...props }: Props) => {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TabOptions,
    TabEvents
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
