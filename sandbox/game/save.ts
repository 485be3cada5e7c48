// What the server remembers between runs, in one file that is replaced whole.
import {
  closeSync,
  copyFileSync,
  existsSync,
  fsyncSync,
  linkSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { mkdir, open } from 'node:fs/promises';
import { dirname } from 'node:path';
import { Long } from '../../src/net/Long.ts';

export interface Role {
  readonly id: Long;
  readonly name: string;
  readonly created: number;
  career: number;
  sex: number;
  level: number;
  /** When it was last in the game. */
  left?: number;
  /** What each feature keeps, by its name. */
  readonly parts: Record<string, object>;
}
export interface Saved {
  /** The start of the day on which the server opened. */
  opened: number;
  lastId: number;
  /** Where the game server listened last: after a restart clients find it there again. */
  port?: number;
  /** What features keep of the whole world, by their names. */
  world?: Record<string, object>;
  readonly accounts: { readonly name: string; readonly token: string; readonly roles: Role[] }[];
}

const pack = (kept: object) => JSON.stringify(kept, (_, value) => (value instanceof Long ? { long: value.toString() } : value));
const revive = (text: string) => JSON.parse(text, (_, value) => (typeof value?.long === 'string' ? Long.parse(value.long) : value));
/** As it is after a restart: whatever stood in two places, or in a table, is here an object of its own in each. */
export const apart = <T extends object>(kept: T): T => revive(pack(kept));
function unpack(text: string): Saved {
  const saved = revive(text);
  if (!Array.isArray(saved?.accounts)) throw new Error('it holds no accounts');
  return saved;
}

export class Save {
  private readonly file: string | undefined;
  private written = '';
  private running: Promise<void> | undefined;
  private failing = false;
  private ended = false;
  readonly data: Saved;

  /** Without a file everything is forgotten at the end. */
  constructor(fresh: () => Saved, file?: string) {
    this.file = file;
    this.data = (file && this.read(file)) || fresh();
  }
  /** Only a file that isn't there means a new world. */
  private read(file: string): Saved | undefined {
    try {
      return unpack(readFileSync(file, 'utf8'));
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return undefined;
      const aside = `${file}.${new Date().toISOString().replaceAll(':', '-')}`;
      let last: Saved;
      try {
        last = unpack(readFileSync(`${file}.last`, 'utf8'));
      } catch {
        throw new Error(`${file} cannot be read, and there is no good copy of it: move it away, and a new world begins`, { cause: error });
      }
      renameSync(file, aside);
      copyFileSync(`${file}.last`, file);
      console.error(`${file} cannot be read and was put aside as ${aside}; the last good copy takes its place`);
      return last;
    }
  }
  /** Goes on by itself: a slow disk holds nobody up, a full one is tried again. */
  write(): Promise<void> {
    const { file } = this;
    if (!file || this.running || this.ended) return this.running ?? Promise.resolve();
    const text = pack(this.data);
    if (text === this.written) return Promise.resolve();
    this.running = replace(file, text, () => !this.ended)
      .then(
        () => this.wrote(text),
        (error) => this.failed(error),
      )
      .finally(() => {
        this.running = undefined;
      });
    return this.running;
  }
  /** The last word: written before the server ends. */
  close(): void {
    const { file } = this;
    if (!file || this.ended) return;
    this.ended = true;
    const text = pack(this.data);
    try {
      mkdirSync(dirname(file), { recursive: true });
      const handle = openSync(`${file}.end`, 'w');
      writeFileSync(handle, text);
      fsyncSync(handle);
      closeSync(handle);
      keepLast(file);
      renameSync(`${file}.end`, file);
    } catch (error) {
      this.failed(error);
    }
  }
  private wrote(text: string): void {
    this.written = text;
    if (this.failing) console.log(`${this.file} can be written again`);
    this.failing = false;
  }
  private failed(error: unknown): void {
    if (!this.failing) console.error(`${this.file} cannot be written; it is tried again and again:`, error);
    this.failing = true;
  }
}
/** The file that was good until now stays beside the new one. */
function keepLast(file: string): void {
  if (!existsSync(file)) return;
  rmSync(`${file}.last`, { force: true });
  linkSync(file, `${file}.last`);
}
/** A new file is on the disk as a whole before it takes the old one's place. */
async function replace(file: string, text: string, wanted: () => boolean): Promise<void> {
  await mkdir(dirname(file), { recursive: true });
  const handle = await open(`${file}.new`, 'w');
  try {
    await handle.writeFile(text);
    await handle.sync();
  } finally {
    await handle.close();
  }
  if (!wanted()) return;
  keepLast(file);
  renameSync(`${file}.new`, file);
}
