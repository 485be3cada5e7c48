import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import type { Image } from '../kit/image.ts';
import type { RolePop } from '../pop/role/RolePop.ts';
import type { RolePop_zb } from '../pop/role/RolePop_zb.ts';
import type { ItemRow } from '../tables/items.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { ArmTipsSimple } from './ArmTipsSimple.ts';

const CAREER = 52;
const [NAME, SLOT, LEVEL, REBIRTH, EXTRA, USER, DESCRIPTION] = [2, 23, 24, 25, 48, 63, 42];

function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { cm, gd, tipsManager } = me.game;
  const sword = cm.item[2010401] as ItemRow;
  /** Shows a sword that differs in some columns. */
  const show = (columns: object = {}, from?: number, piece: object = {}) => {
    tipsManager.showTips(0, { itemId: 2010401, config: { ...sword, ...columns }, ...piece }, from);
    return me.texts.join('\n');
  };
  return { me, cm, gd, tipsManager, show };
}

test('what a piece asks for', () => {
  const { gd, show } = start();
  gd.player.xisuisubnum = 10;
  gd.player.xisuilv = 3;
  const cases: [columns: object, from: number, line: string | null, washed: boolean][] = [
    [{ [LEVEL]: 60 }, 1, '需要等级：50级', true],
    [{ [LEVEL]: 60 }, 5, '需要等级：60级', false],
    [{ [LEVEL]: 60, [USER]: 2 }, 4, '需要英雄等级：60级', false],
    [{ [LEVEL]: 60, [EXTRA]: '1#5' }, 4, '需要等级：无级别', false],
    [{ [LEVEL]: 1, [REBIRTH]: 0 }, 4, null, false],
  ];
  for (const [columns, from, line, washed] of cases) {
    const text = show(columns, from);
    expect(text.match(/需要.*等级：.*/)?.[0] ?? null).toBe(line);
    expect(text.includes('(洗髓3次)')).toBe(washed);
  }
});

test('the ground behind a soul-refined piece tells its level', () => {
  const { tipsManager, show } = start();
  const grounds = [1, 2, 3, 4].map((refineSoulLevel) => {
    show({}, 1, { refineSoulLevel });
    const { icon } = tipsManager.shown[0] as ArmTipsSimple;
    const [, ground] = (icon.mainGroup.children as Image[]).filter(({ source }) => `${source}`.startsWith('ngrid'));
    return ground?.source;
  });
  expect(grounds).toEqual(['ngrid_1', 'ngrid_3', 'ngrid_4', 'ngrid_5']);
});

test('what stars add is told for the career that can wear the piece', () => {
  const { cm, show } = start();
  Object.assign(cm.upStar, { 1: { ...cm.upStar[1], 1: { ...cm.upStar[1]?.[1], attributeShow: '1#111&1#222&1#333' } } });
  const added = [1, 2, 3].map((career) => /\+(111|222|333)/.exec(show({ [CAREER]: career }, 1, { itemStarBean: { level: 1 } }))?.[1]);
  expect(added).toEqual(['111', '222', '333']);
});

test('a ring is compared with the weaker of two, and with none while one hand is bare', () => {
  const { me, gd, tipsManager } = start();
  const ring = { itemId: 2000403 };
  tipsManager.showTips(0, ring, 1);
  expect(me.texts).toEqual(expect.arrayContaining(['龙睛戒指', '碧玉戒指', '已穿戴']));
  delete gd.player.equipInfo[10];
  tipsManager.showTips(0, ring, 1);
  expect(me.texts).not.toContain('已穿戴');
});

test('what players wrote about a piece is shown as it was written', () => {
  const { show } = start();
  const text = show({}, 4, { fromBean: { type: 1, params: ['<font color="#ff0000">草原</font>', '狼 & 兔', '甲', '86400'] } });
  expect(text).toContain('地图：<font color="#ff0000">草原</font>\n怪物：狼 & 兔\n击杀：甲\n时间：1970-01-0');
});

test('a long tooltip scrolls within the stage, a long name runs, and both end with it', () => {
  const { me, tipsManager, show } = start();
  tipsManager.closeTip();
  const { pending } = me.game.clock;
  show({ [NAME]: '长'.repeat(30), [DESCRIPTION]: '很长的故事。'.repeat(300), [SLOT]: 99 }, 4);
  const tip = me.find('长长').parent?.parent;
  expect(tip?.height).toBeLessThanOrEqual(600);
  expect(me.game.clock.pending).toBeGreaterThan(pending);
  tipsManager.closeTip();
  expect(me.game.clock.pending).toBe(pending);
});

test('with a mouse, which stays on the piece, the wheel moves a long tooltip', () => {
  const { me, tipsManager, show } = start();
  me.capability.mobileUI = false;
  show({ [DESCRIPTION]: '很长的故事。'.repeat(300), [SLOT]: 99 }, 4);
  const { s1 } = tipsManager.shown[0] as ArmTipsSimple;
  me.game.mStage.boundary.dispatch.emit('wheel', { deltaY: 120 } as never);
  expect(s1.scrollV).toBe(120);
  // A short one goes: the list below it may have scrolled away.
  show({ [DESCRIPTION]: '短' }, 4);
  me.game.mStage.boundary.dispatch.emit('wheel', { deltaY: 120 } as never);
  expect(tipsManager.shown).toEqual([]);
});

test('with a mouse the tooltip in the bag ends with what two clicks do', () => {
  const { me, cm, tipsManager } = start();
  me.capability.mobileUI = false;
  const told = (itemId: number, from: number) => {
    tipsManager.showTips(0, { itemId, config: cm.item[itemId], from });
    return me.texts.filter((text) => text.startsWith('双击'));
  };
  const [BAG, NOWHERE] = [2, 0];
  const [PIECE, CHARM] = [2010401, 404];
  expect([told(PIECE, BAG), told(CHARM, BAG), told(PIECE, NOWHERE)]).toEqual([['双击穿戴'], ['双击使用'], []]);
});

test('a worn piece shines with the levels of whoever wears it, and one of the bag with none', () => {
  const { cm, gd, tipsManager } = start();
  Object.assign(cm, { niepan: { 1: { 3: { effect: 656 }, 4: { effect: 656 } } } });
  gd.forge.shenZhuData = {};
  Object.assign(gd.niepan, { NiePanDic: { 1: { level: 3 } }, otherNiePanDic: {} });
  const lights = (from: number) => {
    tipsManager.showTips(0, { itemId: 2010401, index: 1 }, from);
    return (tipsManager.shown[0] as ArmTipsSimple).icon.icon.children.length;
  };
  const seen = () => [1, 2, 5].map(lights);
  const [bag = 0, own = 0, viewed] = seen();
  expect([own - bag, viewed]).toEqual([1, bag]);
  Object.assign(gd.niepan, { NiePanDic: {}, otherNiePanDic: { 1: { level: 3 } } });
  expect(seen()).toEqual([bag, bag, bag + 1]);
});

test('helmet, mask and hat tell their suit once, within the stage', () => {
  const { me, tipsManager } = start();
  me.capability.mobileUI = false;
  const { grp_head } = me.open<RolePop>(UIType.character).page as RolePop_zb;
  const { x, y } = grp_head.toGlobal({ x: 30, y: 30 });
  me.pointer('pointermove', x, y);
  expect(tipsManager.shown.length).toBe(3);
  expect(me.texts.filter((text) => text.startsWith('套装属性')).length).toBe(1);
  const last = tipsManager.shown[2] as ArmTipsSimple;
  expect(last.getGlobalPosition().x + last.width).toBeLessThanOrEqual(1136);
});
