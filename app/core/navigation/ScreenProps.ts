import type { NavigationProp, ParamListBase, StackActionHelpers } from '@react-navigation/native';
import type { ComponentType } from 'react';

import type { RouteName, Routes } from './params/Routes';
import type { Destination, ParamsArgument, RootRouteName, Route, RouteNameIn, Tab } from './routes';

/** The routes in the same tab as this one. */
type Beside<Name extends RouteName> = {
  [Each in Tab]: [Name] extends [RouteNameIn<Each>] ? RouteNameIn<Each> : never;
}[Tab];

/** A screen's own navigation knows its stack and the root's; `navigateTo` finds every route. */
type Near<Name extends RouteName> = Beside<Name> | RootRouteName;

type Open<Names extends Destination> = <Name extends Names>(
  name: Name,
  ...params: ParamsArgument<Name>
) => void;

type Untyped =
  | 'navigate'
  | 'navigateDeprecated'
  | 'push'
  | 'replace'
  | 'popTo'
  | 'preload'
  | 'reset'
  | 'setParams'
  | 'replaceParams';

/** What every screen's navigation can do without naming a route. */
export type AnyNavigation = Omit<
  NavigationProp<ParamListBase> & StackActionHelpers<ParamListBase>,
  Untyped
>;

export type Navigation<Name extends RouteName> = AnyNavigation & {
  navigate: Open<Near<Name>>;
  push: Open<Near<Name>>;
  replace: Open<Near<Name>>;
  /** `merge` keeps the params that the screen has. */
  popTo: <To extends Near<Name>>(
    name: To,
    ...params: [...ParamsArgument<To>, options?: { merge: boolean }]
  ) => void;
  reset(state: { index: number; routes: Route<Near<Name>>[] }): void;
  setParams(params: Partial<NonNullable<Routes[Name]>>): void;
};

/** What the screen of this route is given. */
export type ScreenProps<Name extends RouteName> = {
  navigation: Navigation<Name>;
  route: { key: string; name: Name; params: Routes[Name] };
};

/** A screen for each of these routes, whose props fit it. */
export type ScreenTable<Some extends Partial<Routes>> = {
  readonly [Name in keyof Some & RouteName]: ComponentType<ScreenProps<Name>>;
};

export type AnyScreenProps = { navigation: AnyNavigation; route: { key: string; name: string } };

/** Any screen, as a navigator holds it. */
export type Screen = ComponentType<AnyScreenProps>;
