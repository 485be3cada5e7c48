// Every configuration table by name; its rows' types stand in this folder, a file a subject.
import type { HuishouRow, ItemRow, MohunRow, ResolveRow, StarRow, TitleRow, YuanshiRow } from './items.ts';
import type { MapRow } from './maps.ts';
import type { ConditionRow, GlobalRow } from './rules.ts';
import type { LangRow, TextStyleRow } from './texts.ts';

export type Table<Row> = { readonly [id: number | string]: Row | undefined };

export interface Tables {
  conditions: Table<ConditionRow>;
  global: Table<GlobalRow>;
  huishou: Table<HuishouRow>;
  item: Table<ItemRow>;
  lang: Table<LangRow>;
  map: Table<MapRow>;
  mohun: Table<MohunRow>;
  resolve: Table<Table<ResolveRow>>;
  star: Table<StarRow>;
  textstyle: Table<TextStyleRow>;
  title: Table<TitleRow>;
  yuanshi: Table<Table<YuanshiRow>>;
}
