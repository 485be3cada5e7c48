// The player's state on the current map, and the subject on which the world tells the screen what happens.
import { assign } from '../engine/assign.ts';
import { clock, cm, emIns, gameSceneManager, gd, ncm, net, npcDialogManager, uim } from '../globals.ts';
import { LocalCache } from '../host/LocalCache.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { MapModule } from '../net/modules/map.ts';
import { leads, type MonsterRow } from '../tables/monsters.ts';
import { GlobalId } from '../tables/names/global.ts';
import { QuestionId } from '../tables/names/questions.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import type { Entity } from '../world/Entity.ts';
import { EntityCollectFsm, EntityDigCorpseFsm, EntityDigFsm, EntityFreeFsm } from '../world/EntityFSM.ts';
import type { Npc } from '../world/Npc.ts';
import { inBattle } from './battlefields.ts';
import { MapEvents } from './mapEvents.ts';
import type { RoleData } from './RoleData.ts';

/** Who owns a boss's drops. */
export type OwnerInfo = Payload<typeof MapModule, 67020>;
/** What the relive dialog shows: the text, its values, the seconds left, and what reviving on the spot costs. */
export type ReliveData = {
  id: QuestionId;
  param: string[];
  times: number;
  auto?: boolean;
  cost?: string;
  txt?: string | undefined;
  currentDieCount?: number;
  /** She was well a moment before: on the spot she would fall again. */
  atOnce?: boolean | undefined;
};

/** On the device: the role that fights by itself. */
const FIGHTS = 'fights';
/** States of an entity that works at something. */
const WORKING = [8, 11, 12];
const WORK_SECONDS = 3;
/** So long after the last blow somebody is still a foe; a leader draws breath between his. */
const [FOE, LEADER] = [5000, 15_000];
/** Whoever hunts goes from beast to beast within this time. */
const BREATH = 8000;
/** Whoever falls so soon after she was well has been felled by a blow or two. */
const SUDDEN = 6000;
/** Windows of whoever stands before her. */
const SERVICES = [UIType.npcFunction, UIType.npcDeliver];
const Work = {
  gather: { state: EntityCollectFsm.Instance, typeStr: '采集中' },
  search: { state: EntityDigCorpseFsm.Instance, typeStr: '搜索中' },
  dig: { state: EntityDigFsm.Instance, typeStr: '挖宝中' },
} as const;

export class ArpgInstanceData extends MapEvents {
  /** 1 team, 2 guild, 4 everybody, 6 faction, 7 guild and its allies, 10 nation war. */
  fightModel = 0;
  /** 1 fights by itself, 3 does not, 5 escorts a cart; absent until it was first set. */
  autoFightType?: number;
  autoBattleType = 0;
  /** The connection is back: the same map comes again, and all goes on there as before. */
  resumes = false;
  /** Skills that automatic fighting may add, and the one it has chosen. */
  readonly freeAutoSkills = [11031, 11041, 12051, 12081, 12131, 12141, 12151, 13041, 13141];
  freeAutoSkllID = 0;
  dieCount = 0;

  /** The mouse button of the current click: 2 the right one, which acts at once. */
  clickType = -1;
  ctrlKey = false;
  shiftKey = false;
  shiftset = true;
  /** The three seconds before a fight, in which nobody moves. Its map sets it, the main screen counts. */
  tiantiTimeOut = false;

  /** When the war of gods and demons ends that she only watches. */
  declinedWar = 0;
  /** In a room where one trains until its time is up. */
  trains = false;
  /** The player stands in a safe area. */
  issafe = true;
  /** What the player is on the way to: an NPC's place, a monster to hunt, something to gather; 0 for nothing. */
  findNPCid = 0;
  /** The play for which the player has come to whoever lets people in, 0 for none. */
  wantedPlay = 0;
  findMonsterid = 0;
  findCaiJiid = 0;
  /** Who has last struck the player, and when. */
  struckBy?: { uid: string; at: number };
  /** When a blow has last met her as good as unhurt. */
  wellAt = Number.NEGATIVE_INFINITY;
  private fellAt = Number.NEGATIVE_INFINITY;
  /** When the player's side has last exchanged blows, with each foe and with anybody. */
  private readonly blows = new Map<string, number>();
  lastBlow = Number.NEGATIVE_INFINITY;
  /** The NPC whose dialog is open. */
  mDialogNPC?: Entity | undefined;

