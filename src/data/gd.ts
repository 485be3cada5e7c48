// The data singletons by their short names; they reach each other through `gd` from globals.ts, never by import.
import { ActivityData } from './ActivityData.ts';
import { AegisData } from './AegisData.ts';
import { AnglerData } from './AnglerData.ts';
import { ArpgInstanceData } from './ArpgInstanceData.ts';
import { AwakeEquipData } from './AwakeEquipData.ts';
import { BagData } from './BagData.ts';
import { BaoshiData } from './BaoshiData.ts';
import { BossData } from './BossData.ts';
import { CangBaoTuData } from './CangBaoTuData.ts';
import { ChatData } from './ChatData.ts';
import { CureData } from './CureData.ts';
import { QiegeData, ShouHuData, ShuXingDanData, TianFuData, ZhanlingData } from './cultivation.ts';
import { DevourData } from './DevourData.ts';
import { ShenbaoData, ShenbingData } from './divine.ts';
import { HeroLongHuangData, LongHuangData } from './dragonKing.ts';
import { EmailData } from './EmailData.ts';
import { ExpMedalData } from './ExpMedalData.ts';
import { RongLianData, ZhuxianPeishiEquipData } from './equipment.ts';
import { FameData } from './FameData.ts';
import { FcmData } from './FcmData.ts';
import { ForgeData } from './ForgeData.ts';
import { FriendData } from './FriendData.ts';
import { FuliData } from './FuliData.ts';
import { FunctionOpenData } from './FunctionOpenData.ts';
import { FootData, WingData } from './footAndWing.ts';
import { GmSzData } from './GmSzData.ts';
import { GoalVipData } from './GoalVipData.ts';
import { GroupData } from './GroupData.ts';
import { GuozhanData } from './GuozhanData.ts';
import { HeroData } from './HeroData.ts';
import { HongbaoData } from './HongbaoData.ts';
import { HonourBattleData } from './HonourBattleData.ts';
import { IllustrationData } from './IllustrationData.ts';
import { InstanceData } from './InstanceData.ts';
import { InsureData } from './InsureData.ts';
import { JianZhenData } from './JianZhenData.ts';
import { JuexueData } from './JuexueData.ts';
import { KuafuData } from './KuafuData.ts';
import { LiandanData } from './LiandanData.ts';
import { LiLianData } from './LiLianData.ts';
import { LimitSurpriseData } from './LimitSurpriseData.ts';
import { LingQiData } from './LingQiData.ts';
import { LiveAssistData } from './LiveAssistData.ts';
import { MapData } from './MapData.ts';
import { MaterialPartData } from './MaterialPartData.ts';
import { MedalData } from './MedalData.ts';
import { MingWenData } from './MingWenData.ts';
import { MiningData } from './MiningData.ts';
import { NestData } from './NestData.ts';
import { NewFakeVipData } from './NewFakeVipData.ts';
import { NiepanData } from './NiepanData.ts';
import { OperData } from './OperData.ts';
import { PaimaiData } from './PaimaiData.ts';
import { PlayerData } from './PlayerData.ts';
import { QuestionData } from './QuestionData.ts';
import { RechargeData } from './RechargeData.ts';
import { SecondaryCodeData } from './SecondaryCodeData.ts';
import { ServerData } from './ServerData.ts';
import { SettingData } from './SettingData.ts';
import { SkillData } from './SkillData.ts';
import { SoulPetData } from './SoulPetData.ts';
import { SpiritPetData } from './SpiritPetData.ts';
import { SprintData } from './SprintData.ts';
import { StallData } from './StallData.ts';
import { StoreData } from './StoreData.ts';
import { SuperPromoteData } from './SuperPromoteData.ts';
import { EquipTaskData, ShenXuanData } from './sacredBeasts.ts';
import { LianhunEquipData, LingbaoData, NLingbaoData } from './spiritEquipment.ts';
import { TaskData } from './TaskData.ts';
import { ThorEquipData } from './ThorEquipData.ts';
import { TianfuXinData } from './TianfuXinData.ts';
import { TianTiData } from './TianTiData.ts';
import { TradeData } from './TradeData.ts';
import { TreasureData } from './TreasureData.ts';
import { UnionData } from './UnionData.ts';
import { WarriorData } from './WarriorData.ts';
import { WeeklyBossData } from './WeeklyBossData.ts';
import { XdRaceData } from './XdRaceData.ts';
import { XuanShangData } from './XuanShangData.ts';
import { XunBaoData } from './XunBaoData.ts';
import { YaBiaoData } from './YaBiaoData.ts';
import { YihuoData } from './YihuoData.ts';

