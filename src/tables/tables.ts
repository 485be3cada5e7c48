// Every configuration table by name; its rows' types stand in this folder, a file a subject.
import type {
  ActiveButtonRow,
  ActivityGoalRow,
  ActivityRankRow,
  ActivityRow,
  ArkRow,
  BurdenRow,
  CasketRow,
  DailyPayRow,
  FirstKillRow,
  HalcorRewardRow,
  HuntPrizeRow,
  LianzhiRow,
  MasterRow,
  MasterShowRow,
  OnefoldRow,
  OneRechargeRow,
  PayPlanRow,
  PickGiftRow,
  PickRow,
  PointBoxRow,
  PurchaseRow,
  QiandaoLeijiRow,
  QiandaoRow,
  TravelGroundRow,
  TravelRewardRow,
  TreasureSourceRow,
  TrolleyRow,
  WheelRow,
} from './activities.ts';
import type { LiandanRow, LiandanSuitRow, LingqiRow } from './alchemy.ts';
import type {
  DragonElementRow,
  DragonLevelRow,
  DragonPartRow,
  DragonSuitRow,
  GrowthRow,
  SwordRow,
  SwordStrengthSuitRow,
  SwordSuitRow,
  ThunderLevelRow,
  ThunderPartRow,
  ThunderSuitRow,
  TitleSlotRow,
} from './arrays.ts';
import type { TujianRow, TujianSuitRow } from './atlas.ts';
import type { CardEquipRow, CardStarRow, CardSuitRow, TianfuXinRow } from './cards.ts';
import type { CrystalTaskRow, LadderRankRow, LadderRewardRow, TaskParameterRow, TrialStageRow } from './contests.ts';
import type {
  CoverRow,
  DevourItemRow,
  DevourRow,
  GemSetRow,
  GemSuitRow,
  MilestoneRow,
  MingwenRow,
  ShieldRow,
  SpecialFireRow,
  UpgradeRow,
} from './crafts.ts';
import type {
  BeastReleaseRow,
  BeastSlotRow,
  BeastSoulRow,
  BeastTaskRow,
  DuanhunRow,
  HuaxingRow,
  ShenbaoRow,
  ShenbinRow,
  TeshuRow,
} from './divine.ts';
import type {
  JinglianRow,
  LianhunItemRow,
  LianhunRow,
  RefineSuitRow,
  RefinesRow,
  ShenZhuRow,
  UpStarMaxRow,
  UpStarRow,
  XilianRow,
  ZhuhunRow,
} from './forge.ts';
import type { GuideRow, GuideStartRow, RecommendRow } from './guides.ts';
import type { GuildBeastRow, GuildContributionRow, GuildRow } from './guilds.ts';
import type {
  ComposeRow,
  CompoundRow,
  FootprintRow,
  HuishouRow,
  IconLinkerRow,
  ItemRow,
  MohunRow,
  ResolveRow,
  RingRow,
  ShouhuRow,
  ShouhuSkillRow,
  ShouhutfRow,
  StarRow,
  TitleRow,
  WayGeterRow,
  YuanshiRow,
} from './items.ts';
import type { EffectRow, JunxianRow, SkillEffectRow, StageEffectRow } from './looks.ts';
import type {
  CartRow,
  ChallengeRow,
  DeliverRow,
  DigCostRow,
  DuplicateRow,
  EventRow,
  GuwuRow,
  MapPlayRow,
  MapRow,
  MonzdxlRow,
  StrongholdRow,
  SysEventRow,
  TamingRow,
  TrainingRoomRow,
  TransferRow,
} from './maps.ts';
import type { MonsterRow, MonsterTalentRow } from './monsters.ts';
import type { GlobalId } from './names/global.ts';
import type { BossRewardRow, CampRow, OfficeRow, RaceRewardRow, SiteRow, WarRewardRow } from './nationWar.ts';
import type {
  AwakeStrongRow,
  LevelRow,
  MonthCardRow,
  NiepanRow,
  NiepanZengfuRow,
  PickupRow,
  QiegeRow,
  ShuxingdanRow,
  TianfuRow,
  TreasureRow,
  VipFuliRow,
  ZhanlingRow,
  ZhanlingTfRow,
} from './roles.ts';
import type {
  AttributeScoreRow,
  ConditionRow,
  DailyActivityTimeRow,
  GlobalRow,
  OpenLevelRow,
  RechargeRow,
  ReinLvRow,
  ReinMaterialRow,
  ReinRow,
  SoundRow,
  SuperVipRow,
} from './rules.ts';
import type { BoxRow, ChangeRow, DailyRewardRow, FirstChargeRow, ScoreRewardRow, SharedOfferRow, StoreRow } from './shops.ts';
import type { BreakthroughRow, BuffChoiceRow, BuffRow, SkillLevelRow, SkillRow, SkillSpecialRow } from './skills.ts';
import type {
  AwakeSuitRow,
  CountedSuitRow,
  EquipSuitRow,
  LongWenSuitRow,
  MohunSuitRow,
  OrnamentSuitRow,
  SmeltedSuitRow,
  SmeltingRow,
  WingSuitRow,
} from './suits.ts';
import type { BountyRow, GoalRow, MapNpcRow, NpcRow, TaskGuideRow, TaskRow, WeeklyTaskRow } from './tasks.ts';
import type { AnnounceRow, LangRow, TextStyleRow, TipsBoxRow } from './texts.ts';
import type { EmblemRow, FameRow, FootprintSuitRow, HaloRow, OutfitRow } from './wardrobe.ts';
import type {
  CalendarRow,
  DailyTaskRow,
  DivineStarRow,
  GoalVipRow,
  GuidePageRow,
  HandbookRow,
  LoginRewardRow,
  MineBoxRow,
  MineRow,
  RetrieveRow,
} from './welfare.ts';

