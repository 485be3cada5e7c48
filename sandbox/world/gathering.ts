// What one gathers with one's own hands: things that grow, and what a fallen leader still has on it.
import type { Long } from '../../src/net/Long.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Bag } from '../bag/Bag.ts';
import type { Player } from '../game/Player.ts';
import { type Find, pieceFor } from './beasts.ts';
import { Crop } from './Crop.ts';
import { distance } from './Fighter.ts';
import type { Monster } from './Monster.ts';
import { breakOff, work } from './working.ts';

/** A step may still be on its way. */
const ARM = 2;

const isThere = (one: Monster, player: Player): boolean => (one instanceof Crop ? !one.dead : one.searcher?.player === player);
function oneOf(finds: readonly Find[], career: number): [itemId: number, count: number] {
  const find = finds[Math.floor(Math.random() * finds.length)] as Find;
  return 'itemId' in find ? [find.itemId, find.count ?? 1] : [pieceFor(career, find.tier, find.slots), 1];
}

/** Begins, or with no number breaks off. The client hears when it is over, however it ends. */
export function gatherAt(player: Player, lid: Long): void {
  const person = player.game.world.person(player);
  breakOff(person);
  if (lid.isZero()) return;
  const refuse = (why: string): never => {
    player.send(MapModule, 67081, lid);
    return player.refuse(why);
  };
  const one = person.scene.monsters.find(({ id }) => id.equals(lid)) ?? refuse('这里已经没有东西了');
  const [itemId, count] = oneOf(one.beast.finds, player.role.career);
  const check = () => {
    if (!isThere(one, player)) refuse('这里已经没有东西了');
    if (person.dead || distance(person.spot, one.spot) > ARM) refuse('距离太远，无法采集');
    if (!new Bag(player).hasRoomFor(itemId, count)) refuse('背包已满');
  };
  check();
  work(person, () => {
    check();
    const bag = new Bag(player);
    bag.give(itemId, count);
    bag.tell();
    if (one instanceof Crop) one.take();
    else one.maySearch(undefined);
    player.send(MapModule, 67081, lid);
  });
}
