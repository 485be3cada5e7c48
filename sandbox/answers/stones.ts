// Stones that lead home or anywhere on the map, and potions.
import { ItemCol, type ItemRow } from '../../src/tables/items.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { effects, UseType } from '../bag/effects.ts';
import type { Player } from '../game/Player.ts';
import { town } from '../maps/town.ts';
import { places } from '../npcs/places.ts';
import { sampleTables } from '../tables.ts';
import { heroBeside } from '../world/Companion.ts';
import { groundOf } from '../world/ground.ts';
import { place } from '../world/place.ts';

effects.set(UseType.home, (player, _row, _count, bag) => {
  bag.afterwards(() => player.game.world.travel(player, { mapId: town.id, ...town.born }));
});
effects.set(UseType.jump, (player, _row, _count, bag) => {
  const at = place(player);
  const grid = groundOf(at.mapId)?.grid;
  if (!grid) return player.refuse('此地无法使用随机石');
  const from = grid.at(at.x, at.y);
  const cells = Array.from({ length: grid.columns * grid.rows }, (_, i) => ({ x: i % grid.columns, y: Math.floor(i / grid.columns) }));
  const there = cells.filter(({ x, y }) => grid.isFree(x, y) && grid.connected(from, grid.at(x, y)));
  const to = there[Math.floor(Math.random() * there.length)];
  if (to) bag.afterwards(() => player.game.world.travel(player, { mapId: at.mapId, ...to }));
});
effects.set(UseType.lead, (player, row, _count, bag) => {
  const place = places[Number(row[ItemCol.useParam])];
  if (place) bag.afterwards(() => player.game.world.travel(player, place));
});
const { global } = sampleTables();
const bottles = splitNum(global[GlobalId.potions]?.value?.split('|')[0], '#');
const pauses = splitNum(global[GlobalId.potionPauses]?.value, '#');
/** Messages take their time. */
const HASTE = 500;
/** Whatever a bottle holds: one draught gives back no more of a life. */
const DRAUGHT = 0.5;
/** When the next draught does good: from bottles, and from what heals at once. */
const ready = new WeakMap<Player, number[]>();
/** The hero who is out has its share. */
function drink(player: Player, row: ItemRow, hp: number, mp: number, most = 1): void {
  const person = player.game.world.person(player);
  const { now } = player.game;
  const kind = bottles.includes(row[ItemCol.twin] || row[ItemCol.id]) ? 0 : 1;
  const times = ready.get(player) ?? [];
  if (person.dead) player.refuse('死亡状态无法使用');
  if ((times[kind] ?? 0) - now > HASTE) player.refuse('药力未散，稍后再用');
  const hero = heroBeside(person);
  const helped = [person, ...(hero && !hero.dead ? [hero] : [])].filter((one) => one.restore(Math.min(hp, one.most.hp * most), mp));
  if (!helped.length) player.refuse('生命和法力都已充盈');
  times[kind] = now + (pauses[kind] ?? 0);
  ready.set(player, times);
}
/** "life#magic" for each. */
effects.set(UseType.drink, (player, row, count) => {
  const [hp = 0, mp = 0] = splitNum(row[ItemCol.useParam], '#');
  drink(player, row, hp * count, mp * count, DRAUGHT);
});
effects.set(UseType.cure, (player, row) => drink(player, row, Number.MAX_SAFE_INTEGER, Number.MAX_SAFE_INTEGER));
