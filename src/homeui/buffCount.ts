// How many effects the own player is under, from everywhere that knows of some.
import { cm, emIns, gd } from '../globals.ts';
import { DateUtil } from '../utils/DateUtil.ts';

/** The row with the level up to which newcomers are helped. */
const NEWCOMERS = 20001;
const size = (table: object | undefined): number => Object.values(table ?? {}).filter(Boolean).length;

export function buffCount(): number {
  const now = Math.floor(DateUtil.serverNow() / 1000);
  const { player, arpgInst, stall, operData } = gd;
  const states = [
    Number.parseInt(String(cm.global[NEWCOMERS]?.value), 10) >= player.level,
    (arpgInst.Slaveinfo?.endTime ?? 0) > now,
    operData.operBuffId,
    player.slBuff?.shenlong && player.slBuff.endTime > now,
    player.getMaxGMTQ(),
  ];
  return states.filter(Boolean).length + size(stall.stallTime) + size(player.spBuff) + size(emIns.firstPlayer?.fighterObject.arpgBuffList);
}
