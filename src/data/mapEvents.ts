// What the current map's event tells: guild fight, war of gods and demons, dice tower, cross-server boss and others.
import { gd, uim } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Duplicate } from '../net/modules/duplicate.ts';
import type { Ostel } from '../net/modules/ostel.ts';
import type { Shenmo } from '../net/modules/shenmo.ts';
import type { Wnfc } from '../net/modules/wnfc.ts';
import type { Worldrank } from '../net/modules/worldrank.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DataBase } from './DataBase.ts';
import { present } from './present.ts';

type BossRank = Payload<typeof Worldrank, 206002>;
type Tower = { curTower: number; leftCount: number; commonCount: number; godCount: number; curDuplicateId: number };
type Circle = {
  count: number;
  dialList: readonly { index: number; itemId: number; count: number; state: number }[];
  isRotate: boolean;
  curIndex: number;
};

export abstract class MapEvents extends DataBase<'arpgInst'> {
  // Cross-server boss.
  WorldBossDuplicateId = 0;
  WorldBossCountInfo = 0;
  WorldBossBuyCountInfo = 0;
  /** The best damage so far, and what was dealt today. */
  todayWorldBossAllDamage = 0;
  nowWorldBossAllDamage = 0;
  /** Its end, server seconds. */
  WorldBossEndTimes = 0;
  WorldAttributeGroup = 0;
  /** The boss's career, 0 while unknown. */
  worldBossZhiye = 0;
  worldBossRank?: BossRank;
  lastworldBossRank?: BossRank;

  // Guild fight: own score, the stage whose reward comes next, the last one drawn.
  wnfsource = 0;
  wnfcurRewardStage = 1;
  wnfalreadyStage = 0;
  wnfbuffcount = 0;
  /** Guilds by points. */
  wnfcRanks: NonNullable<Payload<typeof Wnfc, 226001>[number]>[] = [];
  /** Who carries what is fought over. */
  gangFightingWNFCOwner?: Long;
  /** The way to it was shown, or isn't needed. */
  gangFightingWNFCPosUIFlag = false;

  // War of gods and demons: 1 demons, 2 gods, 3 neither.
  shenmoMyGroup = 1;
  shenmostate = 1;
  /** Its end, server seconds. */
  shenmosytime = 0;
  shenmobossId?: Long;
  shenmobossname = '';
  shenmoRank?: Payload<typeof Shenmo, 194004>;
  shenmoRankData: { rank: number; name: string; score: number; killCount?: number }[] = [];

  /** The fight in the starting town: the first places, and the own one. */
  ostelRankData: NonNullable<Payload<typeof Ostel, 234001>[number]>[] = [];

  /** Undead that are left. */
  zombieHunterInfo?: { left: number };
  /** How the gate stands that is defended here. */
  defence?: Payload<typeof Duplicate, 71081>;
  /** Beasts left of a hunt. */
  mosterSum = 0;
  lltData?: Tower;
  lltCircle?: Circle;

  setworldBossRank(msg: BossRank): void {
    if (msg.panelType === 1) this.worldBossRank = msg;
    else this.lastworldBossRank = msg;
    gd.player.sendNotif('worldBossRanking');
  }
  setworldBossInfo(msg: Payload<typeof Worldrank, 206005>): void {
    this.WorldBossDuplicateId = msg.duplicateId;
    this.WorldBossCountInfo = msg.duplicateLeftCount;
    this.WorldBossBuyCountInfo = msg.duplicateLeftBuyCount;
    this.todayWorldBossAllDamage = msg.historyMaxHurt.toNumber();
    this.WorldBossEndTimes = msg.remainingTime;
    this.WorldAttributeGroup = msg.group.toNumber();
    this.worldBossZhiye = msg.career;
    gd.player.sendNotif('worldBossState');
  }

  updateGangFightingUnionRankInfo(ranks: Payload<typeof Wnfc, 226001>): void {
    this.wnfcRanks = present(ranks);
    this.sendNotif('guildFightRanking', this.wnfcRanks);
  }
  updateGangFightingMyInitData(msg: Payload<typeof Wnfc, 226002>): void {
    this.wnfsource = msg.score;
    this.wnfcurRewardStage = msg.stage;
    this.wnfalreadyStage = msg.alreadyStage;
    this.sendNotif('guildFightState', msg);
  }
  /** Whoever carries the prize needs no way to it; once it is lost, the way shows again. */
  updateGangFightingWNFCOwner(owner: Long): void {
    const own = owner.equals(gd.player.uid);
    if (own) uim.hide(UIType.guildFightCarrier);
    this.gangFightingWNFCPosUIFlag = own;
    this.sendNotif('prizeHolder', owner);
  }
  updateGangFightingMyScore(score: number): void {
    this.wnfsource = score;
    this.sendNotif('guildFightScore', score);
  }
  updateGangFightingRewardInfo(msg: Payload<typeof Wnfc, 226006>): void {
    this.wnfcurRewardStage = msg.stage;
    this.wnfalreadyStage = msg.alreadyStage;
    this.sendNotif('guildFightRewards', msg);
  }
  updateGangFightingBuffInfo(count: number): void {
    this.wnfbuffcount = count;
    this.sendNotif('guildFightBuffs', count);
  }
  updateGangFightingBuffPlayerPosInfo(place: Payload<typeof Wnfc, 226008>): void {
    if (!this.gangFightingWNFCPosUIFlag) uim.show(UIType.guildFightCarrier, new UIData(place));
    this.gangFightingWNFCPosUIFlag = true;
    this.sendNotif('prizePlace', place);
  }

  setBeastsLeft(left: number): void {
    this.mosterSum = left;
    this.sendNotif('beastsLeft', left);
  }
  setDefence(state: Payload<typeof Duplicate, 71081>): void {
    this.defence = state;
    this.sendNotif('defence');
  }
  updateZombieHunter(info: { left: number }): void {
    this.zombieHunterInfo = info;
    this.sendNotif('zombieHunt');
  }
  updateLLT(tower: Tower): void {
    this.lltData = tower;
    this.sendNotif('diceTower');
  }
  updateLLTCircle(circle: Circle): void {
    this.lltCircle = circle;
    this.sendNotif('diceCircle');
  }
  /** Counts the throw: type 1 a common die, free ones first, any other a golden one. */
  onLLTDiceResult(msg: { type: number; num: number; nextDupId: number }): void {
    const tower = this.lltData;
    if (tower && msg.type !== 1) tower.godCount++;
    else if (tower && tower.leftCount > 0) tower.leftCount--;
    else if (tower) tower.commonCount++;
    this.sendNotif('diceThrow', msg);
  }
}
