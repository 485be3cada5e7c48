// Dragon patterns that keep an item: while their buff runs, it is used without being used up.
import { Buff } from '../../src/net/modules/buff.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { rowOf } from '../bag/Bag.ts';
import { dressed, wornBy } from '../bag/worn.ts';
import { entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { comings } from '../game/presence.ts';
import { sampleTables } from '../tables.ts';

const PATTERNS = [301, 302, 303, 304, 305, 306];
const RUNS = 60_000;
const { buff } = sampleTables();
/** By item, in the server's time: until when it is kept, and when the next time can begin. */
const kept = part('keptItems', (): Record<number, { buffId: number; until: number; ready: number }> => ({}));
const OWN = 1;

const buffsOf = (player: Player) =>
  PATTERNS.flatMap((slot) => {
    const worn = wornBy(player)[slot];
    return (worn && buff[rowOf(worn.itemId)[ItemCol.buff] ?? 0]) ?? [];
  });
type Row = ReturnType<typeof buffsOf>[number];
const itemOf = ({ parameter }: Row): number => Number.parseInt(parameter ?? '', 10);
/** A pattern that was just put on rests first. */
function rest(player: Player, row: Row): void {
  kept(player)[itemOf(row)] = { buffId: row.id, until: 0, ready: player.game.now + row.cdTime };
}
dressed.push((player, body) => {
  if (body !== OWN) return;
  const own = kept(player);
  const rows = buffsOf(player);
  for (const row of rows) {
    if (itemOf(row) in own) continue;
    rest(player, row);
    player.send(Buff, 70005, { objType: OWN, buffId: row.id });
  }
  for (const [item, { buffId }] of Object.entries(own)) {
    if (rows.some((row) => itemOf(row) === Number(item))) continue;
    delete own[Number(item)];
    player.send(Buff, 70006, { objType: OWN, buffId });
  }
});
export const keepingEntering = entering('equipment', (player) =>
  player.send(Buff, 70004, { buffIdList: buffsOf(player).map(({ id }) => id) }),
);
comings.push((player) => {
  for (const item of Object.keys(kept(player))) delete kept(player)[Number(item)];
  for (const row of buffsOf(player)) rest(player, row);
});

/** Whether the item that is used stays; the first use begins it. */
export function keeps(player: Player, itemId: number): boolean {
  const state = kept(player)[itemId];
  const { now } = player.game;
  if (!state) return false;
  if (state.until > now) return true;
  const row = buffsOf(player).find((one) => itemOf(one) === itemId);
  if (!row || state.ready > now) return false;
  state.until = now + RUNS;
  state.ready = state.until + row.cdTime;
  const seconds = (time: number) => Math.ceil(time / 1000);
  player.send(Buff, 70002, {
    lid: player.role.id,
    buffId: row.id,
    bid: row.id,
    endTime: seconds(state.until),
    buffCdEndTime: seconds(state.ready),
  });
  return true;
}
