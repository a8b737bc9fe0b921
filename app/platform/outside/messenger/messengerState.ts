import { createState } from '../shared/createState';

export type MessengerUser = { email: string; userId: string };
export type UserAttributes = Readonly<Record<string, unknown>>;

export const unreadCount = createState(0);
export const isOpen = createState(false);

/** What the provider knows the app by. Phones have a key of their own, and their projects the region. */
export type MessengerKeys = { workspace: string; phoneKey: string; region: string };