/** No constructor reads tables, other singletons or the engine: nothing of that stands yet. */
export const createData = () => ({
  activity: new ActivityData(),
  aegis: new AegisData(),
  angler: new AnglerData(),
  arpgInst: new ArpgInstanceData(),
  awake: new AwakeEquipData(),
  bag: new BagData(),
  baoshi: new BaoshiData(),
  boss: new BossData(),
  cangbaotu: new CangBaoTuData(),
  chat: new ChatData(),
  cure: new CureData(),
  devourdata: new DevourData(),
  email: new EmailData(),
  equiptask: new EquipTaskData(),
  expMedal: new ExpMedalData(),
  fame: new FameData(),
  fcm: new FcmData(),
  foot: new FootData(),
  forge: new ForgeData(),
  friend: new FriendData(),
  fuli: new FuliData(),
  funcopen: new FunctionOpenData(),
  gmsz: new GmSzData(),
  goalVipData: new GoalVipData(),
  group: new GroupData(),
  guozhan: new GuozhanData(),
  hero: new HeroData(),
  herolonghuang: new HeroLongHuangData(),
  hongbao: new HongbaoData(),
  honourbattle: new HonourBattleData(),
  illustration: new IllustrationData(),
  inst: new InstanceData(),
  insure: new InsureData(),
  jianzhen: new JianZhenData(),
  juexue: new JuexueData(),
  kuafu: new KuafuData(),
  liandan: new LiandanData(),
  lianhunEq: new LianhunEquipData(),
  lilian: new LiLianData(),
  lingbao: new LingbaoData(),
  lingqi: new LingQiData(),
  liveassist: new LiveAssistData(),
  longhuang: new LongHuangData(),
  map: new MapData(),
  material: new MaterialPartData(),
  medal: new MedalData(),
  mingwen: new MingWenData(),
  mining: new MiningData(),
  nest: new NestData(),
  newFakeVipData: new NewFakeVipData(),
  newTianfu: new TianfuXinData(),
  niepan: new NiepanData(),
  nlingbao: new NLingbaoData(),
  operData: new OperData(),
  paimai: new PaimaiData(),
  player: new PlayerData(),
  qiege: new QiegeData(),
  question: new QuestionData(),
  recharge: new RechargeData(),
  ronglian: new RongLianData(),
  secondaryCode: new SecondaryCodeData(),
  serv: new ServerData(),
  setting: new SettingData(),
  shenbao: new ShenbaoData(),
  shenbing: new ShenbingData(),
  shenxuan: new ShenXuanData(),
  shouhu: new ShouHuData(),
  shuxingdan: new ShuXingDanData(),
  skill: new SkillData(),
  soulPet: new SoulPetData(),
  spiritPet: new SpiritPetData(),
  sprint: new SprintData(),
  stall: new StallData(),
  store: new StoreData(),
  superPromote: new SuperPromoteData(),
  surprise: new LimitSurpriseData(),
  task: new TaskData(),
  thor: new ThorEquipData(),
  tianfuData: new TianFuData(),
  tianti: new TianTiData(),
  trade: new TradeData(),
  trea: new TreasureData(),
  union: new UnionData(),
  warrior: new WarriorData(),
  weeklyBoss: new WeeklyBossData(),
  wing: new WingData(),
  xdRace: new XdRaceData(),
  xuanShang: new XuanShangData(),
  xunbao: new XunBaoData(),
  yabiao: new YaBiaoData(),
  yihuo: new YihuoData(),
  zhanling: new ZhanlingData(),
  zhuxainpeishi: new ZhuxianPeishiEquipData(),
});
export type Gd = ReturnType<typeof createData>;
