// The kinds of scenes that the side panel knows: which one the current map is, and how each is left.
import { GODS_AND_DEMONS } from '../../data/battlefields.ts';
import { alertDlgManager, cm, emIns, gd, net, uim } from '../../globals.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';

/** Makes the control that the activity page shows for a kind of scene. Of two tabs `first` is the first one's. */
export type ScenePanels = Record<number, (first: boolean) => UIBase>;

/** Below 1000 they are the kinds of instances, as `cm.duplicate` has them. */
export const HomeRightActiveType = {
  cbtboss: 1,
  hitme: 2,
  allfind: 3,
  nmgz: 4,
  yewai: 5,
  shouchao: 6,
  defendcity: 7,
  yxsl: 8,
  baiLianTa: 9,
  pigGift: 10,
  petpart: 11,
  ostel: 12,
  kuafuField: 13,
  KuafuZZ: 14,
  zombieKingdup: 15,
  boomdrop: 16,
  dugBook: 17,
  unionboss: 18,
  hidedup: 19,
  samsarahell: 20,
  endorsement: 21,
  xlsd: 23,
  fairyland: 24,
  honourbattle: 25,
  kuafuwzzb: 26,
  capturettronghold: 27,
  bhlz: 28,
  worldGarden: 29,
  sealmap: 30,
  kingTomb: 32,
  qxzl: 33,
  ZOMBIE_HUNTER: 34,
  fmpk: 35,
  pkms: 36,
  gm_treasure: 37,
  CrownFall: 38,
  LING_LONG_TA: 39,
  WEEKLY_BOSS: 40,
  shenmovwar: 41,
  KFWorldBoss: 42,
  gr_boss: 43,
  material: 44,
  shenbin: 45,
  ysValley: 1001,
  tianguan: 1002,
  HLMJ: 1003,
  vosk: 1004,
  /** The valley while the own cart is on its way. */
  escort: 1005,
  kuafuluandou: 1008,
  goldBattleField: 1011,
  Ele: 1015,
  BXGD: 1018,
  MapType_25: 1025,
  MapType_26: 1026,
  gangFightingWNFC: 1033,
  MapType_30: 1035,
  xiandaoRace: 1037,
  /** Any other place apart: it has nothing to tell, but a way out. */
  apart: 1080,
  BXWD: 1090,
} as const;
const T = HomeRightActiveType;
export const NO_SCENE = -1;

/** Instances of these kinds count as ordinary maps. */
const PLAIN_INSTANCES = [22, 54];
/** The valley of the escorts on the own server and across servers. */
export const VALLEY = { own: 5279, cross: 6077 };
const BY_MAP: Record<number, number> = {
  [VALLEY.own]: T.ysValley,
  [VALLEY.cross]: T.ysValley,
  61001: T.tianguan,
  5432: T.HLMJ,
  1025: T.vosk,
};
/** The siege across servers. */
const CROSS_SIEGE = 34;
const BY_PLAY: Record<number, number> = {
  8: T.kuafuluandou,
  11: T.goldBattleField,
  15: T.Ele,
  18: T.BXGD,
  25: T.MapType_25,
  26: T.MapType_26,
  33: T.gangFightingWNFC,
  [CROSS_SIEGE]: T.vosk,
  35: T.MapType_30,
  37: T.xiandaoRace,
};
const BXWD_MAPS = 90;

/** The instance that the player is in. */
export const currentInstance = () => {
  const row = cm.duplicate[gd.arpgInst.cfgId ?? 0];
  return row?.mapId === gd.map.curMapId ? row : undefined;
};
export function sceneOf(mapId: number): number {
  const kind = currentInstance()?.duplicateType;
  const known = kind !== undefined && !PLAIN_INSTANCES.includes(kind) ? kind : BY_MAP[mapId];
  if (gd.map.config?.cls === BXWD_MAPS) return T.BXWD;
  return (
    BY_PLAY[cm.mapPlay[mapId]?.mapType ?? 0] ?? known ?? (gd.map.isApart || gd.map.config?.cls === GODS_AND_DEMONS ? T.apart : NO_SCENE)
  );
}

/** In these scenes the tasks stay in view. */
export const KEEPS_TASKS: readonly number[] = [T.gr_boss, T.material, T.MapType_25, T.MapType_26];
/** They have rules to read, by the text's number. */
export const RULES: Record<number, TextId | undefined> = {
  [T.ostel]: TextId.startingTown,
  [T.gangFightingWNFC]: TextId.guildTerritory,
  [T.bhlz]: TextId.territoryLord,
  [T.kuafuluandou]: TextId.chaos,
};

const leavePlay = (): void => net.PlayModel.ins().leave();
function leaveInstance(): void {
  net.DuplicateModel.ins().leave();
  uim.hide(UIType.godsWarCountdown);
}
const asked = (question: QuestionId, leave: () => void) => () =>
  void alertDlgManager.showAlertById(question, (answer) => answer === 'AGREE' && leave());
/** Whoever leaves while a demon stands gives up her chance. */
export function leaveAltar(leave: () => void): void {
  const stands = Object.values(emIns.getAllMonster()).some((one) => one.monsterObject.config?.bossDrop && one.fighterObject.truehp > 0);
  if (stands) asked(QuestionId.leave, leave)();
  else leave();
}
/** Another dig would cost: whoever leaves now gives up what was paid for. */
function leaveDig(): void {
  const { bookItemid, bookDugIndexs } = gd.cangbaotu;
  const costs = bookItemid && cm.baotucost[bookItemid]?.[bookDugIndexs.length + 1];
  if (costs) asked(QuestionId.leave, leaveInstance)();
  else leaveInstance();
}
/** A cart that is left behind on its way is lost. */
function leaveValley(): void {
  const leave = () => void Logic.deliverToFindNpc(splitNum(cm.global[GlobalId.valleyExit]?.value, '#')[0] ?? 0);
  if (gd.yabiao.lid?.isZero() === false) asked(QuestionId.leave, leave)();
  else leave();
}
const each = (kinds: readonly number[], leave: () => void) => Object.fromEntries(kinds.map((kind) => [kind, leave]));

/** How a scene is left by the panel's button; one without a way here has no button. */
export const EXITS: Record<number, (() => void) | undefined> = {
  ...each(
    [
      ...[T.ZOMBIE_HUNTER, T.gr_boss, T.material, T.bhlz, T.vosk, T.ostel, T.gm_treasure, T.CrownFall],
      ...[T.LING_LONG_TA, T.WEEKLY_BOSS, T.qxzl, T.shenbin, T.tianguan],
    ],
    leaveInstance,
  ),
  ...each([T.kuafuluandou, T.MapType_25, T.MapType_26, T.MapType_30, T.BXGD, T.gangFightingWNFC, T.Ele, T.xiandaoRace, T.BXWD], leavePlay),
  ...each([T.fmpk, T.pkms, T.shenmovwar], asked(QuestionId.leave, leaveInstance)),
  [T.goldBattleField]: () => leaveAltar(leavePlay),
  [T.apart]: () => (gd.arpgInst.trains ? asked(QuestionId.leaveTraining, leavePlay)() : leavePlay()),
  [T.KFWorldBoss]: asked(QuestionId.leaveBoss, leaveInstance),
  [T.dugBook]: leaveDig,
  [T.ysValley]: leaveValley,
};
/** The siege is an instance on the own server and a play across servers. */
export const isCrossSiege = (): boolean => cm.mapPlay[gd.map.curMapId]?.mapType === CROSS_SIEGE;
export function leaveScene(kind: number): void {
  if (kind === T.vosk && isCrossSiege()) leavePlay();
  else EXITS[kind]?.();
}
