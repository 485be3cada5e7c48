import { afterEach, expect, test, vi } from 'vitest';
import { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { Attr } from './attributes.ts';
import { talentsOf } from './cultivation.ts';
import { TALENT_LEVELS, talents } from './talents.ts';

afterEach(() => vi.restoreAllMocks());

test.each([1, 2, 3])('to career %i every talent makes a difference in a fight', (career) => {
  const game = new Game();
  const session = game.connect({ send: () => {}, close: () => {} });
  session.login('甲', '');
  session.create('甲', 1, career);
  const player = session.player as Player;
  const person = game.world.person(player);
  const beast = person.scene.call(104, person.spot, { hp: 1e9 });
  if (!beast) throw new Error('no beast came');
  /** Blows of both, with the same luck each time. */
  const fight = (levels: Record<number, number>) => {
    talentsOf(player)[1].levels = levels;
    person.changed(false);
    // As strong as those who have so many.
    person.match(person, 50);
    let luck = 1;
    vi.spyOn(Math, 'random').mockImplementation(() => {
      luck = (luck * 16_807) % 2_147_483_647;
      return luck / 2_147_483_647;
    });
    const dealt = beast.life.hp;
    const left = Array.from({ length: 2000 }, () => {
      person.life.hp = person.most.hp / 2;
      person.scene.hurt(beast, [person], 100);
      person.scene.hurt(person, [beast], 100);
      return person.life.hp;
    });
    return [dealt - beast.life.hp, ...left, person.most.mp, person.traits[Attr.speed]].join();
  };
  const without = fight({});
  expect(fight({})).toBe(without);
  const idle = talents.filter(({ group }) => fight({ [group]: TALENT_LEVELS }) === without);
  expect(idle.map(({ name }) => name)).toEqual([]);
});
