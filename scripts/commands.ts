import { createServer } from 'node:net';
import spawn from 'cross-spawn';

const quietly = { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };

export type Result = { succeeded: boolean; output: string; seconds: number };

/** Runs one of the project's own tools and keeps what it printed. */
export const run = (
  command: string,
  words: string[],
  {
    folder,
    env = {},
    show = false,
  }: { folder?: string; env?: Record<string, string>; show?: boolean } = {},
): Promise<Result> =>
  new Promise((resolve) => {
    const started = Date.now();
    const child = spawn(command, words, {
      cwd: folder,
      env: { ...process.env, ...quietly, ...env },
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    const end = (succeeded: boolean) =>
      resolve({ succeeded, output, seconds: Math.round((Date.now() - started) / 1000) });
    child.on('error', (error) => {
      output += error.message;
      end(false);
    });
    child.on('close', (code) => end(code === 0));
  });

/** Runs a step and says how it went; a failed one shows what it printed. */
export const step = async (name: string, work: Promise<Result>) => {
  const { succeeded, output, seconds } = await work;
  console.log(`${succeeded ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (!succeeded) console.log(output);
  return succeeded;
};

export const isPortFree = (port: number) =>
  new Promise<boolean>((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });

/** Ends the command with one clear line in place of a stack trace. */
export const endWith = (error: unknown): never => {
  console.error(error instanceof Error ? error.message : String(error));
  process.exit(1);
};