  /** The row of `cm.duplicate`, absent outside instances; its start in server seconds. */
  cfgId?: number | undefined;
  createTime = 0;
  dreamlandTime = 0;
  /** When the bosses of this map are back, in server seconds. */
  mapComMonsterTime?: { [monsterId: number]: number | undefined } | undefined;
  /** Of whom the player wants to hear that, 0 for nobody. */
  private leaderSought = 0;
  Slaveinfo?: { endTime: number };
  /** The map's own skill. */
  mapskillid = 0;
  mapskillLevel = 0;
  guwuTimes = 0;
  myGoldTimes = 0;
  myDiamondCount = 0;

  ownerDic: { [bossId: string]: OwnerInfo } = {};
  ownerData?: OwnerInfo | undefined;

  /** Something is being dug up, or worked at. */
  diging = false;
  /** When the next dig can begin, in server seconds. */
  digCd = 0;
  /** Automatic fighting is on its way to something on the ground. */
  picksUp = false;
  /** What the player is on the way to, to gather or search it. */
  workplace = '';
  miningTargetUid?: string | undefined;
  /** The server day from which corpses can be searched. */
  cjLimitDay = 0;

  /** The player died: asks how to revive, as far as the map offers it. */
  reliveHandle(msg: Payload<typeof MapModule, 67018>): void {
    this.dieCount = msg.dieCount;
    const map = gd.map.config;
    if (!map || map.canBuyRelive === 2) return;
    const times = msg.autoReliveTime / 1000;
    const [first = 0, more = 0, most = 0] = splitNum(map.hereReliveCost, '#');
    const here = {
      cost: `2#${Math.min(first + more * msg.dieCount, most)}`,
      txt: msg.leftFreeReliveCount > 0 ? `免费(${msg.leftFreeReliveCount}次)` : undefined,
    };
    const kinds: Record<number, Omit<ReliveData, 'param' | 'times'> | undefined> = {
      0: times > 0 ? { id: QuestionId.fallenToTown } : undefined,
      1: { id: map.cls === 68 || map.cls === 70 ? QuestionId.fallenInBattle : QuestionId.fallen, ...here },
      3: { id: QuestionId.fallenWaitsInPlay, auto: true },
      4: { id: QuestionId.fallenWaits, auto: true },
      5: { id: QuestionId.fallen, ...here, currentDieCount: msg.currentDieCount },
    };
    const kind = kinds[map.canBuyRelive];
    const killer = /[<>]/.test(msg.killerName) ? '***' : msg.killerName;
    // After a lost connection it is told again.
    if (this.fellAt < this.wellAt) this.fellAt = clock.now;
    if (kind) Logic.showReliveDialog({ ...kind, param: [killer && `【${killer}】`], times, atOnce: this.fellAt - this.wellAt < SUDDEN });
    gd.player.sendNotif('life');
    gd.player.sendNotif('revival');
  }

  exchangeBlows(foe: Entity): void {
    this.lastBlow = clock.now;
    for (const [uid, at] of this.blows) if (clock.now - at >= LEADER) this.blows.delete(uid);
    this.blows.set(foe.uid, this.lastBlow);
  }
  isFoe(uid: string, lasts = FOE): boolean {
    const foe = emIns.getEntity(uid);
    return !!foe && !foe.fighterObject.isDead && clock.now - (this.blows.get(uid) ?? Number.NEGATIVE_INFINITY) < lasts;
  }
  /** A fight is over when the last foe has fallen, or when nobody has struck for a while. */
  get fights(): boolean {
    return this.fightsLeader || [...this.blows.keys()].some((uid) => this.isFoe(uid));
  }
  /** She fights, or draws breath between two foes. */
  get hunts(): boolean {
    return this.fights || clock.now - this.lastBlow < BREATH;
  }
  get fightsLeader(): boolean {
    return [...this.blows.keys()].some((uid) => leads(emIns.getAllMonster()[uid]?.monsterObject.config) && this.isFoe(uid, LEADER));
  }

