// What the server remembers between runs, in one file that is replaced whole.
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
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
  /** What features keep of the whole world, by their names. */
  world?: Record<string, object>;
  readonly accounts: { readonly name: string; readonly token: string; readonly roles: Role[] }[];
}

const pack = (saved: Saved) => JSON.stringify(saved, (_, value) => (value instanceof Long ? { long: value.toString() } : value));
const unpack = (text: string): Saved => JSON.parse(text, (_, value) => (typeof value?.long === 'string' ? Long.parse(value.long) : value));

export class Save {
  private readonly file: string | undefined;
  private written = '';
  readonly data: Saved;

  /** Without a file everything is forgotten at the end. */
  constructor(fresh: () => Saved, file?: string) {
    this.file = file;
    this.data = this.read() ?? fresh();
  }
  private read(): Saved | undefined {
    if (!this.file) return undefined;
    let text: string;
    try {
      text = readFileSync(this.file, 'utf8');
    } catch {
      return undefined;
    }
    try {
      return unpack(text);
    } catch (error) {
      renameSync(this.file, `${this.file}.broken`);
      console.error(`${this.file} cannot be read and was put aside:`, error);
      return undefined;
    }
  }
  write(): void {
    if (!this.file) return;
    const text = pack(this.data);
    if (text === this.written) return;
    mkdirSync(dirname(this.file), { recursive: true });
    writeFileSync(`${this.file}.new`, text);
    renameSync(`${this.file}.new`, this.file);
    this.written = text;
  }
}
