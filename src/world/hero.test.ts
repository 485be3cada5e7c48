// The hero at one's side: its clothes, its life, and what the panel says of them.
import { expect, test } from 'vitest';
import type { HeroCompanion } from '../../sandbox/world/Companion.ts';
import { Client } from '../../test/client.ts';
import type { Entity } from './Entity.ts';

const [GUILD, RANK] = [5, 7] as const;

function company() {
  const me = new Client();
  const player = me.enter();
  const { gd, net, emIns } = me.game;
  net.HeroModel.ins().summon(2, 2);
  me.wait(100);
  net.HeroModel.ins().callOut(true);
  me.wait(300);
  const person = player.game.world.person(player);
  const hero = () => [...person.companions][0] as HeroCompanion;
  const panel = () => ({ hp: gd.hero.hp, hpMax: gd.hero.hpMax, inner: gd.hero.inner, innerMax: gd.hero.innerMax });
  const lives = () => ({ hp: hero().life.hp, hpMax: hero().most.hp, inner: hero().life.inner, innerMax: hero().most.inner });
  return { me, player, gd, hero, panel, lives, entity: () => emIns.firstHero as Entity };
}

test('a new hero is dressed, and the panel knows what it has left after a blow and after a journey', () => {
  const { me, player, gd, hero, panel, lives, entity } = company();
  expect(entity().fighterObject.clothItemId).toBeGreaterThan(0);
  expect(gd.hero.equipInfo[5]?.itemId).toBe(entity().fighterObject.clothItemId);
  const { inner } = hero().most;
  expect([panel(), inner > 0]).toEqual([lives(), true]);

  hero().lose(20, hero());
  me.wait(300);
  expect([lives().inner, panel().inner]).toEqual([inner - 10, inner - 10]);
  me.wait(10_000);
  expect(panel().inner).toBe(inner);

  player.game.world.travel(player, { mapId: 2, x: 62, y: 74 });
  me.wait(500);
  expect(panel()).toEqual(lives());
});

test('rank and guild stand over the hero, too, and what changes is written anew', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const { net, emIns } = me.game;
  const lines = () => {
    me.wait(500);
    return [RANK, GUILD].map((kind) => emIns.firstHero?._entityInfo?.getText(kind)?.text);
  };
  net.HeroModel.ins().callOut(true);
  expect(lines()).toEqual(['列兵', '青锋会']);
  net.JunxianModel.ins().promote(2);
  expect(lines()).toEqual(['伍长', '青锋会']);
  // Whoever leads others can't leave them.
  const { guild } = player.game.world.person(player);
  guild?.members?.splice(1);
  net.UnionModel.ins().leave();
  expect(lines()).toEqual(['伍长', undefined]);
});
