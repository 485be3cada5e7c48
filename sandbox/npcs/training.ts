// Somebody trains in one of the rooms.
import { MapModule } from '../../src/net/modules/map.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import type { Player } from '../game/Player.ts';
import { whileHere } from '../game/presence.ts';
import { From, gainExp } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';
import { letIn, letOut, needsFeet } from '../world/entering.ts';
import { visitOf } from '../world/visits.ts';
import { resumed } from '../world/World.ts';
import { PAUSE, type rooms, SECONDS } from './rooms.ts';

const { liangongfang } = sampleTables();

/** Until when each trains. */
const ends = new WeakMap<Player, { mapId: number; end: number }>();
function tellEnd(player: Player): void {
  const { mapId, end } = ends.get(player) ?? {};
  if (end && player.game.world.person(player).scene.map.id === mapId) player.send(MapModule, 67082, end);
}
resumed.push(tellEnd);

export function train(player: Player, { id, mapId, price }: (typeof rooms)[number]): void {
  needsFeet(player);
  const bag = new Bag(player);
  bag.spend(price);
  bag.tell();
  letIn(player, mapId);
  const visit = visitOf(player);
  const end = Math.ceil(player.game.now / 1000) + SECONDS;
  ends.set(player, { mapId, end });
  tellEnd(player);
  const steps = (liangongfang[id]?.pointXp ?? '').split('|').map((step) => splitNum(step, '#'));
  whileHere(player, PAUSE * 1000, () => {
    if (visitOf(player) !== visit) return false;
    gainExp(player, steps.findLast(([from = 0]) => from <= player.role.level)?.[2] ?? 0, From.item);
    const goesOn = player.game.now / 1000 < end;
    if (!goesOn) letOut(player);
    return goesOn;
  });
}
