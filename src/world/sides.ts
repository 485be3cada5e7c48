// Who is on the own side: the attack mode decides, and a companion belongs where its master does.
import { emIns, gd } from '../globals.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import type { Entity } from './Entity.ts';
import type { MonsterObject, PlayerObject } from './GameObject.ts';
import { EntityType } from './types.ts';

const WAR = 88;
const isBrother = ({ unionId }: PlayerObject): boolean => gd.union.haveUnion && !!unionId && gd.player.unionid.equals(unionId);
/** By attack mode: team, guild, faction, alliance, camp. In the war of gods and demons these two are the camps. */
const SIDES: Record<number, ((other: PlayerObject) => boolean) | undefined> = {
  1: ({ id }) => gd.group.isTeamMenber(id.toString()),
  2: isBrother,
  6: ({ asuramId }) => !!asuramId && !asuramId.isZero() && asuramId.equals(gd.player.asuramid),
  7(other) {
    const pact = gd.union.unionAllianceList[other.unionId?.toString() ?? ''] as { time?: number } | undefined;
    return isBrother(other) || (pact?.time ?? 0) > DateUtil.serverNow() / 1000;
  },
  10({ camp, league }) {
    if (gd.map.config?.cls === WAR) return league === gd.arpgInst.shenmoMyGroup;
    return camp > 0 && camp === (emIns.firstPlayer?.gameObject as PlayerObject | undefined)?.camp;
  },
};
export function isOnOwnSide(one: Entity): boolean {
  const side = SIDES[gd.arpgInst.fightModel];
  if (!side) return false;
  if (one.entityType === EntityType.PLAYER) return side(one.gameObject as PlayerObject);
  const { masterId } = one.gameObject as MonsterObject;
  if (!masterId || masterId.isZero()) return false;
  // Out of view a master is known by name only.
  const master = emIns.getEntity(masterId.toString());
  return side((master?.gameObject ?? { id: masterId }) as PlayerObject);
}
