// The ark: what each player has handed in; together that is the server's.
import { Activity } from '../../src/net/modules/activity.ts';
import { giveAll } from '../bag/giveAll.ts';
import { part, tellEverybody } from '../game/answers.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { runningActivity } from './goals.ts';

const ACTIVITY = 2102;
const rows = sampleTables().fangzhou;
/** Others have been at it for a while: of the last material nearly everything is there. */
const BEFORE: Record<number, number> = { 1: 0.63, 2: 0.71, 3: 0.54, 4: 0.98 };
type HandedIn = Record<number, number>;
const handedIn = part('ark', (): HandedIn => ({}));

function together({ saved }: Game, index: number): number {
  const each = saved.accounts.flatMap(({ roles }) => roles.map((role) => (role.parts.ark as HandedIn | undefined)?.[index] ?? 0));
  return each.reduce((sum, one) => sum + one, Math.floor((rows[index]?.count2 ?? 0) * (BEFORE[index] ?? 0)));
}
const entry = (player: Player, index: number, curCount = together(player.game, index)) => {
  return { index, curCount, curPersonCount: handedIn(player)[index] ?? 0 };
};
const score = (player: Player) => Object.values(handedIn(player)).reduce((sum, one) => sum + one * 10, 0);
export function tellArk(player: Player): void {
  const fangZhouInfoList = Object.keys(rows).map((index) => entry(player, Number(index)));
  player.send(Activity, 4130, { totalScore: score(player), fangZhouInfoList });
}
export function handIn(player: Player, index: number): void {
  runningActivity(player, ACTIVITY);
  const row = rows[index] ?? player.refuse('不需要这种材料');
  const { curCount, curPersonCount } = entry(player, index);
  if (row.count1 && curPersonCount >= row.count1) player.refuse('个人上交已达上限');
  if (curCount >= row.count2) player.refuse('总上交已达上限');
  giveAll(player, row.reward, `${row.itemid}#${row.count}`);
  handedIn(player)[index] = curPersonCount + 1;
  tellEverybody(player.game, (one) =>
    one.send(Activity, 4131, { totalScore: score(one), fangZhouInfoBean: entry(one, index, curCount + 1) }),
  );
}
