// Data of everything that players do together or against each other.
import { DataBase } from './DataBase.ts';

export class AsuramData extends DataBase<'asuram'> {}
export class BossData extends DataBase<'boss'> {
  /** The tab of the boss window for the instance that the player is in, 0 for none. */
  insType = 0;
  /** Whether the bar of activity buttons is open, and was before an instance hid it. */
  actBtnState = true;
  oldActBtnState = true;
}
export class ChatData extends DataBase<'chat'> {}
export class EmailData extends DataBase<'email'> {}
export class FriendData extends DataBase<'friend'> {}
export class GroupData extends DataBase<'group'> {}
export class GuozhanData extends DataBase<'guozhan'> {}
export class HonourBattleData extends DataBase<'honourbattle'> {}
export class InstanceData extends DataBase<'inst'> {
  /** How often the items with a limit were used. */
  itemUseMark: Record<number, number> = {};
}
export class KuafuData extends DataBase<'kuafu'> {}
export class LiveAssistData extends DataBase<'liveassist'> {}
export class MiningData extends DataBase<'mining'> {}
export class NestData extends DataBase<'nest'> {}
export class TianTiData extends DataBase<'tianti'> {
  /** The animation that looks for an opponent runs: no window opens or closes. */
  tweening = false;
}
export class UnionData extends DataBase<'union'> {
  haveUnion = false;
  /** By the decimal text of a guild's id. */
  unionWarList: { [unionId: string]: object } = {};
  unionAllianceList: { [unionId: string]: object } = {};
}
export class WeeklyBossData extends DataBase<'weeklyBoss'> {
  /** Puts the wandering NPC of the weekly task onto the current map, or takes it off. */
  updateNpcView(): void {}
}
export class XdRaceData extends DataBase<'xdRace'> {}
export class XuanShangData extends DataBase<'xuanShang'> {}
export class YaBiaoData extends DataBase<'yabiao'> {}
