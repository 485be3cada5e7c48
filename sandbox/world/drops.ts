// What lies on the ground of a map: for a while it is the winner's alone, later anybody's, and then the grass has grown over it.
import type { Given } from '../../src/net/fields.ts';
import type { Long } from '../../src/net/Long.ts';
import { PICKED_UP } from '../../src/net/modules/bag.ts';
import { type drop, MapModule } from '../../src/net/modules/map.ts';
import { Bag } from '../bag/Bag.ts';
import { picked, yieldOf } from '../bag/picking.ts';
import type { Spot } from '../maps/types.ts';
import { found } from './beasts.ts';
import { Buffs } from './buffs.ts';
import { distance } from './Fighter.ts';
import type { Monster } from './Monster.ts';
import type { Person } from './Person.ts';
import type { Scene } from './Scene.ts';

export type Drop = { lid: Long; itemId: number; count: number; spot: Spot; from: Spot; owner: Long; at: number };
const PROTECTED = 30_000;
const LIES = 120_000;
/** Per cent that leaders leave twice to the lucky. */
const MORE = 20;

export const lying = ({ lid, itemId, spot, from, owner, at }: Drop): Given<typeof drop> => ({
  ...{ lid, itemId, ownerId: owner, ...spot, fromX: from.x, fromY: from.y },
  ...{ dropTime: Math.floor(at / 1000), protectedTime: PROTECTED },
});

/** A beast has fallen: what it had lies round it. */
export function leave({ beast, scene, spot }: Monster, owner: Person): void {
  const lucky = beast.leads && [...owner.buffs.values()].some(({ id }) => id === Buffs.luck.id);
  const finds = beast.finds
    .flatMap((find) => [find, ...(lucky && Math.random() * 100 < MORE ? [find] : [])])
    .filter(({ chance }) => Math.random() * 100 < chance);
  const drops = finds.map((find): Drop => {
    const [itemId, count] = found(find, owner.player.role.career);
    const lid = scene.game.nextId();
    const one = { lid, itemId, count, spot: scene.emptyNear(spot), from: { ...spot }, owner: owner.id, at: scene.game.now };
    // The next one finds its place beside it.
    scene.drops.set(lid.toString(), one);
    return one;
  });
  if (drops.length) scene.tell(MapModule, 67002, { addItems: drops.map(lying) });
}
export function remove(scene: Scene, { lid }: Drop): void {
  if (scene.drops.delete(lid.toString())) scene.tell(MapModule, 67003, lid);
}
export function clean(scene: Scene, now: number): void {
  for (const one of [...scene.drops.values()]) if (now - one.at > LIES) remove(scene, one);
}

/** One's own hands reach next door, a pet runs so many cells. */
const [HANDS, PET] = [1, 12];
function fault({ scene, spot, id }: Person, { spot: there, owner, at }: Drop, within: number): string | undefined {
  if (distance(spot, there) > within) return '距离太远，无法拾取';
  const others = !owner.isZero() && !owner.equals(id) && scene.game.now - at < PROTECTED;
  return others ? '该物品暂时属于其他玩家' : undefined;
}
/** False when the bag has no room for it. */
function take({ player, scene }: Person, drop: Drop): boolean {
  const bag = new Bag(player);
  for (const [itemId, count] of yieldOf(player, drop.itemId, drop.count)) {
    if (!bag.hasRoomFor(itemId, count)) return false;
    bag.give(itemId, count);
  }
  remove(scene, drop);
  bag.tell(PICKED_UP);
  for (const heard of picked) heard(player, drop.itemId);
  return true;
}
export function pickUp(person: Person, lid: Long): void {
  const drop = person.scene.drops.get(lid.toString());
  // Somebody was faster.
  if (!drop || person.dead) return;
  const reason = fault(person, drop, HANDS);
  if (reason) person.player.refuse(reason);
  if (!take(person, drop)) person.player.refuse('背包已满');
}
/** The pet brings what it can reach and the bag can hold, and says nothing of the rest. */
export function gather(person: Person, lids: readonly Long[]): void {
  for (const lid of lids) {
    const drop = person.scene.drops.get(lid.toString());
    if (drop && !person.dead && !fault(person, drop, PET)) take(person, drop);
  }
}
