import { nowIso } from '../../clock';
import { onReset } from '../../service';

type SentService =
  | 'crm'
  | 'attribution'
  | 'messenger'
  | 'bugReports'
  | 'line'
  | 'crashReports'
  | 'analytics'
  | 'featureFlags';

/** One thing that the app sent to an outside service. */
export type Sent = {
  id: number;
  service: SentService;
  kind: string;
  /** What a person wants to know first: the event's name, the message, the screen. */
  name: string;
  at: string;
  content: unknown;
};

const MOST_KEPT = 2000;

let sent: Sent[] = [];
let nextId = 1;
onReset(() => {
  sent = [];
});

export const keepSent = (service: SentService, kind: string, name: string, content: unknown) => {
  sent = [
    { id: nextId++, service, kind, name, at: nowIso(), content },
    ...sent.slice(0, MOST_KEPT - 1),
  ];
};

/** The newest first. Each filter counts only where it is given. */
export const sentThings = (filters: URLSearchParams) =>
  sent.filter(
    ({ service, kind, name, id }) =>
      service === (filters.get('service') || service) &&
      kind === (filters.get('kind') || kind) &&
      name === (filters.get('name') || name) &&
      id > Number(filters.get('after') || 0),
  );
