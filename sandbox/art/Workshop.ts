// Processes that draw, hired when there is more to do than they can take: what they have drawn in, the machine gets back only when they end.
import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import type { Files } from './make.ts';

/** One processor stays free for the game's server. */
const MOST = Math.max(2, availableParallelism() - 1);
/** What is only prepared takes no more: a browser may run on the same machine, and what somebody waits for begins at once. */
const QUIET = Math.max(1, MOST >> 1);
/** After so long without work all of them end. */
const REST = 10_000;

type Task = { name: string; done: (files: Files) => void; failed: (error: Error) => void };
type Tasks = Map<string, Task>;

export class Workshop {
  private readonly script: string;
  private readonly idle = new Set<ChildProcess>();
  private readonly tasks = new Map<ChildProcess, Task>();
  private hired = 0;
  private resting: NodeJS.Timeout | undefined;
  /** By who waits for them: each in turn gets one. */
  private readonly wanted = new Map<string, Tasks>();
  private readonly later: Tasks = new Map();

  constructor(script: string) {
    this.script = script;
  }
  /** What somebody waits for goes before what is only prepared, for nobody. */
  draw(name: string, from: string | undefined): Promise<Files> {
    return new Promise((done, failed) => {
      this.want({ name, done, failed }, from);
    });
  }
  /** Somebody waits for it now. */
  hurry(name: string, from: string): void {
    const task = this.later.get(name);
    if (!task) return;
    this.later.delete(name);
    this.want(task, from);
  }
  private want(task: Task, from: string | undefined): void {
    const tasks: Tasks = from === undefined ? this.later : (this.wanted.get(from) ?? new Map());
    tasks.set(task.name, task);
    if (from !== undefined) this.wanted.set(from, tasks);
    this.next();
  }
  private choose(): Task | undefined {
    const [next] = this.wanted;
    const tasks = next ? next[1] : this.tasks.size < QUIET ? this.later : undefined;
    const [task] = tasks?.values() ?? [];
    if (task) tasks?.delete(task.name);
    if (next) {
      const [from, left] = next;
      this.wanted.delete(from);
      if (left.size) this.wanted.set(from, left);
    }
    return task;
  }
  private next(): void {
    if (!this.idle.size && this.hired >= MOST) return;
    const task = this.choose();
    if (!task) {
      if (!this.tasks.size) this.rest();
      return;
    }
    clearTimeout(this.resting);
    const [worker = this.hire()] = this.idle;
    this.idle.delete(worker);
    this.tasks.set(worker, task);
    worker.ref();
    worker.channel?.ref();
    worker.send(task.name);
  }
  private rest(): void {
    clearTimeout(this.resting);
    this.resting = setTimeout(() => {
      for (const worker of this.idle) worker.kill();
      this.idle.clear();
    }, REST).unref();
  }
  private hire(): ChildProcess {
    const worker = fork(this.script, { serialization: 'advanced', execArgv: [] });
    this.hired++;
    const finish = (): Task | undefined => {
      const task = this.tasks.get(worker);
      this.tasks.delete(worker);
      return task;
    };
    worker.on('message', ({ files, error }: { files?: Files; error?: string }) => {
      const task = finish();
      if (files) task?.done({ ...files, body: Buffer.from(files.body) });
      else task?.failed(new Error(error));
      // One that is idle keeps no program alive.
      worker.unref();
      worker.channel?.unref();
      this.idle.add(worker);
      this.next();
    });
    worker.on('error', (error) => finish()?.failed(error));
    worker.on('exit', () => {
      this.hired--;
      this.idle.delete(worker);
      finish()?.failed(new Error('the process that drew it has ended'));
      this.next();
    });
    return worker;
  }
}
