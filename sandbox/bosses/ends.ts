// How a fight with a leader ends: one hears what was won when one's own loot is picked up, or soon afterwards.
import { Nest } from '../../src/net/modules/nest.ts';
import type { Prize } from '../battles/prizes.ts';
import type { Person } from '../world/Person.ts';

const LATEST = 10_000;
const LOOK = 500;

/** `won` comes besides what lies there. */
export function tellEnd({ player, scene, id }: Person, won: readonly Prize[] = []): void {
  const { game, drops } = scene;
  const own = [...drops.values()].filter(({ owner }) => owner.equals(id));
  const end = game.now + LATEST;
  const look = () => {
    if (game.world.find(player)?.scene !== scene) return;
    const taken = own.filter(({ lid }) => !drops.has(lid.toString()));
    if (taken.length < own.length && game.now < end) {
      scene.after(LOOK, look);
      return;
    }
    const counts = new Map<number, number>();
    for (const { itemId, count } of [...won, ...taken]) counts.set(itemId, (counts.get(itemId) ?? 0) + count);
    player.send(Nest, 83016, { result: 1, rewardList: [...counts].map(([itemId, count]) => ({ itemId, count })) });
  };
  scene.after(LOOK, look);
}
