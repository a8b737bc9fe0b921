import { randomUUID } from 'expo-crypto';

import { deviceStorage } from '@/platform/storage/deviceStorage';

const key = 'installation_id';

const readOrMake = async () => {
  const stored = await deviceStorage.getItem(key);
  if (stored) return stored;
  const made = randomUUID();
  await deviceStorage.setItem(key, made);
  return made;
};

let id: Promise<string> | undefined;

/** Names this installation to the outside services: random, made at its first start. */
export const installationId = () => (id ??= readOrMake());
