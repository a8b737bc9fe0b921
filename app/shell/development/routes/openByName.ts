import { OptimizelyManager } from '@/core/featureFlags/OptimizelyManager';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { land } from '@/core/navigation/landings';
import { navigator } from '@/core/navigation/navigationService';
import type { RouteName } from '@/core/navigation/params/Routes';
import type { Inside, Landing, Tab } from '@/core/navigation/routes';
import { screensByTab } from '@/core/navigation/tabRoutes';
import { isRecord, readJson } from '@/core/records/readRecord';

import { screenOfRoute } from '../../screens';

/** A route as somebody wrote it down, its params as JSON. */
export type Wish = { name: string; params: string };

const isRouteName = (name: string): name is RouteName => Object.hasOwn(screenOfRoute, name);

export const routeNames = Object.keys(screenOfRoute).filter(isRouteName).sort();

/** Reads "/development/routes/TMHome?params={…}". Without a name the address asks for the list. */
export const wishIn = (address?: string | null): Wish | undefined => {
  const found = /\/development\/routes\/?(\w*)[^?]*(?:\?([^#]*))?/.exec(address ?? '');
  if (!found) return undefined;
  const [, name = '', query] = found;
  return { name, params: new URLSearchParams(query).get('params') ?? '' };
};

export const faultOf = ({ name, params }: Wish): string | undefined => {
  if (!isRouteName(name)) return `There is no route "${name}".`;
  if (params.trim() && !isRecord(readJson(params))) return 'The params are no JSON object.';
  return undefined;
};

const firstScreens = [
  ['NewHome', 'NewHome'],
  ['Shop', 'Shop'],
  ['Camera', 'Camera'],
  ['Profile', 'MyProfile'],
] as const satisfies [Tab, RouteName][];

/** The route where it lives, above the first screen of its stack, so that going back works. */
const landingOf = (name: RouteName, params?: object): Landing => {
  const route = { name, params };
  for (const [tab, first] of firstScreens) {
    if (name !== first && !screensByTab[tab].some((each) => each === name)) continue;
    const stack: Inside = { routes: name === first ? [route] : [{ name: first }, route] };
    return [{ name: 'NewHome', state: { routes: [{ name: tab, state: stack }] } }];
  }
  // eslint-disable-next-line @typescript-eslint/consistent-type-assertions -- the params are the developer's to get right
  return [{ name: 'NewHome' }, route as Landing[number]];
};

/** The start router leads somewhere first, and would replace the route. */
const afterStart = async () => {
  await afterFirstScreen();
  while ((navigator?.getCurrentRoute()?.name ?? 'AuthLoading') === 'AuthLoading')
    await new Promise((resolve) => setTimeout(resolve, 20));
};

export const openByName = async ({ name, params }: Wish) => {
  if (!isRouteName(name)) return;
  await afterStart();
  // The feature flags say which tabs there are.
  await OptimizelyManager.whenReady();
  const given = readJson(params);
  land(landingOf(name, isRecord(given) ? given : undefined));
};
