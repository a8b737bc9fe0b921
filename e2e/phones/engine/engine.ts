import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFile, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import { text } from 'node:stream/consumers';
import { transform } from '@swc/core';
import { build } from 'esbuild';

import type { Result } from '../../../scripts/commands';
import { nativeScript, readApp } from '../bundles';
import { keptVisits } from './keptVisits';
import type { Outcome } from './visit';

/** For each visit: a slow machine may take long for them all, and an engine that hangs ends soon. */
const TIME_LIMIT = 120_000;

const script = join(dirname(nativeScript('android')), 'engine.js');

const folders: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin',
  darwin: 'osx-bin',
  win32: 'win64-bin',
};
const engine = join(
  dirname(require.resolve('hermes-engine-cli/package.json')),
  folders[process.platform] ?? '',
  'hermes',
);

/**
 * One script for the engine out of those that a phone runs. It is an older build than the phones', the
 * last one to be had as a command, so newer words are written in older ones; functions that it lacks
 * stay missing.
 */
export const scriptForEngine = async (ofPhone: string) => {
  const { outputFiles } = await build({
    entryPoints: ['e2e/phones/engine/play.ts'],
    bundle: true,
    platform: 'neutral',
    format: 'iife',
    write: false,
    logLevel: 'error',
  });
  const player = outputFiles.map((file) => file.text).join('');
  const { code } = await transform(`function startPhone() {\n${ofPhone}\n}\n${player}`, {
    isModule: false,
    jsc: { target: 'es5', parser: { syntax: 'ecmascript' } },
  });
  return code;
};

export const buildForEngine = async () => {
  const parts = [await readFile(nativeScript('android'), 'utf8'), readApp('android')];
  await writeFile(script, await scriptForEngine([...parts, 'phone.start();'].join('\n')));
};

/** What goes wrong in the engine when these visits are played there, one after the other. */
export const faultsIn = async (phone: string, visits: string[]) => {
  const child = spawn(engine, ['-O0', '-w', '-Xmicrotask-queue', '-']);
  const limit = setTimeout(() => child.kill(), TIME_LIMIT).unref();
  child.stdout.on('data', () => limit.refresh());
  // When the engine ends early, what it says tells more than the broken pipe.
  child.stdin.on('error', () => {});
  child.stdin.write(`var visits = [${visits.join()}];\n`);
  child.stdin.end(phone);
  const [said, complaint] = await Promise.all([
    text(child.stdout),
    text(child.stderr),
    once(child, 'close'),
  ]);
  const outcomes: Outcome[] = said
    .split('\n')
    .filter(Boolean)
    .map((line) => JSON.parse(line));
  const faults = outcomes.flatMap(({ title, fault }) => (fault ? `${title}: ${fault}` : []));
  const missing = visits.length - outcomes.length;
  return missing ? [...faults, `The engine ended ${missing} visits early. ${complaint}`] : faults;
};

/**
 * Lets the same happen to phones in their own engine, and tells what goes wrong there. Only a part of the walk may have
 * left nothing to play.
 */
export const playVisits = async (isPart: boolean): Promise<Result> => {
  const started = Date.now();
  const visits = await keptVisits();
  const phone = await readFile(script, 'utf8');
  const cores = availableParallelism();
  const shares = visits
    .slice(0, cores)
    .map((_, nth) => visits.filter((_visit, at) => at % cores === nth));
  const faults = (await Promise.all(shares.map((share) => faultsIn(phone, share)))).flat();
  if (!isPart && visits.length === 0) faults.push('The walk has left no visit.');
  return {
    succeeded: faults.length === 0,
    output: faults.join('\n\n'),
    seconds: Math.round((Date.now() - started) / 1000),
  };
};
