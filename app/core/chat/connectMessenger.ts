import { Logger } from '@/core/logging/Logger';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { linkWithIntercom } from '@/core/requests/CoreApi';
import { currentSession } from '@/core/requests/session/session';
import { getLanguage } from '@/localization/translations';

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

/**
 * Signs a patient in to the chat with the care team. Its server has to know before that the two belong
 * together; nothing waits for the rest.
 */
export const connectMessenger = async (user: User, treatment: Treatment) => {
  const session = currentSession();
  await linkWithIntercom(user.id, treatment.employee?.id);
  void register(user, treatment, session);
};
