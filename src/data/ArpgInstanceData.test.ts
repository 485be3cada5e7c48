import { expect, test, vi } from 'vitest';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import type { MapRow } from '../tables/maps.ts';
import { Logic } from '../utils/Logic.ts';
import { Entity } from '../world/Entity.ts';
import { EntityType } from '../world/types.ts';

const death = { dieCount: 3, killerName: '甲', autoReliveTime: 9000, leftFreeReliveCount: 0, currentDieCount: 2 };

test.each([
  [{ canBuyRelive: 0 }, {}, { id: 75, param: ['【甲】'], times: 9 }],
  [{ canBuyRelive: 0 }, { autoReliveTime: 0 }, undefined],
  [{ canBuyRelive: 1 }, { killerName: '<b>甲' }, { id: 74, param: ['【***】'], cost: '2#25' }],
  [
    { canBuyRelive: 1, cls: 70 },
    { killerName: '', dieCount: 9 },
    { id: 153, param: [''], cost: '2#30' },
  ],
  [{ canBuyRelive: 3 }, {}, { id: 182, auto: true }],
  [{ canBuyRelive: 4 }, {}, { id: 130, auto: true }],
  [{ canBuyRelive: 5 }, { leftFreeReliveCount: 2 }, { id: 74, txt: '免费(2次)', currentDieCount: 2 }],
])('a death on a map with %o and %o asks %o', (map, more, asked) => {
  const data = new Data();
  const shown = vi.spyOn(Logic, 'showReliveDialog').mockImplementation(() => {});
  data.gd.map.config = { cls: 1, hereReliveCost: '10#5#30', ...map } as MapRow;
  const ids = data.heard('player');
  data.gd.arpgInst.reliveHandle({ ...death, ...more });
  if (asked) expect(shown).toHaveBeenCalledExactlyOnceWith(expect.objectContaining(asked));
  else expect(shown).not.toHaveBeenCalled();
  expect(ids).toEqual(['life', 'revival']);
  shown.mockRestore();
});

test('a map that revives by itself asks nothing', () => {
  const data = new Data();
  const ids = data.heard('player');
  data.gd.arpgInst.reliveHandle(death);
  data.gd.map.config = { canBuyRelive: 2 } as MapRow;
  data.gd.arpgInst.reliveHandle(death);
  expect(ids).toEqual([]);
});

test('automatic fighting is switched once, and off it lets go of what it hunted', () => {
  const data = new Data();
  const { arpgInst } = data.gd;
  const ids = data.heard('boss', 'player');
  arpgInst.setAutoFight(1);
  arpgInst.setAutoFight(1);
  arpgInst.findMonsterid = 7;
  arpgInst.setAutoFight();
  expect(data.sent).toEqual([
    ['FightModel.tellAutoFight', true],
    ['FightModel.tellAutoFight', false],
  ]);
  expect([ids, arpgInst.findMonsterid]).toEqual([['autoFight', 'bossInFocus', 'autoFight'], 0]);
});

test('shown buffs know their cool-down while it lasts', () => {
  const data = new Data();
  const { gd, emIns } = data;
  const ids = data.heard('arpgInst');
  gd.serv.servertime = 100_000;
  Object.assign(gd.hero.spBuffCd, { 1: 150, 2: 50 });
  gd.arpgInst.addShowHeroBuff(1);
  gd.arpgInst.addShowHeroBuff(2);
  expect(gd.hero.spBuff).toEqual({ 1: { buffId: 1, id: 1, cdTime: 150 }, 2: { buffId: 2, id: 2 } });
  expect(gd.hero.spBuffCd).toEqual({ 1: 150 });
  gd.arpgInst.addShowBuff(1);
  gd.arpgInst.removeShowBuff(1);
  emIns.firstPlayer = new Entity(Long.from(1), EntityType.PLAYER);
  for (const id of [1, 2]) gd.arpgInst.removeShowBuff(id);
  gd.arpgInst.removeShowHeroBuff(1);
  expect(ids).toEqual(['shownBuffCame', 'shownBuffCame', 'shownBuffCame', 'shownBuffWent', 'shownBuffWent']);
});

test('a throw of the dice tower takes a free one first', () => {
  const { arpgInst } = new Data().gd;
  arpgInst.updateLLT({ curTower: 1, leftCount: 1, commonCount: 0, godCount: 0, curDuplicateId: 0 });
  for (const type of [1, 1, 2]) arpgInst.onLLTDiceResult({ type, num: 1, nextDupId: 0 });
  expect(arpgInst.lltData).toMatchObject({ leftCount: 0, commonCount: 1, godCount: 1 });
});
