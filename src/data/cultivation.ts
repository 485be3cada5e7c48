// Data of talents, attribute pills, war spirits, guardians and the hero's cutting level.
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Genius } from '../net/modules/genius.ts';
import type { Shouhu } from '../net/modules/shouhu.ts';
import type { Shuxingdan } from '../net/modules/shuxingdan.ts';
import type { Zhanling } from '../net/modules/zhanling.ts';
import type { ShouhuRow } from '../tables/items.ts';
import type { TianfuRow } from '../tables/roles.ts';
import { byRole } from '../utils/byRole.ts';
import { Logic } from '../utils/Logic.ts';
import { DataBase } from './DataBase.ts';

type Levels = { [group: number]: number };
type Bean = { group: number; level: number } | undefined;
const levelsOf = (beans: readonly Bean[]): Levels => Object.fromEntries(beans.flatMap((bean) => (bean ? [[bean.group, bean.level]] : [])));

export class TianFuData extends DataBase<'tianfuData'> {
  /** The chosen class, 0 for none yet. */
  tfCls = 0;
  herotfCls = 0;
  /** Levels by talent. */
  tfLvArr: Levels = {};
  herotfLvArr: Levels = {};
  /** Points that are left to spend. */
  tfCount = 0;
  herotfcount = 0;
  /** Ask before a talent rises. */
  showUpgradeAlert = true;
  heroshouUpgradeAlert = true;
  /** What its tooltip showed last on the touch layout, and where. */
  h5TipsInfo: { data?: TianfuRow; x?: number; y?: number } = {};

  levels(role: number): Levels {
    return byRole(role, this.tfLvArr, this.herotfLvArr);
  }
  classOf(role: number): number {
    return byRole(role, this.tfCls, this.herotfCls);
  }
  points(role: number): number {
    return byRole(role, this.tfCount, this.herotfcount);
  }
  private keep({ roleType, geniusCount }: { roleType: number; geniusCount: number }, cls?: number, levels?: Levels): void {
    if (roleType === 1) Object.assign(this, { tfCount: geniusCount }, cls !== undefined && { tfCls: cls }, levels && { tfLvArr: levels });
    else Object.assign(this, { herotfcount: geniusCount }, cls !== undefined && { herotfCls: cls }, levels && { herotfLvArr: levels });
  }
  updateTFDian(msg: Payload<typeof Genius, 124005>): void {
    this.keep(msg);
    this.sendNotif('talentPoints');
  }
  updateTianFuData(msg: Payload<typeof Genius, 124003>): void {
    this.keep(msg, msg.cls, msg.cls ? levelsOf(msg.beanList) : {});
    this.sendNotif('talents');
  }
  upgradeTianFu(msg: Payload<typeof Genius, 124002>): void {
    const role = msg.roleType === 1 ? 1 : 2;
    this.keep(msg, this.classOf(role) || msg.cls, { ...this.levels(role), ...levelsOf([msg.geniusBean]) });
    this.sendNotif('talent', msg);
  }

  /** How far the player's talents of a class reach: the last one learned, 0 when another class was chosen. */
  getJiHuoGroup(cls: number): number {
    if (this.tfCls !== cls) return 0;
    const learned = Object.keys(this.tfLvArr).map(Number);
    return Math.max(0, ...learned.filter((group) => this.tfLvArr[group]));
  }
  getTfCfgById(cls: number, id: number): TianfuRow | undefined {
    return Object.values(cm.tianfu[cls] ?? {})
      .flatMap((levels) => Object.values(levels ?? {}))
      .find((row) => row?.id === id);
  }
  /** Whether a role has a point for the talent's next level and the talent before it is high enough. */
  checkUpgrade(cls: number, group: number, role: number): boolean {
    const levels = this.levels(role);
    const next = cm.tianfu[cls]?.[group]?.[(levels[group] ?? 0) + 1];
    if (!next || this.points(role) <= 0) return false;
    if (!next.condition) return true;
    const before = this.getTfCfgById(cls, next.condition);
    return !!before && (levels[before.group] ?? 0) >= this.levelOfRow(before);
  }
  private levelOfRow({ cls, group, id }: TianfuRow): number {
    return Number(Object.entries(cm.tianfu[cls]?.[group] ?? {}).find(([, row]) => row?.id === id)?.[0] ?? 0);
  }
}

type Pill = NonNullable<Payload<typeof Shuxingdan, 117002>['dan']>;
/** The dots that hang on a pill; other pills have none. */
const PILL_DOTS: { [itemId: number]: () => void } = {
  2011() {
    gd.angler.checkShouHuSJ();
    gd.angler.checkWingZZHint();
  },
  2012() {
    gd.angler.checkShouHuZZ();
    gd.angler.checkWingFSHint();
  },
  2016: () => gd.angler.checkSxdHint(),
  2017: () => gd.angler.checkSxdHint(),
  2018: () => gd.angler.checkSxdHint(),
};
export class ShuXingDanData extends DataBase<'shuxingdan'> {
  /** Eaten pills by item. */
  danDic: { [itemId: number]: Pill } = {};
  heroDanDic: { [itemId: number]: Pill } = {};

