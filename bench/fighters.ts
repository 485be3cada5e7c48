// Roles who fight by themselves, dressed as one is at their level, against the leader of a scene.
import { Bag } from '../sandbox/bag/Bag.ts';
import { wornBy } from '../sandbox/bag/worn.ts';
import type { Player } from '../sandbox/game/Player.ts';
import { gainExp } from '../sandbox/roles/growth.ts';
import { heroOf } from '../sandbox/roles/hero.ts';
import { PET_FOOD } from '../sandbox/tables/item/divine.ts';
import { SPIRIT_DUST } from '../sandbox/tables/spirits.ts';
import { equipmentId } from '../sandbox/tables/tiers.ts';
import { tierOf } from '../sandbox/world/beasts.ts';
import { bind } from '../src/globals.ts';

// The renderer asks for names of a page as soon as it is loaded.
await import('../test/node.ts');
const { Client, waitTogether } = await import('../test/client.ts');
type Client = InstanceType<typeof Client>;
export type Fighter = { me: Client; player: Player };

export const CAREERS = [1, 2, 3];
export const LONGEST = 300;
const [MAIN_SCREEN, AUTO] = [202, 1];
const POTIONS = [3001, 3002, 3003, 3011];
/** Bracelet and ring of the other hand. */
const SECOND: Record<number, number> = { 9: 2, 10: 3 };
/** On the way to 50 nobody has more than the second tier. */
const TIER = 1;

/** `potions`: so many of each kind. */
export function fighter(career: number, level: number, potions = 20, beside?: Fighter): Fighter {
  const me = new Client();
  const player = beside ? me.enterBeside(beside.me, `同伴${career}`, career) : me.enter('测试员', career);
  for (const slot of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]) {
    const itemId = equipmentId([1, 4, 5].includes(slot) ? career : 0, Math.min(TIER, tierOf(level)), SECOND[slot] ?? slot);
    wornBy(player)[slot] = { lid: player.game.nextId(), itemId, count: 1, gridIndex: -1 };
  }
  while (player.role.level < level) gainExp(player, 1000);
  const bag = new Bag(player);
  for (const one of bag.items.filter(({ itemId }) => POTIONS.includes(itemId))) bag.remove(one);
  if (potions) for (const id of POTIONS.slice(0, 3)) bag.give(id, potions);
  for (const id of [PET_FOOD, SPIRIT_DUST]) bag.give(id, 10);
  bag.tell();
  // What the story has taught her by then.
  if (level > 40) me.game.net.SoulPetModel.ins().raise(1);
  if (level > 45) me.game.net.LingqiModel.ins().raise(1);
  me.game.net.HeroModel.ins().summon((career % 3) + 1, 1);
  me.wait(100);
  while (heroOf(player).level < level - 4) gainExp(player, 1000, undefined, 2);
  me.game.uim.show(MAIN_SCREEN);
  return { me, player };
}
/** The first role of the account that has come far, or its second. */
export function veteran(role: number): Fighter {
  const me = new Client();
  const player = me.enterVeteran(role);
  me.game.uim.show(MAIN_SCREEN);
  return { me, player };
}

/** Once they are there: the least shares of life that the leader had left, and the first of them. */
export function fight(...party: [Fighter, ...Fighter[]]): { won: boolean; seconds: number; left: number; least: number } {
  const [first, ...others] = party.map(({ me }) => me) as [Client, ...Client[]];
  const people = party.map(({ player }) => player.game.world.person(player));
  const pass = (ms: number, frame?: number) => waitTogether([first, ...others], ms, frame);
  pass(1000);
  for (const { game } of [...others, first]) {
    bind(game);
    game.gd.arpgInst.setAutoFight(AUTO);
  }
  const leader = people[0]?.scene.monsters.find(({ beast }) => beast.leads);
  if (!leader) throw new Error('no leader is there');
  let [seconds, left, least] = [0, 1, 1];
  const [she] = people as [(typeof people)[number]];
  while (!leader.dead && people.some(({ dead }) => !dead) && ++seconds < LONGEST) {
    pass(1000, 100);
    left = Math.min(left, leader.life.hp / leader.most.hp);
    least = Math.min(least, she.life.hp / she.most.hp);
  }
  return { won: leader.dead, seconds, left, least };
}
