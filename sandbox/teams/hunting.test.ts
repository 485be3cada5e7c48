import { expect, test } from 'vitest';
import { Other } from '../../test/other.ts';
import { Game } from '../game/Game.ts';
import { growth } from '../roles/growth.ts';
import { running } from '../roles/tasks.ts';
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
