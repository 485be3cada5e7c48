// Items with a question or a choice of their own, as the shop sells them.
import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, net, cm } = me.game;
  const lidOf = (itemId: number) => Object.values(gd.bag.bagDic).find((one) => one.itemId === itemId)?.lid as never;
  /** Buys one, uses it, and answers what is asked. */
  const use = (itemId: number, ...answers: string[]) => {
    const row = Object.values(cm.store).find((one) => one?.itemId === itemId);
    if (!row) throw new Error(`nobody sells ${itemId}`);
    gd.store.toBuy({ storeCfg: row, count: 1 });
    me.wait(100);
    gd.bag.sendReqUseItem(1, itemId, 0, lidOf(itemId));
    me.wait(100);
    for (const answer of answers) {
      me.tap(answer);
      me.wait(100);
    }
    expect(gd.bag.getCount(itemId), me.texts.slice(-4).join()).toBe(0);
  };
  return { me, player, gd, net, lidOf, use };
}

test('a draught restores everything', () => {
  const { player, use } = start();
  const person = player.game.world.person(player);
  person.life.hp = person.life.mp = 1;
  use(3071, '确 定');
  expect(person.life).toMatchObject(person.most);
});

test('an amulet takes the place of the worn one, which comes into the bag', () => {
  const { gd, use } = start();
  const old = gd.player.getEquipByPos(8)?.itemId ?? 0;
  const had = gd.bag.getCount(old);
  use(3072, '确 定');
  expect([gd.bag.getCount(old) - had, gd.player.getEquipByPos(8)?.itemId]).toEqual([1, 2_000_308]);
});

test('a pill teaches whoever of the two takes it', () => {
  const { gd, use } = start();
  const [own, hero] = [gd.player.exp, gd.hero.exp];
  use(3073, '英 雄');
  expect([gd.player.exp.equals(own), gd.hero.exp.toNumber() - hero.toNumber()]).toEqual([true, 50_000]);
});

test('enchant and star arm come out of worn pieces', () => {
  const { me, gd, net, lidOf, use } = start();
  const worn = (slot: number) => gd.player.getEquipByPos(slot);
  net.MohunModel.ins().enchant(1, worn(5)?.lid as never, lidOf(2900201));
  net.StarequipsModel.ins().fuse(worn(1)?.lid as never, 1, lidOf(2900101), 0);
  me.wait(100);
  const built = () => [
    worn(5)?.extraType?.length ?? 0,
    worn(1)?.extraType?.length ?? 0,
    gd.bag.getCount(2900201),
    gd.bag.getCount(2900101),
  ];
  expect(built()).toEqual([1, 1, 0, 0]);
  use(3074, '确 定');
  use(3075, '主 角', '确 定');
  expect(built()).toEqual([0, 0, 1, 1]);
});

test('a whistle wakes a guardian, and an emblem is worn at once', () => {
  const { gd, use } = start();
  const before = gd.shouhu.gettotallevel();
  use(3076);
  use(3105, '主 角');
  expect([gd.shouhu.gettotallevel() - before, gd.fame.huijiLevel(1505, 1), gd.fame.wornOf(4, 1)]).toEqual([11, 1, 1505]);
});
