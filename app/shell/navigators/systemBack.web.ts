import { hasWayBack, pressBack } from '@/core/navigation/back';
import { fieldOf } from '@/core/records/readRecord';
import { onTopModalLeft } from '@/platform/modals/topModal';

import type * as Phone from './systemBack';

// The browser's history holds no screens, so it cannot lead to one that a sign-out or a reset has taken
// away. The app stands on one entry above that of its arrival; when Back steps off it, the app steps on
// it again and goes back as on a phone. A new entry each time would not do: browsers skip those that are
// made without a touch in between.

/** Where the app's arrival and the entry that it stands on lie in the history. */
type Places = { arrival: number; own: number };

let places: Places | undefined;
let path: string | undefined;
let isReturning = false;

const placesOfEntry = (): Places | undefined => {
  const arrival = fieldOf(history.state, 'arrival');
  const own = fieldOf(history.state, 'own');
  return typeof arrival === 'number' && typeof own === 'number' ? { arrival, own } : undefined;
};

const isOnOwnEntry = () => places !== undefined && placesOfEntry()?.own === places.own;

const addEntry = (arrival?: number) => {
  history.pushState(null, '');
  const own = history.length - 1;
  places = { arrival: arrival ?? own - 1, own };
  history.replaceState(places, '');
};

/** After a reload the entry is there already. */
const arrive = () => {
  isReturning = false;
  places = placesOfEntry();
  if (!places) addEntry();
};

/** Pages in frames add entries, which Back would go on stepping through after they are closed. */
const coverFrameEntries = () => {
  if (!places || !isOnOwnEntry() || isReturning) return;
  if (history.length - 1 !== places.own) addEntry(places.arrival);
};

const writeAddress = () => {
  // The query is that of a link, which is read after the first screen.
  if (path && isOnOwnEntry()) history.replaceState(places, '', `${path}${location.search}`);
};

const followStep = () => {
  if (!places) return;
  if (!isOnOwnEntry()) {
    isReturning = true;
    history.forward();
    return;
  }
  writeAddress();
  if (!isReturning) return;
  isReturning = false;
  // A question in the browser's own dialog takes it as it takes Escape.
  const question = document.querySelector('dialog[open]');
  if (question) question.dispatchEvent(new Event('cancel', { cancelable: true }));
  else if (hasWayBack()) pressBack();
  else history.go(places.arrival - 1 - places.own);
};

export const answerSystemBack: typeof Phone.answerSystemBack = () => {
  const comeBack = ({ persisted }: PageTransitionEvent) => persisted && arrive();
  arrive();
  writeAddress();
  window.addEventListener('popstate', followStep);
  window.addEventListener('pageshow', comeBack);
  const stopCovering = onTopModalLeft(coverFrameEntries);
  return () => {
    window.removeEventListener('popstate', followStep);
    window.removeEventListener('pageshow', comeBack);
    stopCovering();
  };
};

/** Addresses only tell the screens apart: every visit begins at the start router. */
export const showAddress: typeof Phone.showAddress = (routeName) => {
  path = `/${routeName}`;
  coverFrameEntries();
  writeAddress();
};
