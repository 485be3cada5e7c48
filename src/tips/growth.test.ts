import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';

function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { cm, gd, tipsManager } = me.game;
  /** What stands in the tooltip, line by line; `from` tells who asks: 1 the bag, 2 the player, 5 another player. */
  const show = (piece: object, from: number) => {
    tipsManager.closeTip();
    tipsManager.showTips(0, { heroType: 1, ...piece }, from);
    return me.texts.join('\n').split('\n');
  };
  const worn = (slot: number, from = 2) => show({ ...gd.player.equipInfo[slot], index: slot }, from);
  return { me, cm, gd, show, worn };
}

test('what was done to a slot shows where its piece is worn, and only there', () => {
  const { gd, cm, worn, show } = start();
  const level = gd.forge.mineRefine.list[1]?.level;
  expect(worn(1)).toEqual(expect.arrayContaining([`+${level}`, `[${level}级淬炼]`, '[4级觉醒]', '[3级神铸]']));
  expect(worn(1, 4).filter((line) => /淬炼|^\+/.test(line))).toEqual([]);
  gd.forge.mineRefine.list = {};
  expect(worn(1).filter((line) => /淬炼|^\+/.test(line))).toEqual(['[可淬炼]']);

  const lid = gd.player.equipInfo[1]?.lid;
  cm.land({ lang: { 418: { text: '还可保护{0}次' } }, shenbin: { 7: { attribute: '1#101|4#31' } }, teshu: { 3: { txt: '剑鸣' } } });
  gd.insure.insureEquip[String(lid)] = 3;
  expect(worn(1)).toEqual(expect.arrayContaining(['[投保说明]', '还可保护3次']));
  const box = { extraType: [6, 7, 8], extraValue: [7, 5000, 3] };
  expect(show({ itemId: 2010401, ...box }, 4).slice(-6)).toEqual(expect.arrayContaining(['[神兵属性]', '生　　命：50', '剑鸣']));
});

test('nirvana has three tiers; inscriptions stand one below the other', () => {
  const { gd, worn, cm, show } = start();
  const stars = [1, 3, 4, 6, 7, 9].map((level) => {
    gd.niepan.NiePanDic[1] = { level } as never;
    return worn(1).find((line) => line.startsWith('[炼魂效果]'));
  });
  expect(stars).toEqual(['★1', '★3', '★★4', '★★6', '★★★7', '★★★9'].map((text) => `[炼魂效果] ${text}`));
  cm.land({ mingwen: { 3201: { name: '铭文·锐', tips: '攻击提高' }, 3202: { name: '铭文·寿', tips: '生命提高' } } });
  const setTime = gd.player.uid;
  const mingWenListBean = {
    mingwen1: { mingWenId: 3201, setTime },
    mingwen2: { mingWenId: 0, setTime },
    mingwen3: { mingWenId: 3202, setTime },
  };
  const lines = show({ itemId: 2010401, mingWenListBean }, 4).map((line) => line.trim());
  const at = lines.indexOf('铭文·锐');
  expect(lines.slice(at, at + 4)).toEqual(['铭文·锐', '攻击提高', '铭文·寿', '生命提高']);
});

test('the suit beside the piece: who wears what, how many, and what that gives', () => {
  const { gd, worn, show } = start();
  const piece = (slot: number) => 2_800_000 + slot;
  // A pair.
  expect(worn(401)).toContain('夜行(2/2)');
  expect(show({ itemId: piece(401) }, 1)).toContain('夜行(1/2)');
  // Counted pieces: those of others are coloured, but not counted.
  expect(worn(49)).toContain('六兽守岁 (5/6)');
  expect(worn(49, 5)).toContain('六兽守岁 (0/6)');
  // Steps.
  expect(worn(301).filter((line) => line.includes('件套'))).toEqual(['2件套(2/2)', '4件套(4/4)', '6件套(5/6)']);
  // Slots; a piece that nobody wears counts none.
  expect(worn(101)).toEqual(expect.arrayContaining(['　三光(3/3)', '　九灵归一(7/9)']));
  expect(show({ itemId: piece(108) }, 1)).toContain('　三光(0/3)');
  delete gd.player.equipInfo[406];
  expect(worn(401)).toContain('夜行(1/2)');
});
