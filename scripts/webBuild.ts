import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

import { readSettings } from '../settings/settings';
import { run } from './commands';
import { contentSecurity } from './contentSecurity';
import { lag } from './lag';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const compressed = new Set(['.css', '.html', '.js', '.json', '.svg', '.ttf']);

/** A file that is named after its content never changes. */
const hashed = /[\da-f]{32}[^/]*$/;

type Build = { environment?: string; project?: string };

/** Builds the app for the browser into this folder: with the developers' tools, unless told otherwise. */
export const buildForWeb = (folder: string, { environment = 'development', project }: Build = {}) =>
  run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder], {
    folder: project,
    env: { APP_ENV: environment },
  });

/**
 * Serves a built app as a web host would: compressed, with its content security policy, and the app itself
 * for every page's address.
 */
export const serveFolder = async (folder: string, settings = readSettings()) => {
  const policies = contentSecurity(settings);
  const contents = new Map<string, Buffer>();
  const contentOf = (file: string, gzip: boolean) => {
    const version = `${file} ${statSync(file).mtimeMs}`;
    if (!contents.has(version))
      contents.set(version, gzip ? gzipSync(readFileSync(file)) : readFileSync(file));
    return contents.get(version);
  };

  const server = createServer(async (request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const asked = join(folder, normalize(decodeURIComponent(pathname)));
    const isFile = existsSync(asked) && statSync(asked).isFile();
    const file = isFile ? asked : join(folder, 'index.html');
    const extension = extname(file);
    const gzip = compressed.has(extension);
    if (extension === '.js') await lag();
    response.writeHead(200, {
      'content-type': types[extension] ?? 'application/octet-stream',
      'content-security-policy': file.endsWith('frame.html') ? policies.frame : policies.app,
      ...(gzip ? { 'content-encoding': 'gzip' } : {}),
      ...(hashed.test(file) ? { 'cache-control': 'max-age=31536000, immutable' } : {}),
    });
    response.end(contentOf(file, gzip));
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const { port: taken } = server.address() as AddressInfo;
  return {
    address: `http://localhost:${taken}`,
    stop: () => {
      server.closeAllConnections();
      server.close();
    },
  };
};
