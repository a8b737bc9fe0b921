import { nowIso } from './clock';
import { onReset } from './service';

/** A one-time password, as it would arrive by e-mail or SMS. */
type SentCode = { to: string; code: string; purpose: string; sentAt: string };

let sent: SentCode[] = [];
onReset(() => {
  sent = [];
});

let speaks = false;

/** Only the started back-end writes to its console; under test it stays silent. */
export const speakUp = () => {
  speaks = true;
};

export const say = (line: string) => {
  if (speaks) console.log(line);
};

export const deliverCode = (to: string, purpose: string, code: string) => {
  sent.push({ to, code, purpose, sentAt: nowIso() });
  say(`  ${code}  is the one-time password for ${to} (${purpose})`);
};

/** The newest first. */
export const sentCodes = () => [...sent].reverse();
