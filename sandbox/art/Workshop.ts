// Threads that draw, hired when there is more to do than they can take.
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import type { Files } from './make.ts';

/** One processor stays free for the game's server. */
const THREADS = Math.max(2, availableParallelism() - 1);
/** What is only prepared takes no more: a browser may run on the same machine, and what somebody waits for begins at once. */
const QUIET = Math.max(1, THREADS >> 1);

type Task = { name: string; done: (files: Files) => void; failed: (error: Error) => void };

export class Workshop {
  private readonly script: string;
  private readonly idle: Worker[] = [];
  private readonly tasks = new Map<Worker, Task>();
  private hired = 0;
  private readonly wanted = new Map<string, Task>();
  private readonly later = new Map<string, Task>();

  constructor(script: string) {
    this.script = script;
  }
  /** What somebody waits for goes before what is only prepared. */
  draw(name: string, soon: boolean): Promise<Files> {
    return new Promise((done, failed) => {
      (soon ? this.wanted : this.later).set(name, { name, done, failed });
      this.next();
    });
  }
  /** Somebody waits for it now. */
  hurry(name: string): void {
    const task = this.later.get(name);
    if (!task) return;
    this.later.delete(name);
    this.wanted.set(name, task);
    this.next();
  }
  private next(): void {
    const queue = this.wanted.size ? this.wanted : this.tasks.size < QUIET ? this.later : null;
    const [task] = queue?.values() ?? [];
    if (!task) return;
    const worker = this.idle.pop() ?? (this.hired < THREADS ? this.hire() : undefined);
    if (!worker) return;
    queue?.delete(task.name);
    this.tasks.set(worker, task);
    worker.ref();
    worker.postMessage(task.name);
  }
  private hire(): Worker {
    const worker = new Worker(this.script);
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
      worker.unref(); // an idle thread keeps no program alive
      this.idle.push(worker);
      this.next();
    });
    worker.on('error', (error) => {
      this.hired--;
      finish()?.failed(error);
      this.next();
    });
    return worker;
  }
}
