import { spawn } from 'node:child_process';
import { readFile, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { text } from 'node:stream/consumers';
import { transform } from '@swc/core';
import { build } from 'esbuild';

import { appScript, nativeScript } from '../bundles';
import { ALL_WENT_WELL } from './visit';
import type { Visit } from './visit';

const TIME_LIMIT = 60_000;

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
 * Joins what a phone runs into one script for the engine. It is an older build than the phones', the
 * last one to be had as a command, so newer words are written in older ones; functions that it lacks
 * stay missing.
 */
export const buildForEngine = async () => {
  const { outputFiles } = await build({
    entryPoints: ['e2e/phones/engine/play.ts'],
    bundle: true,
    platform: 'neutral',
    format: 'iife',
    write: false,
    logLevel: 'error',
  });
  const parts = [
    ...outputFiles.map((file) => file.text),
    ...(await Promise.all(
      [nativeScript('android'), appScript('android')].map((file) => readFile(file, 'utf8')),
    )),
    'play();',
  ];
  const { code } = await transform(parts.join('\n'), {
    isModule: false,
    jsc: { target: 'es5', parser: { syntax: 'ecmascript' } },
  });
  await writeFile(script, code);
};

const written = (value: unknown): string => {
  if (value instanceof RegExp) return String(value);
  if (Array.isArray(value)) return `[${value.map(written).join()}]`;
  return JSON.stringify(value);
};

/** Lets the same happen to a phone in its own engine, and fails with what goes wrong there. */
export const playInEngine = async ({ steps, ...visit }: Visit) => {
  const scripts = await readFile(script);
  const { stdin, stdout, stderr } = spawn(engine, ['-O0', '-w', '-Xmicrotask-queue', '-'], {
    timeout: TIME_LIMIT,
  });
  // When the engine ends early, what it says tells more than the broken pipe.
  stdin.on('error', () => {});
  stdin.write(`var visit = ${JSON.stringify(visit)};\nvisit.steps = ${written(steps)};\n`);
  stdin.end(scripts);
  const said = (await Promise.all([text(stdout), text(stderr)])).join('').trim();
  if (said !== ALL_WENT_WELL) throw new Error(`In the phones' own engine: ${said}`);
};