export type Table<Row> = { readonly [id: number | string]: Row | undefined };
/** A table that the code asks for single rows: all of them have a name in `names/`. */
type NamedRows<Id extends number, Row> = { readonly [id in Id]?: Row };

export interface Tables {
  activebuttons: Table<ActiveButtonRow>;
  /** By activity. */
  activitygoals: Table<readonly ActivityGoalRow[]>;
  /** By activity, the rewards of its ranking. */
  activityranks: Table<readonly ActivityRankRow[]>;
  activitys: Table<ActivityRow>;
  announce: Table<AnnounceRow>;
  attgrowup: Table<GrowthRow>;
  attribute_score: Table<AttributeScoreRow>;
  awakeStrong: Table<AwakeStrongRow>;
  awakeSuit: Table<AwakeSuitRow>;
  baoshiSuit: Table<GemSuitRow>;
  /** What each further dig with a treasure map costs, by map and dig. */
  baotucost: Table<Table<DigCostRow>>;
  biaoche: Table<CartRow>;
  bossTiaoZhan: Table<ChallengeRow>;
  box: Table<BoxRow>;
  buff: Table<BuffRow>;
  buffchoose: Table<BuffChoiceRow>;
  change: Table<ChangeRow>;
  chenghaoStrengthen: Table<TitleSlotRow>;
  cardEquip: Table<CardEquipRow>;
  /** By card and step. */
  cardStar: Table<Table<CardStarRow>>;
  cardSuit: Table<Table<CardSuitRow>>;
  /** Of the reduced burden, by kind of play. */
  clean: Table<Table<BurdenRow>>;
  compose: Table<ComposeRow>;
  /** By group and sub-group. */
  compound: Table<Table<readonly CompoundRow[]>>;
  conditions: Table<ConditionRow>;
  /** By group of slots and item. */
  cover: Table<Table<CoverRow>>;
  dailypay: Table<DailyPayRow>;
  dailyActivityTime: Table<DailyActivityTimeRow>;
  dailyReward: Table<DailyRewardRow>;
  dailytask: Table<DailyTaskRow>;
  /** By activity. */
  dbchongzhi: Table<Table<OneRechargeRow>>;
  deliver: Table<DeliverRow>;
  denglu: Table<LoginRewardRow>;
  devour: Table<DevourRow>;
  devouritem: Table<DevourItemRow>;
  /** By special effect. */
  duanhun: Table<DuanhunRow>;
  duplicate: Table<DuplicateRow>;
  effect: Table<EffectRow>;
  equipsuit: Table<EquipSuitRow>;
  event: Table<EventRow>;
  fame: Table<FameRow>;
  fuling: Table<Table<Table<DragonElementRow>>>;
  gameactive: Table<CalendarRow>;
  /** By slot and socket. */
  gemSet: Table<Table<GemSetRow>>;
  /** By day. */
  firstKill: Table<FirstKillRow>;
  firstCharge: Table<FirstChargeRow>;
  gangFightingWNFCReward: Table<ScoreRewardRow>;
  global: NamedRows<GlobalId, GlobalRow>;
  /** What the ark takes. */
  fangzhou: Table<ArkRow>;
  /** By activity. */
  fuliwheel: Table<Table<WheelRow>>;
  /** By activity: the prizes of its hunt. */
  xunbaoAct: Table<Table<HuntPrizeRow>>;
  /** Where cards and treasures come from: the first row whose condition holds counts. */
  fortreasures: Table<TreasureSourceRow>;
  /** By activity. */
  baoxia: Table<Table<CasketRow>>;
  glentReward: Table<HalcorRewardRow>;
  /** Offices of the nation war. */
  guanzhi: Table<OfficeRow>;
  /** By outfit and level. */
  gmsz: Table<Table<OutfitRow>>;
  guide: Table<GuideRow>;
  /** By task and its state. */
  guideTask: Table<Table<GuideStartRow>>;
  guozhan: Table<CampRow>;
  /** 1 for camps, 2 for players, 3 for the week's best of the contest, 4 for the war of gods and demons, 5 for the fight in the starting town; place by place, see `placePrizes`. */
  guozhanRwd: Table<Table<WarRewardRow>>;
  /** Maps on which one can be encouraged. */
  guwu: Table<GuwuRow>;
  halcorReward: Table<HalcorRewardRow>;
  goals: Table<GoalRow>;
  hhzf: Table<HaloRow>;
  hhzj: Table<HaloRow>;
  huaxing: Table<HuaxingRow>;
  huishou: Table<HuishouRow>;
  iconLinker: Table<IconLinkerRow>;
  item: Table<ItemRow>;
  jinghetask: Table<CrystalTaskRow>;
  jinengtupo: Table<BreakthroughRow>;
  /** By slot and refining level. */
  jinglian: Table<Table<JinglianRow>>;
  junxian: Table<JunxianRow>;
  /** Offers of the auction that all servers share. */
  kfpaima: Table<SharedOfferRow>;
  /** By kind and level. */
  liandan: Table<Table<LiandanRow>>;
  /** By tier and line. */
  liandansuit: Table<Table<LiandanSuitRow>>;
  kuafuduodian: Table<SiteRow>;
  lang: Table<LangRow>;
  /** Stars of the divine weapon. */
  killSB: Table<DivineStarRow>;
  killVip: Table<GoalVipRow>;
  /** On some platforms in its place. */
  killVipPlatform: Table<GoalVipRow>;
  leishen: Table<Table<Table<ThunderPartRow>>>;
  leishensuit: Table<Table<Table<ThunderSuitRow>>>;
  leishenzengfu: Table<Table<ThunderLevelRow>>;
  ladderrank: Table<LadderRankRow>;
  ladderrankreward: Table<LadderRewardRow>;
  level: Table<LevelRow>;
  /** By slot and soul-refining level. */
  lianhun: Table<Table<LianhunRow>>;
  lianhunItem: Table<LianhunItemRow>;
  /** By activity and refining. */
  lianzhi: Table<Table<LianzhiRow>>;
  liangongfang: Table<TrainingRoomRow>;
  /** By part and level. */
  lingqi: Table<LingqiRow>;
  longhuang: Table<Table<DragonPartRow>>;
  longhuangjiefang: Table<DragonLevelRow>;
  /** By the number of parts and their level. */
  longhuangSuit: Table<Table<DragonSuitRow>>;
  longhuangzengfu: Table<DragonLevelRow>;
  /** By tier. */
  longWenSuit: Table<readonly LongWenSuitRow[]>;
  map: Table<MapRow>;
  mapnpc: Table<MapNpcRow>;
  mapPlay: Table<MapPlayRow>;
  /** By activity. */
  master: Table<Table<MasterRow>>;
  mastershow: Table<Table<MasterShowRow>>;
  mingwen: Table<MingwenRow>;
  mohun: Table<MohunRow>;
  mohunSuit: Table<MohunSuitRow>;
  monster: Table<MonsterRow>;
  monstertalent: Table<MonsterTalentRow>;
  /** What monsters show by their model. */
  monsterSkillEffects: Table<readonly SkillEffectRow[]>;
  monthCard: Table<MonthCardRow>;
  /** Bosses to look up, by map. */
  monzdxl: Table<Table<MonzdxlRow>>;
  newerBook: Table<HandbookRow>;
  /** By slot and level. */
  niepan: Table<Table<NiepanRow>>;
  /** Slots that have nirvana levels. */
  niepanopen: Table<object>;
  /** By slot and level. */
  niepanZengfu: Table<Table<NiepanZengfuRow>>;
  npc: Table<NpcRow>;
  /** By function and tab. */
  open_level: Table<Table<OpenLevelRow>>;
  /** By activity. */
  onefold: Table<OnefoldRow>;
  /** Days of pay investments, by activity. */
  payTZ: Table<Table<PayPlanRow>>;
  /** Packs that the player puts together, by activity, and what can be chosen, by group. */
  pickgift: Table<Table<PickGiftRow>>;
  pickgroup: Table<Table<PickRow>>;
  /** By type and setting. */
  pickup: Table<Table<PickupRow>>;
  /** By activity and offer. */
  purchase: Table<Table<PurchaseRow>>;
  qiandao: Table<QiandaoRow>;
  qiandaoLeiji: Table<QiandaoLeijiRow>;
  qiege: Table<QiegeRow>;
  /** By sword and level. */
  qixingjianzhen: Table<Table<SwordRow>>;
  /** By sword and awakening. */
  qixingjianzhenJuexing: Table<Table<SwordRow>>;
  /** By sword and strength. */
  qixingjianzhenStrengthen: Table<Table<SwordRow>>;
  qixingjianzhenStrengthenSuit: Table<SwordStrengthSuitRow>;
  /** By the number of swords and their level. */
  qixingjianzhenSuit: Table<Table<SwordSuitRow>>;
  recharge: Table<RechargeRow>;
  refineSuit: Table<RefineSuitRow>;
  /** By slot and tempering level. */
  refines: Table<Table<RefinesRow>>;
  rein: Table<ReinRow>;
  reinMaterial: Table<ReinMaterialRow>;
  /** By rebirth level and step. */
  reinLv: Table<Table<ReinLvRow>>;
  resolve: Table<Table<ResolveRow>>;
  retrieve: Table<RetrieveRow>;
  shenbao: Table<ShenbaoRow>;
  shenbin: Table<ShenbinRow>;
  /** By tier. */
  shengxiaoSuit: Table<CountedSuitRow>;
  /** By tier. */
  shenqisuit: Table<CountedSuitRow>;
  shieldCompound: Table<ShieldRow>;
  /** By beast, slot and level. */
  shenxuanstrengthen: Table<Table<Table<BeastSlotRow>>>;
  shenxuanjiefang: Table<BeastReleaseRow>;
  shenxuantask: Table<BeastTaskRow>;
  /** By beast and level. */
  shenxuanzengfu: Table<Table<BeastSoulRow>>;
  /** The eyes of a formation, by slot and level. */
  ronglian: Table<Table<SmeltingRow>>;
  /** By suit. */
  rongLianSuit: Table<Table<SmeltedSuitRow>>;
  /** By slot and level of divine casting. */
  shenZhu: Table<Table<ShenZhuRow>>;
  /** By tier. */
  shishensuit: Table<CountedSuitRow>;
  shouhu: Table<ShouhuRow>;
  /** By guardian, in the order of learning. */
  shouhuSkill: Table<readonly ShouhuSkillRow[]>;
  shouhutf: Table<ShouhutfRow>;
  shuxingdan: Table<ShuxingdanRow>;
  /** By activity. */
  showmidautumn: Table<readonly PointBoxRow[]>;
  skill: Table<SkillRow>;
  /** By the effects of a skill's level, else by the skill. */
  skillEffects: Table<readonly SkillEffectRow[]>;
  /** By skill and level. */
  skills_condition: Table<Table<SkillLevelRow>>;
  skillSpecial: Table<SkillSpecialRow>;
  ring: Table<RingRow>;
  /** By kind and key. */
  soundnormal: Table<Table<SoundRow>>;
  stageeffect: Table<StageEffectRow>;
  star: Table<StarRow>;
  /** What strengthening adds, by slot and level. */
  strengthen: Table<Table<{ attribute: string }>>;
  supervip: Table<SuperVipRow>;
  task: Table<TaskRow>;
  store: Table<StoreRow>;
  /** By kind of task. */
  taskparameter: Table<TaskParameterRow>;
  taskguide: Table<TaskGuideRow>;
  taskRecommend: Table<RecommendRow>;
  sysevents: Table<SysEventRow>;
  teshu: Table<TeshuRow>;
  textstyle: Table<TextStyleRow>;
  /** By class, talent and level. */
  tianfu: Table<Table<Table<TianfuRow>>>;
  /** By group, in their order. */
  tianguan: Table<readonly TrialStageRow[]>;
  /** By tier and node. */
  tianfuXin: Table<Table<TianfuXinRow>>;
  tipsBox: Table<TipsBoxRow>;
  title: Table<TitleRow>;
  /** By group, emblem and level. */
  titleStreng: Table<Table<Table<EmblemRow>>>;
  transfer: Table<TransferRow>;
  /** The boards of the adventure, by activity; and their rewards, by lap. */
  travelground: Table<Table<TravelGroundRow>>;
  travelreward: Table<Table<Table<TravelRewardRow>>>;
  treasure: Table<TreasureRow>;
  /** Goods of the shopping trolley, by activity. */
  trolley: Table<Table<TrolleyRow>>;
  tujian: Table<TujianRow>;
  /** By group and row. */
  tujianGroup: Table<Table<TujianRow>>;
  tujianSuit: Table<readonly TujianSuitRow[]>;
  upgrade: Table<UpgradeRow>;
  /** By the guild's level. */
  union: Table<GuildRow>;
  unionBoss: Table<GuildBeastRow>;
  unionContribution: Table<GuildContributionRow>;
  upStar: Table<Table<UpStarRow>>;
  /** By quality. */
  upStarMax: Table<UpStarMaxRow>;
  vipfuli: Table<VipFuliRow>;
  wakuangBoxreward: Table<MineBoxRow>;
  wakuangDaily: Table<MineRow>;
  wayGeter: Table<WayGeterRow>;
  wingSuit: Table<WingSuitRow>;
  worldBossReward: Table<BossRewardRow>;
  xiandao: Table<StrongholdRow>;
  /** By kind and step. */
  xiandaoreward: Table<Table<RaceRewardRow>>;
  /** War-skill books by item. */
  wushu: Table<{ lv: number; cls: number }>;
  /** What three books of a level become. */
  wushucompose: Table<{ id: number; targetId: number }>;
  wushuslot: Table<{ condition?: string }>;
  xhupgrade: Table<Table<SpecialFireRow>>;
  xunbaoNum: Table<MilestoneRow>;
  /** Pieces that can be washed. */
  xilian: Table<XilianRow>;
  /** By kind of bounty. */
  xuanShang: Table<BountyRow>;
  /** The weekly hunt, a row a step. */
  yishoutiaozhan: Table<WeeklyTaskRow>;
  yuanshi: Table<Table<YuanshiRow>>;
  yushoupu: Table<TamingRow>;
  /** By war spirit and level. */
  zhanling: Table<Table<ZhanlingRow>>;
  zhanlingTf: Table<Table<ZhanlingTfRow>>;
  /** By slot and level of awakening. */
  zhuhun: Table<Table<ZhuhunRow>>;
  zn: Table<GuidePageRow>;
  zuji: Table<FootprintRow>;
  zujiSuit: Table<FootprintSuitRow>;
  zzsqSuit: Table<OrnamentSuitRow>;
}
