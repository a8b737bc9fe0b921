/*
 * Starts the development back-end from the command line and, once it listens, prints its address
 * and a table of the people to sign in as; a failed start prints the reason and sets exit code 1.
 */
import { speakUp } from './messages';
import { people } from './people';
import { defaultPort, startBackend } from './server';

const table = () => {
  const rows = people().map(({ profile, about }) => [profile.email, profile.countryId, about]);
  const width = Math.max(...rows.map(([email = '']) => email.length));
  return rows
    .map(([email = '', country, about]) => `  ${email.padEnd(width)}  ${country}  ${about}`)
    .join('\n');
};

/**
 * `||` and not `??`, so that an empty variable also falls back to the default.
 */
const port = Number(process.env.BACKEND_PORT || defaultPort);

startBackend({ port }).then(
  ({ address }) => {
    speakUp();
    console.log(`The development back-end runs at ${address}\n`);
    console.log(`Sign in as one of these; the one-time password appears here:\n${table()}\n`);
    console.log('A serial number for a warranty is DS or DW and six digits; each works once.\n');
  },
  (error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
