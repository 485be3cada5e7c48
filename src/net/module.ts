// A server module's messages, declared once: the send operations, the decoders and the server's mirror come from it.
// A frame is the message's id in 32 bits, then its fields.
import type { AnyField, Given, Read } from './fields.ts';
import { Output } from './Output.ts';

/** The operation's number, then its fields. */
type Request = readonly [number, ...AnyField[]];
export type Module = {
  /** Message id = module × 1000 + the operation's number. */
  readonly id: number;
  readonly name: string;
  /** `use: [4, varint, long]` is message id × 1000 + 4 with these fields. */
  readonly requests: { readonly [name: string]: Request };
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
export type Operation<R> =
  Fields<R> extends infer F extends readonly AnyField[] ? (...values: { [I in keyof F]: Given<F[I]> | Absent }) => void : never;
type Fields<R> = R extends readonly [number, ...infer F] ? F : never;
/** What the server does on a request, with the same arguments behind `Who`. */
export type Answer<Who, R> =
  Fields<R> extends infer F extends readonly AnyField[] ? (who: Who, ...values: { [I in keyof F]: Read<F[I]> }) => void : never;

const declaration = (declared: Module, name: string): Request => {
  const found = declared.requests[name];
  if (!found) throw new Error(`${declared.name} has no request ${name}`);
  return found;
};
/** The number of a send operation as a message id. */
export const requestId = (declared: Module, name: string): number => declared.id * 1000 + declaration(declared, name)[0];
export const fieldsOf = (declared: Module, name: string): readonly AnyField[] => {
  const [, ...fields] = declaration(declared, name);
  return fields;
};

export function requestFrame(declared: Module, name: string, values: readonly unknown[]): Uint8Array<ArrayBuffer> {
  const frame = new Output();
  frame.writeInt(requestId(declared, name));
  fieldsOf(declared, name).forEach((field, i) => {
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
