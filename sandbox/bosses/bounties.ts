// Bounties: two leaders each, and a reward for who has felled both. They last until they are done.
import { Xuanshang } from '../../src/net/modules/xuanshang.ts';
import type { BountyRow } from '../../src/tables/tasks.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { prize } from '../mail/prizes.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { hunts } from '../roles/tasks.ts';
import { sampleTables } from '../tables.ts';

const { xuanShang, deliver: places } = sampleTables();
const rows = Object.values(xuanShang) as BountyRow[];
const wanted = ({ monsterId }: BountyRow) => monsterId.split('&').map((one) => splitNum(one, '#')[0] ?? 0);
/** Nobody is told of one whose leaders can't be reached yet. */
const isOpen = (player: Player, { deliver }: BountyRow) =>
  splitNum(deliver, '#').every((id) => conditionHolds(player, places[id]?.condition));
type Bounty = { type: number; killInfoList: number[]; hasDraw: boolean };
const kept = part('bounties', ({ role }): { list: Bounty[] } => ({
  // Who has come far has done something already.
  list: rows.map((row, i) => ({
    type: row.id,
    killInfoList: wanted(row).map((_, at) => (role.level >= 80 && i < 2 - at ? 1 : 0)),
    hasDraw: false,
  })),
}));
export function tellBounties(player: Player): void {
  const open = rows.filter((row) => isOpen(player, row)).map(({ id }) => id);
  player.send(
    Xuanshang,
    108001,
    kept(player).list.filter(({ type }) => open.includes(type)),
  );
}
export const isDrawn = (player: Player, type: number): boolean => !!kept(player).list.find((one) => one.type === type)?.hasDraw;

hunts.push((player, monsterId) => {
  const { list } = kept(player);
  let found = false;
  for (const row of rows) {
    const at = wanted(row).indexOf(monsterId);
    const bounty = list.find(({ type }) => type === row.id);
    if (!bounty || at < 0 || bounty.killInfoList[at]) continue;
    bounty.killInfoList[at] = 1;
    found = true;
  }
  if (found) tellBounties(player);
});
export function drawReward(player: Player, type: number): void {
  const bounty = kept(player).list.find((one) => one.type === type) ?? player.refuse('没有这个悬赏');
  if (bounty.hasDraw) player.refuse('奖励已领取');
  if (bounty.killInfoList.includes(0)) player.refuse('悬赏目标尚未击杀');
  prize(player, rows.find(({ id }) => id === type)?.rewards, '悬赏奖励');
  bounty.hasDraw = true;
  tellBounties(player);
}
