// Pictures, sheets and sounds as files: drawn once, in processes of their own, and kept on disk for as long as the recipes stay the same.
//
//   panel.png, btn.png …            parts of windows; NAME@300x80.png draws one at that size
//   item/broadsword.3.png           an item's icon in the colours of quality 3; skill/…, head/…, title/… likewise
//   action/9111/2.png, .json        a model's action: all directions in one picture, and where its frames lie
//   sound/hit.wav                   sounds
import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { build } from 'vite';
import { mapOf, sheetFrames } from '../maps/maps.ts';
import { firstPictures, START_PAGE } from './first.ts';
import { ALIASES } from './launcher.ts';
import type { Files } from './make.ts';
import { MOVIE } from './named.ts';
import { Workshop } from './Workshop.ts';

const hash = (text: string): string => createHash('sha1').update(text).digest('hex').slice(0, 16);
/** Whole or not at all: another process may read the same file now. */
async function write(file: string, data: string | Uint8Array): Promise<void> {
  const draft = `${file}.${process.pid}.${randomUUID()}`;
  await writeFile(draft, data);
  await rename(draft, file);
}

/** So many files are kept, a few times what the game asks for; whatever nobody has asked for the longest makes room. */
const MOST = 10_000;
/** `kept`: by hashes of their names; what everybody needs first stays whatever else is asked for. */
type Home = { folder: string; shop: Workshop; kept: Set<string>; needed: Set<string> };
/** The recipes become one module for those that draw; its text tells when what lies on disk is out of date. */
async function open(root: string): Promise<Home> {
  const made = await build({
    configFile: false,
    logLevel: 'error',
    build: { ssr: resolve('sandbox/art/worker.ts'), write: false, minify: false, rolldownOptions: { output: { codeSplitting: false } } },
  });
  const text = (made as { output: { code: string }[] }).output[0]?.code ?? '';
  const folder = resolve(root, hash(text));
  const script = join(folder, 'worker.mjs');
  await mkdir(folder, { recursive: true });
  await write(script, text);
  const needed = new Set([...START_PAGE, ...firstPictures()].map((name) => hash(ownName(name))));
  const kept = (await readdir(folder)).filter((file) => /^\w{16}$/.test(file) && !needed.has(file));
  return { folder, shop: new Workshop(script), kept: new Set(kept), needed };
}
async function keep({ folder, kept, needed }: Home, name: string): Promise<void> {
  if (needed.has(name)) return;
  kept.delete(name);
  kept.add(name);
  const [oldest = ''] = kept;
  if (kept.size <= MOST) return;
  kept.delete(oldest);
  await Promise.all(['', '.json'].map((end) => rm(join(folder, oldest + end), { force: true })));
}
const ROOT = '.cache/art';
let home: Promise<Home> | undefined;
const coming = new Map<string, Promise<Files>>();

async function read(path: string): Promise<Files | undefined> {
  try {
    const [body, about] = await Promise.all([readFile(path), readFile(`${path}.json`, 'utf8')]);
    return { ...JSON.parse(about), body };
  } catch {
    return undefined;
  }
}
async function find(name: string, from: string | undefined): Promise<Files> {
  home ??= open(ROOT);
  const own = await home;
  const path = join(own.folder, hash(name));
  const known = await read(path);
  const files = known ?? (await own.shop.draw(name, from));
  if (!known) {
    const { body, ...about } = files;
    await write(path, body);
    await write(`${path}.json`, JSON.stringify(about));
  }
  // Not before it lies there, or what makes room could come too late.
  await keep(own, hash(name));
  return files;
}
const ownName = (asked: string): string => (Object.hasOwn(ALIASES, asked) && ALIASES[asked]) || asked;
/** The file of a name, from disk or newly made; asked for twice at once, it is made once. `from`: who waits for it. */
function get(asked: string, from?: string): Promise<Files> {
  const name = ownName(asked);
  const known = coming.get(name);
  if (known) {
    if (from !== undefined) home?.then(({ shop }) => shop.hurry(name, from));
    return known;
  }
  const files = find(name, from).finally(() => coming.delete(name));
  coming.set(name, files);
  return files;
}

/** Kept once all that the start page shows is there. */
export const startPage = (): Promise<unknown> => Promise.all(START_PAGE.map((name) => get(name, '')));

const json = (value: object): Files => ({ type: 'application/json', body: Buffer.from(JSON.stringify(value)) });
/** Answers `NAME.png`, `.jpg` and `.wav`, and `.json` with the frames of a sheet. */
export async function art(path: string, from: string): Promise<{ type: string; body: Uint8Array } | null> {
  const [, name, kind] = /^([\w\u4e00-\u9fff @./#-]{1,100})\.(png|jpg|wav|json)$/.exec(path) ?? [];
  if (!name || (name.startsWith('map/') && !mapOf(name))) return null;
  if (kind !== 'json') return get(name, from);
  if (mapOf(name)) return json(sheetFrames(name) as object);
  const image = /^(action|map)\//.test(name) ? name : MOVIE + name;
  const { frames } = await get(image, from);
  return frames ? json({ ...frames, image }) : null;
}

/** Draws what the first minutes show, beside whatever else is wanted, and keeps it in that folder. */
export function prepare(root = ROOT): void {
  home ??= open(root);
  for (const name of firstPictures()) get(name).catch((error) => console.error(`picture ${name}:`, error));
}
