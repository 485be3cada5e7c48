import { expect, test } from 'vitest';
import { Other } from '../../test/other.ts';
import { Game } from '../game/Game.ts';
import { letters as lettersOf } from '../mail/letters.ts';
import { growth } from '../roles/growth.ts';
import { chased, running } from '../roles/tasks.ts';
import type { Monster } from '../world/Monster.ts';
import { Team } from './teams.ts';

test('what a mate fells counts for the own task and teaches half as much, but not from far away nor from far above', () => {
  const game = new Game();
  const [one, mate] = [new Other(game, '甲').player, new Other(game, '乙').player];
  const [hunter, beside] = [game.world.person(one), game.world.person(mate)];
  const hare = hunter.scene.monsters.find(({ beast }) => beast.look.id === 101) as Monster;
  Object.assign(beside.spot, hunter.spot);
  const hunt = () => {
    for (const player of [one, mate]) growth(player).exp = 0;
    hare.life.hp = 1;
    hunter.scene.burn(hare, hunter, 100);
    return [growth(one).exp, growth(mate).exp, running(mate)[1]?.counts[0]];
  };
  const { exp } = hare.beast;
  expect(hunt()).toEqual([exp, 0, 0]);
  new Team(one).add(mate);
  expect(hunt()).toEqual([exp, Math.round(exp / 2), 1]);
  beside.spot.x -= 20;
  expect(hunt()).toEqual([exp, 0, 1]);
  beside.spot.x += 20;
  one.role.level = 20;
  expect(hunt()).toEqual([exp, 0, 1]);
});

test('what mates finish for her while her connection is lost waits, and is handed in when she is back', () => {
  const game = new Game();
  const { player } = new Other(game, '乙');
  const letters = () => lettersOf(player).list.length;
  const before = letters();
  game.lost(player);
  const main = () => running(player)[1];
  for (let i = 0; i < 100 && main()?.state !== 3; i++) chased(player, 101);
  game.clock.step(5000);
  expect([main()?.id, letters()]).toEqual([1, before]);
  player.take({ send: () => {}, close: () => {} });
  game.enter(player);
  game.clock.step(5000);
  expect([main()?.id, letters()]).toEqual([2, before]);
});
