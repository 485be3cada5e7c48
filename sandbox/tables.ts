// The configuration tables of the sandbox: sample rows lie with their feature, tables/<table>/<feature>.ts, and are merged here.
import { ItemCol } from '../src/tables/items.ts';
import type { Tables } from '../src/tables/tables.ts';

/** The rows that one file brings: `export const rows: Rows<'lang'> = { … }`. */
export type Rows<K extends keyof Tables> = { [id in keyof Tables[K]]: NonNullable<Tables[K][id]> };

const found = import.meta.glob<{ rows: object }>('./tables/*/*.ts', { eager: true });

export function sampleTables(): Tables {
  const tables: Record<string, Record<string, unknown>> = {};
  for (const [path, { rows }] of Object.entries(found)) {
    const name = path.split('/')[2] as string;
    tables[name] ??= {};
    const table = tables[name];
    for (const [id, row] of Object.entries(rows)) {
      if (id in table) throw new Error(`row ${id} of table ${name} is given twice, the second time by ${path}`);
      table[id] = row;
    }
  }
  // Ways to get an item are called by its name.
  const { wayGeter = {}, item = {} } = tables as unknown as Partial<Tables>;
  for (const [id, way] of Object.entries(wayGeter)) if (way) way.name ??= `哪里有${item[Number(id)]?.[ItemCol.name] ?? '它'}？`;
  return tables as unknown as Tables;
}
