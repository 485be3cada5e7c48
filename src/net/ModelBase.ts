// A protocol model: sends the requests of one server module and tells its observers what the server replied.
import { Subject } from '../utils/Subject.ts';
import type { Input } from './Input.ts';
import { type Module, type Operation, requestFrame } from './module.ts';

export type Send = (frame: Uint8Array<ArrayBuffer>) => void;

export class ModelBase extends Subject {
  private readonly replies: Module['replies'];

  constructor(declared: Module, send: Send) {
    super();
    this.replies = declared.replies;
    for (const name of Object.keys(declared.requests)) {
      Object.defineProperty(this, name, { value: (...values: unknown[]) => send(requestFrame(declared, name, values)) });
    }
  }
  /** Decodes the whole body before anybody hears of it. */
  dealBufferMessage(id: number, input: Input): void {
    this.sendNotif(id, this.replies[id]?.read(input));
  }
}

/** The model of a module with its send operations. */
export type Model<M extends Module> = ModelBase & { [S in keyof M['requests']]: Operation<M['requests'][S]> };
