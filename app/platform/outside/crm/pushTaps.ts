import { onPushTap } from '../../notifications/localNotifications';
import type { TappedPush } from '../../notifications/localNotifications';
import { createQueue } from '../../shared/createQueue';
import { readJson } from '../../shared/records';

type Fields = Record<string, unknown>;

/** A tapped push message, in the two forms in which the phones hand its payload over. */
export type PushTap = {
  data: { payload: Fields; clickAction: { payload: { kvPair: Fields } } };
  /** The tap started the app, whose start has read it as the notification that launched it. */
  startedApp?: boolean;
};

const parsed = (text: unknown) => (typeof text === 'string' ? readJson(text, text) : text);

/** Android's payload holds its context as JSON text, iOS's as a record. */
const pushTapOf = (payload: Fields): PushTap => ({
  data: {
    payload,
    clickAction: {
      payload: {
        kvPair: 'context' in payload ? { ...payload, context: parsed(payload.context) } : payload,
      },
    },
  },
});

/** A message need not repeat among its fields the texts that the phone showed. */
const tapOnPhone = ({ title, body, data, startedApp }: TappedPush): PushTap => ({
  ...pushTapOf({ ...(title && { title }), ...(body && { message: body }), ...data }),
  startedApp,
});

const reported = createQueue<PushTap>();

/** For a tap that the service reports, with the fields of its message. */
export const reportPushTap = (payload: Fields) => reported.send(pushTapOf(payload));

/**
 * Taps on pushes, as the phone and the SDK report them. On iPhones both report a campaign's: the phone's report opens
 * nothing, as the fields that name the screen are nested too deep in it.
 */
export const listenToPushTaps = (listener: (tap: PushTap) => void) => {
  const stops = [onPushTap((push) => listener(tapOnPhone(push))), reported.listen(listener)];
  return () => stops.forEach((stop) => stop());
};
