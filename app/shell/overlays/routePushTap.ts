import { AppConfig } from '@/core/config/AppConfig';
import { NotificationFacade } from '@/core/notifications/NotificationFacade';
import type { ImageAlert, PushPayload } from '@/core/notifications/NotificationFacade';
import { redirectToScreen, redirectToType } from '@/core/notifications/redirects';
import { surveyIdOf } from '@/core/notifications/surveyIdOf';
import { idText } from '@/core/records/Id';
import { textOr } from '@/core/records/readRecord';
import type { PushTap } from '@/platform/outside/crm/pushTaps';

type Surroundings = {
  imageAlert: ImageAlert | null;
  openLink: (url: string) => void;
  /** Android's own dialog for a message that the service shows by itself. */
  showAutoAlert: (payload: PushPayload) => void;
  /** The start is under way, and leads to whatever is tapped meanwhile. */
  isStarting: boolean;
};

/** On iOS an app that runs is still coming to the front when it hears of the tap. */
const ROUTE_AFTER_ON_IOS = 250;

const route = (open: () => void, { isStarting }: Surroundings) => {
  if (AppConfig.IS_IOS && !isStarting) setTimeout(open, ROUTE_AFTER_ON_IOS);
  else open();
};

/** Shows what a tapped push message says, or opens what it names. */
export const routePushTap = ({ data, startedApp }: PushTap, surroundings: Surroundings) => {
  const payload = (AppConfig.IS_IOS ? data.clickAction.payload.kvPair : data.payload) ?? {};
  const { screen, type, context, content } = payload;
  const textIn = (name: string) => textOr(payload[name], undefined);
  const message: PushPayload = {
    notification_id: idText(payload.notification_id),
    title: textIn('title'),
    message: textIn('message'),
    image: textIn('image'),
    url: textIn('url'),
  };

  if (type === 'NOTIFICATION') {
    const { imageAlert, openLink } = surroundings;
    NotificationFacade.onNotificationTapHandler(message, imageAlert, openLink);
  } else if (type === 'AUTO') {
    if (AppConfig.IS_ANDROID) surroundings.showAutoAlert(message);
    else NotificationFacade.onAutoTypeNotificationHandler(message);
  } else if (startedApp) {
    // The start router has opened what it names.
  } else if (screen) {
    route(() => redirectToScreen(screen, payload), surroundings);
  } else if (context || content || type) {
    route(() => redirectToType(type, payload, surveyIdOf(context)), surroundings);
  }
};
