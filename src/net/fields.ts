// The field types that message layouts are declared with; each reads, writes and gives its TypeScript type.
import type { Input } from './Input.ts';
import type { Long } from './Long.ts';
import type { Output } from './Output.ts';

/** `Given` is what a writer takes; absent parts are written as 0, zero, "", false or an empty list. */
export interface Field<Read, Given = Read> {
  read(from: Input): Read;
  write(to: Output, value: Given | null | undefined): void;
  /** The fewest bytes that it takes: a count that the rest of the message could not hold is refused. */
  readonly least: number;
}
// biome-ignore lint/suspicious/noExplicitAny: layouts are told apart by inference, any field fits here
export type AnyField = Field<any, any>;
export type Read<F> = F extends Field<infer T, infer _> ? T : never;
export type Given<F> = F extends Field<infer _, infer T> ? T : never;

export const varint: Field<number> = {
  read: (from) => from.readVarInt(),
  write: (to, value) => to.writeVarInt(value),
  least: 1,
};
export const byte: Field<number> = { read: (from) => from.readByte(), write: (to, value) => to.writeByte(value), least: 1 };
export const bool: Field<boolean> = { read: (from) => from.readBoolean(), write: (to, value) => to.writeBoolean(value), least: 1 };
export const long: Field<Long> = { read: (from) => from.readLong(), write: (to, value) => to.writeLong(value), least: 8 };
export const text: Field<string> = { read: (from) => from.readString(), write: (to, value) => to.writeString(value), least: 1 };
/** The body of a message without fields. */
export const nothing: Field<undefined> = { read: () => undefined, write: () => {}, least: 0 };

/** Plain values one after the other. */
export function list<T, G>(item: Field<T, G>): Field<T[], readonly G[]> {
  return {
    read(from) {
      const count = from.readShort();
      if (count * item.least > from.left) throw new RangeError(`a list of ${count} in a message with ${from.left} bytes left`);
      const all: T[] = [];
      for (let i = 0; i < count; i++) all.push(item.read(from));
      return all;
    },
    write(to, value) {
      to.writeShort(value?.length ?? 0);
      for (const one of value ?? []) item.write(to, one);
    },
    least: 2,
  };
}

type Fields = Record<string, AnyField>;
type RecordOf<F extends Fields> = { [K in keyof F]: Read<F[K]> };
type PartsOf<F extends Fields> = { readonly [K in keyof F]?: Given<F[K]> | null };

/** Named fields in the order of the layout. */
export function record<F extends Fields>(fields: F): Field<RecordOf<F>, PartsOf<F>> {
  const names = Object.keys(fields);
  const types = Object.values(fields);
  return {
    read(from) {
      const made: Record<string, unknown> = {};
      for (let i = 0; i < names.length; i++) made[names[i] as string] = (types[i] as AnyField).read(from);
      return made as RecordOf<F>;
    },
    write(to, value) {
      for (let i = 0; i < names.length; i++) (types[i] as AnyField).write(to, value?.[names[i] as string]);
    },
    least: types.reduce((sum, field) => sum + field.least, 0),
  };
}

/** A record that may be absent: a presence byte, then its fields. */
export function optional<T, G>(fields: Field<T, G>): Field<T | undefined, G> {
  return {
    read: (from) => (from.readByte() ? fields.read(from) : undefined),
    write(to, value) {
      to.writeByte(value ? 1 : 0);
      if (value) fields.write(to, value);
    },
    least: 1,
  };
}
/** A list of records, any of which may be absent. */
export function records<T, G>(fields: Field<T, G>): Field<(T | undefined)[], readonly (G | null | undefined)[]> {
  return list(optional(fields)) as Field<(T | undefined)[], readonly (G | null | undefined)[]>;
}
