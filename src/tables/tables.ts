// Every configuration table by name; its rows' types stand in this folder, a file a subject.
import type { MapRow } from './maps.ts';
import type { LangRow } from './texts.ts';

export type Table<Row> = { readonly [id: number | string]: Row | undefined };

export interface Tables {
  lang: Table<LangRow>;
  map: Table<MapRow>;
}