  setOwner(msg: OwnerInfo): void {
    this.ownerDic[msg.bossId.toString()] = msg;
    this.ownerData = msg;
    if (msg.lid.equals(gd.player.uid) && this.autoBattleType === 2) this.autoBattleType = 1;
    this.sendNotif('bossOwner');
  }
  /** How often one was encouraged on this map, in all and by currency. */
  setEncouragement(msg: Payload<typeof MapModule, 67080>): void {
    assign(this as ArpgInstanceData, msg);
    this.sendNotif('encouragement');
  }
  setComMapMonsterTime(times: Payload<typeof MapModule, 67075>): void {
    this.mapComMonsterTime = Object.fromEntries(times.flatMap((one) => (one ? [[one.monsterId, one.reliveTime]] : [])));
    this.sendNotif('bossRevivals');
    const left = Math.ceil((this.mapComMonsterTime[this.leaderSought] ?? 0) - DateUtil.serverNow() / 1000);
    if (left > 0) ncm.err(`${cm.getMonsterConfig(this.leaderSought)?.name}不在，${DateUtil.getTimeLeft(left)}后复活`);
    this.leaderSought = 0;
  }
  /** Whoever is led to a leader of this map hears when he is back, if he is away. */
  seekLeader(monsterId: number): void {
    const { curMapId } = gd.map;
    if (!cm.monzdxl[curMapId]?.[monsterId]) return;
    this.leaderSought = monsterId;
    net.MapModel.ins().askBossTimes(curMapId);
  }

  /** It was on when the page was left, and nothing has been chosen since. */
  get foughtBefore(): boolean {
    return this.autoFightType === undefined && LocalCache.getValue(FIGHTS) === gd.player.uid.toString();
  }
  /** 1 on, around the place where she stands now; 3 off. */
  setAutoFight(type = 3): void {
    if (this.autoFightType === type) {
      if (type === 1) gameSceneManager.curInstance?.settle();
      return;
    }
    net.FightModel.ins().tellAutoFight(type === 1);
    if (type === 1) {
      if (emIns.firstPlayer) emIns.firstPlayer.pathArr = null;
      // She would wait for its end.
      if (this.mDialogNPC) this.endTalk();
    }
    if (type === 3) {
      gd.boss.sendNotif('bossInFocus', 999);
      this.findMonsterid = 0;
    }
    this.autoFightType = type;
    LocalCache.putValue(FIGHTS, type === 1 ? gd.player.uid.toString() : '');
    this.freeAutoSkllID = 0;
    gameSceneManager.curInstance?.setsetAutoFight(type);
    gd.player.sendNotif('autoFight', type);
  }

  /** Gathers what stands there, or searches who has fallen. */
  startMining(player: Entity, target: Entity): void {
    this.stopMinig();
    this.diging = gd.cangbaotu.bookItemid !== undefined;
    const { state, typeStr } = this.diging ? Work.dig : target.fighterObject.isDead ? Work.search : Work.gather;
    player.changeFSMState(state);
    this.miningTargetUid = target.uid;
    if (this.diging) this.setDigCd(DateUtil.serverNow() / 1000 + WORK_SECONDS);
    this.sendNotif('captureBar', { totalTime: WORK_SECONDS, limitTime: WORK_SECONDS, typeStr, digType: this.diging ? 1 : 0 });
    net.MapModel.ins().gather(target.id);
  }
  /** After a lost connection: nobody knows what the server has heard of it. */
  resumeMining(work: string): void {
    this.stopMinig();
    const target = emIns.getEntity(work);
    const player = emIns.firstPlayer;
    if (!target || !player || player.fighterObject.isDead) return;
    gd.map.lastTouchedPoint = null;
    player._entityAI?.workAt(target);
  }
  /** Digs where a treasure map has led; `done` when nothing has broken it off. */
  startDigging(player: Entity, done: () => void): void {
    this.stopMinig();
    const { state, typeStr } = Work.dig;
    player.changeFSMState(state);
    this.diging = true;
    const callback = () => {
      this.stopMinig();
      done();
    };
    this.sendNotif('captureBar', { totalTime: WORK_SECONDS, limitTime: WORK_SECONDS, typeStr, callback, digType: 1 });
  }
  /** The server is done with it. */
  endMining(target: Long): void {
    if (this.miningTargetUid === target.toString()) this.stopMinig();
  }
  /** Ends mining, gathering and digging. */
  stopMinig(): void {
    const { miningTargetUid, diging } = this;
    if (!miningTargetUid && !diging) return;
    const player = emIns.firstPlayer;
    if (miningTargetUid && player?._entityTargetId === miningTargetUid) emIns.selectEntity();
    this.miningTargetUid = undefined;
    this.diging = false;
    if (WORKING.includes(player?.curFsm?.getState() ?? 0)) player?.changeFSMState(EntityFreeFsm.Instance);
    this.sendNotif('captureBarEnds');
    if (diging) this.setDigCd(0);
  }
  private setDigCd(end: number): void {
    this.digCd = end;
    this.sendNotif('digPause');
  }
  setPicksUp(on: boolean): void {
    if (on === this.picksUp) return;
    this.picksUp = on;
    this.sendNotif('picksUp');
  }
  /** Talks to somebody near. */
  openNPCDialog(npc: Npc): void {
    const { config } = npc.npcObject;
    if (!config) return;
    this.mDialogNPC = npc;
    // The next beast would draw her away; in a battle she only pauses.
    if (this.autoFightType === 1 && !inBattle()) this.setAutoFight();
    // Where a chosen way has led to somebody, tasks go on by themselves again.
    gd.task.stopAutoTask = false;
    if (config.window) uim.show(config.window, new UIData(config));
    else npcDialogManager.showTips(config.dialog ?? 0, config, npc);
  }
  /** Somebody talks to her or serves her. */
  get talks(): boolean {
    return npcDialogManager.isOpen || SERVICES.some((uiType) => uim.getUI(uiType));
  }
  /** Nobody talks or serves from afar. */
  endTalk(): void {
    this.mDialogNPC = undefined;
    npcDialogManager.closeTip();
    for (const uiType of SERVICES) uim.hide(uiType);
  }
  getShiftKey(): boolean {
    return this.shiftset && this.shiftKey;
  }
  checkCJCorpse(): boolean {
    return this.cjLimitDay <= gd.serv.openDay;
  }

