// What one gathers with one's own hands: things that grow, and what a fallen leader still has on it.
import type { Long } from '../../src/net/Long.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import type { Pair } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import type { Player } from '../game/Player.ts';
import { type Find, found } from './beasts.ts';
import { Crop } from './Crop.ts';
import { distance } from './Fighter.ts';
import type { Monster } from './Monster.ts';
import { breakOff, work } from './working.ts';

/** A step may still be on its way. */
const ARM = 2;

type Offer = { find: Readonly<Pair>; cost?: string | undefined; taken?: () => void };
/** What is found where more than luck decides, by the monster that stands for the place; they may refuse. */
export const offers = new Map<number, (player: Player, one: Monster) => Offer>();

/** They hear what somebody has gathered, by the monster that stands for it. */
export const gathered: ((player: Player, monsterId: number) => void)[] = [];

const isThere = (one: Monster, player: Player): boolean => (one instanceof Crop ? !one.dead : one.searcher?.player === player);
const oneOf = (finds: readonly Find[], career: number): Pair => found(finds[Math.floor(Math.random() * finds.length)] as Find, career);

/** Begins, or with no number breaks off. The client hears when it is over, however it ends. */
export function gatherAt(player: Player, lid: Long): void {
  const person = player.game.world.person(player);
  breakOff(person);
  if (lid.isZero()) return;
  const over = () => player.send(MapModule, 67081, lid);
  /** A refusal ends the work. */
  const judged = <T>(run: () => T): T => {
    try {
      return run();
    } catch (error) {
      over();
      throw error;
    }
  };
  const { one, offer } = judged(() => {
    const one = person.scene.monsters.find(({ id }) => id.equals(lid)) ?? player.refuse('这里已经没有东西了');
    const offer = offers.get(one.beast.look.id)?.(player, one) ?? { find: oneOf(one.beast.finds, player.role.career) };
    return { one, offer };
  });
  const reach = () =>
    judged(() => {
      if (!isThere(one, player)) player.refuse('这里已经没有东西了');
      if (person.dead || distance(person.spot, one.spot) > ARM) player.refuse('距离太远，无法采集');
      const bag = new Bag(player);
      bag.spend(offer.cost);
      bag.give(...offer.find);
      return bag;
    });
  reach();
  work(person, () => {
    reach().tell();
    if (one instanceof Crop) one.take();
    else one.maySearch(undefined);
    offer.taken?.();
    for (const heard of gathered) heard(player, one.beast.look.id);
    over();
  });
}
