// How a fight with a leader ends: one hears what was won when one's own loot is picked up, or soon afterwards.
import { Nest } from '../../src/net/modules/nest.ts';
import { packPairs } from '../../src/utils/packed.ts';
import { type Prize, prize } from '../mail/prizes.ts';
import { altars, domains, wilds } from '../maps/halls.ts';
import { type Drop, remove } from '../world/drops.ts';
import { watchers } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';

const LATEST = 10_000;
const LOOK = 500;

/** What an earlier result already brings. */
const awaited = new WeakSet<Drop>();
/** A result leads out: it waits until the player has `picked` up what is hers, and brings what she has not. */
export function whenPickedUp(who: Person, tell: (picked: readonly Prize[]) => void): void {
  const { player, scene, id } = who;
  const { game, drops } = scene;
  const own = [...drops.values()].filter((one) => one.owner.equals(id) && !awaited.has(one));
  for (const one of own) awaited.add(one);
  const end = game.now + LATEST;
  const look = () => {
    if (game.world.find(player)?.scene !== scene) return;
    const left = own.filter(({ lid }) => drops.has(lid.toString()));
    if (left.length && game.now < end) {
      scene.after(LOOK, look);
      return;
    }
    for (const one of left) remove(scene, one);
    // Whose mates have won gets up: the question how to wake up would lie over the result.
    if (scene.isOnce && who.dead) who.stand();
    prize(player, packPairs(left.map(({ itemId, count }) => [itemId, count])), '战利品');
    tell(own);
  };
  scene.after(LOOK, look);
}
/** `won` comes besides what lies there. */
export function tellEnd(who: Person, won: readonly Prize[] = []): void {
  whenPickedUp(who, (picked) => {
    const counts = new Map<number, number>();
    for (const { itemId, count } of [...won, ...picked]) counts.set(itemId, (counts.get(itemId) ?? 0) + count);
    who.player.send(Nest, 83016, { result: 1, rewardList: [...counts].map(([itemId, count]) => ({ itemId, count })) });
  });
}
/** Lands where each leader's fall is a victory: whoever has won stays for the others. */
const LANDS = [...altars, ...domains, ...wilds].map(({ id }) => id);
watchers.push(({ dead, scene }, owner) => {
  if (dead && owner && LANDS.includes(scene.map.id)) tellEnd(owner);
});
