import { isRecord } from '@/core/records/readRecord';
import { isSignedIn } from '@/core/requests/session/session';
import { Storage } from '@/core/storage/Storage';

import { Segment } from './Segment';
import type { Properties } from './Segment';
import { events } from './events';
import type { AnalyticsEvent, EventId } from './events';
import { moEngageTrackEvent } from './moEngage';

const eventsById = new Map<string, AnalyticsEvent>(
  Object.values(events).map((event) => [event.id, event]),
);

/** Records an event of the catalogue: `logEvent(events.photo_taken.id, { ... })`. */
export const logEvent = (eventId: EventId, properties: Properties = {}) => {
  const event = eventsById.get(eventId);
  if (!event) return;
  const content = { ...properties, ...event.data };
  moEngageTrackEvent(event.name, content);
  Segment.track(event.name, content);
};

export const logScreen = (screenName: string, properties: Properties = {}) => {
  moEngageTrackEvent(`Viewed ${screenName}`, properties);
  Segment.screen(screenName, properties);
};

/** Their answers. The photos' records stay out: with a photo's signed address, anybody can see it. */
const withoutPhotos = (details: unknown) =>
  isRecord(details)
    ? Object.fromEntries(Object.entries(details).filter(([, value]) => !isRecord(value)))
    : details;

/** Visitors are described by how far their smile assessment has come. */
export const identifyUser = async (email?: string, traits: Properties = {}): Promise<void> => {
  if (isSignedIn()) return Segment.identify(email, traits);
  const OBTCompleted = await Storage._retrieveDataItem('OBT_completed');
  const OBTDetails = withoutPhotos(await Storage._retrieveDataItem('OBT_details'));
  Segment.identifyAnonymousUser({ OBTCompleted, OBTDetails, ...traits });
};

/** Called right after signing in or up. */
export const handleLogin = (email: string) => Segment.handleLogin(email);

/** Called once the session is off the phone; from then on an anonymous person uses the app. */
export const handleLogout = (): Promise<void> => {
  Segment.handleLogout();
  return identifyUser();
};
