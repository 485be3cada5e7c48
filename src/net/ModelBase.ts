// A protocol model: sends the requests of one server module and tells its observers what the server replied.
import { Subject } from '../utils/Subject.ts';
import type { AnyField } from './fields.ts';
import type { Input } from './Input.ts';
import type { Module, Operation } from './module.ts';
import { Output } from './Output.ts';

export type Send = (id: number, body: Output) => void;

export class ModelBase extends Subject {
  private readonly replies: Module['replies'];

  constructor(declared: Module, send: Send) {
    super();
    this.replies = declared.replies;
    for (const [name, fields] of Object.entries<readonly AnyField[]>(declared.requests)) {
      const id = declared.id * 1000 + Number(name.slice(4));
      const request = (...values: unknown[]) => {
        const body = new Output();
        fields.forEach((field, i) => {
          field.write(body, values[i]);
        });
        send(id, body);
      };
      Object.defineProperty(this, name, { value: request });
    }
  }
  /** Decodes the whole body before anybody hears of it. */
  dealBufferMessage(id: number, input: Input): void {
    this.sendNotif(id, this.replies[id]?.read(input));
  }
}

/** The model of a module with its send operations. */
export type Model<M extends Module> = ModelBase & { [S in keyof M['requests']]: Operation<M['requests'][S]> };
