// Pictures, sheets and sounds as files: drawn once, in threads of their own, and kept on disk for as long as the recipes stay the same.
//
//   panel.png, btn.png …            parts of windows (names in kit.ts); NAME@300x80.png draws one at that size
//   item/broadsword.3.png           an item's icon in the colours of quality 3; skill/…, buff/…, head/…, title/…, activity/… likewise
//   action/9111/2.png, .json        a model's action: all directions in one picture, and where its frames lie
//   sound/hit.wav                   sounds
import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { join, resolve } from 'node:path';
import { Worker } from 'node:worker_threads';
import { build } from 'vite';
import { mapOf, sheetFrames } from '../maps/maps.ts';
import type { Files, Job } from './make.ts';

const HOME = resolve('.cache/art');
type Task = { job: Job; done: (files: Files) => void; failed: (error: Error) => void };
type Hand = { worker: Worker; task: Task | null };
type Home = { folder: string; script: string };

/** The recipes as one module for the threads; its text tells when what lies on disk is out of date. */
async function bundle(): Promise<Home> {
  const made = await build({
    configFile: false,
    logLevel: 'error',
    build: { ssr: resolve('sandbox/art/worker.ts'), write: false, minify: false, rolldownOptions: { output: { codeSplitting: false } } },
  });
  const text = (made as { output: { code: string }[] }).output[0]?.code ?? '';
  const folder = join(HOME, createHash('sha1').update(text).digest('hex').slice(0, 12));
  await mkdir(folder, { recursive: true });
  const script = join(folder, 'worker.mjs');
  await write(script, text);
  return { folder, script };
}
/** Whole or not at all: another process may read the same file now. */
async function write(file: string, data: string | Uint8Array): Promise<void> {
  const draft = `${file}.${process.pid}.${Math.random().toString(36).slice(2)}`;
  await writeFile(draft, data);
  await rename(draft, file);
}

/** Threads that draw, hired when there is more to do than they can take, up to one for each processor but the server's own. */
class Workshop {
  private readonly script: string;
  private idle: Hand[] = [];
  private hired = 0;
  private tasks: Task[] = [];
  constructor(script: string) {
    this.script = script;
  }
  /** What somebody waits for goes before what is only prepared. */
  draw(job: Job, soon: boolean): Promise<Files> {
    return new Promise((done, failed) => {
      this.tasks[soon ? 'unshift' : 'push']({ job, done, failed });
      if (!this.idle.length && this.hired < Math.max(1, availableParallelism() - 1)) this.hire();
      this.next();
    });
  }
  private next(): void {
    const hand = this.tasks.length ? this.idle.pop() : undefined;
    if (!hand) return;
    hand.task = this.tasks.shift() as Task;
    hand.worker.ref();
    hand.worker.postMessage(hand.task.job);
  }
  private hire(): void {
    const hand: Hand = { worker: new Worker(this.script), task: null };
    this.hired++;
    this.idle.push(hand);
    hand.worker.on('message', ({ files, error }: { files?: Files; error?: string }) => {
      if (files) hand.task?.done({ ...files, body: Buffer.from(files.body) });
      else hand.task?.failed(new Error(error));
      hand.worker.unref(); // an idle thread keeps no program alive
      this.idle.push(hand);
      this.next();
    });
    hand.worker.on('error', (error) => {
      this.hired--;
      hand.task?.failed(error);
    });
  }
}

let home: Promise<Home & { shop: Workshop }> | undefined;
const running = new Map<string, Promise<Files>>();

async function find(key: string, job: Job, soon: boolean): Promise<Files> {
  home ??= bundle().then((found) => ({ ...found, shop: new Workshop(found.script) }));
  const { folder, shop } = await home;
  const path = join(folder, key);
  try {
    const [body, about] = await Promise.all([readFile(path), readFile(`${path}.json`, 'utf8')]);
    return { ...JSON.parse(about), body };
  } catch {
    const files = await shop.draw(job, soon);
    const { body, ...about } = files;
    await write(path, body);
    await write(`${path}.json`, JSON.stringify(about));
    return files;
  }
}
/** The file of a job, from disk or newly made; asked for twice at once, it is made once. */
function get(job: Job, soon = true): Promise<Files> {
  const key = createHash('sha1').update(JSON.stringify(job)).digest('hex');
  let files = running.get(key);
  if (!files) {
    files = find(key, job, soon).finally(() => running.delete(key));
    running.set(key, files);
  }
  return files;
}

/** The encoded picture of a name. */
export const picture = async (name: string): Promise<Uint8Array> => (await get({ name })).body;
/** A short sound (`sound/hit`) or a piece of music (`sound/music/town`), as WAV. */
export const sound = picture;

const json = (value: object) => ({ type: 'application/json', body: Buffer.from(JSON.stringify(value)) });
/** Answers `NAME.png`, `.jpg` and `.wav`, and `.json` with the frames of a sheet. */
export async function art(path: string): Promise<{ type: string; body: Uint8Array } | null> {
  const [, name, kind] = /^([\w\u4e00-\u9fff @./#-]{1,100})\.(png|jpg|wav|json)$/.exec(path) ?? [];
  if (!name) return null;
  const map = mapOf(name);
  if (map && kind === 'json') return json(sheetFrames(name) as object);
  const files = await get({ name, land: map?.land });
  if (kind !== 'json') return files;
  return files.frames ? json(files.frames) : null;
}