  addShowBuff(buffId: number): void {
    this.showBuff(gd.player, buffId);
    this.sendNotif('shownBuffCame', { entity: emIns.firstPlayer, id: buffId });
  }
  addShowHeroBuff(buffId: number): void {
    this.showBuff(gd.hero, buffId);
    this.sendNotif('shownBuffCame', { id: buffId });
  }
  private showBuff(role: RoleData, buffId: number): void {
    const cdTime = role.spBuffCd[buffId] ?? 0;
    const cooling = cdTime > DateUtil.serverNow() / 1000;
    if (!cooling) delete role.spBuffCd[buffId];
    role.spBuff[buffId] = { buffId, id: buffId, ...(cooling && { cdTime }) };
  }
  removeShowBuff(buffId: number): void {
    if (!emIns.firstPlayer || !gd.player.spBuff[buffId]) return;
    delete gd.player.spBuff[buffId];
    this.sendNotif('shownBuffWent', { entity: emIns.firstPlayer, id: buffId });
  }
  removeShowHeroBuff(buffId: number): void {
    if (!gd.hero.spBuff[buffId]) return;
    delete gd.hero.spBuff[buffId];
    this.sendNotif('shownBuffWent', { id: buffId });
  }

  /** The monster that the cross-server boss looks like, by its career. */
  get worldBossLook(): number {
    return splitNum(cm.global[GlobalId.worldBossLooks]?.value, '#')[this.worldBossZhiye - 1] ?? 0;
  }
  changeMonsterInfo(monster: MonsterRow): MonsterRow {
    if (!this.worldBossZhiye || !splitNum(cm.global[GlobalId.worldBosses]?.value, '#').includes(monster.id)) return monster;
    const look = cm.monster[this.worldBossLook];
    return look ? { ...monster, name: look.name, model: look.model } : monster;
  }

  /** Monsters and companions have another model: they go on with what they were doing. */
  changeMonsterSModel(): void {
    for (const one of [...Object.values(emIns.getAllMonster()), ...Object.values(emIns.getAllMinion())]) {
      if (!one.animal) continue;
      one.animal.pause(false);
      one.setAction(one.action, one.dir, true);
    }
  }

  /** The map is left. What belongs to an instance stays: its messages may come before its map. */
  clear(): void {
    this.trains = false;
    this.declinedWar = 0;
    this.tiantiTimeOut = false;
    this.findNPCid = 0;
    this.findMonsterid = 0;
    this.findCaiJiid = 0;
    this.endTalk();
    this.blows.clear();
    this.lastBlow = Number.NEGATIVE_INFINITY;
    this.ownerDic = {};
    this.ownerData = undefined;
    this.diging = false;
    this.workplace = '';
    this.miningTargetUid = undefined;
    this.mapComMonsterTime = undefined;
    delete this.defence;
    this.mapskillid = 0;
    this.mapskillLevel = 0;
    gd.honourbattle.forgetBlessing();
  }
}
