import type { Routes, RouteName } from './params/Routes';
import type { screensByTab } from './tabRoutes';

/** A route with params that fit it, as a value. */
export type Route<Name extends RouteName = RouteName> = {
  [Each in Name]: { name: Each } & WithParams<Routes[Each]>;
}[Name];

type WithParams<Params> = undefined extends Params ? { params?: Params } : { params: Params };

export type Tab = keyof typeof screensByTab;

/** The routes of a tab's stack. The home tab's first screen bears the name of the root's route. */
export type RouteNameIn<Name extends Tab> =
  (typeof screensByTab)[Name][number] | (Name extends 'NewHome' ? 'NewHome' : never);

/** The routes of the root stack, which cover the tabs. */
export type RootRouteName = Exclude<RouteName, RouteNameIn<Tab>> | 'NewHome';

/** What a navigation can name. */
export type Destination = RouteName | Tab;

type PathInto<Name extends Tab> = {
  [Screen in RouteNameIn<Name>]: { screen: Screen } & WithParams<Routes[Screen]>;
}[RouteNameIn<Name>];

type PathThroughTabs = { [Name in Tab]: { screen: Name; params?: PathInto<Name> } }[Tab];

/** A route's own params, or for a tab the way to one of its screens. */
type ParamsFor<Name extends Destination> =
  | (Name extends RouteName ? Routes[Name] : undefined)
  | (Name extends Tab ? PathInto<Name> : never)
  | (Name extends 'NewHome' ? PathThroughTabs : never);

type NeedingParams = {
  [Name in RouteName]: undefined extends Routes[Name] ? never : Name;
}[RouteName];

/** What follows the name in a call: the params, which only a route that needs none may leave out. */
export type ParamsArgument<Name extends Destination, Params = ParamsFor<Name>> = [
  Name & NeedingParams,
] extends [never]
  ? [params?: Params]
  : [params: Params];

/** What lies in a navigator: the tab in front, or the routes of a tab's stack. */
export type Inside = { routes: { name: Destination; params?: object; state?: Inside }[] };

/** The new routes of the root stack. The last one shows; going back walks down the list. */
export type Landing = readonly (Route<RootRouteName> & { state?: Inside })[];

/** The compiler has checked this pair at the call, but cannot see it here for a name not yet known. */
export const routeOf = <Name extends RouteName>(
  name: Name,
  ...[params]: ParamsArgument<Name, Routes[Name]>
  // eslint-disable-next-line @typescript-eslint/consistent-type-assertions
) => ({ name, params }) as Route<Name> & Route;
