import { now } from '../../clock';
import { onReset } from '../../service';

type Delivery = {
  service: 'crm' | 'attribution';
  kind: string;
  content: unknown;
  /** An installation or the e-mail address of who uses it; everybody where none is given. */
  to: string;
  at: number;
  takenBy: Set<string>;
};

let deliveries: Delivery[] = [];
const firstSeen = new Map<string, number>();
const users = new Map<string, string>();
onReset(() => {
  deliveries = [];
  firstSeen.clear();
  users.clear();
});

export const deliver = (
  service: Delivery['service'],
  kind: string,
  content: unknown,
  to: string,
) => {
  deliveries.push({ service, kind, content, to, at: now(), takenBy: new Set() });
};

/** Whoever uses the installation now, so that something can be sent to a person. */
export const setUser = (installation: string, email: string) => users.set(installation, email);

/**
 * What waits for an installation. One that is new gets what nobody has taken: a link that was sent
 * while the app was closed opens with it.
 */
export const takeDeliveries = (service: Delivery['service'], installation: string) => {
  const seen = firstSeen.get(installation) ?? now();
  firstSeen.set(installation, seen);
  const waiting = deliveries.filter(
    ({ to, at, takenBy, ...delivery }) =>
      delivery.service === service &&
      !takenBy.has(installation) &&
      (!to || to === installation || to === users.get(installation)) &&
      (takenBy.size === 0 || at >= seen),
  );
  waiting.forEach(({ takenBy }) => takenBy.add(installation));
  return waiting.map(({ kind, content }) => ({ kind, content }));
};

/** The link through which an installation came: its own, or one that still waits for somebody. */
export const installLinkOf = (installation: string) =>
  deliveries.find(
    ({ kind, takenBy }) =>
      kind === 'installLink' && (takenBy.size === 0 || takenBy.has(installation)),
  )?.content;
