// Alone against leaders, fighting by herself and dressed as one is by then: of her own level, with potions and without, and of twenty levels more.
import { Bag } from '../sandbox/bag/Bag.ts';
import { wornBy } from '../sandbox/bag/worn.ts';
import { waiting } from '../sandbox/maps/halls.ts';
import { gainExp } from '../sandbox/roles/growth.ts';
import { heroOf } from '../sandbox/roles/hero.ts';
import { equipmentId } from '../sandbox/tables/tiers.ts';
import { letInAlone } from '../sandbox/world/entering.ts';
import type { Bench } from './bench.ts';

// The renderer asks for names of a page as soon as it is loaded.
await import('../test/node.ts');
const { Client } = await import('../test/client.ts');

const CAREERS = [1, 2, 3];
const [MAIN_SCREEN, INSTANCE, AUTO] = [202, 43001, 1];
const LONGEST = 300;
const POTIONS = [3001, 3002, 3003, 3011];
/** Level and leader. */
const EQUAL = [
  [18, 111],
  [32, 112],
  [38, 115],
] as const;
const ABOVE = [
  [18, 115],
  [30, 110],
  [42, 114],
] as const;

function fight(career: number, level: number, monsterId: number, potions = 20): { won: boolean; seconds: number } {
  const me = new Client();
  const player = me.enter('测试员', career);
  for (const slot of [1, 2, 3, 4, 5, 6, 7, 8]) {
    const itemId = equipmentId([1, 4, 5].includes(slot) ? career : 0, 1, slot);
    wornBy(player)[slot] = { lid: player.game.nextId(), itemId, count: 1, gridIndex: -1 };
  }
  while (player.role.level < level) gainExp(player, 1000);
  const bag = new Bag(player);
  for (const one of bag.items.filter(({ itemId }) => POTIONS.includes(itemId))) bag.remove(one);
  if (potions) for (const id of POTIONS.slice(0, 3)) bag.give(id, potions);
  bag.tell();
  me.game.net.HeroModel.ins().summon((career % 3) + 1, 1);
  me.wait(100);
  while (heroOf(player).level < level - 4) gainExp(player, 1000, undefined, 2);
  me.game.uim.show(MAIN_SCREEN);
  const scene = letInAlone(player, INSTANCE, waiting(monsterId), 2 * LONGEST);
  me.wait(1000);
  me.game.gd.arpgInst.setAutoFight(AUTO);
  const person = player.game.world.person(player);
  const [leader] = scene.monsters;
  let seconds = 0;
  while (!leader?.dead && !person.dead && ++seconds < LONGEST) me.wait(1000, 100);
  return { won: !!leader?.dead, seconds };
}

export const bench: Bench = {
  name: 'alone against a leader twenty levels above: the longest that one stands',
  run() {
    const all = (pairs: typeof EQUAL | typeof ABOVE, potions?: number) =>
      pairs.flatMap(([level, id]) => CAREERS.map((career) => fight(career, level, id, potions)));
    const told = (fights: ReturnType<typeof all>) => fights.map(({ won, seconds }) => `${won ? 'won' : 'lost'} ${seconds}`).join(', ');
    return {
      value: Math.max(...all(ABOVE).map(({ won, seconds }) => (won ? LONGEST : seconds))),
      unit: 's',
      limit: 30,
      beside: `one of her own level: ${told(all(EQUAL))}; without potions: ${told(all(EQUAL, 0))}`,
    };
  },
};
