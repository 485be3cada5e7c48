// Parses a file of tables piece by piece: parsed at once, large ones would hold the picture.

export type TableFile = Record<string, object>;

const PIECE = 200_000;
const QUOTE = 34;
const COMMA = 44;
const BACKSLASH = 92;
const OPEN = /[{[]/;
const NAMED = /^\s*,?\s*("(?:[^"\\]|\\.)*")\s*:\s*$/;

/** One object from table name to table; every `yield` is a place where a frame may pass. */
export function* parseTables(text: string): Generator<void, TableFile> {
  const tables: TableFile = Object.create(null);
  let at = text.indexOf('{') + 1;
  if (!at || text.slice(0, at - 1).trim()) throw new SyntaxError('a file of tables is one object');
  for (;;) {
    const start = at + text.slice(at, at + 1000).search(OPEN);
    if (start < at) break;
    const name = NAMED.exec(text.slice(at, start))?.[1];
    if (!name) throw new SyntaxError(`no table's name at ${at}`);
    const rows = parseRows(text, start);
    let step = rows.next();
    for (; !step.done; step = rows.next()) yield;
    tables[JSON.parse(name)] = step.value.table;
    at = step.value.end;
  }
  if (text.slice(at).trim() !== '}') throw new SyntaxError(`no end of the file at ${at}`);
  return tables;
}

/** A table without a prototype: no id can mean anything but a row. */
function* parseRows(text: string, start: number): Generator<void, { table: object; end: number }> {
  const [open, close] = text[start] === '{' ? '{}' : '[]';
  const table: object = open === '{' ? Object.create(null) : [];
  const take = (from: number, to: number) => {
    const piece = JSON.parse(open + text.slice(from, to) + close);
    if (Array.isArray(table)) table.push(...piece);
    else Object.assign(table, piece);
  };
  let depth = 0;
  let from = start + 1;
  for (let at = start; at < text.length; at++) {
    const sign = text.charCodeAt(at);
    if (sign === QUOTE) at = endOfText(text, at);
    else if (sign === 123 || sign === 91) depth++;
    else if ((sign === 125 || sign === 93) && --depth === 0) {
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
function endOfText(text: string, quote: number): number {
  for (let at = quote + 1; at < text.length; at++) {
    const sign = text.charCodeAt(at);
    if (sign === QUOTE) return at;
    if (sign === BACKSLASH) at++;
  }
  throw new SyntaxError('the file ends within a text');
}
