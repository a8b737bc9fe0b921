import { AppConfig } from '../app/core/config/AppConfig';
import { getHeaders } from '../app/core/requests/getHeaders';
import { beginSession } from '../app/core/requests/session/session';
import { followZone } from './clock';
import { personById } from './people';
import { forgetEverything } from './service';
import { startSession } from './sessions';
import { backendForTests } from './testBackend';
import { fetchOverHttp } from './testClient';

/** The person, whom the test needs. */
export const personNamed = (id: string) => {
  const person = personById(id);
  if (!person) throw new Error(`There is no ${id}.`);
  return person;
};

export const signIn = (id: string) => beginSession(startSession(personNamed(id)));

/** The app's own requests reach a back-end of this file's, which begins anew with each test, and with that person. */
export const appWithBackend = (person: string) => {
  const backend = backendForTests();
  beforeAll(() => {
    jest.replaceProperty(AppConfig.baseApiURL, 'DEFAULT', backend.address as never);
    jest.spyOn(globalThis, 'fetch').mockImplementation(fetchOverHttp as typeof fetch);
  });
  beforeEach(async () => {
    forgetEverything();
    // A test may ask for the day before the app's first request tells its zone.
    followZone(getHeaders(null).tz);
    jest.clearAllMocks();
    await signIn(person);
  });
  return backend;
};
