// A server module's messages, declared once: the send operations, the decoders and the server's mirror come from it.
// A frame is the message's id in 32 bits, then its fields.
import type { AnyField, Given, Read } from './fields.ts';
import { Output } from './Output.ts';

export type Module = {
  /** Message id = module × 1000 + the operation's number. */
  readonly id: number;
  readonly name: string;
  /** `send4: [varint, long]` is message id × 1000 + 4 with these fields. */
  readonly requests: { readonly [send: `send${number}`]: readonly AnyField[] };
  readonly replies: { readonly [id: number]: AnyField };
};

export function module<const M extends Module>(declared: M): M {
  const stray = Object.keys(declared.replies).find((id) => Math.floor(Number(id) / 1000) !== declared.id);
  if (stray) throw new Error(`message ${stray} does not belong to ${declared.name}`);
  return declared;
}

/** What the observers of a reply get: `Payload<typeof Bag, 10002>`. */
export type Payload<M extends Module, Id extends keyof M['replies']> = Read<M['replies'][Id]>;
/** What a sender of a reply gives; absent fields go out as 0, zero, "" or false. */
export type Reply<M extends Module, Id extends keyof M['replies']> = Given<M['replies'][Id]>;

type Absent = null | undefined;
/** A send operation; any argument may be absent. */
export type Operation<R> = R extends readonly AnyField[] ? (...values: { [I in keyof R]: Given<R[I]> | Absent }) => void : never;
/** What the server does on a request, with the same arguments behind `Who`. */
export type Answer<Who, R> = R extends readonly AnyField[] ? (who: Who, ...values: { [I in keyof R]: Read<R[I]> }) => void : never;

/** The number of a send operation as a message id. */
export const requestId = (declared: Module, name: string): number => declared.id * 1000 + Number(name.slice('send'.length));

export function requestFrame(declared: Module, name: `send${number}`, values: readonly unknown[]): Uint8Array<ArrayBuffer> {
  const frame = new Output();
  frame.writeInt(requestId(declared, name));
  (declared.requests[name] ?? []).forEach((field, i) => {
    field.write(frame, values[i]);
  });
  return frame.written;
}
export function replyFrame<M extends Module, Id extends keyof M['replies'] & number>(
  declared: M,
  id: Id,
  payload?: Reply<M, Id> | Absent,
): Uint8Array<ArrayBuffer> {
  const frame = new Output();
  frame.writeInt(id);
  declared.replies[id]?.write(frame, payload);
  return frame.written;
}
