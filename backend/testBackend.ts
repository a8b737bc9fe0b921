import { startBackend } from './server';
import { clientFor } from './testClient';

type Client = ReturnType<typeof clientFor>;

/** A back-end that runs for the tests of one file, and the ways to ask it. */
export const backendForTests = (): Client & { address: string } => {
  let running: Awaited<ReturnType<typeof startBackend>>;
  beforeAll(async () => {
    running = await startBackend({ port: 0 });
  });
  afterAll(() => running.stop());

  return {
    get address() {
      return running.address;
    },
    ask: (...question) => clientFor(running.address).ask(...question),
    signIn: (person) => clientFor(running.address).signIn(person),
  };
};
