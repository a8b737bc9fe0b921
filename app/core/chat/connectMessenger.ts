import { Logger } from '@/core/logging/Logger';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { linkWithIntercom } from '@/core/requests/CoreApi';
import { currentSession } from '@/core/requests/session/session';
import { getLanguage } from '@/localization/translations';
import { withinTime } from '@/platform/device/timeLimit';
import { messenger } from '@/platform/outside/messenger/messenger';

const register = async (user: User, treatment: Treatment, session: number) => {
  try {
    const { registerIdentifiedUser } = await import('./registerIdentifiedUser');
    if (session !== currentSession()) return;
    const language = getLanguage().toLowerCase().replaceAll('-', '_');
    await registerIdentifiedUser(user, treatment, language);
  } catch (error) {
    Logger.error(error, 'Nobody is signed in to the chat');
  }
};

/** By session, the sign-in that is under way. */
const underWay = new Map<number, Promise<unknown>>();

/** After this long, whoever waits for it asks anew. The chat itself is waited for longer. */
const LONGEST_WAIT = 5000;

/**
 * Signs a patient in to the chat with the care team, once where several ask for it together. Its server has to know
 * before that the two belong together; nothing waits for the rest.
 */
export const connectMessenger = async (user: User, treatment: Treatment) => {
  const session = currentSession();
  while (underWay.has(session)) {
    await underWay.get(session);
    if (messenger.isSignedIn() || session !== currentSession()) return;
  }
  const linked = linkWithIntercom(user.id, treatment.employee?.id);
  const signIn = async () => {
    await linked;
    await register(user, treatment, session);
  };
  const ended = withinTime(LONGEST_WAIT, signIn)
    .catch(() => {})
    .finally(() => underWay.delete(session));
  underWay.set(session, ended);
  await linked;
};
