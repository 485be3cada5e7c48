// Who is on the own side: the attack mode decides, and a companion belongs where its master does.
import { inBattle } from '../data/battlefields.ts';
import { emIns, gd } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import { GROWN } from '../tables/maps.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import type { Entity } from './Entity.ts';
import type { MonsterObject, PlayerObject } from './GameObject.ts';
import { EntityType } from './types.ts';

const WAR = 88;
const EVERYBODY = 4;
const isBrother = ({ unionId }: PlayerObject): boolean => gd.union.haveUnion && !!unionId && gd.player.unionid.equals(unionId);
/** By attack mode: team, guild, faction, alliance, camp. In the war of gods and demons these two are the camps. */
const SIDES: Record<number, ((other: PlayerObject) => boolean) | undefined> = {
  1: ({ id }) => gd.group.isTeamMenber(id.toString()),
  2: isBrother,
  6: ({ asuramId }) => !!asuramId && !asuramId.isZero() && asuramId.equals(gd.player.asuramid),
  7(other) {
    const pact = gd.union.unionAllianceList[other.unionId?.toString() ?? ''];
    return isBrother(other) || (pact?.time.toNumber() ?? 0) > DateUtil.serverNow();
  },
  10({ camp, league }) {
    if (gd.map.config?.cls === WAR) return league === gd.arpgInst.shenmoMyGroup;
    return camp > 0 && camp === (emIns.firstPlayer?.gameObject as PlayerObject | undefined)?.camp;
  },
};
/** The player that it is, or whose companion; out of view a master is known by name only. */
function playerOf(one: Entity): PlayerObject | undefined {
  if (one.entityType === EntityType.PLAYER) return one.gameObject as PlayerObject;
  const { masterId } = one.gameObject as MonsterObject;
  if (!masterId || masterId.isZero()) return undefined;
  return (emIns.getEntity(masterId.toString())?.gameObject ?? { id: masterId }) as PlayerObject;
}
export function isOnOwnSide(one: Entity): boolean {
  const player = playerOf(one);
  return !!player && !!SIDES[gd.arpgInst.fightModel]?.(player);
}
/** Outside of battles newcomers are left in peace, and leave others so. */
export function isTooYoung(one: Entity): boolean {
  return !inBattle() && Math.min(gd.player.level, playerOf(one)?.level || GROWN) < GROWN;
}
/** In the mode against everybody friends, team and guild are struck only when the player has chosen one. */
export function isPassedBy(one: Entity): boolean {
  const player = gd.arpgInst.fightModel === EVERYBODY && !inBattle() ? playerOf(one) : undefined;
  if (!player) return false;
  const { id } = player;
  return gd.group.isTeamMenber(id.toString()) || isBrother(player) || gd.friend.isFriend(id as Long);
}
