// The page host: asks each source in turn for what the page wants.
import { readFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import { extname, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

/** `fine`: a picture's pixels for each that it takes on the stage, when there are more than one. `lasts`: whatever changes in it changes its name. */
export type Served = { type: string; body: Uint8Array; fine?: number; lasts?: boolean };
/** Where the page lives, what stands behind the path, whether a form was sent (only that may change anything), and the asker's address. */
export type Asked = { home: string; query: URLSearchParams; sent: boolean; from: string };
/** `path` has no slash in front; null when the source has nothing of that name. */
export type Source = (path: string, asked: Asked) => Served | null | Promise<Served | null>;
export const text = (body: string, type = 'text/html; charset=utf-8'): Served => ({ type, body: new TextEncoder().encode(body) });

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
};

/** The files of a folder and nothing beside it, read once. */
export function folder(root: string): Source {
  const inside = resolve(root) + sep;
  const known = new Map<string, Served>();
  return async (path) => {
    const file = resolve(inside, path || 'index.html');
    if (!file.startsWith(inside)) return null;
    const body = known.get(file)?.body ?? (await readFile(file).catch(() => null));
    if (!body) return null;
    const type = TYPES[extname(file)] ?? 'application/octet-stream';
    const served = known.get(file) ?? { type, body, lasts: path.startsWith('assets/') };
    known.set(file, served);
    return served;
  };
}

/** Scripts come from the page's own host alone; it talks to that and to game servers of this machine. */
const POLICY = Object.entries({
  'default-src': "'self'",
  'script-src': "'self'",
  'connect-src': "'self' ws://127.0.0.1:* ws://localhost:* ws://*.localhost:*",
  'img-src': "'self' blob: data:",
  'media-src': "'self' blob: data:",
  'font-src': "'self' blob: data:",
  'worker-src': "'self' blob: data:",
  'style-src': "'self' 'unsafe-inline'",
  'frame-src': "'self'",
  'frame-ancestors': ["'self'", process.env.VITE_HOST_ORIGIN].filter(Boolean).join(' '),
  'object-src': "'none'",
  'base-uri': "'none'",
})
  .map((rule) => rule.join(' '))
  .join('; ');

/** Whoever asks for an address that is none gets an answer all the same. */
function read(address: string): URL {
  try {
    return new URL(address, 'http://host');
  } catch {
    throw new URIError(`${address} is no address`);
  }
}

const packed = new WeakMap<Uint8Array, Promise<Uint8Array>>();
/** Texts travel compressed, and are compressed once. */
function pack(body: Uint8Array): Promise<Uint8Array> {
  const done = packed.get(body) ?? promisify(gzip)(body);
  packed.set(body, done);
  return done;
}

export function pageHost(sources: readonly Source[]): Server {
  const find = async (address: string, home: string, sent: boolean, from: string): Promise<Served | null> => {
    const { pathname, searchParams: query } = read(address);
    const path = decodeURIComponent(pathname).slice(1);
    for (const source of sources) {
      const served = await source(path, { home, query, sent, from });
      if (served) return served;
    }
    return null;
  };
  return createServer(async (request, answer) => {
    try {
      // Forms are taken from our own pages alone.
      const sent = request.method === 'POST' && request.headers['sec-fetch-site'] !== 'cross-site';
      const served = await find(request.url ?? '/', `http://${request.headers.host}/`, sent, request.socket.remoteAddress ?? '');
      if (!served) {
        answer.writeHead(404).end();
        return;
      }
      const { type, body, fine, lasts } = served;
      const page = type.startsWith('text/html');
      const small = /^(text|application\/json)/.test(type) && /\bgzip\b/.test(String(request.headers['accept-encoding']));
      const sends = small ? await pack(body) : body;
      answer
        .writeHead(200, {
          'content-type': type,
          'content-length': sends.length,
          'x-content-type-options': 'nosniff',
          ...(page && { 'content-security-policy': POLICY }),
          ...(fine && { 'content-dpr': fine }),
          ...(lasts && { 'cache-control': 'max-age=31536000, immutable' }),
          ...(small && { 'content-encoding': 'gzip' }),
        })
        .end(sends);
    } catch (error) {
      const strange = error instanceof URIError;
      if (!strange) console.error(`${request.url} failed:`, error);
      answer.writeHead(strange ? 400 : 500).end();
    }
  });
}
