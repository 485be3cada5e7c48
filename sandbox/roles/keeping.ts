// Dragon patterns that keep an item: while their buff runs, it is used without being used up.
import { Buff } from '../../src/net/modules/buff.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { rowOf } from '../bag/Bag.ts';
import { dressed, wornBy } from '../bag/worn.ts';
import { entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';

const PATTERNS = [301, 302, 303, 304, 305, 306];
const RUNS = 60_000;
const { buff } = sampleTables();
/** By item, in the server's time: until when it is kept, and when the next time can begin. */
const kept = part('keptItems', (): Record<number, { until: number; ready: number }> => ({}));

const buffsOf = (player: Player) =>
  PATTERNS.flatMap((slot) => {
    const worn = wornBy(player)[slot];
    return (worn && buff[rowOf(worn.itemId)[ItemCol.buff] ?? 0]) ?? [];
  });
/** A pattern that was just put on rests first. */
function wait(player: Player): void {
  const own = kept(player);
  const items = buffsOf(player).map((row) => ({ row, item: Number.parseInt(row.parameter ?? '', 10) }));
  for (const { row, item } of items) own[item] ??= { until: 0, ready: player.game.now + row.cdTime };
  for (const item of Object.keys(own).map(Number)) if (!items.some((one) => one.item === item)) delete own[item];
}
dressed.push((player, body) => body === 1 && wait(player));
export const keepingEntering = entering('equipment', (player) => {
  for (const item of Object.keys(kept(player))) delete kept(player)[Number(item)];
  wait(player);
});

/** Whether the item that is used stays; the first use begins it. */
export function keeps(player: Player, itemId: number): boolean {
  const state = kept(player)[itemId];
  const { now } = player.game;
  if (!state) return false;
  if (state.until > now) return true;
  const row = buffsOf(player).find(({ parameter }) => Number.parseInt(parameter ?? '', 10) === itemId);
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
