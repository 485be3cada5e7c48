// Stones that lead home or anywhere on the map, and potions.
import { ItemCol } from '../../src/tables/items.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { effects, UseType } from '../bag/effects.ts';
import type { Player } from '../game/Player.ts';
import { town } from '../maps/town.ts';
import { places } from '../npcs/places.ts';
import { heroBeside } from '../world/Companion.ts';
import { groundOf } from '../world/ground.ts';
import { place } from '../world/place.ts';

effects.set(UseType.home, (player) => player.game.world.travel(player, { mapId: town.id, ...town.born }));
effects.set(UseType.jump, (player) => {
  const at = place(player);
  const grid = groundOf(at.mapId)?.grid;
  if (!grid) return player.refuse('此地无法使用随机石');
  const from = grid.at(at.x, at.y);
  const cells = Array.from({ length: grid.columns * grid.rows }, (_, i) => ({ x: i % grid.columns, y: Math.floor(i / grid.columns) }));
  const there = cells.filter(({ x, y }) => grid.isFree(x, y) && grid.connected(from, grid.at(x, y)));
  const to = there[Math.floor(Math.random() * there.length)];
  if (to) player.game.world.travel(player, { mapId: at.mapId, ...to });
});
effects.set(UseType.lead, (player, row) => {
  const place = places[Number(row[ItemCol.useParam])];
  if (place) player.game.world.travel(player, place);
});
/** The hero who is out has its share. */
function drink(player: Player, hp: number, mp: number): void {
  const person = player.game.world.person(player);
  if (person.dead) player.refuse('死亡状态无法使用');
  const hero = heroBeside(person);
  const helped = [person, ...(hero && !hero.dead ? [hero] : [])].filter((one) => one.restore(hp, mp));
  if (!helped.length) player.refuse('生命和法力都已充盈');
}
/** "life#magic" for each. */
effects.set(UseType.drink, (player, row, count) => {
  const [hp = 0, mp = 0] = splitNum(row[ItemCol.useParam], '#');
  drink(player, hp * count, mp * count);
});
effects.set(UseType.cure, (player) => drink(player, Number.MAX_SAFE_INTEGER, Number.MAX_SAFE_INTEGER));
