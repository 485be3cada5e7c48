// Every configuration table by name; its rows' types stand in this folder, a file a subject.
import type { ActivityRow, HalcorRewardRow } from './activities.ts';
import type { HuishouRow, ItemRow, MohunRow, ResolveRow, StarRow, TitleRow, YuanshiRow } from './items.ts';
import type { MapRow, TransferRow } from './maps.ts';
import type {
  AttributeScoreRow,
  ConditionRow,
  DailyActivityTimeRow,
  GlobalRow,
  OpenLevelRow,
  RechargeRow,
  ReinLvRow,
  ReinRow,
  SoundRow,
  SuperVipRow,
} from './rules.ts';
import type { LangRow, TextStyleRow, TipsBoxRow } from './texts.ts';

export type Table<Row> = { readonly [id: number | string]: Row | undefined };

export interface Tables {
  activitys: Table<ActivityRow>;
  attribute_score: Table<AttributeScoreRow>;
  conditions: Table<ConditionRow>;
  dailyActivityTime: Table<DailyActivityTimeRow>;
  global: Table<GlobalRow>;
  glentReward: Table<HalcorRewardRow>;
  halcorReward: Table<HalcorRewardRow>;
  huishou: Table<HuishouRow>;
  item: Table<ItemRow>;
  lang: Table<LangRow>;
  map: Table<MapRow>;
  mohun: Table<MohunRow>;
  /** By function and tab. */
  open_level: Table<Table<OpenLevelRow>>;
  recharge: Table<RechargeRow>;
  rein: Table<ReinRow>;
  /** By rebirth level and step. */
  reinLv: Table<Table<ReinLvRow>>;
  resolve: Table<Table<ResolveRow>>;
  /** By kind and key. */
  soundnormal: Table<Table<SoundRow>>;
  star: Table<StarRow>;
  supervip: Table<SuperVipRow>;
  textstyle: Table<TextStyleRow>;
  tipsBox: Table<TipsBoxRow>;
  title: Table<TitleRow>;
  transfer: Table<TransferRow>;
  yuanshi: Table<Table<YuanshiRow>>;
}