  getDanInfo(msg: Payload<typeof Shuxingdan, 117003>): void {
    for (const pill of msg.danList) if (pill) this.keep(msg.roleType, pill);
    this.sendNotif('pills');
  }
  updateDanInfo(msg: Payload<typeof Shuxingdan, 117002>): void {
    if (msg.dan) this.keep(msg.roleType, msg.dan);
    this.sendNotif('pill');
  }
  private keep(role: number, pill: Pill): void {
    (role === 1 ? this.danDic : this.heroDanDic)[pill.itemId] = pill;
    this.checkShuXingAngler(pill.itemId);
  }
  checkShuXingAngler(itemId: number): void {
    PILL_DOTS[itemId]?.();
  }
  /** Whether the player can eat another pill of a kind that was begun. */
  checkShuxingdanHint(itemId: number): boolean {
    const eaten = this.danDic[itemId];
    const row = cm.shuxingdan[itemId];
    return !!eaten && !!row?.cost && eaten.count !== row.limit && Logic.checkCostItems(row.cost);
  }
}

/** Keeps its levels with the role that they belong to. */
export class ZhanlingData extends DataBase<'zhanling'> {
  private levels(role: number, kind: 'zhanlingDic' | 'zhanlingTfDic'): Levels {
    return (role === 1 ? gd.player : gd.hero)[kind];
  }
  getZhanlingInfo(msg: Payload<typeof Zhanling, 196003>): void {
    assign(this.levels(msg.roleType, 'zhanlingDic'), levelsOf(msg.list));
    gd.angler.checkZhanlingHint();
    this.sendNotif('warSpirits');
  }
  updateZhanlingInfo(msg: Payload<typeof Zhanling, 196002>): void {
    assign(this.levels(msg.roleType, 'zhanlingDic'), levelsOf([msg.info]));
    gd.angler.checkZhanlingHint();
    this.sendNotif('warSpirit');
  }
  getZhanlingTianfuInfo(msg: Payload<typeof Zhanling, 196006>): void {
    assign(this.levels(msg.roleType, 'zhanlingTfDic'), levelsOf(msg.list));
    gd.angler.checkZhanlingTfHint();
    this.sendNotif('spiritTalents');
  }
  updateZhanlingTfInfo(msg: Payload<typeof Zhanling, 196005>): void {
    assign(this.levels(msg.roleType, 'zhanlingTfDic'), levelsOf([msg.info]));
    gd.angler.checkZhanlingTfHint();
    // The level's dot asks for an active talent too.
    gd.angler.checkZhanlingHint();
    this.sendNotif('spiritTalent');
  }
}

export class QiegeData extends DataBase<'qiege'> {
  /** The hero's cutting level, 0 before it is active. */
  level = 0;

  initLv(level: number): void {
    this.level = level;
  }
  changeLv(level: number): void {
    this.level = level;
    if (level === 1) this.sendNotif('lineActivated');
    this.sendNotif('cuttingLevel');
    gd.angler.checkQiegeAnger();
  }
}

type Guardian = { shouHuId: number; talentId: number; skillIds: number[] };
export class ShouHuData extends DataBase<'shouhu'> {
  /** Guardians by type: their row, their talent's buff and what they have learned. */
  shouhulist: Record<number, Guardian> = {};
  totalPower = 0;
  /** The type of the guardian that is shown. */
  hhtype = 0;

  setShouHuInfo(msg: Payload<typeof Shouhu, 19001>): void {
    this.shouhulist = {};
    for (const guardian of msg.shouHuList) if (guardian) this.shouhulist[guardian.type] = guardian;
    this.hhtype = msg.hhType;
    this.totalPower = msg.totalPower;
    this.sendNotif('guardianCosts');
  }
  updateShouHuInfo({ shouHu, totalPower }: Payload<typeof Shouhu, 19003>): void {
    if (shouHu) this.shouhulist[shouHu.type] = shouHu;
    this.totalPower = totalPower;
    this.sendNotif('guardianLevel');
  }
  UpdateShouHuTalent({ type, talentId, totalPower }: Payload<typeof Shouhu, 19005>): void {
    const guardian = this.shouhulist[type];
    if (guardian) guardian.talentId = talentId;
    this.totalPower = totalPower;
    this.sendNotif('guardianTalent');
  }
  updateShouHuHH(type: number): void {
    this.hhtype = type;
    this.sendNotif('guardianLook');
  }
  rowOf(type: number): ShouhuRow | undefined {
    return cm.shouhu[this.shouhulist[type]?.shouHuId ?? 0];
  }
  /** The stars of all guardians together. */
  gettotallevel(): number {
    return Object.keys(this.shouhulist).reduce((sum, type) => {
      const { level = 0, xlevel = 0 } = this.rowOf(Number(type)) ?? {};
      return sum + 10 * level + xlevel;
    }, 0);
  }
}
