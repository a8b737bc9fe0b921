import { outside } from './outside';

/** An exception that the app has caught and reported, as its error page does, is one all the same. */
const complainOfEvents = (envelope: string) => {
  const lines = envelope.split('\n');
  lines.forEach((line, index) => {
    if (!/^\{"type":"event"|"type":"event"[,}]/.test(line)) return;
    const { exception } = JSON.parse(lines[index + 1] ?? '{}');
    for (const { type, value, stacktrace } of exception?.values ?? []) {
      const frames = [...(stacktrace?.frames ?? [])].reverse().slice(0, 8);
      const places = frames.map((frame) => `\n    at ${frame.function} (${frame.lineno})`);
      outside.complain(`Reported: ${type}: ${value}${places.join('')}`);
    }
  });
};

const yes = async () => true;

/** The crash reporter's native half, which would send what it is given. */
export const reports = {
  initNativeSdk: yes,
  captureEnvelope: async (envelope: string) => {
    complainOfEvents(atob(envelope));
    return true;
  },
  fetchNativeRelease: async () => ({ id: 'app', version: '1.0.0', build: '1' }),
};
