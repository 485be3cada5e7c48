// The server's name: the first who has recharged enough may give it one, until the next month but one begins.
import { assign } from '../../src/engine/assign.ts';
import type { Long } from '../../src/net/Long.ts';
import { Activity } from '../../src/net/modules/activity.ts';
import { ShowType } from '../../src/tables/names/showTypes.ts';
import { isLegalName } from '../../src/utils/names.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { activitiesOf } from '../activities/activitiesOf.ts';
import { rechargeOf, runningActivity } from '../activities/goals.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers, entering, part, tellEverybody, worldPart } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { boxed } from '../mail/prizes.ts';
import { ranked } from '../roles/everybody.ts';
import { paid } from '../roles/payments.ts';

/** For which of its resets the gift was taken. */
const state = part('naming', () => ({ named: 0 }));
type Naming = { serverName: string; roleName: string; resetTime: number; rid: Long | undefined };
const unnamed = (now: number): Naming => {
  const today = new Date(now);
  return { serverName: '', roleName: '', resetTime: new Date(today.getFullYear(), today.getMonth() + 2, 1).getTime(), rid: undefined };
};
const naming = worldPart('naming', ({ now }) => unnamed(now));
const NAME = /^[\p{L}\p{N}]{1,6}$/u;
const namingRow = () => [...activitiesOf(ShowType.serverNaming), ...activitiesOf(ShowType.monthlyNaming)][0];
/** In yuan. */
const sums = (player: Player) => {
  const { today, ever } = rechargeOf(player);
  return { dailyRecharge: Math.floor(today / 100), totalRecharge: Math.floor(ever / 100) };
};
function namingOf(player: Player): Naming {
  const known = naming(player.game);
  if (known.resetTime <= player.game.now) assign(known, unnamed(player.game.now));
  const [, , forName = 0] = splitNum(namingRow()?.param, '#');
  if (!known.rid && sums(player).totalRecharge >= forName) known.rid = player.role.id;
  return known;
}
function tellNaming(player: Player): void {
  const { serverName, roleName, resetTime, rid } = namingOf(player);
  const [, forGift = 0] = splitNum(namingRow()?.param, '#');
  player.send(Activity, 4155, {
    serverName,
    roleName,
    resetTime: Math.floor(resetTime / 1000),
    hasPower: sums(player).totalRecharge >= forGift,
    isReward: state(player).named === resetTime,
    statue: serverName ? 1 : 0,
    ...(rid && { rid }),
  });
}
const tellSums = (player: Player) => player.send(Activity, 4172, sums(player));
function payers(player: Player) {
  const own = player.role.id.toString();
  const list = ranked(player.game).map((one) => {
    const { id, name, level } = one.role;
    return { name, recharge: id.toString() === own ? sums(player).totalRecharge : Math.max(0, level - 75) * 38 };
  });
  return { recharge: sums(player).totalRecharge, list: list.filter(({ recharge }) => recharge > 0) };
}

export const namingAnswers = answers(Activity, {
  nameServer(player, name) {
    const known = namingOf(player);
    if (known.serverName || !known.rid?.equals(player.role.id)) player.refuse('没有冠名资格');
    if (!NAME.test(name) || !isLegalName(name)) player.refuse('名字须为6个字以内的文字或数字');
    assign(known, { serverName: name, roleName: player.role.name });
    tellEverybody(player.game, tellNaming);
  },
  claimNamingGift(player, activityId) {
    const { param } = runningActivity(player, activityId, ShowType.serverNaming, ShowType.monthlyNaming);
    const [gift = 0, least = 0] = splitNum(param, '#');
    const { resetTime } = namingOf(player);
    if (sums(player).totalRecharge < least) player.refuse('尚未达成领取条件');
    if (state(player).named === resetTime) player.refuse('奖励已领取');
    giveAll(player, boxed(gift));
    state(player).named = resetTime;
    tellNaming(player);
  },
  askNamingRanking: (player) => player.send(Activity, 4158, payers(player)),
  askNamingSums: tellSums,
  askNaming: tellNaming,
});
export const namingEntering = entering('features', (player) => {
  tellNaming(player);
  tellSums(player);
});
paid.push((player) => namingEntering.again(player));
