// A treasure book opens a place with nine marks; the first dig is free.
import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Entity } from '../../world/Entity.ts';

const [BOOK, DIAMONDS] = [39057, 2];

test('a book leads to nine marked places: each dig finds another prize, and the second one costs', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.open(UIType.mainScreen);
  me.wait(300);
  const { gd, emIns, uim } = me.game;
  const buy = () => {
    gd.store.commonBuy(me.game.cm.store[23] as never, 1);
    me.wait(200);
  };
  const use = () => {
    gd.bag.sendReqUseItem(1, BOOK);
    me.wait(600);
  };
  const person = () => player.game.world.person(player);
  buy();
  use();
  expect([person().scene.map.name, gd.cangbaotu.cbtLeftCount, gd.bag.getCount(BOOK), !!uim.getUI(UIType.digPrizes)]).toEqual([
    '藏宝沙谷',
    2,
    0,
    true,
  ]);
  expect(['已挖掘：0/9', '下次挖掘：免费', '剩余时间：'].filter((text) => !me.texts.some((one) => one.includes(text)))).toEqual([]);
  const mounds = () => Object.values(emIns.getAllMonster()).filter(({ gameObject }) => gameObject.name === '藏宝点');
  expect(mounds()).toHaveLength(9);
  const paid = [0, 1].map(() => {
    const had = gd.bag.getCount(DIAMONDS, { merge: true });
    emIns.firstPlayer?._entityAI?.workAt(mounds()[0] as Entity);
    for (let i = 0; i < 100 && !gd.arpgInst.miningTargetUid; i++) me.wait(100);
    expect(me.texts).toContain('挖宝中');
    me.wait(3200);
    const won = gd.cangbaotu.prizes.filter(({ itemid, state }) => state && itemid === DIAMONDS).length * 88;
    return had - gd.bag.getCount(DIAMONDS, { merge: true }) + won;
  });
  expect([paid[0], [5, 5 + 88].includes(paid[1] as number), mounds().length, me.texts.filter((text) => text === '已获得').length]).toEqual([
    0,
    true,
    7,
    2,
  ]);
  me.tap('离 开');
  me.wait(100);
  me.tap('确 定');
  me.wait(600);
  expect([person().scene.map.id, uim.getUI(UIType.digPrizes)]).toEqual([2, undefined]);
});
