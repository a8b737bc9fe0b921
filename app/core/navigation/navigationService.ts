import { CommonActions } from '@react-navigation/native';
import type {
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
  PartialState,
} from '@react-navigation/native';

import type { RouteName, Routes } from './params/Routes';
import { routeOf } from './routes';
import type { Destination, Landing, ParamsArgument, Route } from './routes';
import {
  innerRoute,
  isPathThroughTabs,
  routeFromAnywhere,
  screenAtEnd,
  withReturn,
} from './tabRoutes';
import type { RouteRequest } from './tabRoutes';

type Container = NavigationContainerRef<ParamListBase>;
type State = NavigationState | PartialState<NavigationState>;

/** A navigation, and the route that shows when it is done. */
type Move = {
  /** Gives "onItsWay" where an inner navigator has still to do its part, whatever it shows now. */
  run: (container: Container) => 'onItsWay' | void;
  goal: string;
};

/** A screen of a tab that is only just opening needs a moment; a route that nobody has never shows. */
const LONGEST_MOVE = 1000;

/** The app's root navigation container, once it is there. */
export let navigator: Container | null = null;

let hasBeenReady = false;
let isMoving = false;
const waiting: Move[] = [];

const readyNavigator = () => (hasBeenReady && navigator?.isReady() ? navigator : null);

/** The navigators with the focus, from the root inward. */
const focusedStates = (state: State | undefined): readonly State[] =>
  state
    ? [state, ...focusedStates(state.routes[state.index ?? state.routes.length - 1]?.state)]
    : [];

/** Whether the focused screen's navigator, or one above it, has a route of this name. */
const isNear = (container: Container, name: string) =>
  focusedStates(container.getRootState()).some((state) => state.routeNames?.includes(name));

const isShown = (container: Container, name: string) =>
  focusedStates(container.getRootState()).some(
    ({ routes, index = routes.length - 1 }) => routes[index]?.name === name,
  );

const moveOn = () => {
  const container = readyNavigator();
  while (container && !isMoving) {
    const move = waiting.shift();
    if (!move) return;
    isMoving = move.run(container) === 'onItsWay' || !isShown(container, move.goal);
    if (isMoving) waitFor(container, move.goal);
  }
};

/** A tab's screens take their params when they are drawn: a second navigation before that would replace the first. */
const waitFor = (container: Container, goal: string) => {
  const finish = () => {
    stopListening();
    clearTimeout(timer);
    isMoving = false;
    moveOn();
  };
  const stopListening = container.addListener('state', () => {
    if (isShown(container, goal)) finish();
  });
  const timer = setTimeout(finish, LONGEST_MOVE);
};

const start = (move: Move) => {
  waiting.push(move);
  moveOn();
};

/** Gives what takes it away: Android may close a window of the app after it has opened the next. */
export const setTopLevelNavigator = (reference: Container | null) => {
  navigator = reference;
  moveOn();
  return () => {
    if (navigator === reference) navigator = null;
  };
};

export const setNavigationReady = () => {
  hasBeenReady = true;
  moveOn();
};

/**
 * Opens a screen by its name, from anywhere; one that is open already is gone back to, with the new
 * params. Before there is a navigator it waits for one, in turn.
 */
export const navigateTo = <Name extends Destination>(
  name: Name,
  ...[params]: ParamsArgument<Name>
) => {
  const request: RouteRequest = { name, params: { ...params } };
  start({
    goal: screenAtEnd(request),
    run: (container) => {
      const isDirect = isNear(container, name) && !isPathThroughTabs(request);
      const route = withReturn(isDirect ? request : routeFromAnywhere(request));
      const action = CommonActions.navigate(route.name, route.params, { pop: true });
      // The home tab and its first screen bear the name of the root's route too.
      container.dispatch(isDirect ? action : { ...action, target: container.getRootState()?.key });
      return innerRoute(route) && 'onItsWay';
    },
  });
};

/**
 * Replaces the routes of one navigator; the last one shows. The nearest navigator takes it, from the
 * focused screen outward, that holds them all; where none does, nothing happens.
 */
export const navigateAndResetWithMultipleRoute = (routes: readonly Route[] = []) => {
  const last = routes.at(-1);
  if (!last || !readyNavigator()) return;
  start({
    goal: last.name,
    run: (container) =>
      container.dispatch(CommonActions.reset({ index: routes.length - 1, routes: [...routes] })),
  });
};

/** Replaces the routes of the root stack, from inside the tabs too, whose routes share a name with it. */
export const resetRoot = (routes: Landing) => {
  const last = routes.at(-1);
  if (!last || !readyNavigator()) return;
  start({
    goal: last.name,
    run: (container) =>
      container.dispatch({
        ...CommonActions.reset({ index: routes.length - 1, routes: [...routes] }),
        target: container.getRootState()?.key,
      }),
  });
};

export const navigateAndReset = <Name extends RouteName>(
  name: Name,
  ...params: ParamsArgument<Name, Routes[Name]>
) => navigateAndResetWithMultipleRoute([routeOf(name, ...params)]);

/**
 * Marks several navigations as one move. Each was started while the list was built, in its order, so
 * nothing is left to do here: running them again would open the screens twice.
 */
export const navigateAndResetWithMultipleActions = (_navigations: readonly unknown[] = []) => {};
