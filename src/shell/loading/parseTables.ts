// Parses a file of tables piece by piece: turned into text or parsed at once, large ones would hold the picture.
import { assign } from '../../engine/assign.ts';

export type TableFile = Record<string, object>;

const PIECE = 100_000;
const QUOTE = 34;
const COMMA = 44;
const BACKSLASH = 92;
// No byte of a longer character is one of these signs.
const OPEN = [123, 91];
const CLOSE = [125, 93];
const LONGEST_NAME = 1000;
const NAMED = /^\s*,?\s*("(?:[^"\\]|\\.)*")\s*:\s*$/;

const decoder = new TextDecoder();
const textOf = (file: Uint8Array, from: number, to?: number) => decoder.decode(file.subarray(from, to));

/** One object from table name to table; every `yield` is a place where a frame may pass. */
export function* parseTables(file: Uint8Array): Generator<void, TableFile> {
  const tables: TableFile = Object.create(null);
  let at = file.indexOf(123) + 1;
  if (!at || textOf(file, 0, at - 1).trim()) throw new SyntaxError('a file of tables is one object');
  for (;;) {
    const ahead = file.subarray(at, at + LONGEST_NAME).findIndex((sign) => OPEN.includes(sign));
    if (ahead < 0) break;
    const start = at + ahead;
    const name = NAMED.exec(textOf(file, at, start))?.[1];
    if (!name) throw new SyntaxError(`no table's name at ${at}`);
    const rows = parseRows(file, start);
    let step = rows.next();
    for (; !step.done; step = rows.next()) yield;
    tables[JSON.parse(name)] = step.value.table;
    at = step.value.end;
  }
  if (textOf(file, at).trim() !== '}') throw new SyntaxError(`no end of the file at ${at}`);
  return tables;
}

/** A table without a prototype: no id can mean anything but a row. */
function* parseRows(file: Uint8Array, start: number): Generator<void, { table: object; end: number }> {
  const [open, close] = file[start] === OPEN[0] ? '{}' : '[]';
  const table: object = open === '{' ? Object.create(null) : [];
  const take = (from: number, to: number) => {
    const piece = JSON.parse(open + textOf(file, from, to) + close);
    if (Array.isArray(table)) table.push(...piece);
    else assign(table, piece);
  };
  let depth = 0;
  let from = start + 1;
  for (let at = start; at < file.length; at++) {
    const sign = file[at];
    if (sign === QUOTE) at = endOfText(file, at);
    else if (sign === OPEN[0] || sign === OPEN[1]) depth++;
    else if ((sign === CLOSE[0] || sign === CLOSE[1]) && --depth === 0) {
      take(from, at);
      return { table, end: at + 1 };
    } else if (sign === COMMA && depth === 1 && at - from > PIECE) {
      take(from, at);
      from = at + 1;
      yield;
    }
  }
  throw new SyntaxError('the file ends within a table');
}
function endOfText(file: Uint8Array, quote: number): number {
  for (let at = quote + 1; at < file.length; at++) {
    const sign = file[at];
    if (sign === QUOTE) return at;
    if (sign === BACKSLASH) at++;
  }
  throw new SyntaxError('the file ends within a text');
}
