// What lies on the ground of a map: for a while it is the winner's alone, later anybody's, and then the grass has grown over it.
import type { Given } from '../../src/net/fields.ts';
import type { Long } from '../../src/net/Long.ts';
import { PICKED_UP } from '../../src/net/modules/bag.ts';
import { type drop, MapModule } from '../../src/net/modules/map.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { Bag, type Item, rowOf } from '../bag/Bag.ts';
import { picked, yieldOf } from '../bag/picking.ts';
import type { Spot } from '../maps/types.ts';
import { isPlayed } from '../roles/everybody.ts';
import { found } from './beasts.ts';
import { Buffs } from './buffs.ts';
import { distance } from './Fighter.ts';
import type { Monster } from './Monster.ts';
import type { Person } from './Person.ts';
import type { Scene } from './Scene.ts';

export type Drop = { lid: Long; itemId: number; count: number; spot: Spot; from: Spot; owner: Long; at: number } & Partial<Own> &
  Pick<Item, 'fromBean'>;
/** It lay in a bag or was worn, and stays what it was; `alone`: so long it is the owner's. */
type Own = { piece: Item; alone: number };
const PROTECTED = 30_000;
export const LIES = 120_000;
/** So many things that one player has thrown away lie on a map; for one more the oldest goes. */
const LITTER = 20;
/** Per cent that leaders leave twice to the lucky. */
const MORE = 20;

export const lying = ({ lid, itemId, spot, from, owner, at, alone = PROTECTED, piece }: Drop): Given<typeof drop> => ({
  ...{ lid, itemId, ownerId: owner, ...spot, fromX: from.x, fromY: from.y },
  ...{ dropTime: Math.floor(at / 1000), protectedTime: alone, extraType: piece?.extraType, extraValue: piece?.extraValue },
});

/** What a piece tells of itself: left by a beast. */
const LEFT = 1;
/** Whoever has won, and in a place of their own also those who have come there with her. */
function heirsOf(scene: Scene, owner: Person): Person[] {
  const heirs = scene.isOnce ? [...new Set([owner, ...scene.people])].filter(({ player }) => isPlayed(player)) : [];
  return heirs.length ? heirs : [owner];
}
/** A beast has fallen: what it had lies round it, in turns for each of its heirs. */
export function leave({ name, beast, scene, spot }: Monster, owner: Person): void {
  const heirs = heirsOf(scene, owner);
  const fromBean = { type: LEFT, params: [scene.map.name, name, owner.name, String(Math.floor(scene.game.now / 1000))] };
  const lucky = beast.leads && [...owner.buffs.values()].some(({ id }) => id === Buffs.luck.id);
  const finds = beast.finds
    .flatMap((find) => [find, ...(lucky && Math.random() * 100 < MORE ? [find] : [])])
    .filter(({ chance }) => Math.random() * 100 < chance);
  const drops = finds.map((find, i): Drop => {
    const heir = heirs[i % heirs.length] ?? owner;
    const [itemId, count] = found(find, heir.player.role.career);
    const lid = scene.game.nextId();
    const one = { lid, itemId, count, spot: scene.emptyNear(spot), from: { ...spot }, owner: heir.id, at: scene.game.now, fromBean };
    // The next one finds its place beside it.
    scene.drops.set(lid.toString(), one);
    return one;
  });
  if (drops.length) scene.tell(MapModule, 67002, { addItems: drops.map(lying) });
}
/** Somebody's own things fall beside her. The client fetches nothing by itself that is protected from nobody: it was thrown away. */
export function layDown({ scene, spot, id }: Person, piece: Item, alone = 0): void {
  const litter = alone ? [] : [...scene.drops.values()].filter((one) => one.alone === 0 && one.owner.equals(id));
  for (const one of litter.slice(0, 1 - LITTER)) remove(scene, one);
  const { lid, itemId, count } = piece;
  const own = { piece, alone, owner: id, at: scene.game.now };
  const drop = { lid, itemId, count, spot: scene.emptyNear(spot, spot), from: { ...spot }, ...own };
  scene.drops.set(lid.toString(), drop);
  scene.tell(MapModule, 67002, { addItems: [lying(drop)] });
}
export function remove(scene: Scene, { lid }: Drop): void {
  if (scene.drops.delete(lid.toString())) scene.tell(MapModule, 67003, lid);
}
export function clean(scene: Scene, now: number): void {
  for (const one of [...scene.drops.values()]) if (now - one.at > LIES) remove(scene, one);
}

/** One's own hands reach next door, a pet runs so many cells. */
const [HANDS, PET] = [1, 12];
function fault({ scene, id }: Person, { owner, at, alone = PROTECTED, piece }: Drop): string | undefined {
  if (owner.isZero() || owner.equals(id)) return undefined;
  if (piece?.bind || (piece && rowOf(piece.itemId)[ItemCol.twin])) return '道具已绑定';
  return scene.game.now - at < alone ? '该物品暂时属于其他玩家' : undefined;
}
/** False when the bag has no room for it. */
function take({ player, scene }: Person, drop: Drop): boolean {
  const bag = new Bag(player);
  const { piece, itemId, count } = drop;
  // Whoever fetches her own things wants to have them back.
  for (const [id, each] of piece ? [[itemId, count] as const] : yieldOf(player, itemId, count)) {
    if (!bag.hasRoomFor(id, each)) return false;
    if (piece) bag.putBack(piece);
    else bag.give(id, each, drop.fromBean);
  }
  remove(scene, drop);
  bag.tell(PICKED_UP);
  for (const heard of picked) heard(player, drop.itemId);
  return true;
}
export function pickUp(person: Person, lid: Long): void {
  const drop = person.scene.drops.get(lid.toString());
  // Somebody was faster, or her page is some steps ahead: then it asks again.
  if (!drop || person.dead || distance(person.spot, drop.spot) > HANDS) return;
  const reason = fault(person, drop);
  if (reason) person.player.refuse(reason);
  if (!take(person, drop)) person.player.refuse('背包已满');
}
/** The pet brings what it can reach and the bag can hold, and says nothing of the rest. */
export function gather(person: Person, lids: readonly Long[]): void {
  for (const lid of lids) {
    const drop = person.scene.drops.get(lid.toString());
    if (drop && !person.dead && distance(person.spot, drop.spot) <= PET && !fault(person, drop)) take(person, drop);
  }
}
