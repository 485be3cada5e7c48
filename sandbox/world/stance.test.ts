// Whoever fights beside a player, or against her, leaves her in sight.
import { expect, test } from 'vitest';
import { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { distance } from './Fighter.ts';
import { betterPlace } from './stance.ts';

const [WOLF, DRAGON] = [102, 110];
const AT = { x: 58, y: 16 };

/** A player on open ground with a beast beside her, and somebody else some cells away from her. */
function meet(monsterId: number, dx: number, dy: number) {
  const game = new Game();
  const [she, other] = ['甲', '乙'].map((name) => {
    const session = game.connect({ send() {}, close() {} });
    session.login(name, '');
    session.create(name, 1, 1);
    const player = session.player as Player;
    game.world.travel(player, { mapId: 2, ...AT });
    return game.world.person(player);
  }) as [ReturnType<Game['world']['person']>, ReturnType<Game['world']['person']>];
  she.scene.monsters.length = 0;
  const beast = she.scene.call(monsterId, AT);
  if (!beast) throw new Error('no beast came');
  Object.assign(she.spot, AT);
  Object.assign(beast.spot, { x: AT.x + 1, y: AT.y });
  Object.assign(other.spot, { x: AT.x + dx, y: AT.y + dy });
  return { she, beast, other };
}

test.each([
  ['above her', WOLF, 0, -1],
  ['below her', WOLF, 0, 1],
  ['where she stands', WOLF, 0, 0],
  ['below a leader', DRAGON, 2, 1],
  ['behind a leader', DRAGON, 1, -1],
])('who would fight from %s goes where nobody is hidden, and stays there', (_where, monsterId, dx, dy) => {
  const { she, beast, other } = meet(monsterId, dx, dy);
  const place = betterPlace(other, beast, 1);
  if (!place) throw new Error('stays in the way');
  const aside = Math.abs(place.x - beast.spot.x);
  expect([place.x === she.spot.x, place.y === beast.spot.y || aside > beast.girth]).toEqual([false, true]);
  expect(distance(place, beast.spot)).toBeLessThanOrEqual(1 + beast.girth);
  Object.assign(other.spot, place);
  expect(betterPlace(other, beast, 1)).toBeUndefined();
});

test('a leader goes to the side of whom he fights, but strikes also at one who never stands still', () => {
  const { she, beast } = meet(DRAGON, 5, 0);
  Object.assign(beast.spot, { x: AT.x, y: AT.y + 1 });
  expect(betterPlace(beast, she, 1)?.y).toBe(AT.y);
  expect([betterPlace(beast, she, 1), betterPlace(beast, she, 1)].map((place) => !!place)).toEqual([true, false]);
});

test('a mate leaves the hero of whoever is played in sight, too', () => {
  const { she, beast, other } = meet(WOLF, 2, 0);
  expect(betterPlace(other, beast, 2)).toBeUndefined();
  she.companions.add({ spot: { x: AT.x + 2, y: AT.y - 1 }, girth: 0, dead: false } as never);
  expect(betterPlace(other, beast, 2)).toBeDefined();
});
