// Playing on the map with real touches: the game and its server in one process, in stepped time.
import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import type { Entity } from './Entity.ts';

/** A new role on the field, and what its player sees of it. */
function play(career = 1) {
  const me = new Client();
  const player = me.enter('测试员', career);
  me.wait(500);
  const { emIns, gd, gameSceneManager } = me.game;
  const own = () => emIns.firstPlayer as Entity;
  const cell = () => [own().gameObject.gridX, own().gameObject.gridY];
  const screen = (x: number, y: number) => {
    const { scrollX, scrollY, curscale } = gameSceneManager;
    return [(x + scrollX) * curscale, (y + scrollY) * curscale] as const;
  };
  return {
    ...{ me, player, own, cell, emIns, gd },
    person: player.game.world.person(player),
    /** On the middle of a cell, so many away from the own one. */
    tap(dx: number, dy: number, hold = 0) {
      const [x = 0, y = 0] = cell();
      const at = screen((x + dx + 0.5) * 48, (y + dy + 0.5) * 32);
      me.pointer('pointerdown', ...at);
      if (hold) me.wait(hold);
      me.pointer('pointerup', ...at);
    },
  };
}

test('a tap takes the character one step, within a frame; a held finger leads it on', () => {
  const { me, own, cell, tap, person } = play();
  const [x = 0, y = 0] = cell();
  const before = own().x;
  tap(1, 0);
  me.wait(17);
  expect(own().x).toBeGreaterThan(before);
  me.wait(600);
  expect(cell()).toEqual([x + 1, y]);
  expect([own().x, own().y]).toEqual([(x + 1.5) * 48, (y + 0.5) * 32]);
  tap(-3, 0, 1500);
  me.wait(500);
  expect(cell()[0]).toBeLessThan(x - 2);
  expect(person.spot).toMatchObject({ x: cell()[0], y: cell()[1] });
});
